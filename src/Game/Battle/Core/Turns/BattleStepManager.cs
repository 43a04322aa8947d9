namespace Dusmere.Game;

using System;
using Dusmere.Guide;

/// <summary>
/// The rhythm of a battle: start, the turns of both sides one after the other, and its end by a death, an escape or a
/// bribe. It only hears events and raises others; every wait goes through the stage, which drops it when the battle is
/// left.
/// </summary>
public sealed partial class BattleStepManager(BattleDataCenter dataCenter)
{
    private const float PlayerTurnBannerSeconds = 1.5f;

    private readonly EventSubscriptions listening = new(dataCenter.Events);
    private int turnChanges;

    /// <summary>Which half of the round runs.</summary>
    public ERound Round
    {
        get;
        private set
        {
            field = value;
            turnChanges++;
            if (LogBattle.isLog)
            {
                LogBattle.LogStep($"{value} {Info.state}");
            }
        }
    }

    private BattleData_BattleInfo Info => dataCenter.BattleInfo;

    private EventCenter Events => dataCenter.Events;

    private bool IsOver => Info.state == BattleState.BattleEnd;

    public void init()
    {
        listening.Add<BattleEventBeforeBattleEnd>(OnBeforeBattleEnd);
        listening.Add<BattleEventBattleEnd>(OnBattleEnd);
        listening.Add<BattleEventBattleInited>(OnBattleInited);
        listening.Add<BattleEventBattleStart>(OnBattleStart);
        listening.Add<BattleEventPlayerRoundStart>(OnPlayerRoundStart);
        listening.Add<BattleEventPlayerRoundEnd>(OnPlayerRoundEnd);
        listening.Add<BattleEventMonsterRoundStart>(OnMonsterRoundStart);
        listening.Add<BattleEventMonsterRoundEnd>(OnMonsterRoundEnd);
        listening.Add<BattleEventRoleDie>(OnRoleDie);
        listening.Add<BattleEventAfterPlayerReliveOpera>(OnAfterPlayerRelive);
        listening.Add<StrikeCommandRoleDied>(OnRoleDied);
        listening.Add<StrikeCommandRebirth>(OnRebirth);
        listening.Add<StrikeCommandEscape>(OnEscape);
        listening.Add<StrikeCommandBride>(OnBride);
    }

    public void Destroy() => listening.RemoveAll();

    public void StartBattle()
    {
        Info.state = BattleState.Fighting;
        Events.Raise(new BattleEventBattleStart());
    }

    private void OnBattleInited(BattleEventBattleInited e)
    {
        LogBattle.LogStep("资源初始化完成!");
        Info.state = BattleState.Init;
        StartBattle();
    }

    // When the player acts first, the HUD opens the first round right after this.
    private void OnBattleStart(BattleEventBattleStart e)
    {
        dataCenter.Timings.StartStep();
        dataCenter.Timings.RaiseTiming(new TimingBattleStart());
        LogBattle.LogStep("战斗开始");
        if (!BattleInitializeManager.isPlayerRoundFirst)
        {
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

        dataCenter.Stage.ShowPlayerTurn(isShown: true);
        dataCenter.BeginTurn(dataCenter.BattleDataPlayer);
        Events.Raise(new BattleEvent_AfterPlayerTurnStart());
        Events.Raise(new BattleEventAfterBattleDataChanged(isOnlyMonsterSimulatorDamage: false));
        Events.Raise(new BattleEventOnBattleDataChangedDetectDeath());
        dataCenter.Stage.CallLater(PlayerTurnBannerSeconds, EndPlayerTurnBanner);
    }

    private void EndPlayerTurnBanner()
    {
        Events.Raise(new GuideEventNotifyDragCardEnable(isCanDragCard: true));
        Events.Raise(new PlayerTurnTipOver());
        Events.Raise(new GuideEventInitBattleTipPanel());
        dataCenter.Stage.ShowPlayerTurn(isShown: false);
    }

    private void OnPlayerRoundEnd(BattleEventPlayerRoundEnd e)
    {
        Round = ERound.PlayerRoundEnd;
        EndTurn(dataCenter.BattleDataPlayer);
    }

    private void OnMonsterRoundStart(BattleEventMonsterRoundStart e)
    {
        Round = ERound.MonsterRound;
        if (IsOver)
        {
            return;
        }

        dataCenter.BeginTurn(dataCenter.BattleDataMonster);
        Events.Raise(new BattleEventOnBattleDataChangedDetectDeath());
        if (!dataCenter.BattleDataMonster.IsDead)
        {
            Events.Raise(new BattleEventMonsterRoundPlayCard());
        }
    }

    private void OnMonsterRoundEnd(BattleEventMonsterRoundEnd e)
    {
        Round = ERound.MonsterRoundEnd;
        EndTurn(dataCenter.BattleDataMonster);
    }

    private void EndTurn(BattleData_Role role)
    {
        if (IsOver)
        {
            return;
        }

        LogBattle.LogStep(role.isPlayer ? "玩家回合结束Timing" : "怪物回合结束Timing");
        dataCenter.FinishTurn(role);
        Events.Raise(new BattleEventOnBattleDataChangedDetectDeath());
        CallAfterTurn(() => dataCenter.TakeNextTurn(
            role, next => Events.Raise(next.isPlayer ? new BattleEventPlayerRoundStart() : new BattleEventMonsterRoundStart())));
    }

    // The next turn waits for an open choice of cards, and until the end of this one has been shown. A role that is reborn as a
    // turn ends starts the next one itself when the replay reaches its rebirth: there must not be two.
    private void CallAfterTurn(Action startNextTurn, float seconds = 0)
    {
        int ended = turnChanges;
        dataCenter.Stage.CallLater(seconds, () => dataCenter.Stage.WhenReplayed(() =>
        {
            if (turnChanges != ended || IsOver)
            {
                return;
            }

            if (dataCenter.Stage.IsInStopLogic || dataCenter.IsRoleDead)
            {
                CallAfterTurn(startNextTurn, 0.1f);
            }
            else
            {
                startNextTurn();
            }
        }));
    }
}
