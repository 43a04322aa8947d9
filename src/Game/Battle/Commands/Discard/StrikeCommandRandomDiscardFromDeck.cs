namespace Dusmere.Game;

using System.Collections.Generic;

public sealed class StrikeCommandRandomDiscardFromDeck(bool isPlayer, bool isTargetSelf, int num) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> Sendto { get; } = [];

    public override void DealData(BattleDataCenter dataCenter)
    {
        var target = TargetRole(dataCenter);
        for (int i = 0; i < num && target.RandomDeckCard() is { } card; i++)
        {
            target.DeckToGrave(card);
            Sendto.Add(card);
        }

        AnnounceMove(dataCenter);
    }
}
