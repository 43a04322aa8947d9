namespace Dusmere.Game;

/// <summary>Deaths, returns and the ends of a battle.</summary>
public sealed partial class BattleStepManager
{
    // The death was decided long ago; it counts once the view has shown everything before it.
    private void OnRoleDied(StrikeCommandRoleDied e)
    {
        LogBattle.LogStep($"接收{e.role.Name()}死亡Cmd");
        Events.Raise(new BattleEventMonsterDeathStopAI());
        dataCenter.Stage.EnqueueAnim(() =>
        {
            DealDeath(e.role);
            return 1;
        });
    }

    private void DealDeath(BattleData_Role role)
    {
        if (IsOver)
        {
            LogBattle.LogStep($"不处理{role.Name()}死亡Cmd，战斗已经结束");
            return;
        }

        var dead = role.IsDead ? role : role.oppositeRole;
        if (!dead.IsDead || (role.isPlayer && !role.IsDead))
        {
            return;
        }

        LogBattle.LogStep($"处理{role.Name()}死亡Cmd: {dead.Name()}死亡");
        if (dataCenter.BattleDataMonster.IsDead)
        {
            Events.Raise(new BattleEventPlayMonsterDeathAnim());
        }

        Events.Raise(new BattleEventRoleDie(dead));
        if (Round == ERound.MonsterRound)
        {
            Events.Raise(new BattleEventMonsterRoundEnd());
        }
    }

    private void OnRoleDie(BattleEventRoleDie e) =>
        dataCenter.ProcessBattleResult(!e.Role.isPlayer && dataCenter.BattleDataPlayer.heroData.hp != 0);

    private void OnRebirth(StrikeCommandRebirth e)
    {
        LogBattle.LogStep("On CmdRebirth");
        if (IsOver)
        {
            LogBattle.LogStep($"不处理{e.role.Name()}复活Cmd，战斗已经结束");
        }
        else if (!e.IsPerishTogether)
        {
            Events.Raise(new BattleEventMaskUI(isMask: false));
            GoOnAfterRebirth(e.role);
        }
        else if (e.role.isPlayer && dataCenter.BattleDataMonster.IsDead)
        {
            dataCenter.ProcessBattleResult(isWin: true);
        }

        Events.Raise(new BattleEventAnimRebirth(e.role));
    }

    private void GoOnAfterRebirth(BattleData_Role role)
    {
        if (role.isPlayer)
        {
            Events.Raise(new BattleEventPlayerRoundStart());
            Events.Raise(new BattleEventUIFresh());
        }
        else if (Round == ERound.MonsterRound)
        {
            Events.Raise(new BattleEventMonsterRebirthPlayCard());
        }
        else
        {
            Events.Raise(new BattleEventMonsterRebirthAI());
        }
    }

    // The run goes back to what it was before the battle, and then counts one revival more. If the monster fell with the
    // hero, the rebirth wins the battle: nothing may set it going again after that.
    private void OnAfterPlayerRelive(BattleEventAfterPlayerReliveOpera e)
    {
        dataCenter.BackToRunBeforeBattle();
        Info.state = BattleState.Fighting;
        Events.Raise(new StrikeCommandRebirth(e.ReliveRole));
    }

    // A death on the way out decides: a dead hero has not escaped, and a dead monster is not left on the map.
    private void OnEscape(StrikeCommandEscape e)
    {
        if (!IsOver && !dataCenter.IsRoleDead)
        {
            Info.state = BattleState.BattleEnd;
            dataCenter.ProcessBattleEscape();
        }
    }

    private void OnBride(StrikeCommandBride e)
    {
        if (!IsOver)
        {
            Info.state = BattleState.BattleEnd;
            dataCenter.ProcessBattleBride();
        }
    }

    private void OnBeforeBattleEnd(BattleEventBeforeBattleEnd e) => dataCenter.Timings.RaiseTiming(new TimingBattleEnd());

    private void OnBattleEnd(BattleEventBattleEnd e)
    {
        Info.state = BattleState.BattleEnd;
        LogBattle.LogStep("战斗结束!");
    }
}
