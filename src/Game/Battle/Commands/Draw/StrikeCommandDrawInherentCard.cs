/*
 * Splits the deck into two pools once, then draws from them card by card.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Draws inherent cards, and others only when there are none left.</summary>
public sealed class StrikeCommandDrawInherentCard(bool isPlayer, bool isTargetSelf, int drawCardNum)
    : StrikeCommandCardMove(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> Sendto { get; } = [];

    protected override void MoveCards(BattleDataCenter dataCenter)
    {
        var inherent = Role.cardDecks.FindAll(card => card.config.isInherentCard == 1);
        var others = Role.cardDecks.FindAll(card => card.config.isInherentCard != 1);
        // The pool is chosen anew each time: with 2 inherent cards and 3 draws, the third comes
        // from others.
        for (int i = 0; i < drawCardNum && dataCenter.Random.Pop(inherent.Count > 0 ? inherent : others) is { } card; i++)
        {
            // A card that DeckToHand refuses still uses up a draw.
            if (Role.DeckToHand(card) is not null)
            {
                Sendto.Add(card);
            }
        }
    }
}
