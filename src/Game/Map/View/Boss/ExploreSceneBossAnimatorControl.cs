namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The boss on the map: he snores in the half dark, stirs when he is poked, and gets up with a roar.</summary>
public sealed class ExploreSceneBossAnimatorControl : Component
{
    private const float Width = 3.8f;
    private const float Height = 2.9f;

    private ExploreSceneBossAniType _curAniType = ExploreSceneBossAniType.None;
    private MonsterConfig? row;

    public Figure Body { get; set; } = null!;

    public Color SleepColor { get; set; } = Color.White;

    public ParticleSystem Snores { get; set; } = null!;

    public ParticleSystem Grumble { get; set; } = null!;

    public ParticleSystem Roar { get; set; } = null!;

    /// <summary>Rises round him for as long as he is awake.</summary>
    public ParticleSystem Wrath { get; set; } = null!;

    public void Show(int bossId, ExploreSceneBossAniType state)
    {
        Body.Plan = MonsterPrefabManager.Instance.GetMonsterPrefab(bossId);
        if (Body.Plan is null)
        {
            Debug.LogFormat("bossID[{0}] can not fount the boss prefab!", bossId);
            return;
        }

        row = ConfigureManager.Instance.GetMonster(bossId);
        Body.FitInto(Width, Height);
        ChangeBossAniState(state);
    }

    public void ChangeBossAniState(ExploreSceneBossAniType type)
    {
        if (type == _curAniType)
        {
            return;
        }

        _curAniType = type;
        bool isAsleep = type == ExploreSceneBossAniType.BossSleep;
        bool isWaking = type == ExploreSceneBossAniType.BossAwake;

        // A figure goes back to the loop that it played last, so that must not be his sleep.
        var animator = Body.Get<Animator>()!;
        animator.Play(isAsleep ? "Sleep" : "Idle");
        Body.Color = isAsleep ? SleepColor : Color.White;
        Snores.Object.SetActive(isAsleep);
        Wrath.Object.SetActive(!isAsleep);
        if (isWaking)
        {
            animator.Play("Wakeup");
            Roar.Play();
            Object.ShakePosition(new Vector3(0, 0.04f, 0.12f), 0.7f, vibrato: 15);
            AudioManager.Shot(row?.monstervoice ?? "");
        }
    }

    public void PlayInteractiveEffect()
    {
        if (_curAniType == ExploreSceneBossAniType.BossSleep && !Object.IsTweening())
        {
            Object.PunchTurn(5, 0.8f, 6);
            Snores.Clear();
            Grumble.Play();
            AudioManager.ShotWithVolume(row?.monstervoice ?? "", 0.4f, Object.Position);
        }
    }
}
