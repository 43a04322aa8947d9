/*
 * Commands that let cards be chosen and then remove or replace them. Each tells its base,
 * StrikeCommandSelectCardBreakFlow, which cards are on offer through GetCardsToSelect and handles
 * one chosen card at a time in DealDataSelectedCard. Plain removal from the hand goes through
 * Exile; the other commands delete the card from Target themselves and then call ShowMove.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

// Chosen cards leave the battle.

public sealed class StrikeCommandRemoveCard(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    /// <summary>
    /// The key depends on whose cards are chosen; the number fills the placeholder.
    /// </summary>
    public override KeyedText GetDesc() => new(IsTargetPlayer ? "UIRemoveCardSelf" : "UIRemoveCardEnemy", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.GetHandCardCopy();

    protected override void DealDataSelectedCard(BattleData_Card card, int index) => Exile(card);
}

public sealed class StrikeCommandRemoveHandCardByElement(bool isPlayer, bool isTargetSelf, int needSelectNum, int element)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    /// <summary>
    /// FindAll builds a new list, so removing a chosen card from the hand doesn't alter the offer.
    /// </summary>
    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.cardHands.FindAll(card => card.IsFitElement(element));

    protected override void DealDataSelectedCard(BattleData_Card card, int index) => Exile(card);
}

/// <summary>From the target's grave. The card that acts isn't offered.</summary>
public sealed class StrikeCommandRemoveCardFromGrave(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new("SelectGraveCardRemove", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.cardGraves.FindAll(card => card != CardBelongTo);

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        // The card lies in the grave, so the deletion must go there and not to the hand.
        Target.DeleteGraveCard(card);
        ShowMove(card);
    }
}

/// <summary>Chosen hand cards of a type are replaced by new ones.</summary>
public sealed class StrikeCommandReplaceHandCardByType(bool isPlayer, bool isTargetSelf, int selectCardNum, int cardType, int aimCardId)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, selectCardNum)
{
    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.cardHands.FindAll(card => card.Type == cardType);

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        // The old card goes first, so that its place is free for the new one even if the hand was
        // full.
        Target.DeleteCard(card);
        ShowMove(card);
        // Without a card for aimCardId the chosen one is still gone and nothing takes its place.
        if (BattleData_Card.CreateCard(aimCardId, Target) is { } replacement)
        {
            AddNewCard(replacement);
        }
    }
}
