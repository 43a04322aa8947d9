/*
 * Runs the monster's round as a chain of events, not as a loop. OnRoundPlayCard waits for the
 * stage and calls PlayNextCard, which raises BattleEventMonsterPlayCard for one card and returns.
 * That card's finish command reaches OnCardFinished, which queues the resume event, and
 * OnViewResume calls PlayNextCard again. When no card can be played, OnPlayAllCards drops the hand
 * and queues the round's end. Several events can call PlayNextCard, so isStop, isViewPause and
 * isDoneWithRound decide whether a call goes on.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>
/// The monster's side. In its round it plays the first card of its hand whose preview succeeds, waits until the stage has
/// shown it, and goes on until none can be played.
/// </summary>
public sealed partial class MonsterAI(BattleDataCenter dataCenter) : RoleAI(dataCenter)
{
    private const int DrawsBetweenShuffles = 3;

    // Cards that cost nothing and come back would otherwise keep the round going for ever.
    private const int MaxPlaysInRound = 60;

    /// <summary>
    /// Cards whose play threw; they are passed over until the next round starts.
    /// </summary>
    private readonly List<BattleData_Card> failedInRound = [];
    /// <summary>
    /// Set by the monster's death and the battle's end. It halts both playing and the draw at the
    /// round's end, until a rebirth, the player's revival or the next play phase clears it.
    /// </summary>
    private bool isStop;
    /// <summary>
    /// Held by the view through the pause event; unlike isStop it doesn't prevent the draw at the
    /// round's end.
    /// </summary>
    private bool isViewPause;
    private bool isDoneWithRound;
    private int playsInRound;
    /// <summary>
    /// The card whose finish is awaited; null once that has come.
    /// </summary>
    private BattleData_Card? lastPlayedCard;

    public override BattleData_Role RoleData => dataCenter.BattleDataMonster;

    public override void init()
    {
        listening.Add<BattleEventBattleInited>(OnBattleInited);
        listening.Add<BattleEventMonsterRoundStart>(OnRoundStart);
        listening.Add<BattleEventMonsterRoundPlayCard>(OnRoundPlayCard);
        listening.Add<BattleEventMonsterDrawCardOnRoundEnd>(OnDrawOnRoundEnd);
        listening.Add<BattleEventMonsterDeathStopAI>(OnDeathStop);
        listening.Add<BattleEventMonsterRebirthAI>(OnRebirth);
        listening.Add<BattleEventBattleEnd>(OnBattleEnd);
        listening.Add<BattleEventStopBattleLogic>(OnStopLogic);
        listening.Add<BattleEventRecoverBattleLogic>(OnRecoverLogic);
        listening.Add<BattleEventMonsterPausePlayCard>(OnViewPause);
        listening.Add<BattleEventMonsterRescumePlayCard>(OnViewResume);
        listening.Add<BattleEventPlayerReliveOpera>(OnPlayerRelive);
        listening.Add<BattleEventMonsterRebirthPlayCard>(OnRebirthPlayCard);
        listening.Add<StrikeCommandIntentionFinish>(OnCardFinished);
        // The preview calls the draw directly, without the isStop check of the real handler.
        dataCenter.Preview.Events.AddListener<BattleEventMonsterDrawCardOnRoundEnd>(_ => DrawOnRoundEnd());
    }

    /// <summary>What the monster has not played goes to its grave, unless something holds it in the hand.</summary>
    internal static List<BattleData_Card> DropHand(BattleData_Role monster) => monster.GetHandCardCopy().FindAll(card =>
        !card.NeedReserve && !card.IsForbid && !card.IsFrozen && !monster.IsForbidCardType(card.Type)
        && monster.HandToGrave(card, card.IsOwedTurn));

    private void OnBattleInited(BattleEventBattleInited e)
    {
        var taken = new List<BattleData_Card>();
        foreach (string entry in dataCenter.monCfg?.cardSlotI.ToParaList('|') ?? [])
        {
            // Slots are card and count pairs: "101;2|205;1" asks for two of card 101 and one of
            // card 205. An entry that isn't exactly two numbers is skipped, and a count larger
            // than the deck can serve ends at the first null.
            if (entry.ToIntList(';') is [var cardId, var count])
            {
                for (int i = 0; i < count && RoleData.GetDeckCardCardByID(cardId) is { } card; i++)
                {
                    TakeOpeningCard(card, taken);
                }
            }
        }

        dataCenter.Events.Raise(new StrikeCommandDrawCardInternal(taken, RoleData, isPlayer: false, isTargetSelf: true));
        // The slots may fill only part of the hand: with a cardNum of 5 and 3 cards taken, 2 more
        // are drawn. At zero or below nothing is drawn.
        int missing = RoleData.heroData.cardNum - taken.Count;
        if (missing > 0)
        {
            ExecuteDrawCard(missing, isRecycling: true, isGraveFirst: true, isShufflingDeck: false, isRefilling: false, onCmd: null);
        }
    }

    private void OnRoundStart(BattleEventMonsterRoundStart e)
    {
        isViewPause = false;
        isDoneWithRound = false;
        playsInRound = 0;
        failedInRound.Clear();
    }

    private void OnRoundPlayCard(BattleEventMonsterRoundPlayCard e)
    {
        LogBattle.LogStep(RoleData.IsDead ? "怪物回合开始 死" : "怪物回合开始 活");
        if (RoleData.IsDead)
        {
            return;
        }

        isStop = false;
        var stage = dataCenter.Stage;
        // The start delay and the first play are queued only after the stage has caught up, so the
        // monster doesn't act while earlier actions are still being shown.
        stage.WhenReplayed(() =>
        {
            stage.EnqueueAnim(() => stage.delayMonsterStartPlayCard);
            stage.EnqueueAnim(() =>
            {
                PlayNextCard();
                return 0;
            });
        });
    }

    // Also called when a pause ends; by then the round may be over, and it must not end twice.
    private void PlayNextCard()
    {
        if (isDoneWithRound || dataCenter.battleStepManager?.Round != ERound.MonsterRound)
        {
            return;
        }

        // A halt only returns and does not end the round. Whatever lifts it has to call
        // PlayNextCard again, as the resume, recover and rebirth handlers do.
        if (isStop || dataCenter.Logic.IsStopLogic || isViewPause || dataCenter.IsRoleDead)
        {
            LogBattle.LogStep($"怪物停止打牌{isStop}{dataCenter.Logic.IsStopLogic}{isViewPause}");
            return;
        }

        LogBattle.LogStep("怪物打牌");

        // A card that fails while it is played must not hold the round up: the others get their turn.
        foreach (var card in RoleData.GetHandCardCopy())
        {
            // At the cap every card is skipped, so the loop runs out and the round ends in the
            // normal way.
            if (!CardSimulationManager.CanPlay(card) || failedInRound.Contains(card) || playsInRound >= MaxPlaysInRound)
            {
                continue;
            }

            try
            {
                // Counted before the play, so a card that throws uses up one of the 60 as well.
                // The card is also noted beforehand, so that a finish arriving while the event is
                // still being raised finds its match.
                playsInRound++;
                lastPlayedCard = card;
                if (dataCenter.IsTraced)
                {
                    LogBattle.LogMonsterAI($"怪物出牌:{card.config.aiSequence} {card.config.name}");
                }

                dataCenter.Events.Raise(new BattleEventMonsterPlayCard(card, RoleData));
                // One card for each call: the next waits for this one's finish.
                return;
            }
            catch (Exception failure)
            {
                Debug.LogErrorFormat("{0} {1}", card.config.id, failure);
                failedInRound.Add(card);
            }
        }

        OnPlayAllCards();
    }

    private void OnPlayAllCards()
    {
        LogBattle.LogStep("怪物打牌结束");
        // Set before anything is raised or queued, so that a resume arriving before the queued
        // round end can't play another card or end the round again.
        isDoneWithRound = true;
        if (RoleData.HandNum > 0)
        {
            LogBattle.LogStep("怪物手牌移到坟墓");
            // DropHand moves the cards itself and returns those that went; the event only reports
            // them.
            dataCenter.Events.Raise(new BattleEventMoveHandToGrave(DropHand(RoleData), RoleData, isNeedShow: false));
        }

        isViewPause = false;
        dataCenter.Stage.EnqueueAnim(() =>
        {
            dataCenter.Events.Raise(new BattleEventMonsterRoundEnd());
            return 0;
        });
    }

    private void OnCardFinished(StrikeCommandIntentionFinish e)
    {
        LogBattle.LogMonsterAI(e);
        if (e.isPlayer)
        {
            return;
        }

        if (e.finishIntentionFrom?.cardBelongTo is not { } card)
        {
            Debug.LogError("finish intention no cardbelongto");
            return;
        }

        // Finishes of other monster cards don't resume the round. Clearing the field makes a
        // repeated finish of the same card harmless, which would otherwise queue a second resume.
        if (card == lastPlayedCard)
        {
            lastPlayedCard = null;

            // What answers the card may kill the monster, or bring it back: that comes first.
            var stage = dataCenter.Stage;
            stage.WhenReplayed(() => stage.EnqueueAnim(() =>
            {
                dataCenter.Events.Raise(new BattleEventMonsterRescumePlayCard());
                return 0;
            }));
        }
    }

    private void OnViewPause(BattleEventMonsterPausePlayCard e)
    {
        LogBattle.LogMonsterAI("视图停止打牌");
        isViewPause = true;
    }

    private void OnViewResume(BattleEventMonsterRescumePlayCard e)
    {
        LogBattle.LogMonsterAI("视图继续打牌");
        isViewPause = false;
        PlayNextCard();
    }

    /// <summary>
    /// Only logs: the halt itself comes from Logic.IsStopLogic, which PlayNextCard reads.
    /// </summary>
    private void OnStopLogic(BattleEventStopBattleLogic e) => LogBattle.LogStep($"逻辑停止打牌 {RoleData.HandNum}");

    private void OnRecoverLogic(BattleEventRecoverBattleLogic e)
    {
        LogBattle.LogStep($"逻辑继续打牌 {RoleData.HandNum}");
        // Goes on only if the logic's own handler has already cleared IsStopLogic, so the order in
        // which the two hear this event matters.
        PlayNextCard();
    }

    private void OnDrawOnRoundEnd(BattleEventMonsterDrawCardOnRoundEnd e)
    {
        if (!isStop)
        {
            DrawOnRoundEnd();
        }
    }

    // Every third draw of a round's end shuffles the deck.
    private void DrawOnRoundEnd()
    {
        LogBattle.LogStep("怪物回合抽卡");
        // From 0 the count runs 1, 2, 0, and the draw that brings it back to 0 shuffles. It is
        // kept on the role, not in this class.
        RoleData.DrawsSinceShuffle = (RoleData.DrawsSinceShuffle + 1) % DrawsBetweenShuffles;
        ExecuteRoundDraw(isShufflingDeck: RoleData.DrawsSinceShuffle == 0, isRefilling: true);
    }

    private void OnDeathStop(BattleEventMonsterDeathStopAI e) => isStop = true;

    private void OnBattleEnd(BattleEventBattleEnd e) => isStop = true;

    /// <summary>
    /// Only lifts the halt; playing again is left to OnRebirthPlayCard.
    /// </summary>
    private void OnRebirth(BattleEventMonsterRebirthAI e) => isStop = false;

    private void OnPlayerRelive(BattleEventPlayerReliveOpera e) => isStop = false;

    /// <summary>
    /// The action is regained before PlayNextCard looks for a playable card. If the round is
    /// already over by the time the delayed call runs, PlayNextCard returns without playing.
    /// </summary>
    private void OnRebirthPlayCard(BattleEventMonsterRebirthPlayCard e) => dataCenter.Stage.CallLater(1, () =>
    {
        isStop = false;
        RoleData.RegainAction();
        PlayNextCard();
    });
}
