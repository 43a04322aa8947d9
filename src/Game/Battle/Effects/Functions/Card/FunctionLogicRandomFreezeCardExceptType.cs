namespace Dusmere.Game;

/// <summary>Random hand cards freeze. Parameters: how many; the card type that is spared; turns.</summary>
[BattleFunction("RandomFreezeCardExceptType", "int;CardType;int")]
public sealed class FunctionLogicRandomFreezeCardExceptType : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandRandomFreezeCardExceptType(
            isPlayer, isTargetSelf, value.Int(1), round: value.Int(3), cardType: value.Int(2)));
}
