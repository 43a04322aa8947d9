namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Each card is any of that type in the whole table.</summary>
public sealed class StrikeCommandCreateCardsToDeckTopByType(bool isPlayer, bool isTargetSelf, int cardType, int cardNum) : StrikeCommandCreateCards(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> MoveList { get; } = [];

    public override void DealData(BattleDataCenter dataCenter)
    {
        var ids = dataCenter.Tables.CardIdsOfType(cardType);
        for (int i = 0; i < cardNum && ids.Count > 0; i++)
        {
            Create(dataCenter, dataCenter.Random.Pick(ids), 1, (role, card) =>
            {
                role.AddDeckCard(card, isRandomPos: false);
                MoveList.Add(card);
            });
        }
    }
}
