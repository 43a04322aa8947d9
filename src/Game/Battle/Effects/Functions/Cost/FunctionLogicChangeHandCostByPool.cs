namespace Dusmere.Game;

/// <summary>Only while the cards stay in the hand. Parameters as "ChangeCostByCardPool".</summary>
[BattleFunction("ChangeHandCostByPool", "int;NewCard-...")]
public sealed class FunctionLogicChangeHandCostByPool : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandChangeHandCostByPool(isPlayer, isTargetSelf, value.Int(1), value.IntList(2)));
}
