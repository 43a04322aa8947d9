namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.QellData;

/// <summary>The campsite's buildings and the notes of its shop.</summary>
public static partial class AccountDataExtern
{
    private const int BuildingFields = 5;

    /// <summary>Adds buildings that the defaults have gained, opens those that are open by default now, and saves.</summary>
    public static void CheckAccountCampsiteInfo(AccountData data)
    {
        foreach (var building in DefaultBuildings())
        {
            var held = data.campsiteBuild.Find(info => info.buildType == building.buildType);
            if (held is null)
            {
                data.campsiteBuild.Add(building);
            }
            else if (building.buildState == 1 && held.buildState == 0)
            {
                held.buildState = 1;
                held.hasPlayUnlockAni = 1;
            }
        }

        AccountDataManager.Instance.SaveAccountData();
    }

    /// <summary>Opens every building whose score and number of runs are reached.</summary>
    public static void ExcuteBuildUnlock(AccountData data, int score)
    {
        foreach (var building in data.campsiteBuild)
        {
            if (building.buildState == 0 && building.unlockNeedScore <= score && building.unlockAfterPassNum <= data.passAllChapterNum)
            {
                building.buildState = 1;
            }
        }
    }

    /// <summary>Counts one more purchase of a shop entry, which decides its next price, and saves.</summary>
    public static void UpdatePriceAfterBuy(ProtoConfig.NewShopItem newShopItem)
    {
        var history = AccountDataManager.Instance.AccountData.shopItemHistory;
        var note = history.Find(entry => entry.id == newShopItem.id);
        if (note is null)
        {
            note = CreateNewShopItem(newShopItem);
            history.Add(note);
        }

        note.buyNum++;
        note.buyTime = DeviceClock.MidnightAsFileTime();
        AccountDataManager.Instance.SaveAccountData();
    }

    public static ShopItemNote CreateNewShopItem(ProtoConfig.NewShopItem newShopItem) => new() { id = newShopItem.id };

    private static IEnumerable<CampsiteBuildInfo> DefaultBuildings()
    {
        foreach (string entry in ConfigureManager.Instance.defaultConfig.DefaultCampsiteBuildInfo.ToParaList('|'))
        {
            var fields = entry.ToIntList(';');
            if (fields.Count != BuildingFields)
            {
                Debug.LogError("默认配置表的营地建筑莫仍信息有误，请检查");
                continue;
            }

            yield return new CampsiteBuildInfo
            {
                buildType = fields[0],
                buildState = fields[1],
                hasPlayUnlockAni = fields[2],
                unlockAfterPassNum = fields[3],
                unlockNeedScore = fields[4],
            };
        }
    }
}
