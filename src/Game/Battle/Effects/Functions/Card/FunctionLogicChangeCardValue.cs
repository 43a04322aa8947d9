namespace Dusmere.Game;

/// <summary>Changes a number that the acting card keeps. Parameters: which, from 1; change.</summary>
[BattleFunction("ChangeCardValue", "int;number")]
public sealed class FunctionLogicChangeCardValue : FunctionVKRBattleBase<int, float>
{
    protected override void Execute(int index, float change) =>
        Queue(new StrikeCommandChangeCardValue(isPlayer, isTargetSelf, CardBelongTo, index, change));
}
