namespace Dusmere.Game;

/// <summary>Parameters: how many can be chosen; card type; card id of the new cards.</summary>
[BattleFunction("ReplaceHandCardByType")]
public sealed class FunctionLogicReplaceHandCardByType : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandReplaceHandCardByType(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3)));
}
