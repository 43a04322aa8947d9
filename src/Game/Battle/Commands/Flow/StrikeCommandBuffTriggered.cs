namespace Dusmere.Game;

/// <summary>A buff acts: the HUD flashes it, and a rune with it.</summary>
public sealed class StrikeCommandBuffTriggered(bool isPlayer, bool isTargetSelf, int buffId, int runeId)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int buffId { get; } = buffId;

    public int runeId { get; } = runeId;
}
