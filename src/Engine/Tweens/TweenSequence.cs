namespace Dusmere.Engine;

using System;
using System.Collections.Generic;

/// <summary>Tweens and calls on one timeline; the whole runs, pauses and stops as one tween.</summary>
public sealed class TweenSequence : Tween
{
    private readonly List<Part> parts = [];
    private float lastStart;
    private float shown;

    public TweenSequence() => SetEase(Ease.Linear);

    /// <summary>Adds a tween after all others.</summary>
    public TweenSequence Append(Tween tween) => Insert(Duration, tween);

    /// <summary>Adds a tween beside the one added last.</summary>
    public TweenSequence Join(Tween tween) => Insert(lastStart, tween);

    public TweenSequence Insert(float at, Tween tween)
    {
        tween.IsNested = true;
        GameLoop.Current.Tweens.Remove(tween);
        parts.Add(new Part(at, tween, null));
        lastStart = at;
        Duration = Math.Max(Duration, at + tween.Duration);
        return this;
    }

    public TweenSequence AppendInterval(float seconds)
    {
        lastStart = Duration;
        Duration += seconds;
        return this;
    }

    public TweenSequence AppendCallback(Action call) => InsertCallback(Duration, call);

    public TweenSequence InsertCallback(float at, Action call)
    {
        parts.Add(new Part(at, null, call));
        Duration = Math.Max(Duration, at);
        return this;
    }

    public override void Restart()
    {
        Rewind();
        base.Restart();
    }

    protected override void Begin() => parts.Sort(static (a, b) => a.At.CompareTo(b.At));

    protected override void OnLoop()
    {
        Run(Duration);
        Rewind();
    }

    protected override void Apply(float progress) => Run(progress * Duration);

    private void Rewind()
    {
        shown = 0;
        foreach (Part part in parts)
        {
            part.IsDone = false;
            if (part.Tween is { HasStarted: true } tween)
            {
                tween.Restart();
            }
        }
    }

    private void Run(float now)
    {
        foreach (Part part in parts)
        {
            if (part.IsDone || part.At > now)
            {
                continue;
            }

            if (part.Tween is null)
            {
                part.IsDone = true;
                part.Call!();
                continue;
            }

            part.Tween.Advance(now - Math.Max(part.At, shown));
            part.IsDone = !part.Tween.IsActive;
        }

        shown = now;
    }

    private sealed class Part(float at, Tween? tween, Action? call)
    {
        public float At { get; } = at;

        public Tween? Tween { get; } = tween;

        public Action? Call { get; } = call;

        public bool IsDone { get; set; }
    }
}
