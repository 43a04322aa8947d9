namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Analytics;
using Dusmere.Engine;

/// <summary>The root of the battle scene: it sets the page, puts both figures on it, and has the battle built on its stage.</summary>
public sealed partial class BattleView_FightScene : RefSingleton<BattleView_FightScene>, IFrameHook
{
    private const float StepForward = 0.3f;

    private readonly EventSubscriptions listening = new(EventCenter.instance);
    private SoundInstance? bgmEvent;

    public Camera BattleCamera { get; set; } = null!;

    public BattleAnimData Tuning { get; set; } = null!;

    public BattleAnimManager Replay { get; set; } = null!;

    public BattleCast Cast { get; set; } = null!;

    /// <summary>Holds the backdrop.</summary>
    public SceneObject battleSceneContainer { get; set; } = null!;

    public SceneObject playerPos { get; set; } = null!;

    public SceneObject monsterPos { get; set; } = null!;

    /// <summary>None until the scene is entered, and in a scene that only hands out rewards.</summary>
    public RoleAnimator? PlayerAnimator { get; private set; }

    public RoleAnimator? EnemyAnimator { get; private set; }

    public ViewStage? Stage { get; private set; }

    /// <summary>The fight that was entered last; it outlives the scene.</summary>
    public static BattleFight CurrentFight
    {
        get => GameContext.Current.Get<Entered>().Fight;
        private set => GameContext.Current.Get<Entered>().Fight = value;
    }

    public static int FightMonster => CurrentFight.MonsterId;

    /// <summary>Goes to a fight behind the clouds.</summary>
    public static void Fight(BattleFight fight, Action? onFinish = null)
    {
        if (!PassCloudManager.Instance.IsPassing)
        {
            CurrentFight = fight;
            AudioManager.Shot("Fight");
            LevelManager.Instance.LoadBattleScene(onFinish, RaiseInit);
        }
    }

    /// <summary>Goes to a fight at once.</summary>
    public static void FightNow(BattleFight fight)
    {
        CurrentFight = fight;
        GameLoop.Current.Scenes.LoadNow(LevelManager.BattleScene);
        RaiseInit();
    }

    public static void ExitBattle() =>
        LevelManager.Instance.LeaveBattleScene(null, static () => AdSdkManager.Instance.CheckButterFly(CheckButterFlyType.AfterBattle));

    public RoleAnimator? AnimatorOf(bool isPlayer) => isPlayer ? PlayerAnimator : EnemyAnimator;

    public Vector3 GetOriPos(bool isPlayer) => (isPlayer ? playerPos : monsterPos).Position;

    /// <summary>Where a side stands to strike: before its opponent, as near as both figures' widths allow.</summary>
    public Vector3 GetAttackPos(bool isPlayer)
    {
        if (AnimatorOf(isPlayer) is not { } striker || AnimatorOf(!isPlayer) is not { } victim)
        {
            return Vector3.Zero;
        }

        float gap = striker.Front + victim.Front + striker.selfData.targetOffset;

        // The monster's hand hangs over the hero's place: a step towards the viewer, and it doesn't hide him.
        return GetOriPos(!isPlayer) + (isPlayer ? new Vector3(-gap, -StepForward, 0) : new Vector3(gap, 0, 0));
    }

    public void OnFrame() => Stage?.Advance(Time.Delta);

    protected override void OnCreated()
    {
        listening.Add<BattleEventInit>(_ => InitAssist());

        // The battle must not go on behind the closing clouds: a death there would be settled into a run that was just saved.
        listening.Add<BattleEventExitBattleInSettingUI>(_ => Stage?.Destroy());
    }

    protected override void OnStarted() => PassCloudManager.Instance.PreLoad();

    protected override void OnDestroyed()
    {
        listening.RemoveAll();
        bgmEvent?.Stop(fadeOut: false);
    }

    private static void RaiseInit() => EventCenter.instance.Raise(new BattleEventInit());

    static partial void ChooseReplay(ref IReplay replay);

    private void InitAssist()
    {
        ArchivingManager.Instance.recoverData();
        var battle = BattleDataCenter.Instance;
        var hud = BattleUINew.Instance!;
        var monster = ConfigureManager.Instance.GetMonster(FightMonster);
        IReplay replay = Replay;
        ChooseReplay(ref replay);
        battle.Fight = CurrentFight;
        battle.Stage = Stage = new ViewStage(this, replay, BattleViewManager_Cards.Instance!, hud);
        LoadBattleScene(monster);
        if (CurrentFight.isJustCheckBattleCalculate)
        {
            hud.Init();
            return;
        }

        LogTime.LogStepTime(nameof(BattleView_FightScene));
        PutUpFigures();
        FXPool.LoadAllTheEffects();
        hud.Init();
        battle.Events.Raise(new EnterBattleSceneEvent(FightMonster));
        battle.Events.Raise(new StatEventChallengeMonster(FightMonster));
        PlayMusic(monster);
        battle.Events.Raise(new BattleUiEventShowEnterAni());
    }

    private sealed class Entered
    {
        public BattleFight Fight { get; set; } = new(0);
    }
}
