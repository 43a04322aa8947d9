namespace Dusmere.Game;

/// <summary>Tells the HUD to lock or free the player's skill buttons.</summary>
public sealed class StrikeCommandExcuteSkillCanUse(bool isPlayer, bool isTargetSelf, bool canUse)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public bool SkillCanUse { get; } = canUse;
}
