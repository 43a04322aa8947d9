/*
 * Turns taps on buildings and buttons into windows and gives the camp back when they close. A
 * building arrives by event or through ConfirmOnClick; Enter then hides the buttons, closes the
 * camp's clicks and opens the window with Resume as its close listener. Settings, cloud, privacy
 * and notice windows go through OpenWithoutButtons, which hides the buttons only. Visit wraps both
 * ways, so an exception while opening also ends in Resume. BtnGroup and the pair
 * CampEventCloseClick and CampEventRecoverClick are the shared state: whatever takes them away
 * must lead to a call that returns them.
 */
namespace Dusmere.Game;

using System;
using Dusmere.Analytics;
using Dusmere.Engine;
using Dusmere.Events;
using Dusmere.InAppPurchase;
using Dusmere.ProtoConfig;
using Dusmere.SpritesUtils;

/// <summary>The buttons over the camp, and the windows of its buildings. The back key leaves the game from here.</summary>
public sealed partial class CampsiteMainUI : MainUI, IFrameHook
{
    private const float CoverTime = 1;

    /// <summary>What the windows over the camp show.</summary>
    private static readonly string[] WindowPictures =
        ["Common", "UIPickCharactors", "AttributeIcon", "CardPicture", "CardBack", "CardFactions", "icon", "UISkin"];

    /// <summary>Covers the camp while it is made ready and during the opening film.</summary>
    public Image Mask { get; set; } = null!;

    public Button BtnSet { get; set; } = null!;

    /// <summary>The buttons; hidden while a window is open.</summary>
    public SceneObject BtnGroup { get; set; } = null!;

    /// <summary>What the owl has to say; it stays until the hero walks on or another house is visited.</summary>
    public SceneObject InteractiveUi { get; set; } = null!;

    private static EventCenter Bus => EventCenter.instance;

    private static PopupWindowManager Windows => PopupWindowManager.Instance;

    public void OnFrame()
    {
        // Input is asked last: while a window is open, the time count is paused or a cloud pass
        // runs, && stops early and the key press is not taken here.
        if (Windows.Count == 0 && !AntiAddictionManager.Instance.PauseCountTime
            && !PassCloudManager.Instance.IsPassing && Input.Current.Take(Key.Escape))
        {
            // The key closes windows too, so one press too many must not end the game.
            RunAsking.AreYouSure(RunAsking.Text("UICampQuit"), "", WayOut.Take);
        }
    }

    /// <summary>Opens the window of a building; the camp takes no taps until that closes.</summary>
    public void ConfirmOnClick(CampsiteBuildType buildType) => Visit(() => Enter(buildType));

    public void OpenCloud() => OpenWithoutButtons<UICloudPanel>();

    public void OpenPrivacy() => OpenWithoutButtons<UIPrivacyPanel>();

    public void OpenNotice() => OpenWithoutButtons<UINoticePanel>();

    /// <summary>
    /// The buttons stay up under this window, so its closing has nothing to restore. The flag is
    /// set before the window opens, as Enter does for buildings.
    /// </summary>
    public void OpenGiftCode()
    {
        ShopItemManager.Instance.CanPopBuyItemView = true;
        Windows.showPopupWindow<UICdkInput>();
    }

    public void OpenContacts() => Windows.showPopupWindow<UISeverPanel>();

    public void OpenForum() => CommunitySdkManager.Instance.OpenForum();

    protected override void OnCreated()
    {
        // The mask goes up before anything else, and OnStarted or UIEventHideCampsiteMask takes it
        // down.
        Mask.Object.SetActive(true);
        this.Listen<UIEventShowCampsiteMainUI>(Show);
        this.Listen<UIEventHideCampsiteUI>(Hide);
        this.Listen<UIEventShowCampsiteMask>(ShowMask);
        this.Listen<UIEventHideCampsiteMask>(HideMask);
        this.Listen<CampsiteEventPopDailyTaskWindow>(PopDailyTaskPanel);
        this.Listen<CampsiteEventPopTalentWindow>(TriggerPanelPop);
    }

    protected override void OnStarted()
    {
        LevelManager.Instance.RecoverUiColor();
        PreLoadAtlas();
        BtnSet.Click.Add(OpenWithoutButtons<UISetting>);
        // Lifts the mask of OnCreated after CoverTime; a hide event may have done so earlier,
        // which makes this call harmlessly repeat it.
        TimerManager.Instance.addDelayTimerf(CoverTime, _ => Mask.Object.SetActive(false), this);
        StartRoutine(CountryManager.Instance.CheckPing());
        PassCloudManager.Instance.PreLoad();
        PreLoadVideo();
        AccountDataManager.Instance.ReFreshDayFirstReward();
    }

    static partial void PreLoadVideo();

    private static void PreLoadAtlas()
    {
        SpriteSets.Current.Upload("Campsite");
        CardText.Current.Prepare();
        Array.ForEach(WindowPictures, SpritesLoader.Instance.LoadAtlas);
    }

    /// <summary>A window that cannot be opened counts as closed at once, so the camp is never left without its taps and buttons.</summary>
    private static T? Open<T>(Action whenClosed) where T : Window
    {
        if (Windows.showPopupWindow<T>() is { } window)
        {
            // Added with +=, so listeners the window already has are kept.
            window.windowCloseListener += whenClosed;
            return window;
        }

        // By the time null is returned whenClosed has run, so a caller only has to skip its next
        // step, as the Treasure case does with "?.".
        whenClosed();
        return null;
    }

    /// <summary>
    /// Null means no sound: Enter then plays nothing.
    /// </summary>
    private static string? DoorSound(CampsiteBuildType buildType) => buildType switch
    {
        CampsiteBuildType.Library => "tushuguan",
        CampsiteBuildType.Businessman => "lvxingshangren",
        CampsiteBuildType.Cenotaph => "jinianbei",
        CampsiteBuildType.Challenges => "fuben",
        _ => null,
    };

    /// <summary>
    /// Serves both the merchant and the treasure. The window is returned so that the treasure case
    /// can go on to a box; on null, Resume has already been called.
    /// </summary>
    private UIStarDustShop? OpenShop()
    {
        AccountDataManager.Instance.ReFreshDayFirstReward();
        AnalyticsManager.Instance.RaiseCustomEvent(new AnalyticsStepFirstEnterStarDustShop());
        return Open<UIStarDustShop>(Resume);
    }

    /// <summary>Whatever goes wrong at a door, the player gets his camp back.</summary>
    private void Visit(Action enter)
    {
        try
        {
            enter();
        }
        catch
        {
            Resume();
            throw;
        }
    }

    private void Enter(CampsiteBuildType buildType)
    {
        // Entering any other building also silences the owl, since this is false for all but Npc.
        InteractiveUi.SetActive(buildType == CampsiteBuildType.Npc);
        Windows.HidePopupWindow(false);
        Windows.HidePopupWindow(false);
        BtnGroup.SetActive(false);
        // From here the camp takes no clicks until Resume raises CampEventRecoverClick.
        Bus.Raise(new CampEventCloseClick());
        ShopItemManager.Instance.CanPopBuyItemView = true;
        // The altar skips the door sound and the switch. Its window closes through
        // LeaveHeroChoice, which ends in Resume as well.
        if (buildType == CampsiteBuildType.Altar)
        {
            OpenHeroChoice();
            return;
        }

        if (DoorSound(buildType) is { } sound)
        {
            AudioManager.Shot(sound);
        }

        // Each case has to reach Resume, directly or as a close listener; a new building without
        // that would leave the buttons hidden and the clicks closed.
        switch (buildType)
        {
            case CampsiteBuildType.Businessman:
                OpenShop();
                break;
            case CampsiteBuildType.Treasure:
                OpenShop()?.ShowBoxOf(AccountDataManager.Instance.AccountData.currentJob);
                break;
            case CampsiteBuildType.AD:
                AccountDataManager.Instance.ReFreshDayFirstReward();
                Open<TrunTablePanel>(Resume);
                break;
            case CampsiteBuildType.Npc:
                // The owl opens no window, so Resume follows at once. InteractiveUi was switched
                // on at the top of Enter, before its animations restart here.
                InteractiveUi.RestartAnimations("Appear", below: true);
                Resume();
                break;
            case CampsiteBuildType.Library:
                AnalyticsManager.Instance.RaiseCustomEvent(new AnalyticsStepFirstEnterHandBook());
                Open<UIHandBook>(Resume);
                break;
            case CampsiteBuildType.Cenotaph:
                AchievementManager.Instance.CheckRepeatOnce();
                AnalyticsManager.Instance.RaiseCustomEvent(new AnalyticsStepFirstEnterArchievement());
                Open<UIAchievementPanelNew>(Resume);
                break;
            case CampsiteBuildType.Challenges:
                AccountDataManager.Instance.ReFreshDayFirstReward();
                Open<UIEnterChallengeModePanel>(Resume);
                break;
            case CampsiteBuildType.DailyTask:
                AccountDataManager.Instance.ReFreshDayFirstReward();
                Open<UIDailyTask>(Resume);
                break;
        }
    }

    /// <summary>
    /// Clicks in the camp are not closed here, so ShowButtons is enough on closing and Resume is
    /// needed only after an exception.
    /// </summary>
    private void OpenWithoutButtons<T>() where T : Window => Visit(() =>
    {
        BtnGroup.SetActive(false);
        Open<T>(ShowButtons);
    });

    private void ShowButtons() => BtnGroup.SetActive(true);

    private void ShowMask(UIEventShowCampsiteMask e) => Mask.Object.SetActive(true);

    private void HideMask(UIEventHideCampsiteMask e) => Mask.Object.SetActive(false);

    private void PopDailyTaskPanel(CampsiteEventPopDailyTaskWindow e) => Visit(() =>
    {
        BtnGroup.SetActive(false);
        Bus.Raise(new CampEventCloseClick());
        // The joined delegate calls Resume first and AfterClose second; a null AfterClose leaves
        // Resume alone. If the window cannot open, Open calls both at once.
        Open<UIDailyTask>(Resume + e.AfterClose);
    });

    /// <summary>
    /// Touches neither buttons nor clicks. Without a window the assignment is skipped.
    /// </summary>
    private static void TriggerPanelPop(CampsiteEventPopTalentWindow e) => Windows.showPopupWindow<UITalentPanel>()?.curJob = e.Job;

    private void Show(UIEventShowCampsiteMainUI e) => ConfirmOnClick(e.BuildName);

    private void Hide(UIEventHideCampsiteUI e) => InteractiveUi.SetActive(false);

    private void OpenHeroChoice()
    {
        // The detail view is set to the current job before its CurrentCharactor is read for the
        // change of places.
        UICharactorDetail.Instance?.SetJob((Job_Type)AccountDataManager.Instance.AccountData.currentJob, false, false);
        HeroFigures.ChangePlaces(CampsiteManager.Find()?.Player, UICharactorDetail.Instance?.CurrentCharactor);
        Bus.Raise(new CampEventSetCampCamera(CampsiteCameraType.SelectHero));
        AnalyticsManager.Instance.RaiseCustomEvent(new AnalyticsStepFirstWalkToCenter());
        Open<UIPickCharactorsNew>(LeaveHeroChoice);
    }

    /// <summary>
    /// Undoes OpenHeroChoice: the camera leaves the choice, the camp's hero takes the model of the
    /// character now shown, and taps and buttons return last. Open calls it at once if the window
    /// cannot open, so the camera does not stay on the choice.
    /// </summary>
    private void LeaveHeroChoice()
    {
        Bus.Raise(new CampEventSetCampCamera(CampsiteCameraType.LeaveSelectHero));
        CampsiteManager.Find()?.ChangePlayerModel(UICharactorDetail.Instance?.CurrentCharactor);
        Resume();
    }

    /// <summary>
    /// Counterpart of what Enter and PopDailyTaskPanel take away. The red points are refreshed on
    /// the way, so each visit ends with them up to date.
    /// </summary>
    private void Resume()
    {
        Bus.Raise(new CampEventRecoverClick());
        Bus.Raise(new CampsiteUiEventRefreshRedPoint());
        ShowButtons();
    }
}
