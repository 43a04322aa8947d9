namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The runes of a job's run.</summary>
public static class JobDataRune
{
    public static bool IsHaveRune(JobData job, int runeID) => job.InheritRune == runeID || GetAllRunes(job).Contains(runeID);

    /// <summary>Start runes, then those found, then upgrades; one that is held twice is there twice.</summary>
    public static List<int> GetAllRunes(JobData job) => [.. job.startRune, .. job._hero?.EquipRunes ?? [], .. job.upgradeRunes];

    /// <summary>Lets every rune of the run prepare the battle's copy of the hero.</summary>
    public static void TriggerRuneCombatEffect(JobData job, HeroData hero) =>
        GetAllRunes(job).ForEach(rune => RuneManager.Instance.TriggerCombatEffect(rune, hero));

    public static void EnSock(JobData job, int runeId, bool needPop, Action? afterTrigger) =>
        EnSock(job, ConfigureManager.Instance.GetRune(runeId), needPop, afterTrigger);

    /// <summary>A rune that the player has chosen himself is shown only in passing.</summary>
    public static void EnSockPicked(JobData job, int runeId, Action? afterTrigger) =>
        EnSock(job, ConfigureManager.Instance.GetRune(runeId), needPop: true, afterTrigger, isPicked: true);

    /// <summary>Gives the hero a rune with all that it does, and saves. The flow goes on also when the rune is refused.</summary>
    public static void EnSock(JobData job, Rune? rune, bool needPop, Action? afterTrigger, bool isPicked = false)
    {
        if (rune is null || IsRefused(job, rune))
        {
            Debug.Log("此符文不可重复获得  添加无效" + rune?.ID);
            afterTrigger?.Invoke();
            return;
        }

        RunSave.AsOne(done => ExcuteTrigger(job, rune, needPop, isPicked, done), afterTrigger);
    }

    /// <summary>Sockets a rune from the events' pools of this floor; its id, or 0 when the pool is empty.</summary>
    public static int RandomARune(JobData job, bool isBig, bool needPop, Action? afterTrigger)
    {
        var pool = JobDataChapter.GetCurrentDungeon(job)?.level switch
        {
            1 => isBig ? DropLoot.EventOneBig : DropLoot.EventOneSmall,
            2 => isBig ? DropLoot.EventTwoBig : DropLoot.EventTwoSmall,
            3 => isBig ? DropLoot.EventThreeBig : DropLoot.EventThreeSmall,
            4 => isBig ? DropLoot.EventFourBig : DropLoot.EventFourSmall,
            _ => DropLoot.EventOneSmall,
        };
        var runes = RuneManager.Instance.GetConditionRunes(
            job.jobType, (int)pool, RuneManager.WholePool, needCheck: true, needRemoveFromPool: false, null);
        if (runes is null)
        {
            afterTrigger?.Invoke();
            return 0;
        }

        // What can be had again and again keeps the pool from running dry, but is nothing large.
        var large = isBig ? runes.FindAll(static id => ConfigureManager.Instance.GetRune(id) is { IsRepetition: 0 }) : [];
        int rune = (large.Count > 0 ? large : runes).RandMgrPop(popout: true, isUseSeed: true);
        EnSock(job, rune, needPop, afterTrigger);
        return rune;
    }

    private static void ExcuteTrigger(JobData job, Rune rune, bool needPop, bool isPicked, Action afterTrigger)
    {
        // Owned before it works: a level-up that it brings must not offer it again.
        job._hero!.EquipRunes.Add(rune.ID);
        job.GetRuneHistory.Add(rune.ID);
        AccountDataManager.Instance.UnLockRune(rune.ID);
        Flow.AskIf(
            needPop,
            () => new RuneGainNotice(rune) { IsPicked = isPicked },
            () => RuneManager.Instance.TriggerEffect(rune, afterTrigger));
    }

    private static bool IsRefused(JobData job, Rune rune) => rune.IsRepetition == 0 && IsHaveRune(job, rune.ID);
}
