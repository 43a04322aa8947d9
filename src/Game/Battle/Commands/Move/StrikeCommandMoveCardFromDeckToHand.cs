namespace Dusmere.Game;

/// <summary>The card of an id that lies nearest to the bottom of the deck comes to the hand.</summary>
public sealed class StrikeCommandMoveCardFromDeckToHand(bool isPlayer, bool isTargetSelf, int cardId)
    : StrikeCommandMoveFromDeck(isPlayer, isTargetSelf)
{
    protected override void MoveCards(BattleDataCenter dataCenter)
    {
        if (Role.GetDeckCardCardByID(cardId) is { } card)
        {
            Take(card);
        }
        else
        {
            ReportNoCard(isSpecialCard: Role.DeckNum > 0);
        }
    }
}
