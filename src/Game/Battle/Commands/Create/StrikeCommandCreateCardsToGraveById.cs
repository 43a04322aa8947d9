namespace Dusmere.Game;

using System.Collections.Generic;

public sealed class StrikeCommandCreateCardsToGraveById(bool isPlayer, bool isTargetSelf, int cardId, int cardNum) : StrikeCommandCreateCards(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> MoveList { get; } = [];

    public override void DealData(BattleDataCenter dataCenter) =>
        Create(dataCenter, cardId, cardNum, (role, card) => MoveList.Add(role.AddGraveCard(card)));
}
