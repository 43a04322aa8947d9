namespace Dusmere.Game;

using System.Collections.Generic;
using System.Globalization;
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
    private const float FadeTime = 0.5f;

    private Job_Type _job = Job_Type.Warrior;

    public UIPickCharactorsNew()
    {
        isOpaque = false;
        isHideSecene = false;
    }

    public Button? _returnBtn { get; set; }

    /// <summary>Starts a new tale: asks for its difficulty.</summary>
    public Button? BtnSelectDifficulty { get; set; }

    public Label? txt_HeroName { get; set; }

    public Label? txt_des { get; set; }

    public Label? txt_jobStar { get; set; }

    public Label? txt_normalStar { get; set; }

    public Label? txt_skinMetarial { get; set; }

    public Image? img_jobstar { get; set; }

    public TipMouseEvent? jobTipController { get; set; }

    public SceneObject? containerHeroInfo { get; set; }

    public Image? img_talent { get; set; }

    /// <summary>One button a hero; its own picture is his tag.</summary>
    public List<Button> goHero { get; set; } = [];

    private static AccountDataManager Accounts => AccountDataManager.Instance;

    private Job? JobConfig => ConfigureManager.Instance.GetJob(_job);

    private JobData? JobData => Accounts.GetJob((int)_job);

    private bool IsPlayable => JobDataExtern.IsUnLock(JobData) && JobConfig is { isOpenJob: 0 };

    public void FreshUi()
    {
        RepairUnlock();
        BtnSelectDifficulty?.Object.SetActive(IsPlayable);
        Write(txt_normalStar, AccountDataExtern.GetCommonMeteor(Accounts.AccountData));
        Write(txt_jobStar, JobData?.HoldMeteorNum ?? 0);
        Write(txt_skinMetarial, Accounts.GetSkinStamps());
        if (img_jobstar is not null)
        {
            img_jobstar.Sprite = SpritesLoader.Instance.GetSprite("icon", "Meteor" + _job);
        }

        if (jobTipController is not null)
        {
            string key = $"UI{_job}Meteor";
            (jobTipController.titleKey, jobTipController.desKey, jobTipController.way2GetKey) = (key, key + "_spec", key + "_get");
        }

        UICharactorDetail.Instance?.SetJob(_job, true, true);
        UpdateHeroIcons();
        ConfirmBox.Write(txt_HeroName, JobDataRes.GetName(JobData));
        ConfirmBox.Write(txt_des, JobDataRes.GetDesc(JobData));
    }

    /// <summary>The hero looked at last becomes the current one if he can be played.</summary>
    public override void Close()
    {
        UICharactorDetail.Instance?.HideEntranceAndEffect();
        if (IsPlayable)
        {
            Accounts.CurrentJob = JobData;
        }

        Accounts.SaveAccountData();
        base.Close();
    }

    protected override void OnStarted()
    {
        Get<AlphaGroup>()?.FadeTo(1, FadeTime);
        _returnBtn?.Click.Add(Leave);
        BtnSelectDifficulty?.Click.Add(SelectDifficulty);
        bool isFirstVisit = CampsiteManager.Find()?.Builds.TrueForAll(
            static build => build.BuildName == CampsiteBuildType.Altar || !build.Object.ActiveSelf) == true;
        for (int i = 0; i < goHero.Count; i++)
        {
            Job_Type job = OfferedJobs.All[i].Job;
            goHero[i].Object.SetActive(i == 0 || !isFirstVisit);
            goHero[i].Click.Add(() => SetJob(job));
        }

        EventCenter.instance.AddListener<ShowHeroInfoEvent>(OnShowHeroInfo);
        foreach (DataChangeType change in Changes)
        {
            DataChangeBroadcast.Instance.Subscribe(change, OnFreshUi);
        }

        SetJob((Job_Type)Accounts.AccountData.currentJob);
    }

    protected override void OnDestroyed()
    {
        EventCenter.instance.RemoveListener<ShowHeroInfoEvent>(OnShowHeroInfo);
        foreach (DataChangeType change in Changes)
        {
            DataChangeBroadcast.Instance.Unsubscribe(change, OnFreshUi);
        }
    }

    private static DataChangeType[] Changes =>
        [DataChangeType.OnJobDataChanged, DataChangeType.OnDustCoinChanged, DataChangeType.OnSkinStampsChange, DataChangeType.OnMeteorNumChange];

    private static void Write(Label? label, int number) => ConfirmBox.Write(label, number.ToString(CultureInfo.InvariantCulture));

    private void SetJob(Job_Type job)
    {
        _job = job;
        EventCenter.instance.Raise(new UpdateUICharactorFootUI(job));
        FreshUi();
    }

    private void UpdateHeroIcons()
    {
        for (int i = 0; i < goHero.Count; i++)
        {
            OfferedJob offered = OfferedJobs.All[i];
            bool isChosen = offered.Job == _job;
            if (goHero[i].Get<Image>() is { } tag)
            {
                tag.Sprite = SpritesLoader.Instance.GetSprite("UIPickCharactors", $"{offered.Tag}-{(isChosen ? 1 : 2)}");
            }

            if (isChosen && img_talent is not null)
            {
                img_talent.Sprite = SpritesLoader.Instance.GetSprite("UIPickCharactors", offered.Emblem);
            }
        }
    }

    private void Leave()
    {
        AudioManager.Shot("Close");
        Close();
    }

    private void OnFreshUi(DataChangeType type, object[] paras) => FreshUi();

    private void OnShowHeroInfo(ShowHeroInfoEvent e)
    {
        _returnBtn?.Object.SetActive(e.isShow);
        containerHeroInfo?.SetActive(e.isShow);
    }

    /// <summary>A hero who became free in a newer version of the tables is free in old accounts too.</summary>
    private void RepairUnlock()
    {
        if (JobConfig is { isLock: 0, isOpenJob: 0 } && JobData is { isUnlock: 0 } job)
        {
            JobDataExtern.SetUnlock(job, true);
            JobDataIO.Save(job, GameMode.NormalMode);
        }
    }

    private void SelectDifficulty()
    {
        if (JobData is not { } job || PopupWindowManager.Instance.showPopupWindow<UIDifficultyPickWindow>() is not { } window)
        {
            return;
        }

        window.job = job;

        // The sheets of the voices lie where the hero's own sheet is.
        containerHeroInfo?.SetActive(false);
        window.windowCloseListener += () => containerHeroInfo.OrNone()?.SetActive(true);
        window.OnSelectDiff = level =>
        {
            Accounts.CurrentJob = job;
            (job._hero ??= new HeroData { job = job.jobType }).difficulty = level;
            JobDataIO.Save(job, GameMode.NormalMode);
            window.Close();
            Close();
        };
    }
}
