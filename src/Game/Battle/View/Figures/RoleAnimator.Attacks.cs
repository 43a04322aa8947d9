namespace Dusmere.Game;

using System;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;

// For a close blow the figure hops over to its opponent and lands as the blow does. It stays there for a moment, in case
// another follows, and hops home. Everything else is played at home.
public sealed partial class RoleAnimator
{
    /// <summary>The most room that a figure has under the theatre's curtain.</summary>
    private const float TallestFigure = 3.25f;
    private const float HopHeight = 0.3f;
    private const int RestingOrder = 10;
    private const int StrikingOrder = 12;

    private BattleView_FightScene? scene;
    private Tween? travel;
    private string attackName = "";

    private bool IsAway => scene is not null && Object.Position != scene.GetOriPos(IsPlayer);

    public static bool IsCloseBlow(string animName) =>
        animName.StartsWith("Attacking", StringComparison.Ordinal)
        || animName is "Execution" or "ShieldAttack" or "Countering" or "JumpBack" or "JumpBack1";

    public void InitBattleData(BattleView_FightScene fightScene)
    {
        scene = fightScene;
        Object.LocalScale = new Vector3(MathF.Min(selfData.inBattleScale, TallestFigure / MathF.Max(Figure.Height, 1)));
        Figure.Order = RestingOrder;
        Figure.HasCheapShadow = true;
        Figure.Shadow = 0.3f;
    }

    /// <summary>False when it will not report the moment of its blow: it can't move, or the state has no such moment.</summary>
    public bool PlayAttackAnim(string animName)
    {
        attackName = "";
        if (IsCircleAnim(animName))
        {
            Rest(animName);
            return false;
        }

        if (isNeedStopAni)
        {
            Debug.LogFormat("#动画#{0}攻击动画失败→石化", roleName);
            return false;
        }

        if (!anim.Enabled || scene is null || !IsHasAnim(animName) || SecondsUntilBlow(animName) is not { } seconds)
        {
            return false;
        }

        if (IsCloseBlow(animName))
        {
            BeginAttack(animName);
            float landing = seconds / scene.Tuning.BattleSpeed;
            float hop = MathF.Min(scene.Tuning.RunToAttackTime, landing);
            Figure.Order = StrikingOrder;
            AudioManager.Shot("Swing");
            HopTo(scene.GetAttackPos(IsPlayer), hop, landing - hop);
        }
        else if (IsPlayer)
        {
            FlashHome();
            BeginAttack(animName);
        }
        else
        {
            GoHome(0, () => BeginAttack(animName));
        }

        return true;
    }

    public void PlayHitAnim()
    {
        if (isNeedStopAni)
        {
            Debug.LogFormat("#动画#{0}受击动画失败→石化", roleName);
        }
        else
        {
            PlayGesture(nameof(EAnimCommon.Hit));
        }
    }

    /// <summary>A movement that nothing waits for, wherever the figure stands just now.</summary>
    public void PlayGesture(string animName)
    {
        if (anim.Enabled && !isNeedStopAni && State != nameof(EAnimCommon.Die))
        {
            PlayWithBattleSpeed(animName);
        }
    }

    /// <summary>Leaves the fight in a puff.</summary>
    public void Vanish()
    {
        Recover();
        Play("Disappear", 1);
        PlayFxOnSelfBody("FXteleportStart");
        RemoveAllLoopEffect();
    }

    /// <summary>Called by a movement at the moment when its blow lands.</summary>
    public void PlayOtherEffects()
    {
        if (attackName.Length > 0)
        {
            EventCenter.instance.Raise(new BattleActionPointEvent(IsPlayer));
        }
    }

    private void BeginAttack(string animName)
    {
        PlayWithBattleSpeed(animName);
        LogBattle.LogAnimStart(IsPlayer, animName, anim.Speed);
        attackName = animName;
    }

    // Even a figure that stands stock-still falls, and one that lies flat gets up before it breathes again.
    private void Rest(string state)
    {
        bool isRising = State == nameof(EAnimCommon.Die) && state != State;
        Recover();
        GoHome(0);
        Play(state, state == nameof(EAnimCommon.Die) ? BattleAnimData.Instance?.FallSpeed ?? 1 : 1);
        if (isRising)
        {
            Play(EAnimCommon.Rebirth, 1);
            PlayFxOnSelfBody("EffectsRebirth");
        }
    }

    private float? SecondsUntilBlow(string animName) =>
        Figure.Plan?.FindClip(animName)?.Events
            .Where(moment => moment.Call == nameof(PlayOtherEffects))
            .Select(moment => (float?)moment.Time).FirstOrDefault();

    private void OnStateExit(string state)
    {
        if (state == attackName)
        {
            LogBattle.LogAnimEnd(IsPlayer, state);
            attackName = "";
            GoHome(scene?.Tuning.AttackDelayTime ?? 0);
            EventCenter.instance.Raise(new BattleAttackFinishEvent(IsPlayer, Name, state));
        }
    }

    private void GoHome(float delay, Action? onArrival = null)
    {
        travel?.Stop();
        if (!IsAway)
        {
            onArrival?.Invoke();
            return;
        }

        var way = HopTo(scene!.GetOriPos(IsPlayer), scene.Tuning.BackToPositionTime, delay);
        way.OnStart(static () => AudioManager.Shot("HeroRun")).OnComplete(() =>
        {
            Figure.Order = RestingOrder;
            onArrival?.Invoke();
        });
    }

    // The hero has no time to walk: he leaves a puff where he stood and comes out of another at home.
    private void FlashHome()
    {
        if (IsAway)
        {
            travel?.Stop();
            PlayFxOnSelfBody("FXteleportStart");
            Object.Position = scene!.GetOriPos(IsPlayer);
            Figure.Order = RestingOrder;
            PlayFxOnSelfBody("FXteleportEnd");
        }
    }

    private Tween HopTo(Vector3 place, float seconds, float delay)
    {
        travel?.Stop();
        var start = Object.Position;
        float height = HopHeight * MathF.Min(1, Vector3.Distance(start, place));
        return travel = Tweens.Run(seconds, share => Object.Position = share >= 1
                ? place
                : Vector3.Lerp(start, place, share) + new Vector3(0, 4 * share * (1 - share) * height, 0))
            .SetEase(Ease.InOutSine).SetDelay(delay).SetTarget(this);
    }
}
