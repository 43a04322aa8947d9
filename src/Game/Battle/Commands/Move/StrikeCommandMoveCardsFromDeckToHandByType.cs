namespace Dusmere.Game;

public sealed class StrikeCommandMoveCardsFromDeckToHandByType(bool isPlayer, bool isTargetSelf, int cardType, int cardNum) : StrikeCommandDeckToHand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        var target = TargetRole(dataCenter);
        if (!target.cardDecks.Exists(card => card.Type == cardType))
        {
            ReportNoCard(isSpecialCard: true);
        }

        for (int i = 0; i < cardNum && target.RandomDeckCard(cardType) is { } card; i++)
        {
            Take(dataCenter, card);
        }
    }
}
