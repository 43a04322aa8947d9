/*
 * Lets cards be chosen from the target's hand or deck and sends them to its grave. For the hand,
 * the abstract class holds the move, the event and the text, and its subclasses only decide
 * through GetCardsToSelect what is on offer. The deck has its own command on the same selection
 * base, since its cards leave by DeckToGrave and raise no discard event.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Chosen cards of the target's hand go to its grave.</summary>
public abstract class StrikeCommandDiscardHandCards(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new(IsTargetPlayer ? "UIDiscardCardSelf" : "UIDiscardCardEnemy", NeedSelectNum);

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        // The event goes out only for a card that HandToGrave accepted, but the move is shown
        // either way.
        if (Target.HandToGrave(card))
        {
            dataCenter.Events.Raise(new BattleEventRecordDiscardCard(card));
        }

        ShowMove(card);
    }
}

public sealed class StrikeCommandDiscardCard(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandDiscardHandCards(isPlayer, isTargetSelf, needSelectNum)
{
    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.GetHandCardCopy();
}

public sealed class StrikeCommandDiscardCardByType(bool isPlayer, bool isTargetSelf, int needSelectNum, int type)
    : StrikeCommandDiscardHandCards(isPlayer, isTargetSelf, needSelectNum)
{
    public int type { get; } = type;

    /// <summary>
    /// FindAll builds a new list, so the offer doesn't shrink as chosen cards leave the hand.
    /// </summary>
    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.cardHands.FindAll(card => card.Type == type);
}

/// <summary>Only frozen cards can be chosen.</summary>
public sealed class StrikeCommandDiscardCardByFreeze(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandDiscardHandCards(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new("UISelectCard_0", "x");

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.cardHands.FindAll(card => card.IsFrozen);
}

public sealed class StrikeCommandDiscardFromDeck(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.GetDeckCardCopy();

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        Target.DeckToGrave(card);
        ShowMove(card);
    }
}
