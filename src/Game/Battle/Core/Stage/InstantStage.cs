namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>
/// A stage without a screen: what a view would show over seconds happens at once, in the same order. Nothing runs until
/// <see cref="Run"/> is called, so that a step never begins inside the one that asked for it.
/// </summary>
public sealed class InstantStage(BattleDataCenter dataCenter) : IBattleStage
{
    private const int MaxSteps = 100_000;

    private readonly EventSubscriptions listening = new(dataCenter.Events);
    private readonly Queue<Action> steps = new();
    private readonly PriorityQueue<Action, (double Time, long Order)> timers = new();
    private readonly CardChoices choices = new(dataCenter);
    private double now;
    private long order;

    /// <summary>Chooses cards for the player: the command, the offer, how many. By default chance does.</summary>
    public Func<StrikeCommandSelectCardBreakFlow, IReadOnlyList<BattleData_Card>, int, IReadOnlyCollection<BattleData_Card>>? Chooser
    {
        get;
        set;
    }

    /// <summary>Hears every command in the order in which it was applied.</summary>
    public Action<BaseBattleStrikeCommand>? Listener { get; set; }

    public bool IsReplaying => false;

    public bool IsInStopLogic => choices.IsOpen;

    public float delayMonsterStartPlayCard => 0;

    public void Init()
    {
        listening.Add<BattleEventStopBattleLogic>(OnStopLogic);
        listening.Add<BattleEventMonsterPlayCard>(OnMonsterPlayCard);
    }

    public void Destroy()
    {
        listening.RemoveAll();
        steps.Clear();
        timers.Clear();
    }

    public void ExitBattle() => BattleBootstrap.TearDown(dataCenter);

    /// <summary>Runs everything that waits: afterwards it is the player's turn to do something, or the battle is over.</summary>
    public void Run()
    {
        for (int i = 0; i < MaxSteps; i++)
        {
            if (steps.TryDequeue(out var step))
            {
                step();
            }
            else if (timers.TryDequeue(out var timer, out var due))
            {
                now = due.Time;
                timer();
            }
            else
            {
                return;
            }
        }

        throw new InvalidOperationException("The player never gets a turn again.");
    }

    public void ShowPlay(BattleData_Card card)
    {
    }

    public void OnIntentionDone(BattleData_Intention? intention, IReadOnlyList<BaseBattleStrikeCommand> commands)
    {
        for (int i = 0; i < commands.Count; i++)
        {
            Listener?.Invoke(commands[i]);

            // Only these have to be shown: the rules themselves wait for them.
            if (commands[i] is StrikeCommandSelectCardBreakFlow or StrikeCommandIntentionFinish
                or StrikeCommandRoleDied or StrikeCommandRebirth or StrikeCommandEscape)
            {
                ShowLater(commands[i]);
            }
        }
    }

    public void DropChoice(StrikeCommandBreakFlow command) => steps.Enqueue(choices.End);

    public void EnqueueAnim(ViewCardAnimDelegate step) => steps.Enqueue(() => step());

    public void WhenReplayed(Action action) => steps.Enqueue(action);

    public void CallLater(float seconds, Action action) => timers.Enqueue(action, (now + seconds, order++));

    public void ShowPlayerTurn(bool isShown)
    {
    }

    public void AfterMonsterCardShown(Action action) => action();

    private void ShowLater(BaseBattleStrikeCommand command) => steps.Enqueue(() =>
    {
        if (command is StrikeCommandSelectCardBreakFlow choice)
        {
            // A death is dealt with first, whether the card brought it before the choice or after it.
            steps.Enqueue(() => steps.Enqueue(() => Choose(choice)));
            return;
        }

        // A view uses the card's one-time destination up by letting it fly there.
        (command as StrikeCommandIntentionFinish)?.finishIntentionFrom?.cardBelongTo?.TryGetPlayedAnimResult();
        dataCenter.Events.Raise(command);
    });

    private void OnStopLogic(BattleEventStopBattleLogic e) => choices.Stop();

    private void OnMonsterPlayCard(BattleEventMonsterPlayCard e)
    {
        dataCenter.Events.Raise(new BattleEventMonsterPausePlayCard());
        steps.Enqueue(() => e.Role.PlayCard(e.Card));
    }

    private void Choose(StrikeCommandSelectCardBreakFlow command)
    {
        var offered = CardChoices.Prepare(command);
        if (Chooser is { } chooser && choices.IsPlayerNeeded(command, offered))
        {
            command.DealDataAfterOpera(offered, chooser(command, offered, command.NeedSelectNum));
        }
        else
        {
            choices.RandomSelecCard(command, offered);
        }

        choices.End();
    }
}
