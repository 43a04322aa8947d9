namespace Dusmere.Game;

/// <summary>Parameters: how many; card type; cost; turns.</summary>
[BattleFunction("DrawRandomDeckToHandByTypeSetCost")]
public sealed class FunctionLogicDrawRandomDeckToHandByTypeSetCost : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 4;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandDrawRandomDeckToHandByTypeSetCost(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3), value.Int(4)));
}
