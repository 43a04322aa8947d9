/*
 * Creates num cards from the id of the card being played, puts each into the hand or grave and
 * records where it went.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>New cards like the one being played, as the table has it.</summary>
public sealed class StrikeCommandCopyCardPlaying(bool isPlayer, bool isTargetSelf, int num)
    : StrikeCommandCreateCards(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> cardsToMoveToHand { get; } = [];

    public List<BattleData_Card> cardsToMoveToGrave { get; } = [];

    protected override bool IsSkippedInPreview => true;

    protected override void MoveCards(BattleDataCenter dataCenter)
    {
        // With no card being played, nothing is created or announced.
        if (dataCenter.BattleInfo.currentPlayingCard is not { } playing)
        {
            return;
        }

        Create(playing.config.id, num, card =>
        {
            dataCenter.Events.Raise(new BattleEventCreateCard(card, Role.isPlayer, ECardZone.Create));
            // The zone is known only after placing, so this stands between the two events and also
            // picks the list.
            var zone = Role.SafeAddHandCard(card);
            (zone == ECardZone.Hand ? cardsToMoveToHand : cardsToMoveToGrave).Add(card);
            dataCenter.Events.Raise(new BattleEventSelectAnimEnqueue(card, Role.isPlayer, zone));
        });
    }
}
