namespace Dusmere.Game;

/// <summary>Marks an intention that its target was immune to: no moment follows from its group.</summary>
public sealed class StrikeCommandImmune(bool isPlayer, bool isTargetSelf, BattleData_Intention intention)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public BattleData_Intention intentionBeImmuned { get; } = intention;
}
