namespace Dusmere.Game;

/// <summary>Chosen cards get another cost, and come to the hand. Parameters: zone; how many can be chosen; cost; turns.</summary>
[BattleFunction("ChangeCostBySelect", "zone;int;int;int")]
public sealed class FunctionlogicChangeCostBySelect : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandChangeCostBySelect(
            isPlayer, isTargetSelf, value.Int(2), value.Int(1), value.Int(3), value.Int(4), isCostDelta: false, idList: []));
}
