namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;

/// <summary>
/// Holds the commands that the functions of one round queued, in a group for each intention, and applies them: groups by
/// the priority of their intentions, follow-ups right behind the command they follow from.
/// </summary>
public sealed class StrikesFlowManager(BattleDataCenter dataCenter)
{
    private readonly Stack<IntentionCommands> unused = new();

    public List<IntentionCommands> strikes { get; private set; } = [];

    /// <summary>The groups of the round before, for conditions.</summary>
    public List<IntentionCommands> lastStrikes { get; private set; } = [];

    public void InitNewLoop()
    {
        Recycle(lastStrikes);
        (lastStrikes, strikes) = (strikes, lastStrikes);
    }

    public void AddStrikeData(BaseBattleStrikeCommand command, BattleData_Intention intention)
    {
        command.IntentionBelongTo = intention;
        GroupOf(intention).AddCommond(command);
        if (dataCenter.IsTraced)
        {
            LogBattle.LogCmd(intention.FullName + " " + command);
        }

        Announce(command, dataCenter);
    }

    /// <summary>Applies the round. After each group the engine raises what follows from it.</summary>
    public void DealStrikeCommonds()
    {
        TraceOrder("bf scmd");
        PriorityOrder.Sort(strikes, static group => group.Intention.Priority);
        TraceOrder("ed scmd");
        for (int i = 0; i < strikes.Count; i++)
        {
            var group = strikes[i];
            if (group.IsCommandsEmpty())
            {
                continue;
            }

            if (IsSkipped(group))
            {
                LogBattle.LogDealData(group);
                DropChoices(group);
                continue;
            }

            try
            {
                DealCommondsQueue(group);
            }
            catch (Exception failure)
            {
                LogFailure(group.Intention, failure);
            }

            dataCenter.Logic.AfterGroup(group);
        }
    }

    /// <summary>Every command of the class in this round, in order.</summary>
    public List<T> GetCommondsByType<T>() where T : BaseBattleStrikeCommand
    {
        var found = new List<T>();
        foreach (var group in strikes)
        {
            foreach (var command in group.Commands)
            {
                if (command is T wanted)
                {
                    found.Add(wanted);
                }
            }
        }

        return found;
    }

    public List<T> GetCommondsByType<T>(bool isTargetPlayer) where T : BaseBattleStrikeCommand =>
        GetCommondsByType<T>().FindAll(command => command.IsTargetPlayer == isTargetPlayer);

    public List<StrikeCommandDamage> GetAllDamageCommonds() => GetCommondsByType<StrikeCommandDamage>();

    public List<StrikeCommandDamage> GetTaregtDamageCommonds(bool isTargetPlayer) => GetCommondsByType<StrikeCommandDamage>(isTargetPlayer);

    /// <summary>The mana paid in this round, below 0.</summary>
    public int GetMpCostCommandsValue(bool isTargetSelf)
    {
        int sum = 0;
        foreach (var cost in GetCommondsByType<StrikeCommandManaCost>())
        {
            sum += cost.isTargetSelf == isTargetSelf ? cost.modifyValue : 0;
        }

        return sum;
    }

    /// <summary>The commands of this round, group by group; for the trace.</summary>
    public string GetCurCmdsNames() => string.Concat(strikes.Select(static group => " " + group.GetCmdNames()));

    /// <summary>The same of the round before.</summary>
    public string GetLastCmdsNames() => string.Concat(lastStrikes.Select(static group => "  " + group.GetCmdNames()));

    /// <summary>Turns the rolls of all queued hits into their damage.</summary>
    internal void ExcuteCritData()
    {
        foreach (var group in strikes)
        {
            if (group.Intention.IsIntentionTypeCanCrit)
            {
                foreach (var command in group.Commands)
                {
                    (command as StrikeCommandDamage)?.ExcuteCritData();
                }
            }
        }
    }

    /// <summary>A command that asks for a choice of cards stops the battle from the moment it is queued.</summary>
    internal static void Announce(BaseBattleStrikeCommand command, BattleDataCenter dataCenter)
    {
        if (command is StrikeCommandBreakFlow choice && !dataCenter.IsSimulating)
        {
            choice.ForeToStopBattleLogic(dataCenter);
        }
    }

    internal static void LogFailure(BattleData_Intention? intention, Exception failure) =>
        Debug.LogErrorFormat("DealDataError: {0} {1}", intention?.Definition.Row.proro_key_1, failure);

    internal void Clear()
    {
        Recycle(strikes);
        Recycle(lastStrikes);
    }

    private void DealCommondsQueue(IntentionCommands group)
    {
        // Follow-ups join the group while it is applied.
        for (int i = 0; i < group.Count; i++)
        {
            group[i].DealIn(group, i, dataCenter);
            if (dataCenter.IsTraced)
            {
                LogBattle.LogDealData(group[i]);
            }
        }
    }

    private void TraceOrder(string title)
    {
        if (dataCenter.IsTraced)
        {
            LogBattle.LogSortIntentions(title, strikes);
        }
    }

    // Once a role is dead, the dead don't strike and aren't struck; a card is always finished.
    private bool IsSkipped(IntentionCommands group)
    {
        var intention = group.Intention;
        if (!dataCenter.IsRoleDead || intention.IsFinishIntention)
        {
            return false;
        }

        bool isDamage = group.IsHasCmd<StrikeCommandDamage>();
        return intention.IsBuffIntention
            ? isDamage && intention.actionRole.oppositeRole.IsDead
            : isDamage || intention.actionRole.IsDead;
    }

    // The battle stopped for these choices when they were queued; it must not wait for them for ever.
    private void DropChoices(IntentionCommands group)
    {
        foreach (var command in group.Commands)
        {
            if (command is StrikeCommandBreakFlow choice && !dataCenter.IsSimulating)
            {
                dataCenter.Stage.DropChoice(choice);
            }
        }
    }

    private IntentionCommands GroupOf(BattleData_Intention intention)
    {
        foreach (var known in strikes)
        {
            if (known.Intention == intention)
            {
                return known;
            }
        }

        var group = unused.Count > 0 ? unused.Pop() : new IntentionCommands();
        group.Intention = intention;
        strikes.Add(group);
        return group;
    }

    private void Recycle(List<IntentionCommands> groups)
    {
        foreach (var group in groups)
        {
            group.Commands.Clear();
            unused.Push(group);
        }

        groups.Clear();
    }
}
