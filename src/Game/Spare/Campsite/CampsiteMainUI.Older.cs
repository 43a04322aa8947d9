/*
 * Adds helpers to the camp's main window: a building's name, a delayed refresh of the dust
 * counters and the preloading of rewarded videos, which is passed only as the action for foreign
 * countries.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

public sealed partial class CampsiteMainUI
{
    private const float FreshDelay = 0.5f;

    /// <summary>
    /// The enum member's name is part of the text key: Library looks up "BuildLibrary", so renaming
    /// a member changes its key.
    /// </summary>
    public static string GetBuidName(CampsiteBuildType buildType) => LocalizationManager.Instance.GetString($"Build{buildType}");

    /// <summary>Has the counters of star dust read their number again, a moment later.</summary>
    public static IEnumerator<Wait> DelayFresh()
    {
        yield return Wait.Seconds(FreshDelay);
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnDustCoinChanged, 0);
    }

    static partial void PreLoadVideo() => CountryManager.Instance.ActionByCountry(InForeign: RewardedVideoSdkManager.Instance.PreLoadVideo);
}
