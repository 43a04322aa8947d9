namespace Dusmere.Simulator;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Data;
using Dusmere.Game;
using Dusmere.InAppPurchase;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>What a player does in the camp between two runs: he takes what is due, then spends it.</summary>
internal static class CampVisit
{
    private static AccountDataManager Accounts => AccountDataManager.Instance;

    /// <summary>Tells the names of the tasks that were paid.</summary>
    public static List<string> Spend()
    {
        Accounts.CheckJobdata();
        while (Turntable.SpinsLeft > 0 && Turntable.Spin() is not null)
        {
        }

        AchievementManager.Instance.AchieveItemSort().ForEach(static entry => AchievementManager.Instance.TryClaim(entry));
        List<string> paid = [.. DailyTaskManager.Instance.ReadTasks()
            .Where(static task => DailyTaskManager.Instance.TryClaim(task.TaskId))
            .Select(static task => ConfigureManager.Instance.GetDailyTaskById(task.TaskId)!.name!)];
        Shop();
        HeroPurchase.TryBuy(Job_Type.Paladin);
        GameModes.Heroes.ForEach(static hero => Learn(Accounts.GetJob(hero)!));
        Accounts.CheckCardBook();
        return paid;
    }

    // Gifts and boxes first; glitter that no box needs becomes sparks.
    private static void Shop()
    {
        var shop = ShopItemManager.Instance;
        foreach (var offer in shop.GetOffers()
            .OrderByDescending(static offer => offer.IsFree())
            .ThenByDescending(static offer => offer.Config.GetBoxType()))
        {
            // The stall goes on selling a box that has nothing new left.
            if (offer.Config.GetBoxType() is not (> 0 and var box) || StarBoxLogicManager.Instance.GetRemaining(box).Count > 0)
            {
                shop.BuyShopItem(offer, isNeedPopwindow: false);
            }
        }
    }

    // While the paladin sleeps, common sparks and embers are saved up for him.
    private static void Learn(JobData job)
    {
        bool isSaving = HeroPurchase.IsOffered(Job_Type.Paladin);
        var account = Accounts.AccountData;
        var (common, dark) = isSaving
            ? (int.Min(account.CommonMeteor, HeroPurchase.CommonMeteors), int.Min(account.DarkMeteor, HeroPurchase.DarkMeteors))
            : (0, 0);
        account.CommonMeteor -= common;
        account.DarkMeteor -= dark;
        var talents = TalentManager.Instance.AllTalentInfo(job).OrderBy(static talent => talent.SortIndex).ToList();
        while (talents.Exists(talent => JobDataExtern.UnlockTalent(job, talent.TalentId)))
        {
        }

        account.CommonMeteor += common;
        account.DarkMeteor += dark;
        if (SpareMeteors.GetGain(job) > 0)
        {
            SpareMeteors.Convert(job);
        }
    }
}
