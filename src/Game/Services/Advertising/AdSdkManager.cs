namespace Dusmere.Game;

using System;

/// <summary>
/// The one entry to everything that a video would pay for. A desktop program shows no videos: its accounts skip them, and
/// the reward is given at once.
/// </summary>
public sealed partial class AdSdkManager : Singleton<AdSdkManager>
{
    /// <summary>What the next request grants; set before <see cref="PlayAd"/>.</summary>
    public Action? OnSuccessWatch { get; set; }

    public string RewardDesc { get; set; } = "";

    public void PlayAd(AdType type)
    {
        if (!AccountDataExtern.IsCanPassAd(AccountDataManager.Instance.AccountData))
        {
            EventCenter.instance.Raise(new UIEventShowTip("UIADF"));
            return;
        }

        CallBackSuccess();
    }

    /// <summary>Pays for a video that was watched, or skipped.</summary>
    internal void CallBackSuccess()
    {
        var grant = OnSuccessWatch;
        OnSuccessWatch = null;
        grant?.Invoke();
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnDailyTaskWatchAd);
    }

    /// <summary>No butterfly is ever due, so <paramref name="onNeed"/> never runs; but the day may have turned meanwhile.</summary>
    public void CheckButterFly(CheckButterFlyType type, Action? onNeed = null) => AccountDataManager.Instance.ReFreshDayFirstReward();
}
