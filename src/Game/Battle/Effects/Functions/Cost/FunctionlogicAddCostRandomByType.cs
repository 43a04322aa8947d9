namespace Dusmere.Game;

/// <summary>Parameters: card type; how many; change; turns.</summary>
[BattleFunction("AddCostRandomByType")]
public sealed class FunctionlogicAddCostRandomByType : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 4;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandAddCostRandomByType(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3), value.Int(4), isCostDelta: true));
}
