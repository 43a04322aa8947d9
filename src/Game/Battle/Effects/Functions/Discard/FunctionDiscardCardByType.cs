namespace Dusmere.Game;

/// <summary>Chosen hand cards of a type are discarded. Parameters: how many can be chosen; card type.</summary>
[BattleFunction("DiscardCardByType", "int;CardType")]
public sealed class FunctionDiscardCardByType : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int number, int cardType) =>
        Queue(new StrikeCommandDiscardCardByType(isPlayer, isTargetSelf, number, cardType));
}
