namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>Chains steps that may wait for the player. A step is handed the action by which it reports its end.</summary>
public static class Flow
{
    /// <summary>Runs a step for each item, each when the one before has ended.</summary>
    public static void ForEach<T>(IReadOnlyList<T> items, Action<T, Action> step, Action? then)
    {
        RunFrom(0);

        void RunFrom(int place)
        {
            if (place < items.Count)
            {
                step(items[place], () => RunFrom(place + 1));
            }
            else
            {
                then?.Invoke();
            }
        }
    }

    public static void Sequence(IReadOnlyList<Action<Action>> steps, Action? then) =>
        ForEach(steps, static (step, done) => step(done), then);

    /// <summary>Asks a prompt when it is due; otherwise the flow goes on at once.</summary>
    public static void AskIf(bool isDue, Func<Prompt> prompt, Action then)
    {
        if (isDue)
        {
            prompt().Ask(then);
        }
        else
        {
            then();
        }
    }
}
