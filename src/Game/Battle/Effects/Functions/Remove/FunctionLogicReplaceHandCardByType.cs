namespace Dusmere.Game;

/// <summary>New cards replace chosen hand cards. Parameters: how many can be chosen; card type; card id of the new cards.</summary>
[BattleFunction("ReplaceHandCardByType", "int;CardType;NewCard")]
public sealed class FunctionLogicReplaceHandCardByType : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { CountError = "FunctionLogicReplaceHandCardByType para count error" };

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandReplaceHandCardByType(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3)));
}
