/*
 * Two houses share one path: Bandage and Heal each pass their own reward and pair of analytics
 * events to Give, which plays a video. The reward is paid and the cell emptied only in the video's
 * success callback, so a house whose video is not watched to its end stays on the map.
 */
namespace Dusmere.Game;

using System;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The two houses that ask nothing and open no window; they count as a watched video.</summary>
internal static class FreeHouses
{
    public static void Bandage(GridData cell) => Give(
        cell,
        "探索场景看广告增加血上限",
        new AnalyticsStepBandageAdStart(),
        new AnalyticsStepBandageAdFinish(),
        static () =>
        {
            int life = ConfigureManager.Instance.defaultConfig.AddMaxHpValueByAd;
            PlayerData.Instance.AddMaxHp(life);
            RunStage.Tip("TipJoined", LocalizationManager.Instance.GetString("AddMaxHp"), life);
        });

    /// <summary>Who needs no healing is told so, and finds the house there later.</summary>
    public static void Heal(GridData cell)
    {
        // Asked before Give, so a hero who can't use the life starts no video, raises no event and
        // leaves the cell untouched.
        if (DropStaffExtern.WhyUseless(StaffType.hp) is { } reason)
        {
            RunStage.Tip(reason);
            return;
        }

        Give(
            cell,
            "探索场景看广告恢复血量",
            new AnalyticsStepBuildRecoverHpAdStart(),
            new AnalyticsStepBuildRecoverHpAdFinish(),
            static () =>
            {
                int life = ConfigureManager.Instance.defaultConfig.RecoverHpValueByAd;
                PlayerData.Instance.AddHP(life, needCheck: true);
                RunStage.Tip("AddHp", life);
            });
    }

    private static void Give(GridData cell, string reason, AnalyticsParams begun, AnalyticsParams finished, Action reward)
    {
        var videos = AdSdkManager.Instance;
        videos.RewardDesc = reason;
        // Set before PlayAd, so that the callback is in place however soon the video ends. It
        // captures this cell and reward, and replaces the callback of the house visited before.
        videos.OnSuccessWatch = () =>
        {
            EventCenter.instance.Raise(new AnalyticsEvent(finished));
            reward();
            MapDataExtern.SetEmpty(cell);
            HeroTouchedEvent.Tell(HeroTouch.Heal);
        };
        EventCenter.instance.Raise(new AnalyticsEvent(begun));
        videos.PlayAd(AdType.RewardVideo);
        PlayerData.Instance.SaveData();
    }
}
