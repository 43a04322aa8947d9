/*
 * Plays tweens and calls from one progress value, kept in a list sorted by start time. Insert and
 * InsertCallback hand each part to Place and stretch Duration to cover it. Apply turns progress
 * into a time, plays the parts due by then and skips those marked done, until Rewind clears the
 * marks for a restart or a new loop.
 */
namespace Dusmere.Engine;

using System;
using System.Collections.Generic;

/// <summary>Tweens and calls on one timeline; the whole runs, pauses and stops as one tween.</summary>
public sealed class TweenSequence : Tween
{
    private readonly List<Part> parts = [];
    private float lastStart;

    public TweenSequence() => SetEase(Ease.Linear);

    /// <summary>Adds a tween after all others.</summary>
    public TweenSequence Append(Tween tween) => Insert(Duration, tween);

    /// <summary>Adds a tween beside the one added last.</summary>
    public TweenSequence Join(Tween tween) => Insert(lastStart, tween);

    public TweenSequence Insert(float at, Tween tween)
    {
        tween.IsNested = true;
        Place(new Part(at, tween, null));
        // InsertCallback leaves this alone, so Join still goes beside the last tween. With tweens
        // of total length 2 and 1 appended, Join starts at 2 and Duration is 3.
        lastStart = at;
        Duration = Math.Max(Duration, at + tween.TotalLength);
        return this;
    }

    public TweenSequence InsertCallback(float at, Action call)
    {
        Place(new Part(at, null, call));
        Duration = Math.Max(Duration, at);
        return this;
    }

    public override void Restart()
    {
        Rewind();
        base.Restart();
    }

    protected override void Begin()
    {
    }

    protected override void OnLoop()
    {
        // Plays what a long frame has not reached, before Rewind clears the marks.
        Apply(1);
        Rewind();
    }

    protected override void Apply(float progress)
    {
        double now = (double)progress * Duration;
        // The list is sorted, so the loop may end at the first part still to come. IsActive ends
        // it once a call has stopped the sequence.
        for (int i = 0; i < parts.Count && parts[i].At <= now && IsActive; i++)
        {
            var part = parts[i];
            if (part.IsDone)
            {
                continue;
            }

            if (part.Tween is not { } tween)
            {
                // Marked before the call: if the call restarts the sequence, the mark that Rewind
                // clears stays cleared.
                part.IsDone = true;
                Tell(part.Call);
            }
            else if (IsSilent)
            {
                part.IsDone = true;
                tween.Complete(withCallbacks: false);
            }
            else
            {
                tween.GoTo(now - part.At);
                part.IsDone = !tween.IsActive;
            }
        }
    }

    // Parts at the same time run in the order in which they were added.
    private void Place(Part part)
    {
        int index = parts.Count;
        while (index > 0 && parts[index - 1].At > part.At)
        {
            index--;
        }

        parts.Insert(index, part);
    }

    private void Rewind()
    {
        for (int i = parts.Count - 1; i >= 0; i--)
        {
            parts[i].IsDone = false;
            if (parts[i].Tween is { HasStarted: true } tween)
            {
                tween.Restart();
            }
        }
    }

    private sealed class Part(float at, Tween? tween, Action? call)
    {
        public float At { get; } = at;

        public Tween? Tween { get; } = tween;

        public Action? Call { get; } = call;

        public bool IsDone { get; set; }
    }
}
