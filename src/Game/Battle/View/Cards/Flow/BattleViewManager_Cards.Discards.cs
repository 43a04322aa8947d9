namespace Dusmere.Game;

using System.Linq;

// Cards that go: discarded, burnt, stolen or replaced. What is taken from a hand without a choice is held up first.
public sealed partial class BattleViewManager_Cards
{
    /// <summary>The stars of a stun come first, then the cards that it costs; at battle speed 1.</summary>
    private const float StunSeconds = 0.9f;

    /// <summary>Units of the table in one of the bend that a key card is sent with.</summary>
    private const float BendUnit = 28;

    private bool isMonsterGone;

    private void ListenToDiscards()
    {
        listening.Add<BattleEventMoveHandToGrave>(e =>
            MoveCardsFromToInAnimQueue(e.CardList, Table.GetTargetRoleZones(e.Role.isPlayer)._Grave));
        listening.Add<StrikeCommandDiscardAll>(e => MoveCardsFromToInAnimQueue(e.Sendto, GetTargetRole(e)._Grave, ShuffleSound));
        listening.Add<StrikeCommandRandomDiscardFromDeck>(e => MoveCardsFromToInAnimQueue(e.Sendto, GetTargetRole(e)._Grave, ShuffleSound));
        listening.Add<StrikeCommandRandomDiscard>(ExcuteRandomDiscard);
        listening.Add<StrikeCommandRandomDiscardByType>(ExcuteRandomDiscard);
        listening.Add<StrikeCommandDiscardOrderNumById>(ExcuteRandomDiscard);

        listening.Add<StrikeCommandRandomRemoveCard>(ExcuteRandomRemoveCard);
        listening.Add<StrikeCommandRemoveByIdList>(ExcuteRandomRemoveCard);
        listening.Add<StrikeCommandRemoveOrderNumById>(ExcuteRandomRemoveCard);
        listening.Add<StrikeCommandRandomRemoveByType>(ExcuteRandomRemoveCard);
        listening.Add<StrikeCommandRandomReplaceCard>(OnRandomReplaceCard);
        listening.Add<StrikeCommandRandomReplaceCardByFreeze>(OnRandomReplaceCard);

        listening.Add<StrikeCommandRandomStealCardFromHand>(e =>
            MoveCardsFromToInAnimQueue(e.CardData, Table.GetTargetRoleZones(!e.IsTargetPlayer)._Hand, ShuffleSound));
        listening.Add<BattleEventCardOwnerChanged>(_ => isUnsettled = true);
        listening.Add<BattleEventMoveToKeyCardZone>(MoveHandCardToKeyZone);
        listening.Add<BattleEventMeltMonsterHand>(_ => MeltMonsterHand());
    }

    private void ExcuteRandomDiscard(StrikeCommandDiscardBase e)
    {
        if (e is StrikeCommandRandomDiscard { isStunned: true, Sendto.Count: > 0 })
        {
            EnqueueAnim(() => StunSeconds / Table.BattleSpeed);
        }

        EnqueueHoldUp(e.Sendto, GetTargetRole(e));
        MoveCardsFromToInAnimQueue(e.Sendto, GetTargetRole(e)._Grave, ShuffleSound);
    }

    private void ExcuteRandomRemoveCard(StrikeCommandRemoveBase e)
    {
        EnqueueHoldUp(e.Sendto, GetTargetRole(e));
        MoveCardsFromToInAnimQueue(e.Sendto, GetTargetRole(e)._Exile);
    }

    // A new card may itself have been replaced at once; then it is never seen.
    private void OnRandomReplaceCard(StrikeCommandReplaceCards e)
    {
        MoveCardsFromToInAnimQueue([.. e.cardsToRemove.Except(e.cardsToCreate)], GetTargetRole(e)._Exile);
        CreateCardsInAnimQueue(e, [.. e.cardsToCreate.Except(e.cardsToRemove)], [], []);
    }

    private void MoveHandCardToKeyZone(BattleEventMoveToKeyCardZone e) => EnqueueAnim(() =>
    {
        var zone = Table.PlayerZone[ECardZone.KeyCardFuse];
        zone.Bend = e.CurveCoe.Y * BendUnit;
        MoveCardsFromTo(e.CardList, zone);
        return zone.delayForMutilCards;
    });

    private void MeltMonsterHand()
    {
        isMonsterGone = true;
        Table.EnemyZone._Exile.MoveToThis(Table.EnemyZone._Hand.GetCardsArray());
    }
}
