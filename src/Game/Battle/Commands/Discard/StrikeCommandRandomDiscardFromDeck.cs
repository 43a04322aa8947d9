namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>
/// Random cards of the target's deck go to its grave. Previews do it too: cards that count the grave show what they will deal.
/// </summary>
public sealed class StrikeCommandRandomDiscardFromDeck(bool isPlayer, bool isTargetSelf, int num)
    : StrikeCommandCardMove(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> Sendto { get; } = [];

    protected override void MoveCards(BattleDataCenter dataCenter)
    {
        for (int i = 0; i < num && Role.RandomDeckCard() is { } card; i++)
        {
            Role.DeckToGrave(card);
            Sendto.Add(card);
        }

        AnnounceMove(dataCenter);
    }
}
