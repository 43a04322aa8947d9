namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;

/// <summary>
/// Moves a figure by the names of its states. How it strikes stands in RoleAnimator.Attacks.cs, how effects sit on it in
/// RoleAnimator.Effects.cs.
/// </summary>
public sealed partial class RoleAnimator : Component
{
    private const float BreathingSpeed = 0.5f;
    private const EAnimCommon defaultAnim = EAnimCommon.SpellcastingBuff;

    private Animator anim = null!;

    /// <summary>The states that every figure has.</summary>
    public enum EAnimCommon
    {
        Idle, IdleBattle, SpawnBattle, Hit, Countering, JumpBack, JumpBack1, Skill, Roar, Run,
        Attacking1, Attacking2, Attacking3, Attacking4, Attacking5, Attacking6, AttackingS, AttackingC, Execution, ShieldAttack, Die,
        SpellcastingBuff, SpellcastingBuff2, SpellcastingBuff3, SpellcastingBuff4, SpellcastingShoot, ThrowCard, LoadGun, Rebirth,
    }

    public Figure Figure { get; private set; } = null!;

    [NotAuthored]
    public AnimationData selfData { get; set; } = new();

    public bool IsPlayer { get; set; } = true;

    /// <summary>Turned to stone: it neither strikes nor flinches.</summary>
    public bool isNeedStopAni { get; set; }

    public string State => anim.State;

    /// <summary>From its feet to its foremost edge.</summary>
    public float Front => Figure.Front * Object.LocalScale.X;

    /// <summary>The way it looks, to the right for the hero.</summary>
    public Vector3 Facing => IsPlayer ? Vector3.UnitX : -Vector3.UnitX;

    private string roleName => IsPlayer ? "玩家" : "怪物";

    /// <summary>These states never end by themselves.</summary>
    public static bool IsCircleAnim(string animName) => animName is "IdleBattle" or "Idle" or "Die";

    public static void PlayMoveSoundLeft() => AudioManager.Shot("HeroRun1");

    public static void PlayMoveSoundRight() => AudioManager.Shot("HeroRun2");

    public bool IsHasAnim(string animName)
    {
        bool isThere = anim.HasState(animName);
        if (!isThere)
        {
            Debug.LogErrorFormat("{0}无动画{1}", Name, animName);
        }

        return isThere;
    }

    public string SafeAnimName(string animName) => IsHasAnim(animName) ? animName : defaultAnim.ToString();

    public void Play(string animName, float speed)
    {
        if (IsHasAnim(animName))
        {
            anim.Play(animName, speed);
        }
    }

    public void Play(EAnimCommon state, float speed) => Play(state.ToString(), speed);

    public void PlayWithBattleSpeed(string animName) => Play(animName, BattleAnimData.Instance?.BattleSpeed ?? 1);

    public void Pause() => anim.Enabled = false;

    public void Recover() => anim.Enabled = true;

    public float GetCurrentClipTimeLeft() => anim.Length * MathF.Max(0, 1 - anim.NormalizedTime);

    protected override void OnCreated()
    {
        Figure = Object.GetOrAdd<Figure>();
        anim = Object.GetOrAdd<Animator>();
        anim.Entered += OnStateEnter;
        anim.Left += OnStateExit;
    }

    // Breathing is never hurried. A slow breath also needs drawing far less often.
    private void OnStateEnter(string state)
    {
        LogBattle.LogAnimtor(Name, state);
        if (state == nameof(EAnimCommon.IdleBattle))
        {
            anim.Speed = BreathingSpeed;
        }
    }
}
