/*
 * Offers the target's deck cards that fit the element, then prices, moves and shows each chosen
 * one, and lists it for the refresh raised when the selection finishes.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Chosen deck cards of an element come to the hand with another action cost.</summary>
public sealed class StrikeCommandSearchDeckCardByElementSetCost(
    bool isPlayer, bool isTargetSelf, int needSelectNum, int element, int cost, int round)
    : StrikeCommandCostChoice(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new("UISearchCardFromDeck", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.cardDecks.FindAll(card => card.IsFitElement(element));

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        // Priced before the move, so the card carries the cost whether it lands in the hand or the
        // grave.
        card.SetActionCostWithBack(cost, round);
        Target.DeckToHandOrGrave(card);
        cardListToRefreshCost.Add(card);
        ShowMove(card);
    }
}
