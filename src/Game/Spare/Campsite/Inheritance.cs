namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>What a job may carry from run to run. Listing enters those that need no item into the account, to be saved with it.</summary>
public static class Inheritance
{
    private const int FromTheStart = -1;

    private static AccountData Account => AccountDataManager.Instance.AccountData;

    public static List<InheriteData> GeneratorDataCard(int job) => Entries(
        Account.InheritCards,
        from card in ConfigureManager.Instance.GetAllCard()!.Values
        where card.InheritCardJop.IsHasContent()
            && !card.InheritCardJop.Contains("NULL", StringComparison.Ordinal)
            && card.InheritCardJop.ToIntList('|').Contains(job)
        select (card.id, card.LootByItemID.ToIntList('|').Contains(FromTheStart)));

    /// <summary>A rune of the profession 0 is for every job.</summary>
    public static List<InheriteData> GeneratorDataRune(int job) => Entries(
        Account.InheritRunes,
        from rune in ConfigureManager.Instance.GetRuneConfig()!.Values
        where rune.loot.ToIntList(';').Contains((int)DropLoot.OriginalLv)
            && rune.profession.ToIntList('|').Exists(owner => owner == 0 || owner == job)
        select (rune.ID, rune.LootByItemID == FromTheStart));

    /// <summary>Takes the mark from an entry that is being shown; tells whether it had one.</summary>
    public static bool See(InheriteData entry)
    {
        bool isNew = entry is { unLock: 1, New: 1 };
        entry.New = isNew ? 0 : entry.New;
        return isNew;
    }

    public static void Choose(JobData job, int card, int rune)
    {
        (job.InheritCard, job.InheritRune) = (card, rune);
        JobDataIO.Save(job, GameMode.NormalMode);
    }

    /// <summary>The card that a chapter's boss has left; none for a chapter that the job has not reached.</summary>
    public static int? BossCard(JobData job, int slot) =>
        slot < job.firstChapter && job.cardRewardRandomResult.ElementAtOrDefault(slot) is > 0 and var card ? card : null;

    public static void GiveUpBossCards(JobData job) => job.cardRewardRandomResult.Clear();

    private static List<InheriteData> Entries(List<InheriteData> held, IEnumerable<(int Id, bool IsFree)> rows)
    {
        var all = new List<InheriteData>();
        foreach (var (id, isFree) in rows)
        {
            var entry = held.Find(known => known.id == id);
            if (entry is null && isFree)
            {
                held.Add(entry = new InheriteData { id = id, New = 1, unLock = 1 });
            }

            all.Add(entry ?? new InheriteData { id = id });
        }

        return [.. all.OrderByDescending(static entry => entry.New).ThenByDescending(static entry => entry.unLock)];
    }
}
