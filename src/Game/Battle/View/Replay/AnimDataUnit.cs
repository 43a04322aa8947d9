/*
 * Takes one captured intention through the values of EBattleAnimStep in order.
 * StartIntentionAnimationSteps leaves the waiting state, and from then on Leave ends a step and
 * SetCurrentState begins the next. A step with nothing to show leaves itself within the same call;
 * the others wait for an animation event, an effect's callback or the watchdog. The last step
 * raises the commands of the Prelude, then its own, and then calls onFinish, by which
 * AnimDataUnitGroup goes on to its children.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;

/// <summary>
/// The replay of one intention: its figure's movement, the effect on the actor, the effect on the opponent, and only then its
/// commands. No step waits for ever, and no handler that fails holds the next one up.
/// </summary>
public sealed class AnimDataUnit(CapturedBattleData captureBattleData)
{
    private const float LongestStep = 5;

    private readonly EventCenter events = EventCenter.instance;
    private readonly bool isPlayer = captureBattleData.IsActionPlayer;
    private EventSubscriptions? listening;
    private Action? onFinish;
    private Tween? watchdog;
    private bool isDropped;

    public IntentionLook Look { get; } = IntentionLook.Of(captureBattleData);

    public EBattleAnimStep CurrentState { get; private set; }

    /// <summary>Units with nothing to show whose commands are raised right before its own.</summary>
    public List<AnimDataUnit> Prelude { get; set; } = [];

    /// <summary>
    /// Damage to the actor itself counts as well. BattleAnimManager reads this to pair a blow with
    /// the parry before it and to choose the pause between groups.
    /// </summary>
    public bool IsBlow => captureBattleData.strikeComonds.Any(command => command is StrikeCommandDamage);

    public bool IsParry =>
        captureBattleData.strikeComonds.Any(command => command is StrikeCommandBuffTriggered { buffId: BuffLogicManager.Shield });

    /// <summary>It moves its figure for this card.</summary>
    public bool ActsOut(BattleData_Card card) => Look.Moves.Count > 0 && captureBattleData.Intention?.IntentionFrom?.cardBelongTo == card;

    public string KeyName => captureBattleData.Intention?.keyName ?? "Empty";

    // Once somebody is dead, only the blow that did it, the death and a rebirth are acted out.
    private bool IsActedOut =>
        Look.Moves.Count > 0
        && !(captureBattleData.IsDeathCantPlayAnim && captureBattleData.battleDataCenter.IsRoleDead
            && captureBattleData.Intention is { IsDeathIntention: false, IsRebirthIntention: false });

    public void StartIntentionAnimationSteps(Action? onFinish)
    {
        // The first callback given is kept. A second call starts nothing, since CurrentState has
        // moved on from the waiting state by then.
        this.onFinish ??= onFinish;
        Leave(EBattleAnimStep._0_WaitForIntention);
    }

    public void Drop()
    {
        // The flag is not taken back: it stops Leave as well as the loop over the commands, so a
        // late callback from an effect can't carry the replay on.
        isDropped = true;
        Prelude.ForEach(unit => unit.Drop());
        StopWaiting();
    }

    /// <summary>Goes on from a step, unless that has happened already.</summary>
    private void Leave(EBattleAnimStep step)
    {
        // Several signals may end the same step, and the first one wins. If the watchdog has
        // already ended step 2, the effect's own callback arrives with CurrentState at 3 or later
        // and does nothing.
        if (CurrentState != step || isDropped)
        {
            return;
        }

        // This must come before the next step begins, which may start a watchdog and listeners of
        // its own: stopping afterwards would take those away.
        StopWaiting();
        SetCurrentState(step + 1);
    }

    private void SetCurrentState(EBattleAnimStep step)
    {
        // Set before the step does its work, because that work may call Leave for this very step
        // before it returns.
        CurrentState = step;
        LogBattle.LogAnimState(onFinish is not null, captureBattleData, step, "");
        switch (step)
        {
            case EBattleAnimStep._1_PlayIntentionAction:
                PlayIntentionRoleAnim();
                break;
            case EBattleAnimStep._2_PlayIntentionSelfEffect:
                PlayEffect(step, isPlayer, Look.OnSelf);
                break;
            case EBattleAnimStep._3_PlayIntentionEnemyEffects:
                SlowDownForGreatDeath();
                PlayEffect(step, !isPlayer, Look.OnEnemy);
                break;
            default:
                // These units get no callback, so only this one reports to the group. With a parry
                // in the Prelude, the shield's commands are raised here, after the blow was acted
                // out and right before its damage.
                Prelude.ForEach(unit => unit.StartIntentionAnimationSteps(null));
                PlayIntentionCmds();
                onFinish?.Invoke();
                break;
        }
    }

    private void PlayIntentionRoleAnim()
    {
        if (!IsActedOut)
        {
            Leave(EBattleAnimStep._1_PlayIntentionAction);
            return;
        }

        // The watchdog and the listeners stand before the figure is asked to move. A figure that
        // answers during the raise then finds both in place, and Leave can clear them away.
        Watch(EBattleAnimStep._1_PlayIntentionAction);
        listening = new EventSubscriptions(events);
        listening.Add<BattleActionPointEvent>(OnIntentionActionPoint);
        listening.Add<BattleAttackFinishEvent>(OnIntentionFinishPoint);
        events.RaiseGuarded(new BattleAnimEvtPlayIntentionRoleAnim(isPlayer, Look.Moves));
    }

    private void OnIntentionActionPoint(BattleActionPointEvent e)
    {
        // Both sides' figures raise this event; only the acting side's may end the step.
        if (e.IsPlayer == isPlayer)
        {
            Leave(EBattleAnimStep._1_PlayIntentionAction);
        }
    }

    private void OnIntentionFinishPoint(BattleAttackFinishEvent e)
    {
        if (e.IsPlayer == isPlayer)
        {
            // Normally the action point comes first and removes this listener. Arriving here means
            // that the movement ended without one, so the step is left now rather than when the
            // watchdog runs out.
            Debug.LogErrorFormat("{0} {1} : AnimationEvent is empty or skipped", e.RoleName, e.AnimName);
            Leave(EBattleAnimStep._1_PlayIntentionAction);
        }
    }

    private void PlayEffect(EBattleAnimStep step, bool isOnPlayer, SideLook look)
    {
        // Words hold nothing up: they are shown even when there is no effect, and the step doesn't
        // wait for them.
        if (look.Text is { } text)
        {
            EngineLog.Guard(() => Util_UIAnimation.Instance?.ShowWords(text, look.Mood, isOnPlayer));
        }

        if (look.Effect is not { } effect || Util_UIAnimation.Instance is null)
        {
            Leave(step);
            return;
        }

        if (isOnPlayer == isPlayer && captureBattleData.Intention is { } intention)
        {
            LogBattle.LogAnimEffect(intention);
        }

        Watch(step);
        // Should the call fail before it has taken the callback, the watchdog started above still
        // ends the step.
        EngineLog.Guard(() => Util_UIAnimation.PlayBuffFx(isOnPlayer, effect, () => Leave(step), null));
    }

    private void SlowDownForGreatDeath()
    {
        // Looks at the captured state, not at the present one, as the rules may be far ahead. It
        // holds only for a dead monster that is a boss or an S.
        if (captureBattleData.battleDataCenter is { IsSetUp: true, BattleDataMonster.IsDead: true } state
            && (state.IsMonsterBoss || state.IsMonsterS))
        {
            BattleAnimData.Instance?.SetDeathTimeScale();
        }
    }

    private void PlayIntentionCmds()
    {
        var commands = captureBattleData.strikeComonds;
        LogBattle.LogAnimCmdsEffects(captureBattleData);
        // The flag is read before each command because a handler may leave the battle, and the
        // rest must then stay unraised.
        for (int i = 0; i < commands.Count && !isDropped; i++)
        {
            // Set before the raise, so that handlers can reach the captured battle through the
            // command.
            commands[i].CapturedBattleData = captureBattleData;
            LogBattle.LogAnimCmd(captureBattleData, commands[i]);
            events.RaiseGuarded(commands[i]);
            if (SequelOf(commands[i]) is { } sequel)
            {
                events.RaiseGuarded(sequel);
            }
        }
    }

    /// <summary>What the screen does of its own accord right after a command.</summary>
    internal static BaseEvent? SequelOf(BaseBattleStrikeCommand command) => command switch
    {
        StrikeCommandChangeCardAndSkillState ban => new BattleAnimEvtToggleForbidAnim(ban.isPlayer, ban.IsForbid),
        StrikeCommandHealthPointsChange { DHp: < 0 } loss when !loss.CaptureDataCenter.GetTargetRole(loss.IsTargetPlayer).IsDead =>
            new BattleAnimEvtPlayRoleHitAnim(loss.IsTargetPlayer),
        StrikeCommandSelectCardBreakFlow choice => new BattleEventGetCardsToSelect(choice),
        _ => null,
    };

    private void Watch(EBattleAnimStep step) => watchdog = Tweens.Delay(LongestStep, () =>
    {
        LogBattle.error($"{KeyName} waited in vain in step {step}");
        Leave(step);
    });

    private void StopWaiting()
    {
        listening?.RemoveAll();
        watchdog?.Stop();
    }
}
