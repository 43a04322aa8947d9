/*
 * Commands that take cards out of the target's hand. Those based on StrikeCommandRemoveBase pick
 * cards in DealData and pass them to Remove, which records, deletes and announces them one by one;
 * RemoveAny puts a random draw before it. StrikeCommandRandomReplaceCard works on its own, with
 * separate lists for old and new cards and a single announcement at the end.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>Takes hand cards out of the battle.</summary>
public abstract class StrikeCommandRemoveBase(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    /// <summary>
    /// Grows with each call of Remove, so it covers all ids of a list.
    /// </summary>
    public List<BattleData_Card> Sendto { get; } = [];

    public BattleData_Role? role { get; private set; }

    /// <summary>
    /// The list must not be cardHands itself: deleting from a list while foreach walks it throws.
    /// The callers pass lists made by FindAll, GetRange or PopSome.
    /// </summary>
    protected void Remove(BattleDataCenter dataCenter, List<BattleData_Card> cards)
    {
        role = TargetRole(dataCenter);
        foreach (var card in cards)
        {
            Sendto.Add(card);
            role.DeleteCard(card);
            AnnounceMove(dataCenter);
        }
    }

    protected void RemoveAny(BattleDataCenter dataCenter, int number, Predicate<BattleData_Card> isMeant) =>
        Remove(dataCenter, dataCenter.Random.PopSome(TargetRole(dataCenter).cardHands.FindAll(isMeant), number));
}

/// <summary>For each id as many as the number in the same place.</summary>
public sealed class StrikeCommandRemoveByIdList(bool isPlayer, bool isTargetSelf, IReadOnlyList<int> idArray, IReadOnlyList<int> numArray)
    : StrikeCommandRemoveBase(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        // numArray must be at least as long as idArray, or the index throws.
        for (int i = 0; i < idArray.Count; i++)
        {
            // The hand is searched again for each id, after the removals for the ids before it.
            var cards = TargetRole(dataCenter).cardHands.FindAll(card => card.config.id == idArray[i]);
            // The first matches in hand order go, without chance. The clamp keeps GetRange from
            // throwing: with three matches, 5 becomes 3 and -1 becomes 0.
            Remove(dataCenter, cards.GetRange(0, int.Clamp(numArray[i], 0, cards.Count)));
        }
    }
}

/// <summary>
/// Chance decides which of the matching cards go, unlike in StrikeCommandRemoveByIdList.
/// </summary>
public sealed class StrikeCommandRemoveOrderNumById(bool isPlayer, bool isTargetSelf, int cardId, int cardNum) : StrikeCommandRemoveBase(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter) => RemoveAny(dataCenter, cardNum, card => card.config.id == cardId);
}

public sealed class StrikeCommandRandomRemoveByType(bool isPlayer, bool isTargetSelf, int cardType, int cardNum) : StrikeCommandRemoveBase(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter) => RemoveAny(dataCenter, cardNum, card => card.Type == cardType);
}

public sealed class StrikeCommandRandomRemoveCard(bool isPlayer, bool isTargetSelf, int cardNum) : StrikeCommandRemoveBase(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter) => RemoveAny(dataCenter, cardNum, _ => true);
}

/// <summary>Random hand cards are replaced by new ones.</summary>
public sealed class StrikeCommandRandomReplaceCard(bool isPlayer, bool isTargetSelf, int num, int cardId) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> cardsToRemove { get; } = [];

    public List<BattleData_Card> cardsToCreate { get; } = [];

    public override void DealData(BattleDataCenter dataCenter)
    {
        var target = TargetRole(dataCenter);
        // Draws from the current hand in each round and stops early once there is no card.
        for (int i = 0; i < num && target.RandomHandCard() is { } old; i++)
        {
            // Deleting comes before adding, so a full hand has room for the new card.
            if (target.DeleteCard(old))
            {
                cardsToRemove.Add(old);
            }

            // Listed only if the card could be created and the hand took it, so this list can be
            // shorter than cardsToRemove.
            if (BattleData_Card.CreateCard(cardId, target) is { } card && target.AddHandCard(card) is not null)
            {
                cardsToCreate.Add(card);
            }
        }

        if (num > 0)
        {
            AnnounceMove(dataCenter);
        }
    }
}
