namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>New cards on top of the deck, each any of that type in the whole table.</summary>
public sealed class StrikeCommandCreateCardsToDeckTopByType(bool isPlayer, bool isTargetSelf, int cardType, int cardNum)
    : StrikeCommandCreateCards(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> MoveList { get; } = [];

    protected override void MoveCards(BattleDataCenter dataCenter)
    {
        var ids = dataCenter.Tables.CardIdsOfType(cardType);
        for (int i = 0; i < cardNum && ids.Count > 0; i++)
        {
            Create(dataCenter.Random.Pick(ids), 1, card =>
            {
                Role.AddDeckCard(card, isRandomPos: false);
                MoveList.Add(card);
            });
        }
    }
}
