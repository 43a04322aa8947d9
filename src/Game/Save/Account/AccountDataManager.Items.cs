namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Data;
using Dusmere.Item;
using Dusmere.ProtoConfig;

/// <summary>Account items, which take effect when they are received, and the jobs that some of them unlock.</summary>
public sealed partial class AccountDataManager
{
    public Dictionary<int, QellData.Item> ItemDictionary { get; } = [];

    public QellData.Item AddItem(int itemID)
    {
        var item = new QellData.Item { Id = itemID, Num = 1 };
        AddItem(item);
        return item;
    }

    public void AddItem(QellData.Item item)
    {
        if (ItemDictionary.TryAdd(item.Id, item))
        {
            AccountData.items.Add(item);
            UnLockItems(item.Id);
            ItemExtern.Use(item);
        }
    }

    /// <summary>Uses up one of an owned item. The use counts even when its effect fails.</summary>
    public void UseItem(QellData.Item item)
    {
        if (!ItemDictionary.ContainsKey(item.Id))
        {
            Debug.LogError("you not have this item!");
            return;
        }

        Apply(item);
        item.Num--;
        if (item.Num <= 0)
        {
            AccountData.items.Remove(item);
            ItemDictionary.Remove(item.Id);
        }

        SaveAccountData();
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnUseItem, item);
    }

    public void UnLockJob(Job_Type job, bool isStarUnlock)
    {
        var run = GetJob(job);
        if (!IsLoaded || JobDataExtern.IsUnLock(run) || Tables.GetJob(job) is not { } row
            || (isStarUnlock && !TryUseStarDust(row.price)))
        {
            return;
        }

        var item = new QellData.Item { Id = row.itemID, Num = 1 };
        if (ItemDictionary.TryAdd(item.Id, item))
        {
            AccountData.items.Add(item);
        }

        Apply(item);
        AccountData.itemHistory.Add(item.Id);
        if (run is not null)
        {
            JobDataExtern.SetUnlock(run, true);
            JobDataIO.SaveProgress(run);
        }

        SaveAccountData();
    }

    /// <summary>Whether the job that a page of the card book belongs to is unlocked.</summary>
    public bool CheckJobUnlock(int index) => index switch
    {
        1 => IsUnlocked(Job_Type.Warrior),
        2 => IsUnlocked(Job_Type.Samurai),
        3 => IsUnlocked(Job_Type.Paladin),
        4 => IsUnlocked(Job_Type.Necromancer),
        5 => IsUnlocked(Job_Type.Elementalist),
        6 => IsUnlocked(Job_Type.Alchemist),
        _ => false,
    };

    /// <summary>The bonus texts of the star levels that the job has reached.</summary>
    public List<string> FreshHeroStarSkills(int job)
    {
        int stars = GetJob(job)?.jobStars ?? 0;
        return [.. Tables.GetJobAllStarLevels(job).Where(row => row.level <= stars).Select(row => row.buff)];
    }

    private static void Apply(QellData.Item item)
    {
        try
        {
            ItemManager.Instance.DoItemFunc(item);
        }
        catch (Exception error)
        {
            Debug.LogError(error);
        }
    }

    private bool IsUnlocked(Job_Type job) => JobDataExtern.IsUnLock(GetJob(job));
}
