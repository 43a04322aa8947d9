namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>How a step runs: conditions, immunity and rebound, then all functions, then all commands, again and again.</summary>
public sealed partial class IntentionLogicManager
{
    /// <summary>Functions above this priority change damage before it can be critical, those below only after.</summary>
    public const int CritPriority = 5200;

    /// <summary>Tests an intention and deals with it, and with all that answers it, at once; in a running loop it queues up.</summary>
    private void DealIntentionIfFit(TempIntentionParams entry, bool isAlwaysFit)
    {
        var failed = AddIntentionsIfFit(entry, isAlwaysFit, null);
        if (dataCenter.IsTraced)
        {
            LogBattle.LogAddIntentions(entry, failed);
        }

        if (failed is null)
        {
            DealIntentionsFuncsAndCmds();
        }
    }

    /// <summary>Queues an intention whose conditions fit; otherwise gives the condition that doesn't.</summary>
    private IntentionDataConditionBase? AddIntentionsIfFit(TempIntentionParams entry, bool isAlwaysFit, TimingVKRBase? timing)
    {
        var intention = entry.Intention;
        if (!isAlwaysFit)
        {
            if (isFilteredPreview && intention.Definition.IsNoSimulate)
            {
                return null;
            }

            if (FindUnfitCondition(intention, timing) is { } failed)
            {
                return failed;
            }

            if (intention.IsInsertNewLoop)
            {
                intention.isInsertedByBuff = true;
                current.Main.Insert(0, entry);
                return null;
            }
        }

        current.Loop.Add(entry);
        dataCenter.BattleInfo.lastDiscardCard = null;
        return null;
    }

    private IntentionDataConditionBase? FindUnfitCondition(BattleData_Intention intention, TimingVKRBase? timing)
    {
        if (dataCenter.IsTraced)
        {
            LogBattle.LogLastStrikes(current.Flow);
            LogBattle.LogCurStrikes(current.Flow);
            LogBattle.LogLastIntentions(intention.RoleName, current.CurrentIntention, intention);
        }

        if (intention.conditions.Length == 0)
        {
            return null;
        }

        using var lap = watches.Time(isSimulating, "解析Condition");
        return intention.FindUnfitCondition(ConditionParams.InBattle(
            intention.actionRole, current.Step, current.CurrentIntention, current.Flow.lastStrikes, current.Flow.strikes, timing));
    }

    private void DealIntentionsFuncsAndCmds()
    {
        // A moment raised inside the loop comes back here: the running loop takes up what it queued.
        if (current.IsInLoop)
        {
            return;
        }

        do
        {
            while (current.Loop.Count > 0)
            {
                current.IsInLoop = true;
                try
                {
                    TakeUp(current.Loop[0]);
                }
                catch (Exception failure)
                {
                    LogFailure("IntentionError: {0} {1}", current.Loop[0].Intention, failure);
                }

                current.Loop.RemoveAt(0);
            }

            if (current.IsInLoop)
            {
                ExecuteAllIntentionsFunction();
                current.Round.Clear();
                current.Flow.DealStrikeCommonds();
                current.IsInLoop = false;
            }

            MeasureRound();
            current.Flow.InitNewLoop();
        }
        while (current.Loop.Count > 0);
    }

    private void TakeUp(TempIntentionParams entry)
    {
        var (intention, role) = entry;
        var target = intention.isTargetSelf ? role : role.oppositeRole;

        // Paying for a card and finishing it can't be warded off, or it would be played without end; nor can an immunity itself.
        bool isAnswered = !intention.IsInternalIntentionMaskAnim;

        // For several cards drawn at once a buff acts several times in one round. What answers it acts on the whole round,
        // and must do so only once.
        bool isRaised = !intention.IsBuffIntention
            || (intention.Definition.IsBuffRaise && !current.Round.Exists(other => other.Intention == intention));
        if (isAnswered && !IsMonsterSimulator && !intention.Definition.Answers.HasFlag(EAnswer.Immune)
            && target.IsIntentionImmuneOrRebound(intention, EAnswer.Immune) is { } immune)
        {
            AddIntentionsIfFit(new TempIntentionParams(immune, target), isAlwaysFit: false, null);
            current.Flow.AddStrikeData(new StrikeCommandImmune(intention.IsActionPlayer, intention.isTargetSelf, intention), intention);
            current.Step.Add(entry);
        }
        else
        {
            if (intention.TryGetBuffBelongTo(out var buff))
            {
                // Unless the row names another, or none by -1, the runes that give this buff are the ones that answer.
                int rune = intention.getConfig.RuneShow is not 0 and var named ? named : buff.buffID;
                current.Flow.AddStrikeData(
                    new StrikeCommandBuffTriggered(intention.IsActionPlayer, intention.isTargetSelf, buff.buffID, rune),
                    intention);
            }

            if (isAnswered && role.oppositeRole.IsIntentionImmuneOrRebound(intention, EAnswer.Rebound) is not null)
            {
                role = role.oppositeRole;
                intention = BattleData_Intention.CreateRebound(intention, role);
                entry = new TempIntentionParams(intention, role);
                LogBattle.LogRebound(entry);
                current.Flow.AddStrikeData(
                    new StrikeCommandRebound(intention.IsActionPlayer, intention.isTargetSelf, intention),
                    intention);
            }

            current.Step.Add(entry);
            current.Round.Add(entry);
        }

        current.CurrentIntention = intention;
        if (isRaised && dataCenter.Timings.IsAwaited(ETiming.WhenRoleRaiseIntention))
        {
            dataCenter.Timings.RaiseTiming(new TimingWhenRoleRaiseIntention(intention.actionRole, intention));
        }
    }

    // The first pass queues commands; the second may change what all the others queued.
    private void ExecuteAllIntentionsFunction()
    {
        var round = current.Round;
        TraceOrder("bf func ");
        PriorityOrder.Sort(round, static entry => entry.Intention.Priority);
        TraceOrder("ed func ");
        int running = 0;
        try
        {
            for (; running < round.Count; running++)
            {
                var entry = round[running];
                if (dataCenter.IsTraced)
                {
                    LogBattle.LogFunction(entry.Intention.keyName);
                    if (!isSimulating)
                    {
                        LogBattle.debugFunction(LogBattle.getFunctionStr(entry.Intention.FunctionsParsing));
                    }
                }

                foreach (var function in entry.Intention.FunctionsParsing)
                {
                    function.Function.Execute(function, entry);
                }
            }

            int firstAfterCrit = round.FindIndex(entry => entry.Intention.Priority <= CritPriority);
            int critPoint = firstAfterCrit <= 0 ? round.Count - 1 : firstAfterCrit - 1;
            for (running = 0; running < round.Count; running++)
            {
                if (dataCenter.IsTraced)
                {
                    LogBattle.LogFunctionExcute(round[running].Intention.keyName);
                }

                foreach (var function in round[running].Intention.FunctionsParsing)
                {
                    function.Function.ExcuteTargetOtherCommonds(function, round[running]);
                }

                if (running == critPoint && !dataCenter.IsPreviewingFace)
                {
                    current.Flow.ExcuteCritData();
                }
            }
        }
        catch (Exception failure)
        {
            LogFailure("ExcuteFuncsError: {0} {1}", round[running].Intention, failure);
        }
    }

    private void TraceOrder(string title)
    {
        if (dataCenter.IsTraced)
        {
            LogBattle.LogSortIntentions(title, current.Round);
        }
    }

    private static void LogFailure(string format, BattleData_Intention intention, Exception failure) =>
        Debug.LogErrorFormat(format, intention.Definition.Row.proro_key_1, failure);

    /// <summary>The flow has applied a group: the moments after it come, and the stage hears of it.</summary>
    internal void AfterGroup(IntentionCommands group)
    {
        var intention = group.Intention;
        if (!group.HasImmuneOrCounterCommand())
        {
            current.CurrentIntention = intention;
            try
            {
                RaiseAfterGroup(intention, group);
            }
            catch (Exception failure)
            {
                LogFailure("IntentionError: {0} {1}", intention, failure);
            }
        }

        if (dataCenter.IsTraced)
        {
            LogBattle.LogGroup(group, dataCenter);
        }

        intention.ResetIntentionType();
        NotifyView(intention, group.Commands);
    }

    private void RaiseAfterGroup(BattleData_Intention intention, IntentionCommands group)
    {
        var timings = dataCenter.Timings;
        if (intention.IsNotBuffOrBuffHasRaiseType && timings.IsAwaited(ETiming.AfterRoleRaisedIntention))
        {
            timings.RaiseTiming(new TimingAfterRoleRaisedIntention(intention.actionRole, intention));
        }

        // The moments can't change the group: what they fire waits for the next round.
        foreach (var command in group.Commands)
        {
            if (command is StrikeCommandHadRemovedCard stun)
            {
                for (int i = 0; i < stun.StunnedNum; i++)
                {
                    timings.RaiseTiming(new TimingAfterRoleStun(dataCenter.GetTargetRole(stun.IsTargetPlayer)));
                }
            }
        }

        foreach (var command in group.Commands)
        {
            if (command is StrikeCommandSubHpLockTrigger)
            {
                timings.RaiseTiming(new TimingAfterLockSubHp(dataCenter.GetTargetRole(command.IsTargetPlayer)));
            }
        }

        if (group.IsHasCmd<StrikeCommandRoleAddBuff>())
        {
            dataCenter.BuffLogic.InitNewBuffList();
            if (timings.IsAwaited(ETiming.AfterBuffAdded))
            {
                foreach (var command in group.Commands)
                {
                    if (command is StrikeCommandRoleAddBuff added)
                    {
                        timings.RaiseTiming(new TimingAfterBuffAdded(added.AimRoleToAddBuff, intention, added.GetBuffChangedID));
                    }
                }
            }
        }
    }

    /// <summary>Tells the stage what was done; one that replays it later gets a picture of the battle with it.</summary>
    public void NotifyView(BattleData_Intention? intention, IReadOnlyList<BaseBattleStrikeCommand> commands)
    {
        using var lap = watches.Time(isSimulating, "NotifyView");
        try
        {
            if (!isSimulating && dataCenter.Rehearsal is null)
            {
                BattleTally.Count(commands);
            }

            if (dataCenter.Rehearsal is { } rehearsal)
            {
                rehearsal.NoteChoices(commands);
            }
            else if (dataCenter.Stage.IsReplaying)
            {
                RaiseCaptured(intention, commands);
            }
            else if (!isSimulating)
            {
                dataCenter.Stage.OnIntentionDone(intention, commands);
            }
        }
        catch (Exception failure)
        {
            Debug.LogErrorFormat("NotifyViewError: {0}", failure);
        }
    }

    private void RaiseCaptured(BattleData_Intention? intention, IReadOnlyList<BaseBattleStrikeCommand> commands)
    {
        var config = BattleConfig.Instance;
        if (config.isRaiseDataInRealNotifyView
            && (isSimulating ? config.isCopyDataInSimulatorNotifyView : config.isCopyDataInRealNotifyView))
        {
            var captured = new CapturedBattleData(Util_BattleDataCopy.CopyData(dataCenter), intention, [.. commands]);

            // Whoever switches it on for previews wants to hear of them.
            EventCenter.instance.Raise(new BattleIntentionDoneEvent(captured, isSimulating));
        }
    }
}
