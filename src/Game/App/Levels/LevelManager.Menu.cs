/*
 * Leads to the campsite, opens the main menu there and sets the campsite going when the menu
 * closes. LoadMenu goes through the clouds or directly; either way EnterMenu runs after loading,
 * ties LeaveMenu to the window's closing and calls TryPlayStartMovie. JumpFromInside and
 * isFirstTime carry the decision about the film from step to step. Play time is counted at once
 * when no film is due, otherwise from the film's end.
 */
namespace Dusmere.Game;

using Dusmere.Analytics;
using Dusmere.Engine;
using Dusmere.Events;
using Dusmere.InAppPurchase;

// The campsite is the main menu too: the way there, the opening film, and what happens when the menu is left.
public sealed partial class LevelManager
{
    /// <summary>The opening film may still play in this process.</summary>
    private bool isFirstTime = true;

    public void LoadMainMenu(bool isFirst)
    {
        // Set first, because LoadMenu reads it to choose the clouds and TryPlayStartMovie to leave
        // out the film.
        JumpFromInside = true;
        LoadMenu(isFirst);
    }

    public void LoadMenu(bool isFirst)
    {
        // A call during a passage is dropped before it closes windows or changes isFirstTime, so
        // two scene changes do not overlap.
        if (PassCloudManager.Instance.IsPassing)
        {
            return;
        }

        PopupWindowManager.Instance.HidePopupWindow(true);
        isFirstTime = isFirst;
        SpriteSets.Current.Upload("Title");
        if (JumpFromInside)
        {
            LoadSceneWithCloudClose(CampsiteScene, () => EnterMenu(isFirst), null, isShowtip: true, isShowPassLayer: false);
        }
        else
        {
            LoadCampsite(() => EnterMenu(isFirst));
        }
    }

    /// <summary>Starts the menu's music and, once in a process, the opening film.</summary>
    public void TryPlayStartMovie()
    {
        MainMenuBGM.Instance.PlayBGM();
        bool isDue = isFirstTime && !IsJumpStartMovieForever && !JumpFromInside;
        // A visit with the film allowed uses up the chance, even one from inside. While the film
        // is switched off the value is kept, so the film can still play once it is allowed again.
        isFirstTime = isFirstTime && IsJumpStartMovieForever;
        var bus = EventCenter.instance;
        if (!isDue)
        {
            StartPlayTime();
            return;
        }

        bus.Raise(new UIEventShowCampsiteMask());
        // Set before the film starts, so that its end, however early, lifts the masks and starts
        // the count.
        MovieManager.Instance.onMovieStop = OnStartMovieOver;
        Preferences.Current.SetString("PlayedStartAnim", "true");
        MovieManager.Instance.PlayStart(true);
        bus.Raise(new StatEventPlotStart());
        // From now on the menu counts as entered from inside: the next LoadMenu takes the clouds
        // and no second film is due.
        JumpFromInside = true;
    }

    private static void OnStartMovieOver()
    {
        var bus = EventCenter.instance;
        bus.Raise(new UIEventHideCampsiteMask());
        bus.Raise(new UIEventCloseMask());
        bus.Raise(new StatEventPlotEnd());
        AnalyticsManager.Instance.RaiseCustomEvent(new AnalyticsStepFirstFinishStartMovie());
        StartPlayTime();
    }

    private static void StartPlayTime()
    {
        AntiAddictionManager.Instance.IsInit = true;
        AntiAddictionManager.Instance.RefreshAntiLevel();
        AntiAddictionManager.Instance.ResumeCount();
    }

    private void EnterMenu(bool isFirst)
    {
        var bus = EventCenter.instance;
        if (JumpFromInside || IsJumpStartMovieForever)
        {
            bus.Raise(new UIEventHideCampsiteMask());
        }

        bus.Raise(new CampEventSetCampCamera(CampsiteCameraType.Mainmenu));
        bus.Raise(new CampEventCloseClick());
        // Without a window there is no closing to wait for, so LeaveMenu is not tied to anything;
        // music and film below still get their turn.
        if (PopupWindowManager.Instance.showPopupWindow<UIMainMenu>() is { } menu)
        {
            menu.CanCloseByBackKey = false;
            menu.windowCloseListener += () => LeaveMenu(isFirst);
            UIDailyAward.ShowDailyAward();
            SaveNoticeBoard.Instance.Open();
        }

        TryPlayStartMovie();

        CampsiteManager.Find()?.HideAllBuild();
    }

    private static void LeaveMenu(bool isFirst)
    {
        var bus = EventCenter.instance;
        var accounts = AccountDataManager.Instance;
        var account = accounts.AccountData;
        SpriteSets.Current.Release("Title");
        bus.Raise(new CampEventRecoverClick());
        bus.Raise(new CampEventSetCampCamera(CampsiteCameraType.Campsite));
        // Marked and saved as soon as it is shown, so the tip does not return for this account.
        if (account.HasPopMergeKeyTip == 0)
        {
            PopupWindowManager.Instance.showPopupWindow<UITipPanel>();
            account.HasPopMergeKeyTip = 1;
            accounts.SaveAccountData();
        }

        if (account.HasPopNotice166 == 0)
        {
            PopupWindowManager.Instance.showPopupWindow<UINoticePanel>();
            account.HasPopNotice166 = 1;
            accounts.SaveAccountData();
        }

        accounts.CheckJobdata();
        OldIOSDataUpgrade.Instance.UpdateSkinCard();
        // On a first visit the buildings do not appear here. For a new account their animation is
        // handed over with the daily task event below.
        if (!isFirst)
        {
            CampsiteManager.Find()?.ShowBuildAppearAni();
        }

        ShopItemManager.Instance.CanPopBuyItemView = true;
        ShopItemManager.Instance.CheckBuyItemView();
        accounts.ExecuteCompensate();
        if (isFirst && account.isFirstEnterGame == 0)
        {
            Debug.Log("初次进入游戏,弹出每日任务奖励面板");
            bus.Raise(new CampsiteEventPopDailyTaskWindow(static () => CampsiteManager.Find()?.ShowBuildAppearAni()));
        }

        AccountDataExtern.CheckNeedUnlockSamuraiAni(account);
    }
}
