namespace Dusmere.Game;

/// <summary>Parameters: zone; how many can be chosen; cost; turns.</summary>
[BattleFunction("ChangeCostBySelect")]
public sealed class FunctionlogicChangeCostBySelect : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 4;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandChangeCostBySelect(
            isPlayer, isTargetSelf, value.Int(2), value.Int(1), value.Int(3), value.Int(4), isCostDelta: false, idList: []));
}
