namespace Dusmere.Game;

/// <summary>Parameters: copies; element, 5 any; their cost.</summary>
[BattleFunction("CopyHandElementCardSetCost")]
public sealed class FunctionLogicCopyHandElementCardSetCost : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandCopyHandElementCardSetCost(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3), needSelectNum: 1));
}
