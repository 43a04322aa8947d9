namespace Dusmere.Game;

/// <summary>
/// Chosen cards cost more or less, and come to the hand. Parameters: zone (0 hand, 1 deck, 2 grave); how many can be chosen;
/// change; turns.
/// </summary>
[BattleFunction("AddCostBySelect", "zone;int;int;int")]
public sealed class FunctionlogicAddCostBySelect : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandChangeCostBySelect(
            isPlayer, isTargetSelf, value.Int(2), value.Int(1), value.Int(3), value.Int(4), isCostDelta: true, idList: []));
}
