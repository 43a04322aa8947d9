/*
 * Dresses the battle scene: the backdrop of the page, the two figures and the music. InitAssist
 * runs LoadBattleScene first, even for a fight that is only calculated, and otherwise goes on to
 * PutUpFigures and then PlayMusic. LoadBattleScene keeps the page, which PlayPage reads later for
 * its music. PlayMusic and PlayPage share bgmEvent, which OnDestroyed stops.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;

// What is seen and heard around a fight.
public sealed partial class BattleView_FightScene
{
    /// <summary>How much of the page is heard beneath the rewards.</summary>
    private const float Beneath = 0.5f;

    private exploreSecene? page;

    /// <summary>After a victory the page is heard again while the rewards are chosen; on the map it then goes on.</summary>
    public void PlayPageIn(float seconds) => TimerManager.Instance.addDelayTimerf(seconds, _ => PlayPage(), this);

    /// <summary>
    /// The order of the cases decides: in challenge mode a final boss gets the challenge music too,
    /// as that is asked first. No monster counts as an ordinary one.
    /// </summary>
    private static string MusicOf(MonsterConfig? monster) =>
        monster is null || !MonsterConfigExtern.IsBoss(monster) ? ShowRandom.Current.Pick(["BgmOfCombat1", "BgmOfCombat2"])
        : DataCenter.Instance.IsChanllengeMode() ? "ChallengeModeBossBgm"
        : MonsterConfigExtern.IsFinalBoss(monster) ? "BgmOfBossroom2"
        : "BgmOfBossroom";

    // Outside a run the monster stands on the first page on which it lives.
    private void LoadBattleScene(MonsterConfig? monster)
    {
        // A run's current page wins. Without one, a map of "3;5" gives page 3, and a missing
        // monster or an empty list gives page 1.
        int id = PlayerData.Instance.currentDung?.secene ?? (monster?.map.ToIntList(';') is [var first, ..] ? first : 1);
        page = ConfigureManager.Instance.GetExploreSecene(id);
        if (page?.battleScene is { } backdrop)
        {
            Templates.Current.Find(backdrop)?.Copy(battleSceneContainer);
        }
    }

    private void PutUpFigures()
    {
        // The Figure gets its Plan before PutUp, which looks up the cast data by that plan.
        var monster = new SceneObject("Monster", monsterPos);
        var figure = monster.Add<Figure>();
        figure.Plan = MonsterPrefabManager.Instance.GetMonsterPrefab(FightMonster);
        figure.IsMirrored = figure.Plan is { FacesLeft: false };
        monster.Add<Animator>();

        PlayerAnimator = PutUp(HeroFigures.Make(PlayerData.Instance.JobData, playerPos), isPlayer: true);
        EnemyAnimator = PutUp(monster, isPlayer: false);
        // Both animators are assigned before either is initialised with this scene, so AnimatorOf
        // already finds the two of them.
        PlayerAnimator.InitBattleData(this);
        EnemyAnimator.InitBattleData(this);
        PlayerAnimator.Object.Add<BattleViewPlayerAnim>();
        EnemyAnimator.Object.Add<BattleViewMonsterAnim>();
        PlayerAnimator.Object.Add<PlayerBuffLoopEffect>();
        EnemyAnimator.Object.Add<MonsterBuffLoopEffect>();
    }

    private RoleAnimator PutUp(SceneObject model, bool isPlayer)
    {
        var animator = model.Add<RoleAnimator>();
        animator.IsPlayer = isPlayer;
        animator.selfData = Cast.Of(model.Get<Figure>()?.Plan, isPlayer);
        if (animator.selfData.Prop is { } prop)
        {
            Templates.Current.Find(prop)?.Copy(model);
        }

        animator.Play(RoleAnimator.EAnimCommon.IdleBattle, 1);
        return animator;
    }

    private void PlayPage()
    {
        // A missing page, or one without music, leaves the present music playing.
        if (page?.BGM.IsHasContent() == true)
        {
            bgmEvent?.Stop();
            bgmEvent = PageMusic.Of(page);
            bgmEvent.Volume = Beneath;
            bgmEvent.Start();
        }
    }

    private void PlayMusic(MonsterConfig? monster)
    {
        bgmEvent = Audio.Current.Create("event:/BGM/" + MusicOf(monster));
        if (monster is not null && MonsterConfigExtern.IsBoss(monster))
        {
            bgmEvent.Rewind();
        }

        bgmEvent.Start();
    }
}
