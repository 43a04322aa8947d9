namespace Dusmere.Game;

/// <summary>Marks a card that was countered: no moment follows from its group.</summary>
public sealed class StrikeCommandCounter(bool isPlayer, bool isTargetSelf, BattleData_Card card)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public BattleData_Card BattleDataCard { get; } = card;
}
