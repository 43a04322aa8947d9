/*
 * Moves chosen or random cards between the two roles and changes their owner. In the
 * StrikeCommandSteal classes, GetCardsToSelect makes the offer, TakeCard tries the move and, if it
 * succeeds, HandOver makes Thief the owner. Hand and deck thefts rob the acting role's opposite
 * for the acting role, while those from the grave and by id take from the target for the target's
 * opposite. The last two classes stand apart from that base: one gives cards away, the other draws
 * cards at random without asking.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Chosen cards pass from one role to the other, however full the hand is that they come to.</summary>
public abstract class StrikeCommandSteal(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    /// <summary>
    /// Counted from the acting role, not from Target, so the target setting doesn't change who is
    /// robbed.
    /// </summary>
    protected BattleData_Role Enemy => Role.oppositeRole;

    /// <summary>Who gets the cards.</summary>
    protected abstract BattleData_Role Thief { get; }

    protected sealed override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        // The owner changes only after the move succeeded; on false the card keeps its owner, but
        // ShowMove still runs.
        if (TakeCard(card))
        {
            card.HandOver(Thief);
        }

        ShowMove(card);
    }

    /// <summary>
    /// Moves the card to the thief's hand and returns whether that worked; the caller relies on
    /// this to decide about HandOver.
    /// </summary>
    protected abstract bool TakeCard(BattleData_Card card);
}

/// <summary>From the hand of the acting role's opposite.</summary>
public sealed class StrikeCommandStealCardFromHand(bool isPlayer, bool isTargetSelf, int needSelectNum) : StrikeCommandSteal(isPlayer, isTargetSelf, needSelectNum)
{
    protected override BattleData_Role Thief => Role;

    public override KeyedText GetDesc() => new("UIStealCardFromHand", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Enemy.GetHandCardCopy();

    protected override bool TakeCard(BattleData_Card card) => Thief.OppoHandToHand(card);
}

public sealed class StrikeCommandStealCardFromHandByType(bool isPlayer, bool isTargetSelf, int needSelectNum, int type)
    : StrikeCommandSteal(isPlayer, isTargetSelf, needSelectNum)
{
    protected override BattleData_Role Thief => Role;

    public override KeyedText GetDesc() => new("UIStealCardFromHand", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Enemy.cardHands.FindAll(card => card.Type == type);

    protected override bool TakeCard(BattleData_Card card) => Thief.OppoHandToHand(card);
}

public sealed class StrikeCommandStealCardFromDeck(bool isPlayer, bool isTargetSelf, int needSelectNum) : StrikeCommandSteal(isPlayer, isTargetSelf, needSelectNum)
{
    protected override BattleData_Role Thief => Role;

    public override KeyedText GetDesc() => new("UIStealCardFromDeck", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Enemy.GetDeckCardCopy();

    protected override bool TakeCard(BattleData_Card card) => Thief.OppoDeckToHand(card);
}

/// <summary>From the target's grave to its opposite.</summary>
public sealed class StrikeCommandStealCardFromGrave(bool isPlayer, bool isTargetSelf, int needSelectNum) : StrikeCommandSteal(isPlayer, isTargetSelf, needSelectNum)
{
    /// <summary>
    /// If the target is the acting role itself, its opposite gets the card, so the acting role is
    /// the one that loses it.
    /// </summary>
    protected override BattleData_Role Thief => Target.oppositeRole;

    public override KeyedText GetDesc() => new("UIStealCardFromGrave", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.GetGravesCopy();

    protected override bool TakeCard(BattleData_Card card) => Thief.OppoGraveToHand(card);
}

/// <summary>Listed ids from the target's deck (1) or grave (2) to its opposite; from another zone nothing moves.</summary>
public sealed class StrikeCommandStealCardToHandByIdList(bool isPlayer, bool isTargetSelf, int needSelectNum, int pos, IReadOnlyList<int> idList)
    : StrikeCommandSteal(isPlayer, isTargetSelf, needSelectNum)
{
    protected override BattleData_Role Thief => Target.oppositeRole;

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => OfferedCards.OfIds(Target, pos, idList, except: null);

    /// <summary>
    /// Must match the zone that pos gave the offer: 1 is the deck, 2 the grave. With 3 the result
    /// is false, so HandOver is skipped.
    /// </summary>
    protected override bool TakeCard(BattleData_Card card) => pos switch
    {
        1 => Thief.OppoDeckToHand(card),
        2 => Thief.OppoGraveToHand(card),
        _ => false,
    };
}

/// <summary>The acting role gives hand cards away. They belong to the enemy then, but still act for the giver.</summary>
public sealed class StrikeCommandSelectHandCardToEnemy(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Role.GetHandCardCopy();

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        // Called on the receiver, for which the giver's hand is the opposite one.
        if (Role.oppositeRole.OppoHandToHand(card))
        {
            card.HandOver(Role.oppositeRole, isActingForNewOwner: false);
        }

        ShowMove(card);
    }
}

/// <summary>Random cards of the target's hand come to its opposite.</summary>
public sealed class StrikeCommandRandomStealCardFromHand(bool isPlayer, bool isTargetSelf, int num) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int Num { get; } = num;

    public List<BattleData_Card> CardData { get; } = [];

    public override void DealData(BattleDataCenter dataCenter)
    {
        // A simulation stops before a card is drawn, so hands, owners and CardData stay as they
        // were.
        if (dataCenter.IsSimulating)
        {
            return;
        }

        var victim = TargetRole(dataCenter);
        // Ends after Num tries or at the first null. With Num 3 and null on the third draw, up to
        // two cards move; a refused move uses up its try.
        for (int i = 0; i < Num && victim.RandomHandCard() is { } card; i++)
        {
            if (victim.oppositeRole.OppoHandToHand(card))
            {
                card.HandOver(victim.oppositeRole);
                CardData.Add(card);
            }
        }

        AnnounceMove(dataCenter);
    }
}
