namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>Operations on a bare account record. They don't save unless they say so.</summary>
public static partial class AccountDataExtern
{
    private const float DefaultVolume = 0.5f;

    public static AccountData CreateNewAccout()
    {
        var data = new AccountData();
        Initialize(data);
        return data;
    }

    public static void Initialize(AccountData data)
    {
        data.dataVersion = 1;
        data.unlockCards.Clear();
        data.unlockMonsters.Clear();
        data.unlockRunes.Clear();
        data.music = DefaultVolume;
        data.audio = DefaultVolume;

        // What repaired or informed older accounts is done for a new one.
        data.HasPopMergeKeyTip = 1;
        data.HasCheckSkinItem = 1;
        data.HasRefreshItemIncrence = 1;
        data.HasPopNotice166 = 1;
        data.isFirstEnterGame = 1;
        data.hasUpgradeOldIOSData = 1;
        data.HasUpgradeSkinStampData = 1;
        data.HasCheckCompensateForDepreciate = 1;
        data.HasPopTipResetTalent = 1;
        data.resurgenceCoin = ConfigureManager.Instance.defaultConfig.StartResurgenceCoinNum;
        data.startDust = ConfigureManager.Instance.defaultConfig.BeginStarDust;
        data.campsiteBuild.AddRange(DefaultBuildings());
        Preferences.Current.SetInt(PrefKeyCenter.KeyPavCompensateFor14loadingBug, 1);
    }

    /// <summary>A new list: what star boxes gave, then everything else ever received.</summary>
    public static List<int> GetAllItemHistory(AccountData data) => [.. data.boxGetItemHistory, .. data.itemHistory];

    public static void OpenPassAdIncrement(AccountData data) => data.CanPassAd = 1;

    public static bool IsCanPassAd(AccountData data) => data.CanPassAd == 1;

    /// <summary>A film that has been seen may be skipped.</summary>
    public static bool EndFilmCanJump(AccountData data, FilmType type) => type switch
    {
        FilmType.GoodEnding => data.hasSeeGoodEnd == 1,
        FilmType.BadEnding => data.hasSeeBadEnd == 1,
        _ => false,
    };

    /// <summary>Notes that an ending is being shown, and saves; tells whether it may be skipped.</summary>
    public static bool WatchFilm(FilmType type)
    {
        var data = AccountDataManager.Instance.AccountData;
        bool wasSeen = EndFilmCanJump(data, type);
        data.hasSeeBadEnd |= (type == FilmType.BadEnding).ToInt();
        data.hasSeeGoodEnd |= (type == FilmType.GoodEnding).ToInt();
        AccountDataManager.Instance.SaveAccountData();
        return wasSeen;
    }
}
