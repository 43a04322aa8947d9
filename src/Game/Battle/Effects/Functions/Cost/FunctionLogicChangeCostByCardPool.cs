namespace Dusmere.Game;

/// <summary>Parameters: change of the action cost; card ids joined by "-".</summary>
[BattleFunction("ChangeCostByCardPool")]
public sealed class FunctionLogicChangeCostByCardPool : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 2;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandChangeCostByCardPool(isPlayer, isTargetSelf, value.Int(1), value.IntList(2)));
}
