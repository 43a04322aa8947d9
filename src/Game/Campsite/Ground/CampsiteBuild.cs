/*
 * Keeps the state of one building and turns each change into what is seen: the house, the stones
 * of its road, animation and particles. States come in through SetBuildState, RequestState or
 * CampEventChangeBuildState, and ApplyState acts on them; the longer scenes, a visit and an
 * unlocking, run on as routines. Taps come in through OnClick and end in a request for the
 * building's window or in a call to its node. OnCreated has to note the sizes before anything is
 * scaled, because the house and its sign grow back to them.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;

/// <summary>A building of the camp: what state it is in, and how it looks then.</summary>
public sealed partial class CampsiteBuild : Component, IClickable
{
    /// <summary>
    /// Names the routine of a visit, so that a new visit or ClosenteractiveAni can stop the one
    /// under way.
    /// </summary>
    private const string Visit = "ExcuteInteractiveAni";
    private const float SignTime = 0.25f;
    private Vector3 size;
    private Vector3 signSize;

    public CampsiteBuildType BuildName { get; set; }

    public CampsiteBuildStateType StateType { get; set; }

    /// <summary>The node that the hero walks to for this building.</summary>
    public CampsiteNode? TriggerNode { get; set; }

    public Animator? BuildAnimator { get; set; }

    /// <summary>The lane that leads to it.</summary>
    public int PathNum { get; set; }

    /// <summary>Seconds in which its path appears, stone by stone.</summary>
    public float UnlockCameraMoveTime { get; set; } = 2;

    public float FirstAppearCameraTrackerStayTime { get; set; } = 2;

    public List<ParticleSystem> Unlocking { get; set; } = [];

    public List<ParticleSystem> UnlockIdle { get; set; } = [];

    public List<ParticleSystem> Bevisited { get; set; } = [];

    /// <summary>Plays at every tap.</summary>
    public ParticleSystem? EffectClickView { get; set; }

    /// <summary>What comes together out of scraps when the building appears.</summary>
    public List<Visual> NeedChangeShader { get; set; } = [];

    /// <summary>
    /// Hidden in the Unlock state only; ApplyState sets this anew at each change.
    /// </summary>
    public List<SceneObject> SecialPart { get; set; } = [];

    /// <summary>Its name, which waits until there is something to name.</summary>
    public SceneObject? Sign { get; set; }

    /// <summary>Its cut-out as it lies folded on the page; seen only while the building isn't.</summary>
    public SceneObject? Folded { get; set; }

    /// <summary>A tap counts while the hero stands before the door.</summary>
    public bool CanClick { get; set; } = true;

    public float ShowAniTime { get; set; } = 0.5f;

    bool IClickable.CanBeClicked => Camp.TakesTaps && StateType != CampsiteBuildStateType.Lock;

    private static CampsiteManager Camp => CampsiteManager.Find()!;

    private static CampsiteCamera? CampCamera => GameLoop.Current.Scenes.Find<CampsiteCamera>();

    public void OnClick()
    {
        EffectClickView?.Play();
        // Three cases: the hero is already at the node, the node has no building of its own (or
        // there is no node), or he has yet to come.
        if (Camp.CampMapdata.PlayerNode == TriggerNode)
        {
            if (CanClick)
            {
                TriggerNode?.OnArrive(true);
                TriggerBuild();
            }
        }
        else if (TriggerNode?.BelongToBuild is null)
        {
            // Nobody has to walk here, so the window is asked for at once.
            TriggerBuild();
        }
        else
        {
            // The tap counts as one on the node itself.
            TriggerNode.OnClick();
        }
    }

    /// <summary>Someone comes or goes; a locked building does not mind.</summary>
    public void RequestState(CampsiteBuildStateType type)
    {
        if (StateType != CampsiteBuildStateType.Lock)
        {
            SetBuildState(type);
        }
    }

    /// <summary>Only the altar has states of its own; the other buildings always receive.</summary>
    public void SetBuildState(CampsiteBuildStateType type)
    {
        // The type asked for is dropped for other buildings: Idle for the Library is kept as
        // Arrive.
        StateType = BuildName == CampsiteBuildType.Altar ? type : CampsiteBuildStateType.Arrive;
        ApplyState();
    }

    /// <summary>
    /// Cuts a visit off during its wait, so that Receive does not go on to the BeVisited animation.
    /// </summary>
    public void ClosenteractiveAni() => StopRoutine(Visit);

    /// <summary>Pops up from the page.</summary>
    public void PlayAppearAni()
    {
        Object.SetActive(true);
        StopParticles();
        PlayBuildAni(BuildAniType.UnlockIdle);
        // Flat but at full width: a size of (2, 2, 2) starts as (2, 0.1, 2) and rises to its
        // height.
        Object.LocalScale = size * new Vector3(1, 0.05f, 1);
        Object.ScaleTo(size, ShowAniTime).SetEase(Ease.OutBack);
        // The sign must be at nothing before PutUpSign, or there would be no growth to see.
        HideSign();
        NeedChangeShader.ForEach(visual => visual.AppearFromScraps(ShowAniTime));
        PutUpSign();
        StartRoutine(Settle());
    }

    protected override void OnCreated()
    {
        size = Object.LocalScale;
        // Without a sign this is zero and goes unused, as HideSign and PutUpSign then do nothing.
        signSize = Sign?.LocalScale ?? default;
        this.Listen<CampEventChangeBuildState>(OnChangeState);
        StopParticles();
        if (BuildName == CampsiteBuildType.Challenges)
        {
            Play(UnlockIdle, Bevisited);
        }
        else if (BuildName == CampsiteBuildType.Treasure)
        {
            Object.SetActive(false);
        }
    }

    protected override void OnEnabled() => Folded.OrNone()?.SetActive(false);

    protected override void OnDisabled() => Folded.OrNone()?.SetActive(true);

    private void OnChangeState(CampEventChangeBuildState e)
    {
        // Takes the type as given for every building, unlike SetBuildState. A state already held
        // is passed over, so its animation does not start again.
        if (e.BuildName == BuildName && e.StateType != StateType)
        {
            StateType = e.StateType;
            ApplyState();
        }
    }

    private void ApplyState()
    {
        var road = Camp.FindPathNodes(PathNum);
        SecialPart.ForEach(part => part.SetActive(StateType != CampsiteBuildStateType.Unlock));
        switch (StateType)
        {
            case CampsiteBuildStateType.Lock:
                Object.SetActive(false);
                road.ForEach(static node => node.LockNodes());
                break;
            case CampsiteBuildStateType.Unlock:
                Celebrate(road);
                break;
            // A hidden building keeps the state but plays no visit. The former visit is stopped
            // first, so that two never overlap.
            case CampsiteBuildStateType.Arrive when Object.IsActive:
                StopRoutine(Visit);
                StartRoutine(Receive(), Visit);
                break;
            case CampsiteBuildStateType.Leave:
                PlayBuildAni(BuildAniType.FinishVisit);
                break;
            case CampsiteBuildStateType.Idle or CampsiteBuildStateType.LockIdle:
                Object.SetActive(true);
                PlayBuildAni(StateType == CampsiteBuildStateType.Idle ? BuildAniType.UnlockIdle : BuildAniType.LockIdle);
                road.ForEach(static node => node.UnlockIdleNodes());
                break;
        }
    }

    private void Celebrate(List<CampsiteNode> road)
    {
        var bus = EventCenter.instance;
        bus.Raise(new CampEventSetCampCamera(CampsiteCameraType.Campsite));
        // Taps stay off until UnlockRoad ends in BackFromTracker, which raises
        // CampEventRecoverClick.
        bus.Raise(new CampEventCloseClick());
        Object.SetActive(true);
        StopParticles();
        HideSign();
        // Kept out of sight while the stones are laid; UnlockRoad switches them on again.
        NeedChangeShader.ForEach(static visual => visual.Enabled = false);
        PopupWindowManager.Instance.ShowTipByKey($"UITip{BuildName}Unlock");
        StartRoutine(UnlockRoad(road));
        // StateType is Unlock by now, so the building is recorded as open even if the scene is cut
        // short.
        bus.Raise(new CampEventSaveData());
    }

    private IEnumerator<Wait> UnlockRoad(List<CampsiteNode> road)
    {
        AudioManager.Shot("jiesuojianzhu_1");
        PlayBuildAni(BuildAniType.LockIdle);
        foreach (var node in road)
        {
            node.UnlockingIdleNodes();
            // The stones share the time evenly: 2 seconds over 8 stones are 0.25 each. An empty
            // road skips the loop, and with it the division.
            yield return Wait.Seconds(UnlockCameraMoveTime / road.Count);
        }

        foreach (var visual in NeedChangeShader)
        {
            visual.Enabled = true;
            visual.AppearFromScraps(ShowAniTime);
        }

        PutUpSign();
        PlayBuildAni(BuildAniType.LockIdle);
        yield return Wait.Seconds(FirstAppearCameraTrackerStayTime);
        CampCamera?.BackFromTracker();
    }

    /// <summary>The altar opens its window for whoever comes; the others wait for a tap.</summary>
    private IEnumerator<Wait> Receive()
    {
        EventCenter.instance.Raise(new CampEventRecoverClick());
        if (BuildName == CampsiteBuildType.Altar)
        {
            EventCenter.instance.Raise(new UIEventShowCampsiteMainUI(BuildName, Object));
        }
        else
        {
            // Waits as long as a glide of the camera takes, or not at all without a camera.
            yield return Wait.Seconds(CampCamera?.TrackerTime ?? 0);
        }

        PlayBuildAni(BuildAniType.BeVisited);
        CanClick = true;
    }

    /// <summary>
    /// Goes over to the look of a visited building once the pop-up has ended.
    /// </summary>
    private IEnumerator<Wait> Settle()
    {
        yield return Wait.Seconds(ShowAniTime);
        PlayBuildAni(BuildAniType.BeVisited);
    }

    private void HideSign() => Sign?.LocalScale = default;

    /// <summary>
    /// The delay lets the house finish first: with 0.5 seconds for it, the sign starts then and is
    /// full at 0.75.
    /// </summary>
    private void PutUpSign() => Sign?.ScaleTo(signSize, SignTime).SetDelay(ShowAniTime).SetEase(Ease.OutBack);

    private void TriggerBuild()
    {
        // Where the node has a building, this does nothing, and the request is left to the visit.
        if (StateType != CampsiteBuildStateType.Lock && TriggerNode?.BelongToBuild is null)
        {
            EventCenter.instance.Raise(new UIEventShowCampsiteMainUI(BuildName, Object));
        }
    }

    /// <summary>
    /// LockIdle has no case among the particles, so those already playing go on; only the animator
    /// changes.
    /// </summary>
    private void PlayBuildAni(BuildAniType ani)
    {
        switch (ani)
        {
            case BuildAniType.UnLocking:
                Stop(Bevisited);
                Play(Unlocking, UnlockIdle);
                break;
            case BuildAniType.UnlockIdle or BuildAniType.FinishVisit:
                Stop(Unlocking, Bevisited);
                Play(UnlockIdle);
                break;
            case BuildAniType.BeVisited:
                Stop(Unlocking, UnlockIdle);
                Play(Bevisited);
                break;
        }

        if (BuildAnimator is not null)
        {
            // The animator's states are found by the enum's member names, so renaming a member
            // means renaming its state too.
            BuildAnimator.Play(ani.ToString());
        }
        else if (BuildName is not (CampsiteBuildType.Altar or CampsiteBuildType.Challenges))
        {
            Debug.LogWarningFormat("{0} no animator", Object.Name);
        }
    }

    private void StopParticles() => Stop(Unlocking, UnlockIdle, Bevisited);

    private static void Stop(params List<ParticleSystem>[] groups)
    {
        foreach (var effect in groups.SelectMany(static group => group))
        {
            effect.Stop();
            effect.Clear();
        }
    }

    private static void Play(params List<ParticleSystem>[] groups)
    {
        foreach (var effect in groups.SelectMany(static group => group))
        {
            // Effects may lie switched off in the scene, so each is switched on before it plays.
            effect.Object.SetActive(true);
            effect.Play();
        }
    }
}
