namespace Dusmere.Game;

/// <summary>Random hand cards. Parameters: how many; change; turns.</summary>
[BattleFunction("AddCostRandom")]
public sealed class FunctionlogicAddCostRandom : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandAddCostRandom(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3), isCostDelta: true));
}
