/*
 * Sends cards of the target's hand or deck to its grave without asking anyone. The commands that
 * pick single hand cards draw them by chance and pass them to the shared Discard, which moves them
 * and keeps those that went in Sendto. Discarding the whole hand and discarding from the deck call
 * the role directly. The commands that go by buff layers move nothing themselves: they work out a
 * number and hand it to a StrikeCommandRandomDiscard.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Discards without a choice.</summary>
public abstract class StrikeCommandDiscardBase(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> Sendto { get; } = [];

    /// <summary>
    /// Null until Discard first runs, so it stays null when a random discard finds no card.
    /// </summary>
    public BattleData_Role? role { get; private set; }

    protected void Discard(BattleDataCenter dataCenter, List<BattleData_Card> cards)
    {
        role = TargetRole(dataCenter);
        foreach (var card in cards)
        {
            // A card that HandToGrave refuses is left out of Sendto.
            if (role.HandToGrave(card))
            {
                Sendto.Add(card);
            }
        }
    }
}

public sealed class StrikeCommandDiscardAll(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        var target = TargetRole(dataCenter);
        if (target.HandNum > 0)
        {
            // One event stands for the whole hand, and it needs the last card, so it must be
            // raised before the hand is emptied.
            dataCenter.Events.Raise(new BattleEventRecordDiscardCard(target.cardHands[^1]));
        }

        target.AllHandToGrave();
        AnnounceMove(dataCenter);
    }
}

public sealed class StrikeCommandRandomDiscard(bool isPlayer, bool isTargetSelf, int num) : StrikeCommandDiscardBase(isPlayer, isTargetSelf)
{
    public int Num { get; } = num;

    /// <summary>A stun took the cards: the HUD's stun panel shows them.</summary>
    public bool isStunned { get; private set; }

    public override void DealData(BattleDataCenter dataCenter)
    {
        isStunned = IntentionBelongTo is { IsBuffIntention: true, Definition.Timing: ETiming.AfterStunned };
        // Each pass picks from the hand as it is by then, and an empty hand ends the loop early:
        // with Num 3 and two cards, two go.
        for (int i = 0; i < Num && TargetRole(dataCenter).RandomHandCard() is { } card; i++)
        {
            Discard(dataCenter, [card]);
            dataCenter.Events.Raise(new BattleEventRecordDiscardCard(card));
            // Announced card by card, so each move is told apart from the next.
            AnnounceMove(dataCenter);
        }
    }
}

public sealed class StrikeCommandRandomDiscardByType(bool isPlayer, bool isTargetSelf, int cardType, int num) : StrikeCommandDiscardBase(isPlayer, isTargetSelf)
{
    /// <summary>
    /// PopSome takes from the list that FindAll built, not from the hand; only Discard changes the
    /// hand.
    /// </summary>
    public override void DealData(BattleDataCenter dataCenter) =>
        Discard(dataCenter, dataCenter.Random.PopSome(TargetRole(dataCenter).cardHands.FindAll(card => card.Type == cardType), num));
}

public sealed class StrikeCommandDiscardOrderNumById(bool isPlayer, bool isTargetSelf, int cardId, int num) : StrikeCommandDiscardBase(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter) =>
        Discard(dataCenter, dataCenter.Random.PopSome(TargetRole(dataCenter).cardHands.FindAll(card => card.config.id == cardId), num));
}

public sealed class StrikeCommandRandomDiscardFromDeck(bool isPlayer, bool isTargetSelf, int num) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> Sendto { get; } = [];

    public override void DealData(BattleDataCenter dataCenter)
    {
        var target = TargetRole(dataCenter);
        for (int i = 0; i < num && target.RandomDeckCard() is { } card; i++)
        {
            target.DeckToGrave(card);
            Sendto.Add(card);
        }

        // Announced once, after all the cards have moved.
        AnnounceMove(dataCenter);
    }
}

/// <summary>Discards a card for every so many layers of a buff; the layers may be spent by it.</summary>
public abstract class StrikeCommandDiscardByLayers(
    bool isPlayer, bool isTargetSelf, int buffId, float buffLayerToDiscard, BattleData_Role buffRole, bool isSpending)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        // Dividing by zero would give no usable number of cards.
        if (buffLayerToDiscard == 0)
        {
            return;
        }

        // The fraction is dropped: 7 layers at 2.5 a card give 2.8, so 2 cards.
        int cards = (int)(buffRole.getBuffLayer(buffId) / buffLayerToDiscard);
        ExcuteAddOtherCmd(new StrikeCommandRandomDiscard(isPlayer, isTargetSelf, cards));
        if (isSpending)
        {
            // The buff's holder need not be the one who discards, so the side is worked out anew,
            // as seen from the acting role.
            bool isOwnBuff = buffRole.isPlayer == isPlayer;
            // Spends only what the whole cards cost: 2 cards at 2.5 take 5 of 7 layers and leave
            // 2. The price follows the number worked out above, even if the hand holds fewer
            // cards.
            ExcuteAddOtherCmd(new StrikeCommandRoleAddBuff(
                isPlayer, isOwnBuff, buffId, -(int)(buffLayerToDiscard * cards), ActionRole(dataCenter), IntentionBelongTo));
        }
    }
}

public sealed class StrikeCommandDiscardCardByBuff(bool isPlayer, bool isTargetSelf, int buffId, float buffLayerToDiscard, BattleData_Role buffRole)
    : StrikeCommandDiscardByLayers(isPlayer, isTargetSelf, buffId, buffLayerToDiscard, buffRole, isSpending: false);

public sealed class StrikeCommandDiscardCardReplaceBuff(bool isPlayer, bool isTargetSelf, int buffId, float buffLayerToDiscard, BattleData_Role buffRole)
    : StrikeCommandDiscardByLayers(isPlayer, isTargetSelf, buffId, buffLayerToDiscard, buffRole, isSpending: true);
