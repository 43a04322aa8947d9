namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Into the hand, or into the grave when it is full.</summary>
public sealed class StrikeCommandCreateCardsToHandById(bool isPlayer, bool isTargetSelf, int cardId, int cardNum) : StrikeCommandCreateCards(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> cardsToMoveToHand { get; } = [];

    public List<BattleData_Card> cardsToMoveToGrave { get; } = [];

    public override void DealData(BattleDataCenter dataCenter) => Create(dataCenter, cardId, cardNum, (role, card) =>
        (role.SafeAddHandCard(card) == ECardZone.Hand ? cardsToMoveToHand : cardsToMoveToGrave).Add(card));
}
