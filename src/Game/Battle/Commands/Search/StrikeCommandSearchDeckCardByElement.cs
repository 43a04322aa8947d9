/*
 * Offers the target's deck cards that IsFitElement accepts for the element, and moves each chosen
 * one out of the deck.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Chosen deck cards of an element come to the hand.</summary>
public sealed class StrikeCommandSearchDeckCardByElement(bool isPlayer, bool isTargetSelf, int needSelectNum, int element)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new("UISearchCardFromDeck", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.cardDecks.FindAll(card => card.IsFitElement(element));

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        // With a full hand the card goes to the grave, not back to the deck.
        Target.DeckToHandOrGrave(card);
        ShowMove(card);
    }
}
