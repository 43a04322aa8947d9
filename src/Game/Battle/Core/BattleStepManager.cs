/*
 * Drives a battle as a loop of events: each handler does its part of a round and raises the event
 * that leads to the next. Once the battle is set up, the flow runs from battle start to a side's
 * round start, then its round end, then after a short wait to the other side's round start, or to
 * the same side's again if it holds an extra turn. Listeners live from init to Destroy, so nothing
 * moves before the first or after the second. The battle state gates the rounds: once it is
 * BattleEnd, the round handlers only note the round and return.
 */
namespace Dusmere.Game;

/// <summary>
/// The rhythm of a battle: start, the turns of both sides one after the other, and its end by a death, an escape or a
/// bribe. It only hears events and raises others; every wait goes through the stage, which drops it when the battle is
/// left.
/// </summary>
public sealed partial class BattleStepManager(BattleDataCenter dataCenter)
{
    /// <summary>
    /// A flag, not a counter: two grants before the side's round ends still give one extra turn. It
    /// is read only in the delayed step after that side's round end, so a grant made during the
    /// other side's turn waits until then.
    /// </summary>
    private bool playerHasExtraTurn;
    private bool monsterHasExtraTurn;

    /// <summary>Which half of the round runs.</summary>
    public ERound Round
    {
        // Each write is logged, even one that repeats the value. The round handlers set it before
        // they check for the end of the battle, so it can still move when no turn follows.
        get;
        private set
        {
            field = value;
            LogBattle.LogStep($"{value} {Info.state}");
        }
    }

    /// <summary>While a role is dead no card can be played.</summary>
    public bool IsDeathCantPlayCardOpera => dataCenter.IsRoleDead;

    private BattleData_BattleInfo Info => dataCenter.BattleInfo;

    private EventCenter Events => dataCenter.Events;

    private bool IsOver => Info.state == BattleState.BattleEnd;

    /// <summary>
    /// Each listener added here needs its counterpart in Destroy; one left behind would keep this
    /// manager reacting to events after the battle is taken down.
    /// </summary>
    public void init()
    {
        Events.AddListener<BattleEventBeforeBattleEnd>(OnBeforeBattleEnd);
        Events.AddListener<BattleEventBattleEnd>(OnBattleEnd);
        Events.AddListener<BattleEventBattleInited>(OnBattleInited);
        Events.AddListener<BattleEventBattleStart>(OnBattleStart);
        Events.AddListener<BattleEventPlayerRoundStart>(OnPlayerRoundStart);
        Events.AddListener<BattleEventPlayerRoundEnd>(OnPlayerRoundEnd);
        Events.AddListener<BattleEventMonsterRoundStart>(OnMonsterRoundStart);
        Events.AddListener<BattleEventMonsterRoundEnd>(OnMonsterRoundEnd);
        Events.AddListener<BattleEventGetAnotherRound>(OnGetAnotherRound);
        Events.AddListener<BattleEventRoleDie>(OnRoleDie);
        Events.AddListener<BattleEventPlayerReliveOpera>(OnPlayerRelive);
        Events.AddListener<BattleEventAfterPlayerReliveOpera>(OnAfterPlayerRelive);
        Events.AddListener<StrikeCommandRoleDied>(OnRoleDied);
        Events.AddListener<StrikeCommandRebirth>(OnRebirth);
        Events.AddListener<StrikeCommandEscape>(OnEscape);
        Events.AddListener<StrikeCommandBride>(OnBride);
    }

    public void Destroy()
    {
        Events.RemoveListener<BattleEventBeforeBattleEnd>(OnBeforeBattleEnd);
        Events.RemoveListener<BattleEventBattleEnd>(OnBattleEnd);
        Events.RemoveListener<BattleEventBattleInited>(OnBattleInited);
        Events.RemoveListener<BattleEventBattleStart>(OnBattleStart);
        Events.RemoveListener<BattleEventPlayerRoundStart>(OnPlayerRoundStart);
        Events.RemoveListener<BattleEventPlayerRoundEnd>(OnPlayerRoundEnd);
        Events.RemoveListener<BattleEventMonsterRoundStart>(OnMonsterRoundStart);
        Events.RemoveListener<BattleEventMonsterRoundEnd>(OnMonsterRoundEnd);
        Events.RemoveListener<BattleEventGetAnotherRound>(OnGetAnotherRound);
        Events.RemoveListener<BattleEventRoleDie>(OnRoleDie);
        Events.RemoveListener<BattleEventPlayerReliveOpera>(OnPlayerRelive);
        Events.RemoveListener<BattleEventAfterPlayerReliveOpera>(OnAfterPlayerRelive);
        Events.RemoveListener<StrikeCommandRoleDied>(OnRoleDied);
        Events.RemoveListener<StrikeCommandRebirth>(OnRebirth);
        Events.RemoveListener<StrikeCommandEscape>(OnEscape);
        Events.RemoveListener<StrikeCommandBride>(OnBride);
    }

    /// <summary>
    /// The state has to be Fighting before the start event goes out, because BattleSkills lets the
    /// hero act in that state alone.
    /// </summary>
    private void OnBattleInited(BattleEventBattleInited e)
    {
        LogBattle.LogStep("资源初始化完成!");
        Info.state = BattleState.Init;
        Info.state = BattleState.Fighting;
        Events.Raise(new BattleEventBattleStart());
    }

    // When the player acts first, the HUD opens the first round right after this.
    private void OnBattleStart(BattleEventBattleStart e)
    {
        StartStep();
        dataCenter.Timings.RaiseTiming(new TimingBattleStart());
        LogBattle.LogStep("战斗开始");
        if (!BattleSwitches.Instance.isPlayerRoundFirst)
        {
            // Only the monster's opening is scheduled here. It enters the same loop as later
            // rounds, so the player's first round follows the monster's round end.
            dataCenter.Stage.CallLater(1, () => Events.Raise(new BattleEventMonsterRoundStart()));
        }
    }

    private void OnPlayerRoundStart(BattleEventPlayerRoundStart e)
    {
        Round = ERound.PlayerRound;
        if (IsOver)
        {
            return;
        }

        // The order matters: the turn flag is set first, so whatever asks during the events below
        // sees the player's turn, and the draw is raised before the start-of-turn timing. Deaths
        // are looked for last, after the start effects have been raised.
        var player = dataCenter.BattleDataPlayer;
        dataCenter.Stage.ShowPlayerTurn();
        dataCenter.isPlayerRound = true;
        StartStep();
        Events.Raise(new BattleEventRoundPreparation());
        Events.Raise(new BattleEventPlayerDrawCardOnRoundStart());
        Events.Raise(new BattleEventBeforeStartTurnTiming(isPlayer: true));
        dataCenter.Timings.RaiseTiming(new TimingWhenRoleStartTurn(player));
        Events.Raise(new BattleEvent_AfterPlayerTurnStart());
        Events.Raise(new BattleEventAfterBattleDataChanged(isOnlyMonsterSimulatorDamage: false));
        Events.Raise(new BattleEventOnBattleDataChangedDetectDeath());
    }

    private void OnPlayerRoundEnd(BattleEventPlayerRoundEnd e)
    {
        Round = ERound.PlayerRoundEnd;
        if (IsOver)
        {
            return;
        }

        // isPlayerRound stays true through the end effects and the wait; only the monster's round
        // start clears it.
        EndTurn(dataCenter.BattleDataPlayer, new BattleEventPlayerDrawCardOnRoundEnd());
        dataCenter.Stage.CallLater(0.1f, () =>
        {
            // The choice is made after the wait, so an extra turn granted by the end-of-turn
            // effects still counts. If those effects ended the battle, the round start that is
            // raised here returns early by its own check.
            if (playerHasExtraTurn)
            {
                LogBattle.LogStep("玩家额外回合");
                Events.Raise(new BattleEventPlayerRoundStart());
                playerHasExtraTurn = false;
            }
            else
            {
                Events.Raise(new BattleEventMonsterRoundStart());
            }
        });
    }

    private void OnMonsterRoundStart(BattleEventMonsterRoundStart e)
    {
        Round = ERound.MonsterRound;
        if (IsOver)
        {
            return;
        }

        dataCenter.isPlayerRound = false;
        StartStep();
        Events.Raise(new BattleEventBeforeStartTurnTiming(isPlayer: false));
        dataCenter.Timings.RaiseTiming(new TimingWhenRoleStartTurn(dataCenter.BattleDataMonster));
        // Start-of-turn effects may have killed the monster, so deaths are handled before it is
        // asked to play; a dead monster gets no play event.
        Events.Raise(new BattleEventOnBattleDataChangedDetectDeath());
        if (!dataCenter.BattleDataMonster.IsDead)
        {
            Events.Raise(new BattleEventMonsterRoundPlayCard());
        }
    }

    private void OnMonsterRoundEnd(BattleEventMonsterRoundEnd e)
    {
        Round = ERound.MonsterRoundEnd;
        if (IsOver)
        {
            return;
        }

        // The monster's draw event comes here, at the end of its turn; its round start raises
        // none.
        EndTurn(dataCenter.BattleDataMonster, new BattleEventMonsterDrawCardOnRoundEnd());
        dataCenter.Stage.CallLater(1, () =>
        {
            if (monsterHasExtraTurn)
            {
                LogBattle.LogStep("怪物额外回合");
                Events.Raise(new BattleEventMonsterRoundStart());
                monsterHasExtraTurn = false;
            }
            else
            {
                Events.Raise(new BattleEventPlayerRoundStart());
            }
        });
    }

    /// <summary>
    /// Shared by both sides, which differ only in the draw event passed in. The draw sits between
    /// the two timings: end-of-turn effects are raised before it, after-turn effects once it has
    /// been raised. The death check closes the sequence.
    /// </summary>
    private void EndTurn(BattleData_Role role, BattleEventBase draw)
    {
        StartStep();
        Events.Raise(new BattleEventBeforeEndTurnTiming(role.isPlayer));
        dataCenter.Timings.RaiseTiming(new TimingWhenRoleEndTurn(role));
        LogBattle.LogStep(role.isPlayer ? "玩家回合结束Timing" : "怪物回合结束Timing");
        Events.Raise(draw);
        dataCenter.Timings.RaiseTiming(new TimingAfterRoleEndTurn(role));
        Events.Raise(new BattleEventOnBattleDataChangedDetectDeath());
    }

    private void StartStep() => dataCenter.Timings.StartStep();

    private void OnGetAnotherRound(BattleEventGetAnotherRound e)
    {
        // Or-ing keeps a flag that is already set, so a grant to one side never clears the
        // other's.
        playerHasExtraTurn |= e.m_IsPlayer;
        monsterHasExtraTurn |= !e.m_IsPlayer;
    }
}
