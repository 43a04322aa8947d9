namespace Dusmere.Game;

using System;

/// <summary>What a butterfly on the map leaves behind: one common meteor, which counts as a watched video.</summary>
public static class ButterflyReward
{
    /// <summary>The item that stands for it.</summary>
    public const int ItemId = 10060;

    public static void Claim(Action given)
    {
        var (videos, accounts) = (AdSdkManager.Instance, AccountDataManager.Instance);
        videos.RewardDesc = "看蝴蝶广告获取一颗流星";
        videos.OnSuccessWatch = () =>
        {
            AccountDataExtern.AddCommonMeteor(accounts.AccountData, 1);
            accounts.AccountData.WatchAdNumForMeteor++;
            accounts.SaveAccountData();
            given();
            EventCenter.instance.Raise(new AnalyticsEvent(new AnalyticsStepClickButterflyAdFinish()));
        };
        EventCenter.instance.Raise(new AnalyticsEvent(new AnalyticsStepClickButterflyAdStart()));
        videos.PlayAd(AdType.RewardVideo);
    }
}
