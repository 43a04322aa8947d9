namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>
/// Cards of one of the listed ids, in the form that the job's talents give it; with the mark 1 they leave the battle once
/// played.
/// </summary>
public sealed class StrikeCommandCreateRandCardToHand(bool isPlayer, bool isTargetSelf, IReadOnlyList<int> cardIds, int isExit, int num)
    : StrikeCommandCreateCards(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> sendToHand { get; } = [];

    public List<BattleData_Card> sendToGrave { get; } = [];

    protected override void MoveCards(BattleDataCenter dataCenter)
    {
        int cardId = CardManager.ExecuteAdvancedCard(dataCenter.Random.Pick(cardIds, isUseSeed: true), PlayerData.Instance.JobData);
        Create(cardId, num, card =>
        {
            card.temp_isExile = isExit;
            (Role.SafeAddHandCard(card) == ECardZone.Hand ? sendToHand : sendToGrave).Add(card);
            dataCenter.Timings.RaiseTiming(new TimingRoleDrawCard(card.Role, card, isTem: isExit == 1));
        });
    }
}
