/*
 * Brings cards into the hand from deck or grave, or back from the grave into the deck. Commands
 * that choose by a property first filter a pile into a new list and draw from that, so the pile
 * itself changes only through the role's own move methods. StrikeCommandDeckToHand gives its
 * subclasses Take, which moves one card and records where it ended up. A move method that returns
 * null has not moved the card, and the lists kept for display leave such cards out.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Draws by the layers of a buff.</summary>
public sealed class StrikeCommandDrawCardByBuffLayer(bool isPlayer, bool isTargetSelf, BattleData_Role buffAimRole, int buffId, float pect)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    /// <summary>
    /// The product is cut to a whole number: 5 layers at 0.5 draw 2 cards.
    /// </summary>
    public override void DealData(BattleDataCenter dataCenter) =>
        ExcuteAddOtherCmd(new StrikeCommandDrawCard(isPlayer, isTargetSelf, (int)(buffAimRole.getBuffLayer(buffId) * pect)));
}

/// <summary>Draws inherent cards, and others only when there are none left.</summary>
public sealed class StrikeCommandDrawInherentCard(bool isPlayer, bool isTargetSelf, int drawCardNum) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> Sendto { get; } = [];

    public BattleData_Role? role { get; private set; }

    public override void DealData(BattleDataCenter dataCenter)
    {
        role = TargetRole(dataCenter);
        var inherent = role.cardDecks.FindAll(card => card.config.isInherentCard == 1);
        var others = role.cardDecks.FindAll(card => card.config.isInherentCard != 1);
        // The list is chosen anew on each pass: with two inherent cards and a drawCardNum of 3,
        // the third card comes from the others. When both lists are empty, Pop gives null and the
        // loop ends.
        for (int i = 0; i < drawCardNum && dataCenter.Random.Pop(inherent.Count > 0 ? inherent : others) is { } card; i++)
        {
            // A card that doesn't reach the hand still uses up one of the draws, as it has already
            // left the list.
            if (role.DeckToHand(card) is not null)
            {
                Sendto.Add(card);
            }
        }
    }
}

/// <summary>A command whose cards go from the deck into the hand, or into the grave when the hand is full.</summary>
public abstract class StrikeCommandDeckToHand(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> cardsFromDeckToHand { get; } = [];

    public List<BattleData_Card> cardsFromDeckToGrave { get; } = [];

    public BattleData_Role? role { get; private set; }

    /// <summary>
    /// Tries the hand first and falls back to the grave, so a card lands in one of the two lists at
    /// most, and in neither if both moves fail.
    /// </summary>
    protected void Take(BattleDataCenter dataCenter, BattleData_Card card)
    {
        role = TargetRole(dataCenter);
        if (role.DeckToHand(card) is not null)
        {
            cardsFromDeckToHand.Add(card);
        }
        else if (role.DeckToGrave(card) is not null)
        {
            cardsFromDeckToGrave.Add(card);
        }
    }

    /// <summary>Tells the player that there is no card, or none of those asked for.</summary>
    protected void ReportNoCard(bool isSpecialCard) =>
        ExcuteAddOtherCmd(new StrikeCommandDrawCardNoCardInternal(isSpecialCard, isPlayer, isTargetSelf));
}

/// <summary>Draws any card; its element decides which buff comes with it. The three lists belong together place by place.</summary>
public sealed class StrikeCommandDrawElementCardAndAddBuff(
    bool isPlayer, bool isTargetSelf, IReadOnlyList<int> elementList, IReadOnlyList<int> buffIdList, IReadOnlyList<int> factorList)
    : StrikeCommandDeckToHand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        var target = TargetRole(dataCenter);
        // Checked before the draw, so lists of unequal length cost no card and can't be read past
        // their end below.
        if (elementList.Count != buffIdList.Count || elementList.Count != factorList.Count)
        {
            return;
        }

        // Null means an empty deck, which is reported to the player instead of passing silently.
        if (dataCenter.Random.Pick(target.cardDecks, isUseSeed: true) is not { } card)
        {
            ReportNoCard(isSpecialCard: false);
            return;
        }

        Take(dataCenter, card);
        // The buff depends on the element alone, so it comes even if a full hand sent the card to
        // the grave. Only the first matching place counts: with elements 2, 3, 3 a card of element
        // 3 gets the second buff.
        for (int i = 0; i < elementList.Count; i++)
        {
            if (elementList[i] == card.Element)
            {
                ExcuteAddOtherCmd(new StrikeCommandRoleAddBuff(isPlayer, isTargetSelf, buffIdList[i], factorList[i], ActionRole(dataCenter), IntentionBelongTo));
                return;
            }
        }
    }
}

public sealed class StrikeCommandDrawRandomDeckToHandByElement(bool isPlayer, bool isTargetSelf, int num, int element) : StrikeCommandDeckToHand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        var cards = TargetRole(dataCenter).cardDecks.FindAll(card => card.Element == element);
        // With fewer matching cards than num, all of them are taken, and each goes through Take,
        // so some may end in the grave.
        dataCenter.Random.PopSome(cards, num, isUseSeed: true).ForEach(card => Take(dataCenter, card));
    }
}

public sealed class StrikeCommandDrawRandomGraveToHandByElement(bool isPlayer, bool isTargetSelf, int num, int element)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> cardsFromGraveToHand { get; } = [];

    public override void DealData(BattleDataCenter dataCenter)
    {
        AnnounceMove(dataCenter);
        var target = TargetRole(dataCenter);
        // The card that this command belongs to may lie in the grave itself and must not fetch
        // itself back.
        var cards = target.cardGraves.FindAll(card => card.Element == element && card != CardBelongTo);
        // The move happens inside the filter: GraveToHand is called once for each drawn card, and
        // only those it accepted are recorded.
        cardsFromGraveToHand.AddRange(dataCenter.Random.PopSome(cards, num, isUseSeed: true).FindAll(card => target.GraveToHand(card) is not null));
    }
}

/// <summary>Puts cards of the grave anywhere into the deck, but not on top.</summary>
public sealed class StrikeCommandShuffleCardsFromGrave(bool isPlayer, bool isTargetSelf, int num) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> MoveList { get; } = [];

    /// <summary>The place in the deck that each card took.</summary>
    public List<int> MoveListOrder { get; } = [];

    public override void DealData(BattleDataCenter dataCenter)
    {
        AnnounceMove(dataCenter);
        var target = TargetRole(dataCenter);
        // Draws from a filtered copy, so deleting from the grave inside the loop is allowed.
        foreach (var card in dataCenter.Random.PopSome(target.cardGraves.FindAll(card => card != CardBelongTo), num, isUseSeed: true))
        {
            // Leaves the grave before it joins the deck, so that the card is never in both piles.
            target.DeleteGraveCard(card);
            MoveList.Add(card);
            // Added in step with MoveList, so the same index in both lists means the same card.
            // The place is the one given at that card's own insertion, before the later cards go
            // in.
            MoveListOrder.Add(target.AddDeckCard(card, isRandomPos: true));
        }
    }
}
