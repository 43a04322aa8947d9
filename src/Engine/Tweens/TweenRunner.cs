namespace Dusmere.Engine;

using System;
using System.Collections.Generic;

/// <summary>Advances all tweens of a game and finds them by target and id.</summary>
public sealed class TweenRunner
{
    private readonly GameClock clock;
    private readonly List<Tween> tweens = [];
    private readonly List<DelayTween> due = [];

    internal TweenRunner(GameClock clock) => this.clock = clock;

    public int Count => tweens.Count;

    public T Add<T>(T tween) where T : Tween
    {
        if (!tween.IsListed)
        {
            tween.IsListed = true;
            tweens.Add(tween);
        }

        return tween;
    }

    /// <summary>Calls once after some game time; 0 means a later frame, never now. Stopping the tween first prevents the call.</summary>
    public Tween Delay(float seconds, Action call) => Add(new DelayTween(seconds, clock.FrameCount)).OnComplete(call);

    public TweenSequence Sequence() => Add(new TweenSequence());

    /// <summary>Whether a target has a tween that is neither complete nor stopped; a paused one counts.</summary>
    public bool IsTweening(object target, string? id = null)
    {
        foreach (var tween in tweens)
        {
            if (Matches(tween, target, id))
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Stops all tweens of a target, or those with an id, where they stand.</summary>
    public void Stop(object target, string? id = null) => ForEach(target, id, static tween => tween.Stop());

    /// <summary>Brings all tweens of a target to their end values at once.</summary>
    public void Complete(object target, string? id = null, bool withCallbacks = true)
    {
        if (withCallbacks)
        {
            ForEach(target, id, static tween => tween.Complete());
        }
        else
        {
            ForEach(target, id, static tween => tween.Complete(withCallbacks: false));
        }
    }

    internal void Run(float seconds)
    {
        // Tweens made during the update wait for the next one.
        int count = tweens.Count;
        for (int i = 0; i < count; i++)
        {
            var tween = tweens[i];
            if (tween is DelayTween delay)
            {
                if (delay.MadeInFrame == clock.FrameCount)
                {
                    continue;
                }

                if (delay.IsPlaying && delay.Rest <= seconds)
                {
                    AddDue(delay);
                    continue;
                }
            }

            Advance(tween, seconds);
        }

        // Calls that are due in one frame come in the order of their times.
        for (int i = 0; i < due.Count; i++)
        {
            Advance(due[i], seconds);
        }

        due.Clear();
        DropEnded();
    }

    private static bool Matches(Tween tween, object target, string? id) =>
        tween.IsActive && !tween.IsNested && tween.Target == target && (id is null || tween.Id == id);

    private static void Advance(Tween tween, float seconds)
    {
        if (tween.IsNested)
        {
            return;
        }

        try
        {
            tween.Advance(seconds);
        }
        catch (Exception failure)
        {
            EngineLog.Exception(failure, tween.Target);
            tween.Stop();
        }
    }

    private void AddDue(DelayTween delay)
    {
        int at = due.Count;
        while (at > 0 && due[at - 1].Rest > delay.Rest)
        {
            at--;
        }

        due.Insert(at, delay);
    }

    private void DropEnded()
    {
        int kept = 0;
        for (int i = 0; i < tweens.Count; i++)
        {
            var tween = tweens[i];
            if (tween.IsActive && !tween.IsNested)
            {
                tweens[kept++] = tween;
            }
            else
            {
                tween.IsListed = false;
            }
        }

        tweens.RemoveRange(kept, tweens.Count - kept);
    }

    private void ForEach(object target, string? id, Action<Tween> act)
    {
        // Those that the end callbacks begin go their own way.
        int count = tweens.Count;
        for (int i = 0; i < count; i++)
        {
            if (Matches(tweens[i], target, id))
            {
                act(tweens[i]);
            }
        }
    }
}
