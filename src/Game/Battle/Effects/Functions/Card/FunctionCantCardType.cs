namespace Dusmere.Game;

/// <summary>Forbids card types for the acting role itself. Parameter: the types.</summary>
[BattleFunction("CantCardType", "CardType-...")]
public sealed class FunctionCantCardType : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { Surplus = Surplus.Ignored, CountError = "CantCardType para error: {0}" };

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandAddCantCardType(isPlayer, isTargetSelf, value.IntList(1)));
}
