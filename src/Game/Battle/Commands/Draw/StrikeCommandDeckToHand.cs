namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>A command whose cards go from the deck into the hand, or into the grave when the hand is full.</summary>
public abstract class StrikeCommandDeckToHand(bool isPlayer, bool isTargetSelf) : StrikeCommandCardMove(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> cardsFromDeckToHand { get; } = [];

    public List<BattleData_Card> cardsFromDeckToGrave { get; } = [];

    protected void Take(BattleData_Card card)
    {
        if (Role.DeckToHand(card) is not null)
        {
            cardsFromDeckToHand.Add(card);
        }
        else if (Role.DeckToGrave(card) is not null)
        {
            cardsFromDeckToGrave.Add(card);
        }
    }
}
