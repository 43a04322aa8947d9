/*
 * Runs card movements one after another: each queued step does its work and returns how long the
 * next must wait. Init subscribes to the battle's events; some handlers act at once, others
 * enqueue. EnqueueAnim, DropChoice and AfterMonsterCardShown feed the same queue. OnFrame counts
 * the wait down and starts at most one step a frame. Destroy takes the handlers off and drops the
 * steps not yet run.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>The one queue of card movements of a battle.</summary>
public sealed class BattleViewManager_Cards : RefSingleton<BattleViewManager_Cards>, IFrameHook
{
    private readonly EventSubscriptions listening = new(EventCenter.instance);
    private readonly Queue<Func<float>> steps = new();
    private CardChoices? choices;
    private float wait;

    public bool IsInStopLogic => choices is { IsOpen: true };

    public bool IsIdle => steps.Count == 0 && wait <= 0;

    public void Init()
    {
        var open = choices = new CardChoices(BattleDataCenter.Instance);
        listening.Add<BattleEventStopBattleLogic>(_ => open.Stop());
        listening.Add<BattleEventPlayWaitQueueCard>(e => e.CardData.TakePlayedZone());
        listening.Add<BattleEventGetCardsToSelect>(e => Enqueue(() =>
        {
            open.DealByChance(e.CmdSelectCard, CardChoices.Prepare(e.CmdSelectCard));
            open.End();
        }));
        listening.Add<BattleEventMonsterPlayCard>(e =>
        {
            // The pause is raised at once; only the card's own movement waits its turn.
            EventCenter.instance.Raise(new BattleEventMonsterPausePlayCard());
            Enqueue(() => e.Role.PlayCard(e.Card));
        });
    }

    public override void Destroy()
    {
        listening.RemoveAll();
        steps.Clear();
    }

    public void EnqueueAnim(Func<float> step) => steps.Enqueue(step);

    public void DropChoice(StrikeCommandBreakFlow command) => Enqueue(() => choices?.End());

    public void AfterMonsterCardShown(Action action) => Enqueue(action);

    public void OnFrame()
    {
        wait -= Time.Delta;
        if (wait <= 0 && steps.TryDequeue(out var step))
        {
            // Set, not added to: with 0.3 to wait and frames of 0.125, the next step runs on the
            // third frame.
            wait = step();
        }
    }

    private void Enqueue(Action step) => EnqueueAnim(() =>
    {
        step();
        return 0.3f;
    });
}
