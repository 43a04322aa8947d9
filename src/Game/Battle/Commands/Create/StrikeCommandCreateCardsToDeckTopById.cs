/*
 * Creates the cards one at a time through Create, which stops at the first id that yields no card,
 * so MoveList may hold fewer than cardNum.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>New cards on top of the deck.</summary>
public sealed class StrikeCommandCreateCardsToDeckTopById(bool isPlayer, bool isTargetSelf, int cardId, int cardNum)
    : StrikeCommandCreateCards(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> MoveList { get; } = [];

    protected override void MoveCards(BattleDataCenter dataCenter) => Create(cardId, cardNum, card =>
    {
        Role.AddDeckCard(card, isRandomPos: false);
        MoveList.Add(card);
    });
}
