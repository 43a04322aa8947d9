namespace Dusmere.Game;

using System.Collections.Generic;

public sealed class StrikeCommandCreateCardsToDeckTopById(bool isPlayer, bool isTargetSelf, int cardId, int cardNum) : StrikeCommandCreateCards(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> MoveList { get; } = [];

    public override void DealData(BattleDataCenter dataCenter) => Create(dataCenter, cardId, cardNum, (role, card) =>
    {
        role.AddDeckCard(card, isRandomPos: false);
        MoveList.Add(card);
    });
}
