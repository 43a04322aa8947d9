/*
 * Turns battle animation events into calls on the RoleAnimator of the same object, ignoring events
 * for the other side. An attack request is answered by BattleActionPointEvent and
 * BattleAttackFinishEvent: the RoleAnimator raises them for an attack it accepts, and a timed
 * sequence here does so for one it refuses. Subclasses add their own subscriptions to Listening,
 * which is emptied on destruction.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>
/// Turns the replay's requests into movements of its figure. Where a movement can't report its blow, this does after a while.
/// </summary>
public abstract class BattleViewRoleAnim : Component
{
    private const float SecondsUntilActionPoint = 1;
    private const float SecondsUntilFinish = 2;

    private Tween? standIn;

    protected EventSubscriptions Listening { get; } = new(EventCenter.instance);

    protected RoleAnimator roleAnimator { get; private set; } = null!;

    protected override void OnCreated()
    {
        roleAnimator = Object.GetOrAdd<RoleAnimator>();
        Listening.Add<BattleAnimEvtToggleForbidAnim>(OnToggleForbidAnim);
        Listening.Add<BattleAnimEvtPlayRoleHitAnim>(OnActionPointPlayHit);
        Listening.Add<BattleAnimEvtPlayGesture>(OnPlayGesture);
        Listening.Add<BattleAnimEvtPlayIntentionRoleAnim>(BattleEventRoleAttackActionNotifyHandler);
    }

    protected override void OnDestroyed() => Listening.RemoveAll();

    private void OnToggleForbidAnim(BattleAnimEvtToggleForbidAnim e)
    {
        if (e.IsPlayer == roleAnimator.IsPlayer && e.IsForbid)
        {
            roleAnimator.Pause();
        }
        else if (e.IsPlayer == roleAnimator.IsPlayer)
        {
            roleAnimator.Recover();
        }
    }

    private void OnActionPointPlayHit(BattleAnimEvtPlayRoleHitAnim e)
    {
        if (e.IsPlayer == roleAnimator.IsPlayer)
        {
            roleAnimator.PlayHitAnim();
        }
    }

    private void OnPlayGesture(BattleAnimEvtPlayGesture e)
    {
        if (e.IsPlayer == roleAnimator.IsPlayer)
        {
            roleAnimator.PlayGesture(e.AnimName);
        }
    }

    private void BattleEventRoleAttackActionNotifyHandler(BattleAnimEvtPlayIntentionRoleAnim e)
    {
        if (e.isPlayer != roleAnimator.IsPlayer)
        {
            return;
        }

        // What is left of an earlier request must not be taken for the end of this one.
        standIn?.Stop();
        // The name stays empty when the request wants no attack; the finish event then carries
        // that empty name. PlayAttackAnim may return false although it has started a movement, as
        // it does for a circle state, so the sequence below is needed then too.
        string name = e.GetRandomAttack() is { } wanted ? roleAnimator.SafeAnimName(wanted) : "";
        if (name.Length > 0 && roleAnimator.PlayAttackAnim(name))
        {
            LogBattle.LogAnimPlay(nameof(RoleAnimator), name + " success");
            return;
        }

        // The speed divides both times: at 2 the blow is reported after 0.5 seconds and the finish
        // after 1.
        float speed = BattleAnimData.Instance?.FallSpeed ?? 1;
        standIn = Tweens.Sequence()
            .InsertCallback(SecondsUntilActionPoint / speed, () => EventCenter.instance.Raise(new BattleActionPointEvent(e.isPlayer)))
            .InsertCallback(SecondsUntilFinish / speed, () =>
                EventCenter.instance.Raise(new BattleAttackFinishEvent(e.isPlayer, Name, name)))
            .SetTarget(this);
    }
}
