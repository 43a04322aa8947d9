/*
 * Deletes up to Num frozen cards from the target's hand and tries to add one new CardID card for
 * each, keeping both groups in lists.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Replaces frozen hand cards by new ones, in the order in which they lie there.</summary>
public sealed class StrikeCommandRandomReplaceCardByFreeze(bool isPlayer, bool isTargetSelf, int num, int cardID) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int Num { get; } = num;

    public int CardID { get; } = cardID;

    public List<BattleData_Card> cardsToRemove { get; } = [];

    public List<BattleData_Card> cardsToCreate { get; } = [];

    public override void DealData(BattleDataCenter dataCenter)
    {
        var target = TargetRole(dataCenter);
        // FindAll builds a list of its own, so deleting from the hand doesn't shift the indices
        // used below.
        var frozen = target.cardHands.FindAll(card => card.IsFrozen);
        for (int i = 0; i < Num && i < frozen.Count; i++)
        {
            if (target.DeleteCard(frozen[i]))
            {
                cardsToRemove.Add(frozen[i]);
            }

            // Tried even when the deletion failed, so the two lists can differ in length.
            if (BattleData_Card.CreateCard(CardID, target) is { } card && target.AddHandCard(card) is not null)
            {
                cardsToCreate.Add(card);
            }
        }

        if (Num > 0)
        {
            AnnounceMove(dataCenter);
        }
    }
}
