namespace Dusmere.Game;

public sealed class StrikeCommandImmune(bool isPlayer, bool isTargetSelf, BattleData_Intention intention) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public BattleData_Intention intentionBeImmuned { get; } = intention;
}
