namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>
/// A stage without a screen. It only notes what it is asked for: whoever drives it (see <see cref="HeadlessRun"/>) answers
/// the top prompt and walks the roads, so that no step of a run begins inside the one that asked for it.
/// </summary>
public sealed class InstantRunStage : IRunStage
{
    private readonly List<Prompt> prompts = [];
    private readonly Queue<Action> waiting = new();

    /// <summary>The prompt that would lie on top of the screen; none when nothing is asked.</summary>
    public Prompt? Top => prompts.Count > 0 ? prompts[^1] : null;

    /// <summary>The battle that is to be entered next; the driver takes it away.</summary>
    public BattleFight? NextBattle { get; set; }

    /// <summary>The map is to be entered next; the driver takes it away.</summary>
    public MapEntry? NextMap { get; set; }

    public bool IsHome { get; private set; } = true;

    public void Ask(Prompt prompt)
    {
        prompts.Add(prompt);
        prompt.Closed += () => prompts.Remove(prompt);
    }

    public void EnterBattle(BattleFight fight) => Leave(fight, null);

    public void EnterMap(MapEntry entry) => Leave(null, entry);

    public void GoHome(int starDust) => Leave(null, null);

    public void CallLater(float seconds, Action action) => waiting.Enqueue(action);

    /// <summary>Runs the oldest action that waits for its time; false when there is none.</summary>
    public bool RunWaiting()
    {
        if (!waiting.TryDequeue(out var action))
        {
            return false;
        }

        action();
        return true;
    }

    private void Leave(BattleFight? battle, MapEntry? map)
    {
        (NextBattle, NextMap, IsHome) = (battle, map, battle is null && map is null);
        waiting.Clear();
        if (battle is null)
        {
            RunSave.Release();
        }

        while (Top is { } prompt)
        {
            prompt.Drop();
        }
    }
}
