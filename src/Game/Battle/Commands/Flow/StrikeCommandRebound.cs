namespace Dusmere.Game;

public sealed class StrikeCommandRebound(bool isPlayer, bool isTargetSelf, BattleData_Intention intention) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public BattleData_Intention intentionRebound { get; } = intention;
}
