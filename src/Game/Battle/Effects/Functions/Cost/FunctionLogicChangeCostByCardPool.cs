namespace Dusmere.Game;

/// <summary>Cards of some ids cost more or less. Parameters: change of the action cost; card ids joined by "-".</summary>
[BattleFunction("ChangeCostByCardPool")]
public sealed class FunctionLogicChangeCostByCardPool : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Whole, Ids);

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandChangeCostByCardPool(isPlayer, isTargetSelf, value.Int(1), value.IntList(2)));
}
