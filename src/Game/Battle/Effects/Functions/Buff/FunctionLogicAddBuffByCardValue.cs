namespace Dusmere.Game;

/// <summary>By a number that the acting card keeps. Parameters: which, from 1; buff; ratio.</summary>
[BattleFunction("AddBuffByCardValue", "int;Buff;number")]
public sealed class FunctionLogicAddBuffByCardValue : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { Surplus = Surplus.Ignored };

    protected override void Execute(ParameterText value)
    {
        if (CardBelongTo is { } card)
        {
            Queue(new StrikeCommandAddBuffByCardValue(isPlayer, isTargetSelf, card, value.Int(1), value.Int(2), value.Float(3)));
        }
    }
}
