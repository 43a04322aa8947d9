namespace Dusmere.Game;

using System;
using Dusmere.Analytics;
using Dusmere.Engine;
using Dusmere.Events;
using Dusmere.ProtoConfig;

/// <summary>The buttons over the camp, and the windows of its buildings. The back key leaves the game from here.</summary>
public sealed class CampsiteMainUI : MainUI, IFrameHook
{
    private const float CoverTime = 1;

    /// <summary>Covers the camp while it is made ready and during the opening film.</summary>
    public Image? Mask { get; set; }

    public Button? BtnSet { get; set; }

    /// <summary>The buttons; hidden while a window is open.</summary>
    public SceneObject? BtnGroup { get; set; }

    private static EventCenter Bus => EventCenter.instance;

    private static PopupWindowManager Windows => PopupWindowManager.Instance;

    public void OnFrame()
    {
        if (Windows.Count == 0 && !AntiAddictionManager.Instance.PauseCountTime && !PassCloudManager.Instance.IsPassing && Input.Current.Take(Key.Escape))
        {
            Preferences.Current.Save();
            Host.Current?.Quit();
        }
    }

    protected override void OnCreated()
    {
        Mask?.Object.SetActive(true);
        Bus.AddListener<UIEventShowCampsiteMainUI>(Show);
        Bus.AddListener<UIEventShowCampsiteMask>(ShowMask);
        Bus.AddListener<UIEventHideCampsiteMask>(HideMask);
        Bus.AddListener<CampsiteEventPopDailyTaskWindow>(PopDailyTaskPanel);
    }

    protected override void OnStarted()
    {
        LevelManager.Instance.RecoverUiColor();
        SpriteSets.Current.Preload("Common");
        SpriteSets.Current.Preload("UIPickCharactors");
        BtnSet?.Click.Add(() => OpenFromButton<UISetting>());
        TimerManager.Instance.addDelayTimerf(CoverTime, _ => Mask?.Object.SetActive(false), this);
        PassCloudManager.Instance.PreLoad();
        AccountDataManager.Instance.ReFreshDayFirstReward();
    }

    protected override void OnDestroyed()
    {
        Bus.RemoveListener<UIEventShowCampsiteMainUI>(Show);
        Bus.RemoveListener<UIEventShowCampsiteMask>(ShowMask);
        Bus.RemoveListener<UIEventHideCampsiteMask>(HideMask);
        Bus.RemoveListener<CampsiteEventPopDailyTaskWindow>(PopDailyTaskPanel);
    }

    private void OpenFromButton<T>() where T : Window
    {
        BtnGroup?.SetActive(false);
        if (Windows.showPopupWindow<T>() is { } window)
        {
            window.windowCloseListener += ShowButtons;
        }
        else
        {
            ShowButtons();
        }
    }

    private void ShowButtons() => BtnGroup?.SetActive(true);

    private void ShowMask(UIEventShowCampsiteMask e) => Mask?.Object.SetActive(true);

    private void HideMask(UIEventHideCampsiteMask e) => Mask?.Object.SetActive(false);

    /// <summary>The notice board's page is still glued together: whoever waits for its end goes on at once.</summary>
    private static void PopDailyTaskPanel(CampsiteEventPopDailyTaskWindow e) => e.AfterClose?.Invoke();

    private void Show(UIEventShowCampsiteMainUI e)
    {
        if (e.BuildName == CampsiteBuildType.Altar)
        {
            OpenHeroChoice();
        }
        else
        {
            // The pages of the other buildings are still glued together.
            Windows.ShowTipByKey("UIBuildSleeps");
        }
    }

    private void OpenHeroChoice()
    {
        Windows.HidePopupWindow(true);
        BtnGroup?.SetActive(false);
        Bus.Raise(new CampEventCloseClick());
        CampsiteManager camp = CampsiteManager.Find()!;
        camp.Player.OrNone()?.SetActive(false);
        UICharactorDetail.Instance?.SetJob((Job_Type)AccountDataManager.Instance.AccountData.currentJob, false, false);
        Bus.Raise(new CampEventSetCampCamera(CampsiteCameraType.SelectHero));
        AnalyticsManager.Instance.RaiseCustomEvent(new AnalyticsStepFirstWalkToCenter());
        if (Windows.showPopupWindow<UIPickCharactorsNew>() is { } window)
        {
            window.windowCloseListener += LeaveHeroChoice;
        }
        else
        {
            LeaveHeroChoice();
        }
    }

    private void LeaveHeroChoice()
    {
        Bus.Raise(new CampEventRecoverClick());
        Bus.Raise(new CampEventSetCampCamera(CampsiteCameraType.LeaveSelectHero));
        CampsiteManager.Find()?.ChangePlayerModel(UICharactorDetail.Instance?.CurrentCharactor);
        ShowButtons();
    }
}
