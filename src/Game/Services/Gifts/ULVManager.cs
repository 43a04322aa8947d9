namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Text.Json.Nodes;
using Dusmere.Engine;
using Dusmere.InAppPurchase;

/// <summary>
/// Redeems gift codes. The server has used a code up when it answers, so the gift is granted whether or not its window is
/// still open. Codes are never logged.
/// </summary>
public sealed class ULVManager : Singleton<ULVManager>
{
    /// <summary>Of all products of one code together.</summary>
    public const int MostGifts = 100;

    private const char Separator = '|';

    /// <summary>A code has been sent and its answer has not come. One always does, if only that the time is up.</summary>
    public bool IsWait { get; private set; }

    public bool HasServer => ServiceSettings.Current.GiftCodeAddress is not null;

    /// <summary>The codes that were redeemed on this device.</summary>
    public List<string> GetCodeHasQuery() =>
        [.. Preferences.Current.GetString(PrefKeyCenter.KeyCdkHasQuery).Split(Separator, StringSplitOptions.RemoveEmptyEntries)];

    public void Check(string code)
    {
        if (IsWait || code.Length == 0)
        {
            return;
        }

        // A code with the separator in it could not be remembered.
        if (code.Contains(Separator, StringComparison.Ordinal) || GetCodeHasQuery().Contains(code))
        {
            EventCenter.instance.Raise(new UIEventShowTip("UITipCDKExchangeFial"));
        }
        else if (ServiceSettings.Current.GiftCodeAddress is { } server)
        {
            IsWait = true;
            WebRequests.Current.Post(server, new JsonObject { ["code"] = code, ["deviceId"] = DeviceId.Current }, answer =>
                OnAnswer(code, answer));
        }
        else
        {
            EventCenter.instance.Raise(new UIEventShowTip("UIADF"));
        }
    }

    private static void OnQueryFailed(string failMsg)
    {
        Debug.LogError("cdk查询失败," + failMsg);
        EventCenter.instance.Raise(new UIEventShowTip("UITipCDKExchangeFial"));
    }

    private void OnAnswer(string code, WebAnswer answer)
    {
        IsWait = false;
        if (answer.Body is null)
        {
            OnQueryFailed(answer.Error);
        }
        else if (CdkRewardInfo.ReadAll(answer.Body) is { } rewards)
        {
            OnQuerySuccess(code, rewards);
        }
        else
        {
            OnQueryFailed("no list of gifts");
        }
    }

    private void SaveCodeQuerySuccess(string code) =>
        Preferences.Current.SetString(PrefKeyCenter.KeyCdkHasQuery, string.Join(Separator, [.. GetCodeHasQuery(), code]));

    /// <summary>The code's mark and its gifts reach the disk in the same save.</summary>
    private void OnQuerySuccess(string code, List<CdkRewardInfo> rewards)
    {
        Debug.Log("cdk查询成功,接收到回调信息," + string.Join(' ', rewards));
        SaveCodeQuerySuccess(code);
        int left = MostGifts;
        var gifts = new OrderedDictionary<int, int>();
        foreach (var reward in rewards)
        {
            if (reward.num < 0 || reward.num > left)
            {
                Debug.LogErrorFormat("A gift's count of {0} was refused.", reward.num);
            }
            else if (ConfigureManager.Instance.GetNewShopItem(reward.Id) is { } product)
            {
                left -= reward.num;
                gifts[product.id] = gifts.GetValueOrDefault(product.id) + reward.num;
            }
        }

        foreach (var (product, count) in gifts)
        {
            ShopItemManager.Instance.AddShopItem(product, isNeedPopwindow: true, count);
        }

        AccountDataManager.Instance.SaveAccountData();
    }
}
