/*
 * Rewrites the temporary costs of a role's cards and leaves the card's config, from which they
 * recover, untouched. The public methods choose the cards by a test (all, one id or one type), the
 * private cost methods supply the change, and ForEach applies it to the cards that pass. Cost
 * changes run over GetAllCard, the reserve marks over cardHands alone. CountCardsDown instead lets
 * each card count down its own effects.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>Changes of what cards cost, over the deck, the hand and the grave.</summary>
public sealed partial class BattleData_Role
{
    private const int MaxCost = 99;

    public void SetAllCardCost(int changeNum) => SetCosts(changeNum, _ => true);

    public void SetAllCardCostByType(int cardType, int changeNum) => SetCosts(changeNum, card => card.Type == cardType);

    public void AddAllCardCost(int addNum) => AddCosts(addNum, _ => true);

    public void AddAllCardCostById(int cardId, int addNum) => AddCosts(addNum, card => card.config.id == cardId);

    public void AddAllCardCostByType(int cardType, int addNum) => AddCosts(addNum, card => card.Type == cardType);

    public void RecoverAllcardCost() => RecoverCosts(_ => true);

    public void RecoverAllCardCostById(int cardId) => RecoverCosts(card => card.config.id == cardId);

    public void RecoverAllCardCostByType(int cardType) => RecoverCosts(card => card.Type == cardType);

    public void ChangeHandCardReserveAttributeById(int cardId, bool isNeedReserve) =>
        ForEach(cardHands, card => card.config.id == cardId, card => card.NeedReserve = isNeedReserve);

    public void ChangeHandCardReserveAttributeByType(int cardType, bool isNeedReserve) =>
        ForEach(cardHands, card => card.Type == cardType, card => card.NeedReserve = isNeedReserve);

    /// <summary>What lasts some turns counts down at the end of each turn of its owner. Gives the cards whose cost has changed.</summary>
    internal List<BattleData_Card> CountCardsDown()
    {
        var cards = GetAllCard();
        // The test itself does the counting, so it must run once on every card; a search that
        // stops at the first hit would leave the rest uncounted.
        var changed = cards.FindAll(card => card.RefreshActionCostBack());
        cards.ForEach(card => card.RefreshForbidAndFrozen());
        return changed;
    }

    /// <summary>
    /// The change must not add or remove cards in the list being walked, or the loop throws.
    /// </summary>
    private static void ForEach(List<BattleData_Card> cards, Func<BattleData_Card, bool> isMeant, Action<BattleData_Card> change)
    {
        foreach (var card in cards)
        {
            if (isMeant(card))
            {
                change(card);
            }
        }
    }

    private void SetCosts(int cost, Func<BattleData_Card, bool> isMeant) => ForEach(GetAllCard(), isMeant, card =>
    {
        if (card.IsPaidWithAction)
        {
            card.temp_ActionCost = cost;
        }
        else
        {
            card.temp_ManaCost = cost;
        }
    });

    private void AddCosts(int change, Func<BattleData_Card, bool> isMeant) => ForEach(GetAllCard(), isMeant, card =>
    {
        if (card.IsPaidWithAction)
        {
            card.temp_ActionCost = card.GetChangedActionCost(change, MaxCost);
        }
        else
        {
            // With a change of -5 a cost of 2 becomes 0; with +5 a cost of 98 becomes 99.
            card.temp_ManaCost = int.Clamp(card.temp_ManaCost + change, 0, MaxCost);
        }
    });

    private void RecoverCosts(Func<BattleData_Card, bool> isMeant) => ForEach(GetAllCard(), isMeant, card =>
    {
        // Both costs go back, however the card is paid, so this undoes a set or an add on either.
        card.temp_ActionCost = card.config.actionCost;
        card.temp_ManaCost = card.config.manaCost;
    });
}
