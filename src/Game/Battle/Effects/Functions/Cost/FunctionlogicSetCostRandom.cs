namespace Dusmere.Game;

/// <summary>Random hand cards. Parameters: how many; cost; turns.</summary>
[BattleFunction("SetCostRandom")]
public sealed class FunctionlogicSetCostRandom : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandAddCostRandom(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3), isCostDelta: false));
}
