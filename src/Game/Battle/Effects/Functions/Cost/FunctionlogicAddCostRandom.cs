namespace Dusmere.Game;

/// <summary>Random hand cards cost more or less. Parameters: how many; change; turns, 0 for the whole battle.</summary>
[BattleFunction("AddCostRandom", "int;int;int")]
public sealed class FunctionlogicAddCostRandom : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandAddCostRandom(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3), isCostDelta: true));
}
