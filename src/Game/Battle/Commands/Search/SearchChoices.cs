/*
 * Brings chosen cards from the target's deck or grave to its hand. Each class pairs an offer, made
 * by GetCardsToSelect, with the move that fits the zone the offer came from: DeckToHandOrGrave for
 * the deck, GraveToHand for the grave. The two must stay in step, because DealDataSelectedCard
 * gets the card without a check of where it lies. ShowMove comes last in each class and runs
 * whether or not the card reached the hand.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

// Chosen cards of the target's zones come to its hand. A full hand sends cards of the deck to the grave, those of the grave stay.

public sealed class StrikeCommandSearchCardFromDeck(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new("UISearchCardFromDeck", NeedSelectNum);

    /// <summary>Also when the monster searches, the player chooses.</summary>
    public override bool IsWaitPlayerSelectOpera() => true;

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.GetDeckCardCopy();

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        Target.DeckToHandOrGrave(card);
        ShowMove(card);
    }
}

/// <summary>
/// Narrows the deck search to cards whose Type equals cardType; with no such card the offer is
/// empty.
/// </summary>
public sealed class StrikeCommandSearchCardFromDeckByCardType(bool isPlayer, bool isTargetSelf, int needSelectNum, int cardType)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new("UISearchCardFromDeckByCardType", NeedSelectNum);

    /// <summary>
    /// True whoever acts, as in the unfiltered deck search; the element search below keeps the
    /// inherited rule.
    /// </summary>
    public override bool IsWaitPlayerSelectOpera() => true;

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.cardDecks.FindAll(card => card.Type == cardType);

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        Target.DeckToHandOrGrave(card);
        ShowMove(card);
    }
}

/// <summary>
/// Lets IsFitElement decide which deck cards match, rather than comparing a field as the search by
/// type does.
/// </summary>
public sealed class StrikeCommandSearchDeckCardByElement(bool isPlayer, bool isTargetSelf, int needSelectNum, int element)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.cardDecks.FindAll(card => card.IsFitElement(element));

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        Target.DeckToHandOrGrave(card);
        ShowMove(card);
    }
}

public sealed class StrikeCommandSearchCardFromGrave(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new("UISearchCardFromGrave", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.GetGravesCopy();

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        Target.GraveToHand(card);
        ShowMove(card);
    }
}

/// <summary>
/// Offers only grave cards that IsFitElement accepts; a chosen one that finds the hand full stays
/// where it is.
/// </summary>
public sealed class StrikeCommandSearchGraveCardByElement(bool isPlayer, bool isTargetSelf, int needSelectNum, int element)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.cardGraves.FindAll(card => card.IsFitElement(element));

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        Target.GraveToHand(card);
        ShowMove(card);
    }
}

/// <summary>Searches the deck (1) or the grave (2) for listed ids; in another zone nothing moves.</summary>
public sealed class StrikeCommandSearchCardToHandByIdList(bool isPlayer, bool isTargetSelf, int needSelectNum, int pos, IReadOnlyList<int> idList)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    /// <summary>
    /// With except null no card is held back, so the acting card can be offered too.
    /// </summary>
    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => OfferedCards.OfIds(Target, pos, idList, except: null);

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        // The same pos picked the offer, so 1 takes from the deck and 2 from the grave. With 3,
        // say, neither branch runs and only ShowMove follows.
        if (pos == 1)
        {
            Target.DeckToHandOrGrave(card);
        }
        else if (pos == 2)
        {
            Target.GraveToHand(card);
        }

        ShowMove(card);
    }
}
