namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>
/// A stage without a screen: what a view would show over seconds happens at once, in the same order. Nothing runs until
/// <see cref="Run"/> is called, so that a step never begins inside the one that asked for it.
/// </summary>
public sealed class InstantStage : IBattleStage
{
    private const int MaxSteps = 100_000;

    private readonly BattleDataCenter dataCenter;
    private readonly Queue<Action> steps = new();
    private readonly PriorityQueue<Action, (double Time, long Order)> timers = new();
    private double now;
    private long order;
    private int openChoices;

    public InstantStage(BattleDataCenter dataCenter) => this.dataCenter = dataCenter;

    /// <summary>Chooses cards for the player: the command, the offer, how many. By default chance does.</summary>
    public Func<StrikeCommandSelectCardBreakFlow, IReadOnlyList<BattleData_Card>, int, IReadOnlyCollection<BattleData_Card>>? Chooser { get; set; }

    /// <summary>Hears every command in the order in which it was applied.</summary>
    public Action<BaseBattleStrikeCommand>? Listener { get; set; }

    public bool IsReplaying => false;

    public bool IsInStopLogic => openChoices > 0;

    /// <summary>Joins the battle; call before its controllers do.</summary>
    public void Init()
    {
        dataCenter.Events.AddListener<BattleEventStopBattleLogic>(OnStopLogic);
        dataCenter.Events.AddListener<BattleEventMonsterPlayCard>(OnMonsterPlayCard);
    }

    public void Destroy()
    {
        dataCenter.Events.RemoveListener<BattleEventStopBattleLogic>(OnStopLogic);
        dataCenter.Events.RemoveListener<BattleEventMonsterPlayCard>(OnMonsterPlayCard);
        steps.Clear();
        timers.Clear();
    }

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

    public void OnIntentionDone(BattleData_Intention? intention, IReadOnlyList<BaseBattleStrikeCommand> commands)
    {
        for (int i = 0; i < commands.Count; i++)
        {
            var command = commands[i];
            Listener?.Invoke(command);
            if (command is StrikeCommandSelectCardBreakFlow choice)
            {
                steps.Enqueue(() => Choose(choice));
            }
            else if (command is StrikeCommandRoleDied or StrikeCommandRebirth or StrikeCommandEscape or StrikeCommandIntentionFinish)
            {
                // The commands that the rules themselves wait to see shown.
                steps.Enqueue(() => dataCenter.Events.Raise(command));
            }
        }
    }

    public void DropChoice(StrikeCommandBreakFlow command) => steps.Enqueue(EndChoice);

    public void EnqueueAnim(Func<float> step) => steps.Enqueue(() => step());

    public void WhenReplayed(Action action) => steps.Enqueue(action);

    public void CallLater(float seconds, Action action) => timers.Enqueue(action, (now + seconds, order++));

    public void ShowPlayerTurn()
    {
    }

    public void AfterMonsterCardShown(Action action) => action();

    private void OnStopLogic(BattleEventStopBattleLogic e) => openChoices++;

    private void OnMonsterPlayCard(BattleEventMonsterPlayCard e)
    {
        dataCenter.Events.Raise(new BattleEventMonsterPausePlayCard());
        steps.Enqueue(() => e.Role.PlayCard(e.Card));
    }

    private void Choose(StrikeCommandSelectCardBreakFlow command)
    {
        var offered = command.GetCardsToSelect();
        if (command.NeedSelectNum != int.MaxValue)
        {
            command.NeedSelectNum = int.Min(command.NeedSelectNum, offered.Count);
        }

        bool isPlayerAsked = command.IsWaitPlayerSelectOpera();
        if (!isPlayerAsked || (command.NeedSelectNum > 0 && offered.Count > 0 && !command.IsHasRoleDead()))
        {
            var chosen = isPlayerAsked && Chooser is { } chooser
                ? chooser(command, offered, command.NeedSelectNum)
                : dataCenter.Random.PopSome([.. offered], command.NeedSelectNum, isUseSeed: false);
            command.DealDataAfterOpera(offered, chosen);
        }

        EndChoice();
    }

    private void EndChoice()
    {
        if (--openChoices == 0)
        {
            dataCenter.Events.Raise(new BattleEventRecoverBattleLogic());
            dataCenter.Events.Raise(new BattleEventAfterBattleDataChanged(isOnlyMonsterSimulatorDamage: false));
            dataCenter.Events.Raise(new BattleEventOnBattleDataChangedDetectDeath());
        }
    }
}
