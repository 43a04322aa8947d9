namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>
/// The one row in which all movements of cards wait for their turn. A step that fails is logged, and costs only itself.
/// </summary>
public sealed class CardAnimQueue
{
    private readonly List<ViewCardAnimDelegate> steps = [];
    private float wait;

    public bool IsIdle => steps.Count == 0 && wait <= 0;

    /// <summary>No step runs meanwhile; they keep their places.</summary>
    public bool IsHeld { get; set; }

    public void EnqueueAnim(ViewCardAnimDelegate step) => steps.Add(step);

    /// <summary>Lets steps go before all that wait.</summary>
    public void PushAnim(IEnumerable<ViewCardAnimDelegate> first) => steps.InsertRange(0, first);

    public void Clear() => steps.Clear();

    /// <summary>Lets time pass, and runs the steps that are due.</summary>
    public void ExcuteAnim(float seconds)
    {
        wait = Math.Max(wait - seconds, 0);

        // Steps that take no time follow in the same frame, but only those that were there: a step may queue itself again.
        for (int left = steps.Count; left > 0 && steps.Count > 0 && wait <= 0 && !IsHeld; left--)
        {
            var step = steps[0];
            steps.RemoveAt(0);
            try
            {
                wait = step();
            }
            catch (Exception failure)
            {
                Debug.LogErrorFormat("CardAnimError: {0}", failure);
            }
        }
    }
}
