namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

public sealed partial class CampsiteBuild
{
    /// <summary>Seconds for which a first unlocking is shown.</summary>
    public float UnlockingAniTime { get; set; } = 2;

    /// <summary>The name of an effect of its unlocking; empty for a building that has none.</summary>
    public string GetUnlockFxName(int index) => BuildName switch
    {
        CampsiteBuildType.Library => $"tujian_{index}",
        CampsiteBuildType.Businessman => $"shangren_{index}",
        CampsiteBuildType.Cenotaph => $"chengjiu_{index}",
        CampsiteBuildType.Treasure => $"baoxiang_{index}",
        _ => "",
    };

    /// <summary>An older way to greet a new building: it unfolds while the camp holds still, then opens its window by itself.</summary>
    public IEnumerator<Wait> ExcuteFirstUnlockAni()
    {
        float pause = CampCamera?.TrackerTime ?? 0;
        EventCenter.instance.Raise(new CampEventCloseClick());
        yield return Wait.Seconds(pause);
        PlayBuildAni(BuildAniType.UnLocking);
        yield return Wait.Seconds(UnlockingAniTime + pause);
        EventCenter.instance.Raise(new CampEventRecoverClick());
        EventCenter.instance.Raise(new UIEventShowCampsiteMainUI(BuildName, Object));
        CanClick = true;
    }
}
