/*
 * Passes random deck cards of one type to Take, up to cardNum of them.
 */
namespace Dusmere.Game;

/// <summary>Random deck cards of a type come to the hand.</summary>
public sealed class StrikeCommandMoveCardsFromDeckToHandByType(bool isPlayer, bool isTargetSelf, int cardType, int cardNum)
    : StrikeCommandMoveFromDeck(isPlayer, isTargetSelf)
{
    protected override void MoveCards(BattleDataCenter dataCenter)
    {
        if (!Role.cardDecks.Exists(card => card.Type == cardType))
        {
            ReportNoCard(isSpecialCard: true);
        }

        // Ends at cardNum or at the first null, so too few matches are no error.
        for (int i = 0; i < cardNum && Role.RandomDeckCard(cardType) is { } card; i++)
        {
            Take(card);
        }
    }
}
