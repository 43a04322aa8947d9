namespace Dusmere.Game;

/// <summary>Marks an intention that was thrown back, for the view.</summary>
public sealed class StrikeCommandRebound(bool isPlayer, bool isTargetSelf, BattleData_Intention intention)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public BattleData_Intention intentionRebound { get; } = intention;
}
