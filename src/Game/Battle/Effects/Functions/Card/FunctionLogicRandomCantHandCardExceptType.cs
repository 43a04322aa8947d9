namespace Dusmere.Game;

/// <summary>Random hand cards can't be played for a while. Parameters: how many; the card type that is spared; turns.</summary>
[BattleFunction("RandomCantHandCardExceptType", "int;CardType;int")]
public sealed class FunctionLogicRandomCantHandCardExceptType : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { CountError = "FunctionLogicRandomCantHandCardExceptType para count error" };

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandRandomCantHandCardExceptType(
            isPlayer, isTargetSelf, value.Int(1), round: value.Int(3), cardType: value.Int(2)));
}
