/*
 * Empties the target's hand into its grave and announces the move once, with one discard event for
 * the last card standing for the whole hand.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>The target's whole hand goes to its grave.</summary>
public sealed class StrikeCommandDiscardAll(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> Sendto { get; } = [];

    public override void DealData(BattleDataCenter dataCenter)
    {
        var target = TargetRole(dataCenter);
        if (target.HandNum > 0)
        {
            dataCenter.Events.Raise(new BattleEventRecordDiscardCard(target.cardHands[^1]));
        }

        // Copied first, because the next call empties the hand.
        Sendto.AddRange(target.cardHands);
        target.AllHandToGrave();
        AnnounceMove(dataCenter);
    }
}
