namespace Dusmere.Game;

/// <summary>Allows card types for the acting role again. Parameter: the types.</summary>
[BattleFunction("DelCantCardType", "CardType-...")]
public sealed class FunctionDelCantCardType : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { Surplus = Surplus.Ignored, CountError = "DelCantCardType para error: {0}" };

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandDelCantCardType(isPlayer, isTargetSelf, value.IntList(1)));
}
