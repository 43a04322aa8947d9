/*
 * Commands that offer cards for a choice and then copy them or add them. In each, GetCardsToSelect
 * builds the offer and DealDataSelectedCard handles one chosen card. StrikeCommandCopyChoice holds
 * the shared copying loop, and its subclasses mainly decide which zone is offered and how many
 * copies are made. The last two classes skip that base, since one puts copies into the deck and
 * the other hands out the offered cards themselves.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Copies chosen cards, costs and numbers included. Copies for which the hand has no room go to the grave.</summary>
public abstract class StrikeCommandCopyChoice(bool isPlayer, bool isTargetSelf, int needSelectNum, int copyNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    protected int CopyNum { get; } = copyNum;

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        Copy(card);
        ShowMove(card);
    }

    protected void Copy(BattleData_Card card)
    {
        // A CopyNum of 0 or less makes no copy, yet the chosen card is still shown moving by the
        // caller.
        for (int i = 0; i < CopyNum; i++)
        {
            AddNewCard(BattleData_Card.CreateCard(card));
        }
    }
}

/// <summary>The copies are made once all cards have been dealt with.</summary>
public sealed class StrikeCommandCopyCard(bool isPlayer, bool isTargetSelf, int cardCopyNum, int needSelectNum)
    : StrikeCommandCopyChoice(isPlayer, isTargetSelf, needSelectNum, cardCopyNum)
{
    /// <summary>
    /// Filled card by card during the selection and read once in OnSelectCardFinish.
    /// </summary>
    private readonly List<BattleData_Card> chosen = [];

    public override KeyedText GetDesc() => new("UICopyCard", CopyNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.GetHandCardCopy();

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        // Replaces the immediate copy of the base; calling the base here too would copy each card
        // twice.
        chosen.Add(card);
        ShowMove(card);
    }

    protected override void OnSelectCardFinish() => chosen.ForEach(Copy);
}

public sealed class StrikeCommandCopyCardByElement(bool isPlayer, bool isTargetSelf, int copyNum, int element, int needSelectedNum)
    : StrikeCommandCopyChoice(isPlayer, isTargetSelf, needSelectedNum, copyNum)
{
    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.cardHands.FindAll(card => card.IsFitElement(element));
}

/// <summary>Each chosen card is copied as often as cards can be chosen.</summary>
public sealed class StrikeCommandCopyCardFromGraveToHand(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandCopyChoice(isPlayer, isTargetSelf, needSelectNum, copyNum: needSelectNum)
{
    public override KeyedText GetDesc() => new("UISearchCardCopyToHand", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.GetGravesCopy();
}

/// <summary>The copies go on top of the deck.</summary>
public sealed class StrikeCommandCopyDeckElementCard(bool isPlayer, bool isTargetSelf, int copyNum, int element, int needSelectNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.cardDecks.FindAll(card => card.IsFitElement(element));

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        for (int i = 0; i < copyNum; i++)
        {
            var copy = BattleData_Card.CreateCard(card);
            // Each copy is shown as new before it enters the deck, and its move is shown only
            // afterwards.
            ShowNewCard(copy);
            Target.AddDeckCard(copy, isRandomPos: false);
            ShowMove(copy);
        }

        ShowMove(card);
    }
}

/// <summary>The player chooses among new cards; the others vanish again.</summary>
public sealed class StrikeCommandAddCardBySelectWithinRange(bool isPlayer, bool isTargetSelf, int needSelectNum, int cardNum, IReadOnlyList<int> cardList)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new("UISelectCard_0", NeedSelectNum);

    public override bool IsWaitPlayerSelectOpera() => true;

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect()
    {
        var offered = new List<BattleData_Card>();
        if (IsHasRoleDead())
        {
            // With a dead role nothing is offered, and no random draw or new card is made.
            return offered;
        }

        // The spread makes a new list, so cardList keeps its ids whatever PopSome does to its
        // argument.
        foreach (int id in dataCenter.Random.PopSome([.. cardList], cardNum))
        {
            // An id that yields no card is skipped, so fewer than cardNum cards may be offered.
            if (BattleData_Card.CreateCard(id, Target) is { } card)
            {
                ShowNewCard(card);
                offered.Add(card);
            }
        }

        return offered;
    }

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        // The offered card itself goes to the hand, not a copy of it.
        Target.SafeAddHandCard(card);
        ShowMove(card);
    }
}
