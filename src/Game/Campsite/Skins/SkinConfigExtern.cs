namespace Dusmere.Game;

using System.Globalization;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>Who owns a costume, and how it is bought and put on.</summary>
public static class SkinConfigExtern
{
    private static AccountDataManager Accounts => AccountDataManager.Instance;

    public static bool IsUnlock(this Skin skinConfig) => skinConfig.condition is "none" or StringExtend.EmptyCell
        || (skinConfig.TryGetUnlockItemId(out int id) && AccountDataExtern.GetAllItemHistory(Accounts.AccountData).Contains(id));

    public static bool TryGetUnlockItemId(this Skin skinConfig, out int id) =>
        int.TryParse(skinConfig.condition, CultureInfo.InvariantCulture, out id);

    public static bool IsSkinNeedBuy(this Skin skinConfig) => skinConfig.isCanPurchase == 1 && !skinConfig.IsUnlock();

    /// <summary>Pays the stamps for a costume that is on sale and not owned. No box gives it after that.</summary>
    public static bool BuySkin(this Skin skinConfig)
    {
        Debug.LogFormat("#skin#skin stamps num {0}", Accounts.GetSkinStamps());
        if (!skinConfig.IsSkinNeedBuy() || !skinConfig.TryGetUnlockItemId(out int id) || !Accounts.TryUseSkinStamps(skinConfig.price))
        {
            return false;
        }

        Accounts.AddItem(id);
        Accounts.AccountData.boxGetItemHistory.Add(id);
        Accounts.SaveAccountData();
        return true;
    }

    /// <summary>Puts an owned costume on its hero and saves; any other changes nothing.</summary>
    public static bool Wear(this Skin skinConfig, JobData job)
    {
        if (skinConfig.heroSkinType != job.jobType || !skinConfig.IsUnlock())
        {
            return false;
        }

        job.skinId = skinConfig.ID;
        JobDataIO.SaveProgress(job);
        Debug.LogFormat("Set {0} skin {1}", ConfigureManager.Instance.GetJob((Job_Type)job.jobType)?.name, job.skinId);
        return true;
    }
}
