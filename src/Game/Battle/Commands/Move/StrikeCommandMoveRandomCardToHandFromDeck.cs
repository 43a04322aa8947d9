namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Tries the listed ids in random order until so many of them were found in the deck.</summary>
public sealed class StrikeCommandMoveRandomCardToHandFromDeck(bool isPlayer, bool isTargetSelf, int randomNum, IReadOnlyList<int> randomPool)
    : StrikeCommandDeckToHand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        var target = TargetRole(dataCenter);
        if (target.DeckNum == 0)
        {
            ReportNoCard(isSpecialCard: false);
            return;
        }

        List<int> ids = [.. randomPool];
        for (int found = 0; found < randomNum && ids.Count > 0;)
        {
            if (target.GetDeckCardCardByID(dataCenter.Random.Pop(ids)) is { } card)
            {
                Take(dataCenter, card);
                found++;
            }
        }
    }
}
