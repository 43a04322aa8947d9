/*
 * Names the ways between campsite, map and battle, and fixes scene, tip and pass layer for each,
 * so that callers bring only their actions. One action runs once the scene has loaded, the other
 * when the clouds are open.
 */
namespace Dusmere.Game;

using System;

// The roads through a run. Each goes behind the clouds; what they do to the run stands in RunRoads.
public sealed partial class LevelManager
{
    /// <summary>
    /// Mind the order: onSceneLoaded runs first, after loading, and onLoaded only when the clouds
    /// are open.
    /// </summary>
    public void LoadBattleScene(Action? onLoaded, Action? onSceneLoaded) =>
        LoadSceneWithCloudClose(BattleScene, onSceneLoaded, onLoaded, isShowtip: true, isShowPassLayer: false);

    public void LeaveBattleScene(Action? onLoaded, Action? OnOpenCloud) =>
        LoadSceneWithCloudClose(ExploreScene, onLoaded, OnOpenCloud, isShowtip: true, isShowPassLayer: false);

    /// <summary>
    /// Tip and pass layer exclude each other: true shows the layer without a tip, false the tip
    /// without the layer.
    /// </summary>
    public void LoadExlporeScene(Action? Onload, bool isShowPassLayerAni) =>
        LoadSceneWithCloudClose(ExploreScene, Onload, null, !isShowPassLayerAni, isShowPassLayerAni);

    /// <summary>Comes home from a run with the star dust that it earned.</summary>
    public void LoadCampsiteAndCheckPassAni(int addStardustNum) => LoadSceneWithCloudClose(
        CampsiteScene,
        () =>
        {
            var bus = EventCenter.instance;
            // Clicks stay closed from here until the clouds are open and the second action gives
            // them back.
            bus.Raise(new CampEventCloseClick());
            bus.Raise(new CampEventSetCampCamera(CampsiteCameraType.Campsite));
            bus.Raise(new UIEventHideCampsiteMask());
        },
        () =>
        {
            var bus = EventCenter.instance;
            bus.Raise(new CampEventRecoverClick());
            bus.Raise(new CampEventSetCampCamera(CampsiteCameraType.Campsite));
            bus.Raise(new CampEventCheckBuildUnlockAni(addStardustNum));
            AudioManager.Instance.BgmPause = false;
            MainMenuBGM.Instance.PlayBGM();
            AccountDataExtern.CheckNeedUnlockSamuraiAni(AccountDataManager.Instance.AccountData);
        },
        isShowtip: true,
        isShowPassLayer: false);
}
