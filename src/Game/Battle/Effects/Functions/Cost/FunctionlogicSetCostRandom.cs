namespace Dusmere.Game;

/// <summary>Random hand cards get another cost. Parameters: how many; cost; turns, 0 for the whole battle.</summary>
[BattleFunction("SetCostRandom", "int;int;int")]
public sealed class FunctionlogicSetCostRandom : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandAddCostRandom(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3), isCostDelta: false));
}
