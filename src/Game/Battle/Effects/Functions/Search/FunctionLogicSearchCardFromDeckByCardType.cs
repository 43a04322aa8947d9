namespace Dusmere.Game;

/// <summary>Deck cards of a type come to the hand. Parameters: card type; how many can be chosen.</summary>
[BattleFunction("SearchCardFromDeckByCardType", "CardType;int")]
public sealed class FunctionLogicSearchCardFromDeckByCardType : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardType, int number) =>
        Queue(new StrikeCommandSearchCardFromDeckByCardType(isPlayer, isTargetSelf, number, cardType));
}
