namespace Dusmere.Game;

/// <summary>The card of an id that lies nearest to the bottom of the deck comes to the hand.</summary>
public sealed class StrikeCommandMoveCardFromDeckToHand(bool isPlayer, bool isTargetSelf, int cardId) : StrikeCommandDeckToHand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        if (TargetRole(dataCenter).GetDeckCardCardByID(cardId) is { } card)
        {
            Take(dataCenter, card);
        }
        else
        {
            ReportNoCard(isSpecialCard: TargetRole(dataCenter).DeckNum > 0);
        }
    }
}
