/*
 * Takes cards out of the target's hand for its subclasses, which pick them in MoveCards; Role
 * throws until DealData has set it.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>Takes hand cards out of the battle.</summary>
public abstract class StrikeCommandRemoveBase(bool isPlayer, bool isTargetSelf) : StrikeCommandCardMove(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> Sendto { get; } = [];

    protected void Remove(BattleDataCenter dataCenter, List<BattleData_Card> cards)
    {
        foreach (var card in cards)
        {
            // Listed before the announcement, so three cards give three announcements, with Sendto
            // holding 1, 2, then 3 of them.
            Sendto.Add(card);
            Role.DeleteCard(card);
            AnnounceMove(dataCenter);
        }
    }

    /// <summary>
    /// FindAll builds a list of its own, so picking from it leaves the hand alone until Remove
    /// deletes the picks.
    /// </summary>
    protected void RemoveAny(BattleDataCenter dataCenter, int number, Predicate<BattleData_Card> isMeant) =>
        Remove(dataCenter, dataCenter.Random.PopSome(Role.cardHands.FindAll(isMeant), number));
}
