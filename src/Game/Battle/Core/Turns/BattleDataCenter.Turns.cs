namespace Dusmere.Game;

using System;

// The change of turns, written once: for the battle itself, for the monster's plan and for whoever thinks ahead. Its waits, and what a
// death in it means, are the affair of BattleStepManager.
public sealed partial class BattleDataCenter
{
    /// <summary>The hero gets his action points and draws before his buffs act; the monster's buffs act first.</summary>
    internal void BeginTurn(BattleData_Role role)
    {
        BattleInfo.NoteTurn(role.isPlayer ? ERound.PlayerRound : ERound.MonsterRound);
        isPlayerRound = role.isPlayer;
        Timings.StartStep();
        if (role.isPlayer)
        {
            role.RegainAction();
            Events.Raise(new BattleEventRoundPreparation());
            Events.Raise(new BattleEventPlayerDrawCardOnRoundStart());
        }

        Events.Raise(new BattleEventBeforeStartTurnTiming(role.isPlayer));
        Timings.RaiseTiming(new TimingWhenRoleStartTurn(role));
        if (!role.isPlayer)
        {
            role.RegainAction();
        }
    }

    internal void FinishTurn(BattleData_Role role)
    {
        if (role.isPlayer)
        {
            BattleInfo.NoteTurn(ERound.PlayerRoundEnd);
        }

        Timings.StartStep();
        Events.Raise(new BattleEventBeforeEndTurnTiming(role.isPlayer));
        Timings.RaiseTiming(new TimingWhenRoleEndTurn(role));
        Events.Raise(role.isPlayer ? new BattleEventPlayerDrawCardOnRoundEnd() : new BattleEventMonsterDrawCardOnRoundEnd());
        Timings.RaiseTiming(new TimingAfterRoleEndTurn(role));
    }

    /// <summary>
    /// Begins the turn after one of this role: the other side's, or its own if it has won another. Gives the role whose it is.
    /// </summary>
    internal BattleData_Role TakeNextTurn(BattleData_Role role, Action<BattleData_Role> begin)
    {
        if (!role.HasExtraTurn)
        {
            begin(role.oppositeRole);
            return role.oppositeRole;
        }

        LogBattle.LogStep(role.isPlayer ? "玩家额外回合" : "怪物额外回合");
        begin(role);

        // What is won while the extra turn begins is lost with it: a buff could give one after the other without end.
        role.HasExtraTurn = false;
        return role;
    }
}
