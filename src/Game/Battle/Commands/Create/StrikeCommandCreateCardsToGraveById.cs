/*
 * Creates cards one at a time and records in MoveList what AddGraveCard returns, not the card that
 * was handed to it.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>New cards into the grave.</summary>
public sealed class StrikeCommandCreateCardsToGraveById(bool isPlayer, bool isTargetSelf, int cardId, int cardNum)
    : StrikeCommandCreateCards(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> MoveList { get; } = [];

    protected override void MoveCards(BattleDataCenter dataCenter) =>
        Create(cardId, cardNum, card => MoveList.Add(Role.AddGraveCard(card)));
}
