namespace Dusmere.Game;

/// <summary>Only tells the view: the function has already raised the rate, so that the hits of this round profit.</summary>
public sealed class StrikeCommandAddCriticalRate(bool isPlayer, bool isTargetSelf, float addValue)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public float m_AddValue { get; } = addValue;

    public override string ToString() => $"{base.ToString()};{m_AddValue}";
}
