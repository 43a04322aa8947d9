/*
 * Listens to battle events and drives the main queue of the current Resolution. A real card and a
 * preview both reach ResolveCard through Measure; it gathers the card's entries in current.Card,
 * moves them to current.Main and calls DealNextMainHistoryIntentions, while a released skill fills
 * Main directly. That loop hands each entry to DealIntentionIfFit and then raises the moments that
 * follow it. When a choice of cards sets IsStopLogic, the rest waits in Main until the recover
 * event takes the loop up again. Nothing is heard before init has run.
 */
namespace Dusmere.Game;

/// <summary>
/// Resolves what acts in a battle. A played card becomes a row of main steps, one for each of its intentions; each step
/// runs until nothing more answers it.
/// </summary>
/// <remarks>
/// The files beside this one: how one step runs (<c>.Steps</c>), how buffs join in (<c>.Buffs</c>), how a card is only tried
/// out (<c>.Preview</c>), and how whole turns are (<c>.Rehearsal</c>).
/// </remarks>
public sealed partial class IntentionLogicManager(BattleDataCenter dataCenter)
{
    private readonly EventSubscriptions listening = new(dataCenter.Events);
    private readonly BattleWatches watches = new();
    /// <summary>
    /// Can't be readonly: a preview or a rehearsal swaps it with aside and swaps it back at the
    /// end, so the battle's own queue is untouched meanwhile.
    /// </summary>
    private Resolution current = new(dataCenter);

    /// <summary>A choice of cards is open: no card can be played or tried out, and no further main step is taken.</summary>
    public bool IsStopLogic { get; private set; }

    public bool IsIntentionInLoop => current.IsInLoop;

    /// <summary>
    /// Follows the swap of current: a reference kept from before a preview is not the flow that the
    /// preview writes to.
    /// </summary>
    public StrikesFlowManager strikesFlowMgr => current.Flow;

    /// <summary>What the last card really did, in the measure of the previews.</summary>
    public CardSimulateResult LastPlay { get; } = new();

    public bool isSimulating => dataCenter.IsSimulating;

    public void init()
    {
        listening.Add<BattleEventStopBattleLogic>(BattleEventStopBattleLogicHandler);
        listening.Add<BattleEventRecoverBattleLogic>(BattleEventRecoverBattleLogicHandler);
        listening.Add<BattleViewCardPlayedEvent>(BattleViewCardPlayedEventHandler);
        listening.Add<BattleEventReleaseASkill>(BattleEventReleaseASkillHandler);
        listening.Add<BattleEventGetHandCard>(OnBattleEventGetHandCard);
        listening.Add<BattleEventMissHandCard>(OnBattleEventMissHandCard);
        listening.Add<BattleEventOnBattleDataChangedDetectDeath>(OnAfterBattleDataChanged);
        // The hand handlers listen to the preview's events too, so that cards gained or lost while
        // a card is tried out are answered as in the real battle.
        dataCenter.Preview.Events.AddListener<BattleEventGetHandCard>(OnBattleEventGetHandCard);
        dataCenter.Preview.Events.AddListener<BattleEventMissHandCard>(OnBattleEventMissHandCard);
    }

    public void Destroy() => listening.RemoveAll();

    /// <summary>Runs an intention at once, outside any card.</summary>
    public void Execute(BattleData_Intention intention, BattleData_Role role) =>
        DealIntentionIfFit(new TempIntentionParams(intention, role), isAlwaysFit: false);

    private void BattleEventStopBattleLogicHandler(BattleEventStopBattleLogic e) => IsStopLogic = true;

    /// <summary>
    /// The flag must fall first, or the loop would take nothing from Main. A card interrupted by a
    /// choice has already passed FinishGroup once when its play returned; it passes it again here.
    /// </summary>
    private void BattleEventRecoverBattleLogicHandler(BattleEventRecoverBattleLogic e)
    {
        IsStopLogic = false;
        DealNextMainHistoryIntentions();
        FinishGroup();
    }

    private void BattleViewCardPlayedEventHandler(BattleViewCardPlayedEvent e)
    {
        if (IsStopLogic)
        {
            Debug.LogError("停止逻辑时不许打牌");
            return;
        }

        current.ClearHistroyIntentions();
        // A card that ran to its end leaves Main empty. Entries still here come from a resolution
        // that broke off, for instance by an exception, and would run ahead of the new card's own.
        if (current.Main.Count > 0 || current.IsInLoop)
        {
            Debug.LogErrorFormat("force break intention loop : {0}", e.cardData);
            ResetIntentionLoop();
        }

        watches.Start(isPreview: false);
        dataCenter.Events.Raise(new BattleIntentionCardPlayedEvent());
        dataCenter.Timings.StartStep();
        // Calls ResolveCard and, even if that throws, notes the opponent's state afterwards in
        // LastPlay.
        Measure(LastPlay, e.cardData, e.role);
        FinishGroup();
    }

    private void ResetIntentionLoop()
    {
        Debug.LogErrorFormat("[Intention loop is stucked!] force Reseting!{0}", string.Concat(current.Main));
        current.Clear();
        dataCenter.BuffLogic.InitNewBuffList();
    }

    private void FinishGroup()
    {
        watches.Stop(isPreview: false);
        dataCenter.Events.Raise(new BattleEventIntentionGroupFinish());
    }

    private void BattleEventReleaseASkillHandler(BattleEventReleaseASkill e)
    {
        // A skill has no cost, counter or finish step: its intentions go straight to the end of
        // Main, acting for the player. If a choice is open, they stay there until the logic
        // recovers.
        dataCenter.Timings.StartStep();
        LogBattle.LogSkill(e);
        foreach (var intention in e.BattleDataSkill.Intentions)
        {
            current.Main.Add(new TempIntentionParams(intention, dataCenter.BattleDataPlayer));
        }

        DealNextMainHistoryIntentions();
        FinishGroup();
        dataCenter.Events.Raise(new BattleEventAfterBattleDataChanged(isOnlyMonsterSimulatorDamage: false));
        dataCenter.Events.Raise(new BattleEventOnBattleDataChangedDetectDeath());
    }

    /// <summary>
    /// Expects an empty Main, apart from what a choice left. The card's entries are built
    /// completely in current.Card before any of them runs, so the moments raised on the way can
    /// still put theirs between the passes.
    /// </summary>
    private void ResolveCard(BattleData_Card card, BattleData_Role role)
    {
        current.FinishedCardIntentions = 0;
        current.Card.Clear();
        current.CardIntentions.Clear();
        dataCenter.BattleInfo.lastCardPlayed = card;
        dataCenter.BattleInfo.LastDrawCard = null;
        if (dataCenter.Timings.IsAwaited(ETiming.WhenRoleCardPlaying))
        {
            dataCenter.Timings.RaiseTiming(new TimingWhenRoleCardPlaying(role));
        }

        // Simulate sets IsMonsterSimulator for a monster's card, and the player's counter is then
        // ignored. SimulateTurn leaves it unset, so counters do count there.
        var counter = IsMonsterSimulator ? null : role.oppositeRole.IsCardCounter(card);
        if (dataCenter.IsTraced)
        {
            LogBattle.LogCard(new BattleViewCardPlayedEvent(card, role), isCounter: counter is not null, isShowFrame: true);
            if (!isSimulating)
            {
                LogBattle.logBattleProccess(LogBattle.getCardInfo(card) + "\n" + card.GetLogInfo());
            }
        }

        var finish = card.GetFinishIntention();
        if (counter is not null)
        {
            // A countered card is paid for and done with, but has no effect.
            current.Card.Add(new TempIntentionParams(counter, role.oppositeRole));
            // Only the cost is noted in CardIntentions here; the counter and the finish don't
            // count towards TimingAfterRoleCardPlayed.
            AddCardIntention(card.GetCostIntention(), role);
            current.Card.Add(new TempIntentionParams(finish, role));
        }
        else
        {
            AddPass(card, role, isWithCost: true);
            AddExtraPasses(card, role);
            AddCardIntention(finish, role);
        }

        current.Main.AddRange(current.Card);
        current.Card.Clear();
        DealNextMainHistoryIntentions();
    }

    /// <summary>
    /// With EffecTwice at 1 and a twice effect on the role, the card acts three times: the paid
    /// pass, one from the loop and one from TakeTwiceCard. Only the last can change whether the
    /// card is exiled.
    /// </summary>
    private void AddExtraPasses(BattleData_Card card, BattleData_Role role)
    {
        for (int i = 0; i < card.config.EffecTwice; i++)
        {
            AddPass(card, role, isWithCost: false);
        }

        if (role.TakeTwiceCard() is { } after)
        {
            if (after != AfterTwice.AsAlways)
            {
                card.temp_isExile = after == AfterTwice.Burn ? 1 : 0;
            }

            if (dataCenter.IsTraced)
            {
                LogBattle.LogTemp($"{card.LogName()} acts once more, exile {after:D}");
            }

            AddPass(card, role, isWithCost: false);
        }
    }

    private void AddPass(BattleData_Card card, BattleData_Role role, bool isWithCost)
    {
        // What fires now joins the card, ahead of this pass.
        if (dataCenter.Timings.IsAwaited(ETiming.WhenCardEffectMulti))
        {
            dataCenter.Timings.RaiseTiming(new TimingWhenCardEffectMulti(role));
        }

        // Index 0 is the cost, skipped in unpaid passes, and the last intention is left out
        // because ResolveCard adds the finish once, after every pass. Of four intentions the paid
        // pass takes 0, 1 and 2, an extra one only 1 and 2.
        for (int i = isWithCost ? 0 : 1; i < card.intentions.Length - 1; i++)
        {
            // Who plays a card pays for it; the effects of one that was given away still act for the giver.
            AddCardIntention(card.intentions[i], i == 0 ? role : card.intentions[i].actionRole);
        }
    }

    /// <summary>
    /// Keeps the queue and CardIntentions in step, as the main loop compares its count of finished
    /// intentions with that list. Null adds to neither.
    /// </summary>
    private void AddCardIntention(BattleData_Intention? intention, BattleData_Role role)
    {
        if (intention is not null)
        {
            current.Card.Add(new TempIntentionParams(intention, role));
            current.CardIntentions.Add(intention);
        }
    }

    /// <summary>Takes main steps until none is left, or until a choice of cards stops the battle.</summary>
    private void DealNextMainHistoryIntentions()
    {
        // A preview runs on whatever IsStopLogic says; in the real battle the check before each
        // step leaves the remaining entries in Main.
        while (current.Main.Count > 0 && (isSimulating || !IsStopLogic))
        {
            current.MainStep++;
            var (intention, role) = current.Main[0];
            current.Main.RemoveAt(0);
            // AddIntentionsIfFit sets this mark when it puts a fitting intention at the head of
            // Main. Passing it on as always fit spares a second test, and keeps the entry from
            // being inserted again for ever. It is cleared at once because it lives on the
            // intention, which may be played again.
            bool isTestedAlready = intention.isInsertedByBuff;
            intention.isInsertedByBuff = false;
            if (dataCenter.IsTraced)
            {
                LogBattle.NoticeWithoutSimu($"{current.MainStep}Main Intention{intention.keyName}", "#ffff00");
            }

            DealIntentionIfFit(new TempIntentionParams(intention, role), isTestedAlready);
            current.ClearHistroyIntentions();
            if (dataCenter.Timings.IsAwaited(ETiming.AfterAllIntentionRaised))
            {
                dataCenter.Timings.RaiseTiming(new TimingAfterAllIntentionRaised(intention.actionRole, intention));
            }

            // What the moment above has queued is resolved now, before the next main step.
            if (current.Loop.Count > 0)
            {
                DealIntentionsFuncsAndCmds();
            }

            // Intentions that buffs or a counter brought in are not in CardIntentions and don't
            // advance the count.
            if (current.CardIntentions.Contains(intention) && ++current.FinishedCardIntentions == current.CardIntentions.Count
                && dataCenter.BattleInfo.lastCardPlayed is { } card)
            {
                dataCenter.Timings.RaiseTiming(new TimingAfterRoleCardPlayed(role, card));
            }

            dataCenter.Rehearsal?.SettleChoices();
        }

        if (dataCenter.IsTraced)
        {
            LogBattle.LogStopLogic(current.Main, IsStopLogic);
        }
    }
}
