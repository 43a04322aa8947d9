namespace Dusmere.Game;

public sealed class StrikeCommandExcuteSkillCanUse(bool isPlayer, bool isTargetSelf, bool canUse) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public bool SkillCanUse { get; } = canUse;
}
