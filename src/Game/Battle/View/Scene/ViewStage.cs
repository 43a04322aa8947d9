namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>The screen as the stage of a battle: the rules wait for its replay, its queue of card movements and its clock.</summary>
public sealed class ViewStage(BattleView_FightScene scene, IReplay replay, BattleViewManager_Cards cards, BattleUINew hud) : IBattleStage
{
    private readonly PriorityQueue<Action, (double Time, long Order)> timers = new();
    private readonly BattleView_UI values = new();
    private double now;
    private long order;
    private bool isLeft;

    public bool IsReplaying => true;

    public bool IsInStopLogic => cards.IsInStopLogic;

    public float delayMonsterStartPlayCard => scene.Tuning.delayMonsterStartPlayCard / scene.Tuning.BattleSpeed;

    /// <summary>The screen has caught up with the rules, and they wait for nothing but the player.</summary>
    public bool IsIdle => timers.Count == 0 && replay.IsIdle && cards.IsIdle;

    /// <summary>The rules are ahead of the screen.</summary>
    public bool IsShowing => replay.IsShowing;

    public void Init()
    {
        replay.Init();
        cards.Init();
        values.init();
    }

    public void Destroy()
    {
        if (!isLeft)
        {
            isLeft = true;
            timers.Clear();
            values.Destroy();
            replay.Destroy();
            cards.Destroy();
        }
    }

    public void ExitBattle() => BattleView_FightScene.ExitBattle();

    public void ShowPlay(BattleData_Card card) => cards.ShowPlay(card);

    public void OnIntentionDone(BattleData_Intention? intention, IReadOnlyList<BaseBattleStrikeCommand> commands) =>
        throw new InvalidOperationException("A replaying stage hears of intentions by their event.");

    public void DropChoice(StrikeCommandBreakFlow command) => cards.DropChoice(command);

    public void EnqueueAnim(ViewCardAnimDelegate step)
    {
        if (!isLeft)
        {
            cards.EnqueueAnim(step);
        }
    }

    public void WhenReplayed(Action action)
    {
        if (!isLeft)
        {
            EventCenter.instance.Raise(new BattleEventAnimQueueFinishCallback(action));
        }
    }

    public void CallLater(float seconds, Action action)
    {
        if (!isLeft)
        {
            timers.Enqueue(action, (now + seconds, order++));
        }
    }

    public void ShowPlayerTurn(bool isShown) => hud.ShowPlayerTurn(isShown);

    public void AfterMonsterCardShown(Action action) => cards.AfterMonsterCardShown(action);

    /// <summary>Lets a frame's time pass. What a timer asks for, even without delay, comes in a later frame.</summary>
    public void Advance(float seconds)
    {
        now += seconds;
        while (timers.TryPeek(out var action, out var due) && due.Time < now)
        {
            timers.Dequeue();
            EngineLog.Guard(action);
        }
    }
}
