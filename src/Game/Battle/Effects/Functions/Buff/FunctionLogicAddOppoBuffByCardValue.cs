namespace Dusmere.Game;

/// <summary>As "AddBuffByCardValue", but to the opposite of the target, and with a whole ratio.</summary>
[BattleFunction("AddOppoBuffByCardValue", "int;Buff;int")]
public sealed class FunctionLogicAddOppoBuffByCardValue : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { Surplus = Surplus.Ignored };

    protected override void Execute(ParameterText value)
    {
        if (CardBelongTo is { } card)
        {
            Queue(new StrikeCommandAddBuffByCardValue(isPlayer, !isTargetSelf, card, value.Int(1), value.Int(2), value.Int(3)));
        }
    }
}
