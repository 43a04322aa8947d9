/*
 * Lets the player look through the heroes and begin or continue a tale with one of them. The state
 * is _job: SetJob changes it, tells the foot of the window by event, and calls FreshUi, which
 * redraws buttons, purse, icons and texts and passes the job to the figure on the altar. Data
 * changes and a return from another window also end in FreshUi. Looking at a hero does not make
 * him current; Close, SelectDifficulty and ContinueGame do that and save the account.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.Numerics;
using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.Events;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Dusmere.SpritesUtils;

/// <summary>The choice of the hero for the next tale. The altar opens it; the scene behind shows the hero.</summary>
[TemplatePath("Zhucaidan/characterPick_test")]
public sealed class UIPickCharactorsNew : PopupWindow
{
    /// <summary>Seconds that the window leaves to the camera's way to the stage.</summary>
    private const float FadeDelay = 0.8f;
    private const float WideButton = 310;
    private const float FadeTime = 1;
    private const float ChosenLift = 14;

    /// <summary>
    /// Must be changed through SetJob, as the properties below look up their data by it at each
    /// read while the display only follows on FreshUi.
    /// </summary>
    private Job_Type _job = Job_Type.Warrior;
    private Tween? fade;

    /// <summary>
    /// The altar with the hero stands in the scene behind, so the window must neither cover nor
    /// hide it.
    /// </summary>
    public UIPickCharactorsNew()
    {
        isOpaque = false;
        isHideSecene = false;
    }

    public Button _returnBtn { get; set; } = null!;

    /// <summary>Starts a new tale: asks for its difficulty.</summary>
    public Button BtnSelectDifficulty { get; set; } = null!;

    /// <summary>Goes on with the tale under way; shown only when there is one.</summary>
    public Button BtnContinue { get; set; } = null!;

    public Button btnTalent { get; set; } = null!;

    /// <summary>Shown on the talent button while one can be learnt.</summary>
    public SceneObject TalentDot { get; set; } = null!;

    public Label txt_HeroName { get; set; } = null!;

    public Label txt_des { get; set; } = null!;

    /// <summary>What the storyteller says about the hero.</summary>
    public LocalizedText txt_story { get; set; } = null!;

    public Label txt_jobStar { get; set; } = null!;

    public Label txt_normalStar { get; set; } = null!;

    public Label txt_skinMetarial { get; set; } = null!;

    public Image img_jobstar { get; set; } = null!;

    public TipMouseEvent jobTipController { get; set; } = null!;

    public SceneObject containerHeroInfo { get; set; } = null!;

    public Image img_talent { get; set; } = null!;

    /// <summary>One button a hero; its own picture is his tag.</summary>
    public List<Button> goHero { get; set; } = [];

    private static AccountDataManager Accounts => AccountDataManager.Instance;

    private static PopupWindowManager Windows => PopupWindowManager.Instance;

    private Job? JobConfig => ConfigureManager.Instance.GetJob(_job);

    /// <summary>
    /// Null when the account holds nothing for this job, so callers check before they use it.
    /// </summary>
    private JobData? JobData => Accounts.GetJob((int)_job);

    private AlphaGroup Sight => Object.GetOrAdd<AlphaGroup>();

    /// <summary>
    /// Needs both an unlocked hero and a table row whose isOpenJob is 0; a missing row counts as
    /// not playable.
    /// </summary>
    private bool IsPlayable => JobDataExtern.IsUnLock(JobData) && JobConfig is { isOpenJob: 0 };

    public void FreshUi()
    {
        bool canContinue = IsPlayable && RunRoads.CanContinue(JobData);
        BtnContinue.Object.SetActive(canContinue);
        BtnSelectDifficulty.Object.SetActive(IsPlayable);
        // With a tale to continue, two buttons are shown at equal width; otherwise this one stands
        // alone and takes the wide 310.
        BtnSelectDifficulty.Object.GetOrAddRect().Width = canContinue ? BtnContinue.Object.GetOrAddRect().Width : WideButton;
        BtnSelectDifficulty.Object.Need<LocalizedText>("Text").SetTextByKey(canContinue ? "UITellAnew" : "UITellTale");
        // One learnable talent is enough for the dot; without job data it stays off.
        TalentDot.SetActive(JobData is { } job
            && TalentManager.Instance.AllTalentInfo(job).Exists(talent => JobDataExtern.CanUnlockThisTalent(job, talent.TalentId)));
        Write(txt_normalStar, AccountDataExtern.GetCommonMeteor(Accounts.AccountData));
        Write(txt_jobStar, JobData?.HoldMeteorNum ?? 0);
        Write(txt_skinMetarial, Accounts.GetSkinStamps());
        img_jobstar.Sprite = SpritesLoader.Instance.GetSprite("icon", "Meteor" + _job);
        string key = $"UI{_job}Meteor";
        (jobTipController.titleKey, jobTipController.desKey, jobTipController.way2GetKey) = (key, key + "_spec", key + "_get");

        // The first true skips the call when this job's figure already stands there, so frequent
        // refreshes do not rebuild it and replay its entrance.
        UICharactorDetail.Instance?.SetJob(_job, true, true);
        UpdateHeroIcons();
        UpdateHeroInfo();
    }

    public void HeroDetailInfo() => Windows.showPopupWindow<ScrollPageTool>()?.Job = _job;

    /// <summary>The windows above may have changed what the hero owns and can afford.</summary>
    public override void OnResume()
    {
        base.OnResume();
        FreshUi();
    }

    /// <summary>The hero looked at last becomes the current one if he can be played.</summary>
    public override void Close()
    {
        UICharactorDetail.Instance?.HideEntranceAndEffect();
        // A locked or unopened hero may be looked at but not kept: the account then retains its
        // former current job. It is saved in both cases.
        if (IsPlayable)
        {
            Accounts.CurrentJob = JobData;
        }

        Accounts.SaveAccountData();
        base.Close();
    }

    protected override void OnStarted()
    {
        SpriteSets.Current.Preload("Difficulty");
        // Starts invisible and deaf to the pointer. After the 0.8 seconds of delay the fade
        // begins, and clicks are taken from its start, not its end.
        Show(false);
        fade = Sight.FadeTo(1, FadeTime).SetEase(Ease.OutCubic).SetDelay(FadeDelay).OnStart(() => Sight.TakesPointer = true);
        _returnBtn.Click.Add(Close);
        btnTalent.Click.Add(ShowTalents);
        BtnSelectDifficulty.Click.Add(SelectDifficulty);
        BtnContinue.Click.Add(ContinueGame);
        // True only if a camp is found and each of its buildings but the altar is inactive.
        // Without a camp the comparison yields false, so all the hero buttons are shown.
        bool isFirstVisit = CampsiteManager.Find()?.Builds.TrueForAll(
            static build => build.BuildName == CampsiteBuildType.Altar || !build.Object.ActiveSelf) == true;
        for (int i = 0; i < goHero.Count; i++)
        {
            // Buttons and offered jobs are matched by position, so goHero must keep the order of
            // OfferedJobs.All and not be longer. The local variable gives each click handler its
            // own job.
            var job = OfferedJobs.All[i].Job;
            goHero[i].Object.SetActive(i == 0 || !isFirstVisit);
            goHero[i].Click.Add(() => SetJob(job));
        }

        this.Listen<ShowHeroInfoEvent>(ShowHeroInfoEventHandler);
        this.Listen<CloseUIPickCharactor>(CloseUIPickCharactorHandler);
        foreach (var change in Changes)
        {
            this.Listen(change, OnFreshUi);
        }

        // Comes last because it fills the whole window and raises an event of its own; buttons and
        // listeners are ready by then.
        SetJob((Job_Type)Accounts.AccountData.currentJob);
    }

    private static DataChangeType[] Changes =>
    [
        DataChangeType.OnJobDataChanged, DataChangeType.OnDustCoinChanged,
        DataChangeType.OnSkinStampsChange, DataChangeType.OnMeteorNumChange,
    ];

    private static string Text(string key) => LocalizationManager.Instance.GetString(key);

    private static void Write(Label? label, int number) => label?.Text = number.ToString(CultureInfo.InvariantCulture);

    private void SetJob(Job_Type job)
    {
        _job = job;
        // Done before the event and the refresh, since both look at whether the hero is unlocked.
        JobDataExtern.RepairUnlock(JobData);
        EventCenter.instance.Raise(new UpdateUICharactorFootUI(job));
        FreshUi();
    }

    private void UpdateHeroIcons()
    {
        for (int i = 0; i < goHero.Count; i++)
        {
            var offered = OfferedJobs.All[i];
            bool isChosen = offered.Job == _job;
            // Ending 1 is the chosen picture and 2 the resting one: with the samurai chosen,
            // "wushi-1" stands beside "Paladin-2".
            goHero[i].Get<Image>()?.Sprite = SpritesLoader.Instance.GetSprite("UIPickCharactors", $"{offered.Tag}-{(isChosen ? 1 : 2)}");
            goHero[i].Object.LocalMoveTo(new Vector3(0, isChosen ? ChosenLift : 0, 0), 0.2f).SetEase(Ease.OutBack);
        }
    }

    private void UpdateHeroInfo()
    {
        txt_HeroName.Text = JobDataRes.GetName(JobData);
        txt_des.Text = JobDataRes.GetDesc(JobData);
        txt_story.SetTextByKey($"UI{_job}Story");
        // For a job that is not offered, Array.Find returns a default struct whose Emblem is null,
        // hence the fallback.
        string emblem = Array.Find(OfferedJobs.All, offered => offered.Job == _job).Emblem ?? "";
        img_talent.Sprite = SpritesLoader.Instance.GetSprite("UIPickCharactors", emblem);
    }

    private void Show(bool isShown)
    {
        // A fade still waiting or running would go on changing the alpha after it is set here, so
        // it is stopped first. On the first call there is none yet.
        fade?.Stop();
        Sight.Alpha = isShown ? 1 : 0;
        Sight.TakesPointer = isShown;
    }

    private void CloseUIPickCharactorHandler(CloseUIPickCharactor e) => Close();

    private void OnFreshUi(DataChangeType type, object[] paras) => FreshUi();

    /// <summary>
    /// The foot of the window raises this with false when the wardrobe opens and with true when it
    /// closes.
    /// </summary>
    private void ShowHeroInfoEventHandler(ShowHeroInfoEvent e)
    {
        _returnBtn.Object.SetActive(e.isShow);
        containerHeroInfo.SetActive(e.isShow);
    }

    private void ShowTalents()
    {
        // A locked hero gets a tip instead of the talent window.
        if (JobData is { } job && JobDataExtern.IsUnLock(job))
        {
            EventCenter.instance.Raise(new CampsiteEventPopTalentWindow(job));
        }
        else
        {
            Windows.ShowTipByKey("UITipPleaseUnlockThisJob");
        }
    }

    private void SelectDifficulty()
    {
        if (JobData is not { } job)
        {
            return;
        }

        EventCenter.instance.Raise(new EvtCloseSkin());
        // The hero becomes current and is saved even if the difficulty window is then not opened
        // or is closed without a choice.
        Accounts.CurrentJob = job;
        Accounts.SaveAccountData();
        if (Windows.showPopupWindow<UIDifficultyPickWindow>() is not { } window)
        {
            return;
        }

        // The cards of the voices lie where the hero's own sheet is.
        Show(false);
        // Closing the difficulty window brings this one back at once, without the fade.
        window.windowCloseListener += () => Show(true);
        window.job = job;
        // The job is captured now, so the tale begins with the hero for whom the difficulty was
        // asked; only the level comes from the later choice.
        window.OnSelectDiff = level => AskToBegin(job, () => RunRoads.Begin(JobDataExtern.JobType(job), level));
        window.OnPreviewDiffReward = level =>
            Windows.showPopupWindow<UIFirstDiffRewardPreview>()?.ItemId = JobDataExtern.GetDiffRewardId(job, level);
    }

    /// <summary>A tale that is still being told is not thrown away unasked.</summary>
    internal static void AskToBegin(JobData job, Action begin)
    {
        // With no tale to lose, begin runs at once. Otherwise it is handed to the question window
        // as the action for confirming, and refusing has no action.
        if (!RunRoads.CanContinue(job))
        {
            begin();
            return;
        }

        Windows.showPopupWindow<UITwoButtonTipWndProOutside>()?.showMessage(
            Text("UIConfirmNewGame"), Text("UIConfirmNewGame2"), Text("UIConfirm"), Text("UINo"), begin, null);
    }

    private void ContinueGame()
    {
        // ContinueGame is given no job, so the hero looked at is made current and saved before the
        // call.
        Accounts.CurrentJob = JobData;
        Accounts.SaveAccountData();
        RunRoads.ContinueGame();
    }
}
