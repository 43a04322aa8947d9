namespace Dusmere.Game;

using System;
using Dusmere.QellData;

// The roads through a run. Each goes behind the clouds.
public sealed partial class LevelManager
{
    /// <summary>Builds the current floor anew, or goes back to how it was when the hero came to it.</summary>
    public void ReadFloor(bool isNeedResetPlayer, Action? onOpen)
    {
        if (PassCloudManager.Instance.IsPassing)
        {
            return;
        }

        PopupWindowManager.Instance.HidePopupWindow(false);
        PlayerData run = PlayerData.Instance;
        if (isNeedResetPlayer)
        {
            AccountDataManager.Instance.BackToMapStart();
        }

        run.SetNormalData();
        run.CurrentMap = run.currentChapter?.mapData;
        if (isNeedResetPlayer && run.currentDung is { } floor)
        {
            floor.isHasEntered = 1;
        }
        else if (!isNeedResetPlayer)
        {
            run.CurrentMap?.allGrids.Clear();
        }

        bool isLaterFloor = !isNeedResetPlayer && run.currentDung?.level != 1;
        LoadSeceneWithCloud(ExploreScene, onOpen, isShowtip: true, isLaterFloor);
    }

    /// <summary>Goes back to just before the last battle.</summary>
    public void ReadBeforeBattle(Action? onOpen)
    {
        if (PassCloudManager.Instance.IsPassing)
        {
            return;
        }

        PopupWindowManager.Instance.HidePopupWindow(false);
        AccountDataManager.Instance.BackToBeforeBattle();
        PlayerData run = PlayerData.Instance;
        run.SetNormalData();
        run.CurrentMap = run.currentChapter?.mapData;
        Action offer = static () => AdSdkManager.Instance.CheckButterFly(CheckButterFlyType.AfterBattle);
        LoadSeceneWithCloud(ExploreScene, offer + onOpen, isShowtip: true, isShowPassLayer: false);
    }

    public void LoadSelectChapter(Action? onLoaded) => LoadSeceneWithCloud("SelectChapter", onLoaded, isShowtip: false, isShowPassLayer: false);

    public void LoadSelectHero(Action? onLoaded) => LoadSeceneWithCloud("SelectHero", onLoaded, isShowtip: false, isShowPassLayer: false);

    public void LoadBattleScene(Action? onLoaded, Action? onSceneLoaded) =>
        LoadSceneWithCloudClose(BattleScene, onSceneLoaded, onLoaded, isShowtip: true, isShowPassLayer: false);

    public void LeaveBattleScene(Action? onLoaded, Action? OnOpenCloud) =>
        LoadSceneWithCloudClose(ExploreScene, onLoaded, OnOpenCloud, isShowtip: true, isShowPassLayer: false);

    public void LoadExlporeScene(Action? Onload, bool isShowPassLayerAni) =>
        LoadSceneWithCloudClose(ExploreScene, Onload, null, !isShowPassLayerAni, isShowPassLayerAni);

    /// <summary>Comes home from a run with the star dust that it earned.</summary>
    public void LoadCampsiteAndCheckPassAni(int addStardustNum) => LoadSceneWithCloudClose(
        CampsiteScene,
        () =>
        {
            EventCenter bus = EventCenter.instance;
            bus.Raise(new CampEventCloseClick());
            bus.Raise(new CampEventSetCampCamera(CampsiteCameraType.Campsite));
            bus.Raise(new UIEventHideCampsiteMask());
            bus.Raise(new UIEventCloseScreenClickView());
        },
        () =>
        {
            EventCenter bus = EventCenter.instance;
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
