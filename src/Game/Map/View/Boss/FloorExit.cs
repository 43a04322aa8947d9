namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The end of the page: the boss asleep, the boss awake, and at last the door.</summary>
public sealed class FloorExit : Component, IClickable
{
    private const float focusTimeType1 = 0.8f;
    private const float WakingLook = 0.8f;

    /// <summary>Long enough to read what the storyteller says of him; the click that reads on ends it.</summary>
    private const float GuidedLook = 12;

    private Exploration visit = null!;
    private ExploreSceneBossAnimatorControl? boss;

    public CameraRotateScript View { get; set; } = null!;

    public Template Boss { get; set; } = null!;

    bool IClickable.CanBeClicked => visit.IsDoorOpen || visit.Boss.IsAwake;

    public void Show(Exploration exploration, BookPage page)
    {
        visit = exploration;
        Object.Position = page.bossTarget.Position;
        if (visit.IsDoorOpen)
        {
            CreateDoor(page.Door);
            return;
        }

        SpawnBoss();
        this.Listen<MapEventBossChanged>(SpawnBoss);
        this.Listen(DataChangeType.OnSpawnBoss, OnSpawnBoss);
        SetCameraStartPos();
    }

    /// <summary>Asks whether to go on or to fight; a sleeping boss only stirs.</summary>
    public void Touch()
    {
        EventCenter.instance.Raise(new UIEventHideTargetHead());
        if (visit.IsDoorOpen)
        {
            new Question("UIConfirmNextLevel", "", yes: visit.Leave).Ask();
        }
        else if (visit.Boss.IsAwake)
        {
            new Question("UIisVsBoss", "", yes: visit.FightBoss).Ask();
        }
        else
        {
            boss?.PlayInteractiveEffect();
        }
    }

    /// <summary>A newcomer to the floor sees first who sleeps at its end.</summary>
    private void SetCameraStartPos()
    {
        if (visit.Map.LevelRunes == 0 && visit.Floor.needKillNum > 0)
        {
            View.LookAtBoss(focusTimeType1 / BattleAnimData.Haste, beginsThere: true);
        }
    }

    private void SpawnBoss()
    {
        boss?.Object.FoldAway();
        boss = Boss.Make("Boss", Object).Get<ExploreSceneBossAnimatorControl>()!;
        boss.Show(visit.Boss.Id, visit.Boss.IsAwake ? ExploreSceneBossAniType.BossIdle : ExploreSceneBossAniType.BossSleep);
    }

    private void OnSpawnBoss()
    {
        if (!visit.Boss.IsAwake)
        {
            View.LookAtBoss(Guide.GuideManager.Instance.IsGuiding ? GuidedLook : WakingLook / BattleAnimData.Haste, () =>
                boss!.ChangeBossAniState(ExploreSceneBossAniType.BossAwake));
        }
    }

    /// <summary>The first time, it opens before the player's eyes.</summary>
    private void CreateDoor(Template template)
    {
        var door = template.Make("Door", Object);
        if (visit.Floor.hasDoorAppear == 0)
        {
            visit.NoteDoorShown();
            door.SetActive(false);
            View.LookAtBoss(focusTimeType1 / BattleAnimData.Haste, () =>
            {
                door.StandUp();
                AudioManager.Shot("chuansongmen");
            });
        }
    }
}
