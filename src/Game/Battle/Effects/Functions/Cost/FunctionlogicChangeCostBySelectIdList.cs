namespace Dusmere.Game;

/// <summary>As "ChangeCostBySelect", among cards of some ids. Parameters: zone; how many can be chosen; cost; turns; card ids.</summary>
[BattleFunction("ChangeCostBySelectIdList", "zone;int;int;int;NewCard-...")]
public sealed class FunctionlogicChangeCostBySelectIdList : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { Surplus = Surplus.Reported };

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandChangeCostBySelect(
            isPlayer, isTargetSelf, value.Int(2), value.Int(1), value.Int(3), value.Int(4), isCostDelta: false, value.IntList(5)));
}
