namespace Dusmere.Game;

/// <summary>Draws random cards at another cost. Parameters: how many; card type; cost; turns.</summary>
[BattleFunction("DrawRandomDeckToHandByTypeSetCost", "int;CardType;int;int")]
public sealed class FunctionLogicDrawRandomDeckToHandByTypeSetCost : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature =>
        new(Form) { CountError = "FunctionLogicDrawRandomFromDeckToHandByTypeSetCost para count error" };

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandDrawRandomDeckToHandByTypeSetCost(
            isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3), value.Int(4)));
}
