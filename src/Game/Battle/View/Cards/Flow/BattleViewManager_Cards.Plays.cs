namespace Dusmere.Game;

using System;
using Dusmere.Engine;

// A played card of either side stays in its display zone until the replay has shown all that it did. Only a card of the player's
// that leaves the battle burns at once.
public sealed partial class BattleViewManager_Cards
{
    private Action? afterMonsterCardShown;

    /// <summary>It is the player's turn, and nothing that he should see first is still on its way.</summary>
    public bool IsCardCanOpera => WhatStops() is null;

    /// <summary>Plays a card of the player's hand, or tells him why it can't be played.</summary>
    public bool PlayCard(BattleData_Card card)
    {
        if (!IsCardCanOpera || IsPlayerDrawingAnim || Table.Creator.GetCard(card) is not { IsInPlayerHand: true } view
            || !battle!.BattleDataPlayer.cardHands.Contains(card))
        {
            return false;
        }

        LogBattle.LogCardAnim($"打牌操作 {card.LogName()}");

        // The last preview may be older than the last card.
        CardSimulationManager.Simulate(card, isFilterSpecialWhenSimulator: true);
        LogBattle.LogPlayCardFit(card, card.Result);
        if (!card.Result.IsCanPlay())
        {
            Refuse(view);
            return false;
        }

        bool isPlayed = false;
        battle.Events.Raise(new BattleEventPlayerPlayCard(card, isAccepted => isPlayed = isAccepted));
        return isPlayed;
    }

    /// <summary>Lets a card of the player's hand fly onto the table, whoever plays it.</summary>
    public void ShowPlay(BattleData_Card played)
    {
        if (Table.Creator.GetCard(played) is not { IsInPlayerHand: true } card || !battle!.BattleDataPlayer.cardHands.Contains(played))
        {
            return;
        }

        AudioManager.Shot("PlayCard");
        Table.Creator.PlayEffect(Table.PlayEffect, card.CardTransform.Pose);
        float seconds = Table.PlayerZone._DisPlay.MoveToThis(card);

        // Even a card that shows nothing is seen to arrive.
        if (Table.PlayerZone._DisPlay.Cards.Count == 1)
        {
            EnqueueAnim(() => seconds);
        }
    }

    /// <summary>What keeps the player from his cards, in a word for the log; none when he may play.</summary>
    internal string? WhatStops() =>
        battle is null ? "stop no battle"
        : CardInput.IsBlocked ? "stop has ui"
        : !battle.isPlayerRound ? "stop ui player round"
        : IsHasCardAnimToWait ? "stop hasAnim"
        : battle.IsRoleDead ? "stop death"
        : battle.BattleInfo.state != BattleState.Fighting ? "stop end"
        : battle.battleStepManager?.Round != ERound.PlayerRound ? "stop round"
        : IsInStopLogic ? "选牌中，无法操作"
        : null;

    /// <summary>Runs an action once the card that the monster is about to play has turned its face.</summary>
    public void AfterMonsterCardShown(Action action) => afterMonsterCardShown += action;

    private static void Refuse(BattleView_CardEvent card)
    {
        var reason = card.CardData.Result;
        GamePlayerManager.Notify((reason == PlayResult.Frozen ? PlayResult.BuffForbid : reason).ToString());
        AudioManager.Shot("FailToPlayCard");
        card.CardTransform.cardFace.CompleteTweens();
        card.CardTransform.cardFace.PunchTurn(7, 0.4f);
    }

    private void ListenToPlays()
    {
        listening.Add<BattleEventMonsterPlayCard>(EnemyPlay);
        listening.Add<StrikeCommandIntentionFinish>(OnCardFinished);
        listening.Add<BattleEventPlayWaitQueueCard>(PlayerDisplayCardOut);
    }

    // The monster's controller waits for the card's finish; the rules learn of the play only here, once it can be seen.
    private void EnemyPlay(BattleEventMonsterPlayCard e)
    {
        battle!.Events.Raise(new BattleEventMonsterPausePlayCard());
        var display = Table.EnemyZone._DisPlay;
        var card = Table.Creator.ViewOf(e.Card);
        EnqueueAnim(() =>
        {
            card.CardView.FlashCard();
            FXPool.Instance?.PlayEffectsByName("EffectsChuPai", card.Object, null);
            return Table.monsterPlayCardEffectTime / Table.BattleSpeed;
        });
        EnqueueStation(EMonsterPlayType.WhenToDisplayZone, () => display.MoveToThis(card));
        EnqueueStation(EMonsterPlayType.WhenToDetailZone, () =>
        {
            card.CardTransform.TweenViewToGived(new CardPose(display.Center + display.showOffset, display.showSize));
            (var shown, afterMonsterCardShown) = (afterMonsterCardShown, null);
            shown?.Invoke();
            return display.showDetailTime;
        });
        EnqueueStation(EMonsterPlayType.WhenToGraveZone, () =>
        {
            card.CardTransform.ResetViewTween();
            return 0;
        });

        // At one of the stations the card takes effect; each has a delayed form, which follows it in the list of types.
        void EnqueueStation(EMonsterPlayType station, ViewCardAnimDelegate show)
        {
            if (Table.eMonsterPlayType != station && Table.eMonsterPlayType != station + 1)
            {
                EnqueueAnim(show);
                return;
            }

            // However fast the fight is, the card is read first: it would hide a blow that lands beneath it.
            float delay = Table.eMonsterPlayType == station ? 0 : Table.monsterPlayDelayTime;
            float seconds = 0;
            EnqueueAnim(() =>
            {
                seconds = show();
                return delay;
            });
            EnqueueAnim(() =>
            {
                e.Role.PlayCard(e.Card);
                return seconds - delay;
            });
        }
    }

    private void OnCardFinished(StrikeCommandIntentionFinish e)
    {
        if (e.finishIntentionFrom?.cardBelongTo is not { } card)
        {
            return;
        }

        // Where the card lay when it was done: its own effects may have moved it on from where it was played to.
        card.TryGetPlayedAnimResult();
        EnqueueWayOut(card, e.CaptureDataCenter);
    }

    private void PlayerDisplayCardOut(BattleEventPlayWaitQueueCard e)
    {
        if (e.Card.Role.isPlayer && !IsInStopLogic)
        {
            EnqueueWayOut(e.Card, battle!);
        }
    }

    /// <summary>A card that is still on display goes to where it lies in a state of the battle.</summary>
    private void EnqueueWayOut(BattleData_Card card, BattleDataCenter state)
    {
        (var role, var zone) = state.Locate(card);
        if (LogBattle.isLog && role.isPlayer)
        {
            LogBattle.LogCardAnim($"出牌队列 {card.LogName()} {Table.PlayerZone[zone].Location}");
        }

        // The next card may come while the last one leaves.
        EnqueueAnim(() =>
        {
            if (Table.Creator.GetCard(card) is { Location: CardLocation.DisplayZone } view)
            {
                Table.GetTargetRoleZones(role.isPlayer)[zone].MoveToThis(view);
            }

            return 0;
        });
    }
}
