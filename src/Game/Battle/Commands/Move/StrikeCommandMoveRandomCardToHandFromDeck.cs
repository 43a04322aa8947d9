namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Tries the listed ids in random order until so many of them were found in the deck.</summary>
public sealed class StrikeCommandMoveRandomCardToHandFromDeck(
    bool isPlayer, bool isTargetSelf, int randomNum, IReadOnlyList<int> randomPool)
    : StrikeCommandMoveFromDeck(isPlayer, isTargetSelf)
{
    protected override void MoveCards(BattleDataCenter dataCenter)
    {
        if (Role.DeckNum == 0)
        {
            ReportNoCard(isSpecialCard: false);
            return;
        }

        List<int> ids = [.. randomPool];
        for (int found = 0; found < randomNum && ids.Count > 0;)
        {
            if (Role.GetDeckCardCardByID(dataCenter.Random.Pop(ids)) is { } card)
            {
                Take(card);
                found++;
            }
        }
    }
}
