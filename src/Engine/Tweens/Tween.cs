namespace Dusmere.Engine;

using System;

/// <summary>
/// A value that changes over game time. It starts at the tween update after it was made, never inside the call that
/// makes it; the last update delivers the end value. Stopping leaves the value where it is and runs no end callback.
/// </summary>
public abstract class Tween
{
    private Func<float, float>? curve;
    private Ease ease;
    private Action? onStart;
    private Action? onComplete;
    private double elapsed;
    private float delay;
    private int loops = 1;
    private int loopsDone;
    private bool isYoyo;

    public float Duration { get; protected set; }

    /// <summary>The object it is filed under; with a destroyed target the tween ends silently.</summary>
    public object? Target { get; private set; }

    /// <summary>Name to find it by, with or without a target.</summary>
    public string? Id { get; private set; }

    /// <summary>Running or paused: neither complete nor stopped.</summary>
    public bool IsActive { get; private set; } = true;

    public bool IsPaused { get; private set; }

    public bool IsPlaying => IsActive && !IsPaused;

    /// <summary>Seconds run so far, without the delay and over all loops.</summary>
    public float Position => (float)Math.Clamp(elapsed - delay, 0, RunLength);

    /// <summary>Delay and all loops; an endless tween counts as one loop.</summary>
    public float TotalLength => delay + (Duration * Math.Max(loops, 1));

    internal bool HasStarted { get; private set; }

    /// <summary>Whether the runner has it in its list.</summary>
    internal bool IsListed { get; set; }

    /// <summary>Set while it is completed without callbacks.</summary>
    protected bool IsSilent { get; private set; }

    private double RunLength => loops < 0 && Duration > 0 ? double.PositiveInfinity : (double)Duration * Math.Max(loops, 1);

    /// <summary>Set while a sequence drives this tween instead of the runner.</summary>
    internal bool IsNested { get; set; }

    public Tween SetEase(Ease value)
    {
        ease = value;
        curve = null;
        return this;
    }

    /// <summary>Eases by a function from progress to value.</summary>
    public Tween SetEase(Func<float, float> value)
    {
        curve = value;
        return this;
    }

    /// <summary>Eases by a keyed curve, stretched over the whole tween; without one it moves evenly.</summary>
    public Tween SetEase(Curve? value) => value is null || value.Keys.Count == 0 ? SetEase(Ease.Linear) : SetEase(value.EvaluateProgress);

    public Tween SetDelay(float seconds)
    {
        delay = seconds;
        return this;
    }

    /// <summary>Repeats the tween; -1 forever. Back and forth when asked, else each time from the start.</summary>
    public Tween SetLoops(int count, bool backAndForth = false)
    {
        loops = count;
        isYoyo = backAndForth;
        return this;
    }

    public Tween SetTarget(object? target)
    {
        Target = target;
        return this;
    }

    public Tween SetId(string? id)
    {
        Id = id;
        return this;
    }

    public Tween OnStart(Action call)
    {
        onStart += call;
        return this;
    }

    public Tween OnComplete(Action call)
    {
        onComplete += call;
        return this;
    }

    public void Pause() => IsPaused = true;

    public void Play() => IsPaused = false;

    /// <summary>Ends it where it stands, without the end callback.</summary>
    public void Stop() => IsActive = false;

    /// <summary>Jumps to the end value and ends it at once.</summary>
    public void Complete(bool withCallbacks = true)
    {
        if (!IsActive)
        {
            return;
        }

        IsSilent = !withCallbacks;
        BeginOnce();
        loopsDone = Math.Max(loops, 1) - 1;
        elapsed = delay + (Duration * (loopsDone + 1.0));
        Show(1);
        Finish();
        IsSilent = false;
    }

    /// <summary>Starts again from its first start value and with its delay, also after its end.</summary>
    public virtual void Restart()
    {
        elapsed = 0;
        loopsDone = 0;
        IsPaused = false;
        IsActive = true;
        if (HasStarted)
        {
            Apply(Shape(0));
        }

        if (!IsNested)
        {
            GameLoop.Current.Tweens.Add(this);
        }
    }

    internal void Advance(float seconds)
    {
        if (IsPlaying)
        {
            GoTo(elapsed + seconds);
        }
    }

    /// <summary>Brings the tween to a point of its time, counted from before the delay.</summary>
    internal void GoTo(double time)
    {
        if (Target is IDestroyable { IsDestroyed: true })
        {
            Stop();
            return;
        }

        elapsed = time;
        double run = time - delay;
        if (run < 0)
        {
            return;
        }

        BeginOnce();
        if (!IsActive)
        {
            return;
        }

        // Sums of frame times miss a round end by a hair: that must not cost another frame.
        bool isOver = run >= RunLength - 0.00005;
        int loop = isOver ? Math.Max(loops, 1) - 1 : (int)(run / Duration);
        for (; loopsDone < loop; loopsDone++)
        {
            OnLoop();
        }

        Show(isOver ? 1 : (float)((run / Duration) - loop));
        if (isOver && IsActive)
        {
            Finish();
        }
    }

    /// <summary>Reads the start value: when the tween begins, not when it is made.</summary>
    protected abstract void Begin();

    /// <summary>Sets the value for an eased progress; 0 is the start, 1 the end, and eases may pass both.</summary>
    protected abstract void Apply(float progress);

    protected virtual void OnLoop()
    {
    }

    /// <summary>Calls back; a call that fails does not end the movement, nor the sequence around it.</summary>
    protected void Tell(Action? call)
    {
        if (call is not null && !IsSilent)
        {
            EngineLog.Guard(call, Target);
        }
    }

    private void Show(float progress) => Apply(Shape(isYoyo && loopsDone % 2 == 1 ? 1 - progress : progress));

    private float Shape(float progress) => curve is null ? Eases.Evaluate(ease, progress) : curve(progress);

    private void BeginOnce()
    {
        if (!HasStarted)
        {
            HasStarted = true;
            Begin();
            Tell(onStart);
        }
    }

    private void Finish()
    {
        IsActive = false;
        Tell(onComplete);
    }
}
