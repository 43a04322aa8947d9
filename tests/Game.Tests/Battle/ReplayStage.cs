/*
 * Stands in for the screen of a battle and moves a simulated clock forward in ticks. Init
 * subscribes to the battle's events, which fill a queue of intentions and a queue of animation
 * steps; Run then empties both, each at its own pace, and fires timers that are due. Showing an
 * intention raises its commands, and a card choice among them becomes a step that answers it. Open
 * choices are counted, and the battle's logic is told to go on only when the last is closed.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using System.Linq;

/// <summary>
/// A stage that shows a battle as a screen would, but on a clock of its own: each resolved intention takes a second, its
/// commands are raised only then, and the monster's cards are played when they have flown into sight.
/// </summary>
internal sealed class ReplayStage(BattleDataCenter center) : IBattleStage
{
    private const double Tick = 0.1;
    private readonly EventSubscriptions listening = new(center.Events);
    private readonly Queue<CapturedBattleData> intentions = new();
    private readonly Queue<ViewCardAnimDelegate> steps = new();
    /// <summary>
    /// Entries of equal priority leave a PriorityQueue in no fixed order, so the running number
    /// keeps timers for the same moment in the order they were set.
    /// </summary>
    private readonly PriorityQueue<Action, (double Time, long Order)> timers = new();
    private readonly List<Action> whenReplayed = [];
    private double now;
    /// <summary>
    /// Until this time the intention shown last is still on display; WhenReplayed counts that as
    /// not yet replayed.
    /// </summary>
    private double nextIntention;
    private double nextStep;
    private long order;
    private int openChoices;

    public bool IsReplaying => true;

    public bool IsInStopLogic => openChoices > 0;

    public float delayMonsterStartPlayCard => 0.5f;

    public bool IsBannerShown { get; private set; }

    public void Init()
    {
        listening.Add<BattleIntentionDoneEvent>(e =>
        {
            // Intentions of a simulation are not shown, so they must not enter the queue.
            if (!e.isSimulator)
            {
                intentions.Enqueue(e.CapturedBattleData);
            }
        });
        listening.Add<BattleEventStopBattleLogic>(_ => openChoices++);
        listening.Add<BattleEventMonsterPlayCard>(e =>
        {
            center.Events.Raise(new BattleEventMonsterPausePlayCard());
            // The wait comes first, then the play, then a wait that depends on where the card
            // went. That zone is asked for only when the third step runs, after PlayCard.
            EnqueueAnim(() => 0.18f);
            EnqueueAnim(() =>
            {
                e.Role.PlayCard(e.Card);
                return 0.4f;
            });
            EnqueueAnim(() => e.Card.TryGetPlayedAnimResult() == ECardZone.Hand ? 0.1f : 0.3f);
        });
    }

    public void Destroy()
    {
        listening.RemoveAll();
        intentions.Clear();
        steps.Clear();
        timers.Clear();
    }

    public void ExitBattle() => BattleBootstrap.TearDown(center);

    /// <summary>Lets time pass until nothing is left to show.</summary>
    public void Run() => Run(ticks: 100_000);

    /// <summary>A tick is a tenth of a second.</summary>
    public void Run(int ticks)
    {
        // Waiting for both times as well as for the queues lets the last display run out, and so
        // the actions in whenReplayed get their turn. The limit on ticks ends a battle that never
        // settles: 100,000 ticks are 10,000 seconds.
        for (int i = 0;
            i < ticks && (intentions.Count > 0 || steps.Count > 0 || timers.Count > 0 || now < Math.Max(nextIntention, nextStep));
            i++)
        {
            now += Tick;
            while (timers.TryPeek(out var timer, out var due) && due.Time <= now)
            {
                // Taken out before it runs, because the action may set new timers; one already due
                // still fires in this tick.
                timers.Dequeue();
                timer();
            }

            if (now >= nextIntention && intentions.TryDequeue(out var intention))
            {
                // Set before showing, so that a WhenReplayed called by a listener waits for this
                // intention too.
                nextIntention = now + 1;
                Show(intention);
            }

            if (now >= nextStep && steps.TryDequeue(out var step))
            {
                // A step returns the seconds until the next one may start: 0.18 at time 1.0 lets
                // it start at the tick of 1.2.
                nextStep = now + step();
            }

            if (intentions.Count == 0 && now >= nextIntention && whenReplayed.Count > 0)
            {
                // The list is copied and emptied first, since an action may queue an intention and
                // a later one then add to the list again.
                Action[] waiting = [.. whenReplayed];
                whenReplayed.Clear();
                Array.ForEach(waiting, action => action());
            }
        }
    }

    public void ShowPlay(BattleData_Card card)
    {
    }

    public void OnIntentionDone(BattleData_Intention? intention, IReadOnlyList<BaseBattleStrikeCommand> commands) =>
        throw new InvalidOperationException("A replaying stage hears of intentions by their event.");

    /// <summary>
    /// A dropped choice is closed without an answer, yet still in its turn among the steps, so the
    /// count of open choices comes down.
    /// </summary>
    public void DropChoice(StrikeCommandBreakFlow command) => steps.Enqueue(EndChoice);

    public void EnqueueAnim(ViewCardAnimDelegate step) => steps.Enqueue(step);

    public void WhenReplayed(Action action)
    {
        if (intentions.Count == 0 && now >= nextIntention)
        {
            action();
        }
        else
        {
            whenReplayed.Add(action);
        }
    }

    public void CallLater(float seconds, Action action) => timers.Enqueue(action, (now + seconds, order++));

    public void ShowPlayerTurn(bool isShown) => IsBannerShown = isShown;

    public void AfterMonsterCardShown(Action action) => CallLater(0.3f, action);

    private void Show(CapturedBattleData intention)
    {
        foreach (var command in intention.strikeComonds)
        {
            // Listeners find the captured state on the command, so it has to be there before the
            // command is raised.
            command.CapturedBattleData = intention;
            center.Events.Raise(command);
            if (command is StrikeCommandSelectCardBreakFlow choice)
            {
                // Queued rather than answered here, so the remaining commands are raised first and
                // earlier animations finish.
                steps.Enqueue(() => Choose(choice));
            }
        }
    }

    // The player takes the first cards, the monster any.
    private float Choose(StrikeCommandSelectCardBreakFlow command)
    {
        var offered = command.GetCardsToSelect();
        // With two cards offered and three needed, two are taken.
        int count = Math.Min(command.NeedSelectNum, offered.Count);
        if (!command.IsWaitPlayerSelectOpera())
        {
            // The cards are popped from a copy, which leaves the offered list whole for the call.
            command.DealDataAfterOpera(offered, center.Random.PopSome([.. offered], count, isUseSeed: false));
        }
        else if (count > 0 && !command.IsHasRoleDead())
        {
            // With nothing to take or a dead role no answer is given, but the choice is still
            // closed below.
            command.DealDataAfterOpera(offered, [.. offered.Take(count)]);
        }

        return EndChoice();
    }

    private float EndChoice()
    {
        // With two choices open the first call only counts down to 1; the second raises the three
        // events, and the check for deaths comes last, after the battle has resumed and its change
        // was announced.
        if (--openChoices == 0)
        {
            center.Events.Raise(new BattleEventRecoverBattleLogic());
            center.Events.Raise(new BattleEventAfterBattleDataChanged(isOnlyMonsterSimulatorDamage: false));
            center.Events.Raise(new BattleEventOnBattleDataChangedDetectDeath());
        }

        return 0.5f;
    }
}
