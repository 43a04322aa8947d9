namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>New cards into the hand, or into the grave when it is full.</summary>
public sealed class StrikeCommandCreateCardsToHandById(bool isPlayer, bool isTargetSelf, int cardId, int cardNum)
    : StrikeCommandCreateCards(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> cardsToMoveToHand { get; } = [];

    public List<BattleData_Card> cardsToMoveToGrave { get; } = [];

    protected override void MoveCards(BattleDataCenter dataCenter) => Create(cardId, cardNum, card =>
        (Role.SafeAddHandCard(card) == ECardZone.Hand ? cardsToMoveToHand : cardsToMoveToGrave).Add(card));
}
