namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>New cards like the one being played, as the table has it.</summary>
public sealed class StrikeCommandCopyCardPlaying(bool isPlayer, bool isTargetSelf, int num) : StrikeCommandCreateCards(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> cardsToMoveToHand { get; } = [];

    public List<BattleData_Card> cardsToMoveToGrave { get; } = [];

    public override void DealData(BattleDataCenter dataCenter)
    {
        if (dataCenter.IsSimulating || dataCenter.BattleInfo.currentPlayingCard is not { } playing)
        {
            return;
        }

        Create(dataCenter, playing.config.id, num, (role, card) =>
        {
            dataCenter.Events.Raise(new BattleEventCreateCard(card, role.isPlayer, ECardZone.Create));
            var zone = role.SafeAddHandCard(card);
            (zone == ECardZone.Hand ? cardsToMoveToHand : cardsToMoveToGrave).Add(card);
            dataCenter.Events.Raise(new BattleEventSelectAnimEnqueue(card, role.isPlayer, zone));
        });
    }
}
