namespace Dusmere.Game;

public sealed class StrikeCommandCounter(bool isPlayer, bool isTargetSelf, BattleData_Card card) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public BattleData_Card BattleDataCard { get; } = card;
}
