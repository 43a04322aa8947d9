namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.Guide;
using Dusmere.QellData;

/// <summary>
/// The hub between runs: a small camp with buildings, paths and the hero. Paths are found in CampsiteManager.Paths.cs, the
/// hero's figure is made in CampsiteManager.Avatar.cs.
/// </summary>
public sealed partial class CampsiteManager : RefSingleton<CampsiteManager>
{
    /// <summary>Where the hero stands at first.</summary>
    public CampsiteNode FirstNode { get; set; } = null!;

    /// <summary>The crossing that paths take when no other one fits.</summary>
    public CampsiteNode InterNode { get; set; } = null!;

    /// <summary>The node before the altar.</summary>
    public CampsiteNode AltarNode { get; set; } = null!;

    public List<CampsiteNode> Nodes { get; set; } = [];

    public List<CampsiteBuild> Builds { get; set; } = [];

    /// <summary>Takes the taps on the ground; off while a window is open.</summary>
    public CampsiteFindPath MapClick { get; set; } = null!;

    /// <summary>Whether houses and stones answer a tap just now.</summary>
    public bool TakesTaps => MapClick.Enabled;

    /// <summary>Set while the hero walks.</summary>
    public bool CloseYuanDiTrigger { get; set; }

    /// <summary>Pause before the hero wakes up after the first tale.</summary>
    public float _delayTime { get; set; } = 5;

    private static AccountDataManager Accounts => AccountDataManager.Instance;

    /// <summary>The campsite of the current scene, or none elsewhere.</summary>
    public static CampsiteManager? Find() => GameLoop.Current.Scenes.Find<CampsiteManager>();

    /// <summary>Leaves only the altar: the others come in when the main menu closes.</summary>
    public void HideAllBuild()
    {
        foreach (var build in Builds)
        {
            if (build.BuildName != CampsiteBuildType.Altar)
            {
                build.Object.SetActive(false);
            }
        }
    }

    /// <summary>Lets all buildings pop up from the page; not on a player's very first visit.</summary>
    public void ShowBuildAppearAni()
    {
        if (Accounts.AccountData.isFirstEnterGame != 0)
        {
            return;
        }

        NewbieGuideManager.Instance.IsHasShowCampsiteRoadTip = true;
        Builds.ForEach(static build => build.PlayAppearAni());
    }

    protected override void OnStarted()
    {
        this.Listen<CampEventIntialize>(RestoreBuildStates);
        this.Listen<CampEventSaveData>(SaveBuildStates);
        this.Listen<CampEventCloseClick>(CloseClick);
        this.Listen<CampEventRecoverClick>(RecoverClick);
        this.Listen<CampEventCheckBuildUnlockAni>(CheckUnlocks);
        this.Listen<CampEventEnterGuide>(EnterGuide);
        this.Listen<CampEventTriggerGuidePop>(ShowGuidePop);
        this.Listen<CampEventPassGuide>(PassGuide);
        this.Listen<GuideEventBackToCamsite>(BackFromGuide);
        this.Listen<GuideEventCamsiteGuideEnd>(GuideEnd);
        EventCenter.instance.Raise(new CampEventIntialize());
        CreateAvatar(FirstNode);
        DataCenter.Instance.ChangeGameMode(GameMode.NormalMode);
    }

    private static CampsiteBuildInfo? RecordOf(CampsiteBuildType type) =>
        Accounts.AccountData.campsiteBuild.Find(saved => saved.buildType == (int)type);

    private void RestoreBuildStates(CampEventIntialize e)
    {
        AccountDataExtern.CheckAccountCampsiteInfo(Accounts.AccountData);
        foreach (var saved in Accounts.AccountData.campsiteBuild)
        {
            foreach (var build in Builds)
            {
                if ((int)build.BuildName != saved.buildType)
                {
                    continue;
                }

                var state = saved.buildState != 1 ? (CampsiteBuildStateType)saved.buildState
                    : saved.hasPlayUnlockAni == 1 ? CampsiteBuildStateType.Idle
                    : CampsiteBuildStateType.LockIdle;
                build.SetBuildState(state);
            }
        }
    }

    /// <summary>Opens what the star dust of a run pays for; at most one building celebrates at a time.</summary>
    private void CheckUnlocks(CampEventCheckBuildUnlockAni e)
    {
        var account = Accounts.AccountData;
        AccountDataExtern.ExcuteBuildUnlock(account, e.Score);
        Accounts.SaveAccountData();
        foreach (var build in Builds)
        {
            if (build.StateType == CampsiteBuildStateType.Lock
                && account.campsiteBuild.Exists(saved =>
                    saved.buildType == (int)build.BuildName && saved.buildState != 0 && saved.hasPlayUnlockAni == 0))
            {
                build.SetBuildState(CampsiteBuildStateType.Unlock);
                return;
            }
        }
    }

    private void SaveBuildStates(CampEventSaveData e)
    {
        foreach (var build in Builds)
        {
            if (RecordOf(build.BuildName) is { } record)
            {
                record.buildState = build.StateType != CampsiteBuildStateType.Lock || record.buildState != 0 ? 1 : 0;
            }
        }

        Accounts.SaveAccountData();
    }

    private void CloseClick(CampEventCloseClick e) => SetClick(false);

    private void RecoverClick(CampEventRecoverClick e) => SetClick(true);

    private void SetClick(bool isOn) => MapClick.Enabled = isOn;

    private void EnterGuide(CampEventEnterGuide e)
    {
        SetClick(false);
        AltarNode.OnClick(e.Trigger);
    }

    private void ShowGuidePop(CampEventTriggerGuidePop e)
    {
        SetClick(false);
        e.TriggerPop?.Invoke();
    }

    private void PassGuide(CampEventPassGuide e) => SetClick(true);

    private void BackFromGuide(GuideEventBackToCamsite e)
    {
        SetClick(false);
        Player?.Get<Animator>()?.Play("Die");
        EventCenter.instance.Raise(new CampEventSetCampCamera(CampsiteCameraType.BackFromGuid));
        TimerManager.Instance.addDelayTimerf(_delayTime, _ => CampsiteAwake(), this);
    }

    private void CampsiteAwake()
    {
        Player?.Get<Animator>()?.Play("Resurgence");
        EventCenter.instance.Raise(new GuideEventCamsiteAwake());
    }

    private void GuideEnd(GuideEventCamsiteGuideEnd e)
    {
        EventCenter.instance.Raise(new CampEventSetCampCamera(CampsiteCameraType.Campsite));
        TimerManager.Instance.addDelayTimerf(3, _ => SetClick(true), this);
    }
}
