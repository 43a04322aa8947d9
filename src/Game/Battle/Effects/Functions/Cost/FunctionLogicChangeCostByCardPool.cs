namespace Dusmere.Game;

/// <summary>Cards of some ids cost more or less. Parameters: change of the action cost; card ids.</summary>
[BattleFunction("ChangeCostByCardPool", "int;NewCard-...")]
public sealed class FunctionLogicChangeCostByCardPool : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandChangeCostByCardPool(isPlayer, isTargetSelf, value.Int(1), value.IntList(2)));
}
