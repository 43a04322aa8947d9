namespace Dusmere.Game;

/// <summary>Only tells the view, as <see cref="StrikeCommandAddCriticalRate"/> does.</summary>
public sealed class StrikeCommandAddIndependentCritRate(bool isPlayer, bool isTargetSelf, float dValue)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public float dValue { get; } = dValue;
}
