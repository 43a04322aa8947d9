namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>
/// Brings each moment of the battle to the buff intentions that wait for it, in the order in which they came to wait.
/// </summary>
/// <remarks>
/// Buffs may answer each other without end. So each moment comes at most 200 times within one step of the battle (a card,
/// a preview, a skill, the change of a turn); what comes after is dropped, and the next step starts anew.
/// </remarks>
public sealed class BattleEventCenter(BattleDataCenter dataCenter)
{
    private const int MaxRaises = 200;

    private readonly List<BattleData_Intention>[] waiting = NewLists();
    private readonly List<BattleData_Intention>[] waitingBeforePreview = NewLists();
    private readonly int[] raises = new int[TimingManager.Count];
    private readonly int[] raisesBeforePreview = new int[TimingManager.Count];
    private bool isChangedInPreview;
    private bool isDirect = true;
    private bool isAddedBuffNamed = true;

    public void Add(BattleData_Intention intention)
    {
        KeepBeforePreview();
        waiting[(int)intention.Definition.Timing].Add(intention);
    }

    public void Remove(BattleData_Intention intention)
    {
        var list = waiting[(int)intention.Definition.Timing];
        int place = list.IndexOf(intention);
        if (place >= 0)
        {
            KeepBeforePreview();
            list.RemoveAt(place);
            if (dataCenter is { IsTraced: true, IsSimulating: false })
            {
                LogBattle.debugEventTiming(intention.keyName + " no longer waits for " + intention.Definition.Timing);
            }
        }
    }

    /// <summary>A new step of the battle: the guard against endless chains counts from zero.</summary>
    public void StartStep()
    {
        Array.Clear(raises);
        var config = BattleConfig.Instance;
        isDirect = config.isTimingInEventCenter;
        isAddedBuffNamed = config.isConditionBuffAddedIdUseNew;
        dataCenter.IsTraced = LogBattle.isLog;
    }

    /// <summary>Whether anything waits for the moment. Ask before making a timing that comes often.</summary>
    public bool IsAwaited(ETiming timing) => waiting[(int)timing].Count > 0;

    /// <summary>Raises a moment: what waits for it and fits is dealt with before this returns, or joins the running loop.</summary>
    public void RaiseTiming(TimingVKRBase timing)
    {
        if (timing.IntentionBelongTo is { IsFinishIntention: true } || !MayPass(timing))
        {
            return;
        }

        if (dataCenter.IsTraced)
        {
            LogBattle.DebugTimingTrigger(timing, waiting[(int)timing.Timing].Count);
        }

        // The intentions are only collected here, so nothing changes the lists meanwhile.
        if (isDirect)
        {
            foreach (var intention in waiting[(int)timing.Timing])
            {
                Offer(timing, intention);
            }
        }
        else
        {
            OnTiming(timing);
        }

        if (!timing.isInsertInCard)
        {
            dataCenter.Logic.DealNewAddedBuffIntentionsAtTiming(timing);
        }
    }

    internal void StartPreview()
    {
        isChangedInPreview = false;
        raises.CopyTo(raisesBeforePreview, 0);
        StartStep();
    }

    internal void EndPreview()
    {
        raisesBeforePreview.CopyTo(raises, 0);
        if (isChangedInPreview)
        {
            Copy(waitingBeforePreview, waiting);
        }
    }

    internal void Save(List<BattleData_Intention>[] copy) => Copy(waiting, copy);

    internal void Restore(List<BattleData_Intention>[] copy) => Copy(copy, waiting);

    internal static List<BattleData_Intention>[] NewLists()
    {
        var lists = new List<BattleData_Intention>[TimingManager.Count];
        for (int i = 0; i < lists.Length; i++)
        {
            lists[i] = [];
        }

        return lists;
    }

    private static void Copy(List<BattleData_Intention>[] from, List<BattleData_Intention>[] to)
    {
        for (int i = 0; i < from.Length; i++)
        {
            if (from[i].Count + to[i].Count > 0)
            {
                from[i].CopyInto(to[i]);
            }
        }
    }

    // The longer road, to tell a fault of the lists from one of the buffs: all intentions in the order in which they were made.
    private void OnTiming(TimingVKRBase timing)
    {
        foreach (var intention in dataCenter.allIntentions)
        {
            if (intention.Definition.Timing == timing.Timing && waiting[(int)timing.Timing].Contains(intention))
            {
                Offer(timing, intention);
            }
        }
    }

    private void Offer(TimingVKRBase timing, BattleData_Intention intention)
    {
        bool isFired = IsMeant(timing, intention) && intention.IsFiredBy(timing);
        if (dataCenter.IsTraced)
        {
            LogBattle.DebugTimingRaise(intention, timing, isFired);
        }

        if (isFired)
        {
            dataCenter.Logic.BattleBuffExecuteAtTimingHandler(timing, intention);
        }
    }

    // Buffs come all the time, and most of what waits for one names it: its other conditions needn't be asked then.
    private bool IsMeant(TimingVKRBase timing, BattleData_Intention intention) =>
        !isAddedBuffNamed || timing is not TimingAfterBuffAdded added
        || intention.Definition.AwaitedBuff is var awaited && (awaited == 0 || awaited == added.buffId);

    private bool MayPass(TimingVKRBase timing)
    {
        if (++raises[(int)timing.Timing] <= MaxRaises)
        {
            return true;
        }

        // Once is enough: a chain that was cut may still try many times. A rehearsal may have imagined what can't happen.
        if (raises[(int)timing.Timing] == MaxRaises + 1 && dataCenter.Rehearsal is null)
        {
            Debug.LogErrorFormat("Battle@<color=#ff0000>EventCenter was in a infinite loop! Force to break {0}</color>", timing);
        }

        return false;
    }

    private void KeepBeforePreview()
    {
        if (dataCenter.IsSimulating && !isChangedInPreview)
        {
            isChangedInPreview = true;
            Copy(waiting, waitingBeforePreview);
        }
    }
}
