namespace Dusmere.Engine;

using System;
using System.Collections.Generic;

/// <summary>Advances all tweens of a game and finds them by target and id.</summary>
public sealed class TweenRunner
{
    private readonly GameClock clock;
    private readonly List<Tween> tweens = [];

    internal TweenRunner(GameClock clock) => this.clock = clock;

    public int Count => tweens.Count;

    public T Add<T>(T tween) where T : Tween
    {
        tweens.Add(tween);
        return tween;
    }

    /// <summary>Calls once after some game time; 0 means a later frame, never now. Stopping the tween first prevents the call.</summary>
    public Tween Delay(float seconds, Action call) => Add(new DelayTween(seconds, clock.FrameCount)).OnComplete(call);

    public TweenSequence Sequence() => Add(new TweenSequence());

    public bool IsTweening(object target)
    {
        foreach (Tween tween in tweens)
        {
            if (tween.IsActive && tween.Target == target)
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

    internal void Remove(Tween tween) => tweens.Remove(tween);

    internal void Run(float seconds)
    {
        // Tweens made during the update wait for the next one.
        int count = tweens.Count;
        for (int i = 0; i < count && i < tweens.Count; i++)
        {
            Tween tween = tweens[i];
            if (tween is DelayTween delay && delay.MadeInFrame == clock.FrameCount)
            {
                continue;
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

        tweens.RemoveAll(static tween => !tween.IsActive || tween.IsNested);
    }

    private void ForEach(object target, string? id, Action<Tween> act)
    {
        for (int i = 0; i < tweens.Count; i++)
        {
            Tween tween = tweens[i];
            if (tween.IsActive && tween.Target == target && (id is null || tween.Id == id))
            {
                act(tween);
            }
        }
    }
}
