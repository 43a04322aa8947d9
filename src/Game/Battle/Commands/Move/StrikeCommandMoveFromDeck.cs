namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Fetches certain cards from the deck; the view shows them as a draw.</summary>
public abstract class StrikeCommandMoveFromDeck(bool isPlayer, bool isTargetSelf) : StrikeCommandDeckToHand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> sendto => cardsFromDeckToHand;

    public List<BattleData_Card> sentToGrave => cardsFromDeckToGrave;
}
