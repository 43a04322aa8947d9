namespace Dusmere.Game;

/// <summary>Forbids card types for the acting role itself. Parameter: the types, joined by "-".</summary>
[BattleFunction("CantCardType")]
public sealed class FunctionCantCardType : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Ids) { Surplus = Surplus.Ignored, CountError = "CantCardType para error: {0}" };

    protected override void Execute(ParameterText value) => Queue(new StrikeCommandAddCantCardType(isPlayer, isTargetSelf, value.IntList(1)));
}
