namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;

/// <summary>
/// The queues of the older replay. Only an intention with a movement takes time, and then all of that movement's; the others
/// wait for its blow, or are shown at once while nobody moves. Nothing waits for an effect.
/// </summary>
public sealed class ViewDisplayQueue
{
    private const float LongestMovement = 5;

    private readonly EventCenter events = EventCenter.instance;
    private readonly Queue<Result> commondResultQueue = new();
    private readonly Queue<Result> commondAtPointQueue = new();
    private readonly Queue<Action> onAnimQueueFinishCallback = new();

    /// <summary>The sides whose death is queued, the player's as true.</summary>
    private readonly HashSet<bool> deadSides = [];
    private BattleData_Card? lastCard;
    private int amongCards;
    private bool isCanRaiseBattleCmd = true;
    private Tween? next;
    private Tween? watchdog;

    /// <summary>The intention whose movement is playing.</summary>
    public CapturedBattleData? Acting { get; private set; }

    public bool IsShowing => Acting is not null || commondResultQueue.Count + commondAtPointQueue.Count + amongCards > 0;

    public bool IsIdle => !IsShowing && onAnimQueueFinishCallback.Count == 0;

    public void AddDataAndPlay(CapturedBattleData data) => Add(data, mayMove: !deadSides.Contains(data.IsActionPlayer));

    public void PlayIntentionCmdsWithNoAnim(CapturedBattleData data) => Add(data, mayMove: false);

    /// <summary>Shows a result without its movement, when its turn comes among the movements of the cards.</summary>
    public void PlayAmongCards(CapturedBattleData data, float secondsAfter)
    {
        amongCards++;
        BattleDataCenter.Instance.Stage.EnqueueAnim(() =>
        {
            amongCards--;
            PlayIntentionCmdsWithNoAnim(data);
            return secondsAfter;
        });
    }

    public void AddRebirth(BattleData_Role role)
    {
        LogBattle.LogStep($"复活事件，创建复活动画{role.configId}");
        deadSides.Remove(role.isPlayer);
        AddDataAndPlay(SilentScenes.Rebirth(role));
    }

    public void PlayActionPointCmd()
    {
        while (commondAtPointQueue.TryDequeue(out var result))
        {
            Play(result);
        }
    }

    public void PlayActionPointAnim(bool isActPointPlayer, bool isHasHit)
    {
        if (isHasHit && !deadSides.Contains(!isActPointPlayer))
        {
            events.RaiseGuarded(new BattleAnimEvtPlayRoleHitAnim(!isActPointPlayer));
        }
    }

    public void PlayIntentionAnimationFinished()
    {
        LogBattle.LogStep("动画结束");
        watchdog?.Stop();
        Acting = null;
        PlaySoon();
    }

    public void ClearLastCard() => lastCard = null;

    public void WhenReplayed(Action action)
    {
        onAnimQueueFinishCallback.Enqueue(action);
        ExcuteAnimQueueFinish();
    }

    /// <summary>The battle is left: no further command is raised.</summary>
    public void Destroy()
    {
        (isCanRaiseBattleCmd, Acting, amongCards) = (false, null, 0);
        next?.Stop();
        watchdog?.Stop();
        commondResultQueue.Clear();
        commondAtPointQueue.Clear();
        onAnimQueueFinishCallback.Clear();
    }

    private static void Show(SideLook look, bool isOnPlayer)
    {
        if (look.Effect is { } effect)
        {
            Util_UIAnimation.PlayBuffFx(isOnPlayer, effect, null, null);
        }

        if (look.Text is { } text)
        {
            Util_UIAnimation.Instance?.ShowWords(text, look.Mood, isOnPlayer);
        }
    }

    private void Add(CapturedBattleData data, bool mayMove)
    {
        LogBattle.LogStep($"增加动画{data.Intention?.keyName}");
        var look = IntentionLook.Of(data);
        commondResultQueue.Enqueue(new Result(data, mayMove ? look : look with { Moves = [] }));
        foreach (var died in data.strikeComonds.OfType<StrikeCommandRoleDied>())
        {
            deadSides.Add(died.role.isPlayer);
            Add(SilentScenes.Death(died.role, data.battleDataCenter), mayMove: true);
        }

        PlaySoon();
    }

    // Not inside the call: the rules, or the figure that reports, are in the middle of a step, and what is raised here starts the next.
    private void PlaySoon() => next ??= Tweens.Delay(0, () =>
    {
        next = null;
        PlayNextIntentionAnimation();
    });

    private void PlayNextIntentionAnimation()
    {
        // What came after the last blow is older than all that is queued.
        if (Acting is null)
        {
            PlayActionPointCmd();
        }

        while (commondResultQueue.TryPeek(out var head) && (Acting is null || head.Look.Moves.Count == 0))
        {
            commondResultQueue.Dequeue();
            if (head.Look.Moves.Count > 0)
            {
                PlayIntentionRoleAnim(head);
            }
            else if (Acting is null)
            {
                Play(head);
            }
            else
            {
                LogBattle.LogStep($"加入动作点{head.Data.Intention?.keyName}");
                commondAtPointQueue.Enqueue(head);
            }
        }

        ExcuteAnimQueueFinish();
    }

    // A figure that is stopped halfway never reports its end.
    private void PlayIntentionRoleAnim(Result result)
    {
        Acting = result.Data;
        commondAtPointQueue.Enqueue(result);
        watchdog = Tweens.Delay(LongestMovement, PlayIntentionAnimationFinished);
        events.RaiseGuarded(new BattleAnimEvtPlayIntentionRoleAnim(Acting.IsActionPlayer, result.Look.Moves));
    }

    private void Play(Result result)
    {
        foreach (var command in result.Data.strikeComonds)
        {
            if (!isCanRaiseBattleCmd)
            {
                LogBattle.LogStep("菜单手动退出战斗，终止战斗命令抛出");
                continue;
            }

            command.CapturedBattleData = result.Data;
            events.RaiseGuarded(command);

            // Here a figure flinches only at the point of a blow.
            if (AnimDataUnit.SequelOf(command) is { } sequel and not BattleAnimEvtPlayRoleHitAnim)
            {
                events.RaiseGuarded(sequel);
            }
        }

        // Here a card leaves with the first thing that it does, not with the last.
        if (result.Data.Intention is { IsCardIntention: true, IntentionFrom.cardBelongTo: { } card } && card != lastCard)
        {
            lastCard = card;
            events.RaiseGuarded(new BattleEventPlayWaitQueueCard(card));
        }

        EngineLog.Guard(() => Show(result.Look.OnSelf, result.Data.IsActionPlayer));
        EngineLog.Guard(() => Show(result.Look.OnEnemy, !result.Data.IsActionPlayer));
    }

    private void ExcuteAnimQueueFinish()
    {
        while (!IsShowing && onAnimQueueFinishCallback.TryDequeue(out var action))
        {
            EngineLog.Guard(action);
        }
    }

    private readonly record struct Result(CapturedBattleData Data, IntentionLook Look);
}
