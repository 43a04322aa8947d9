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
    private Action? onUpdate;
    private Action? onComplete;
    private float position;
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

    /// <summary>Seconds run so far, without the delay.</summary>
    public float Position => position;

    internal bool HasStarted { get; private set; }

    /// <summary>Set while a sequence drives this tween instead of the runner.</summary>
    internal bool IsNested { get; set; }

    public Tween SetEase(Ease value)
    {
        ease = value;
        curve = null;
        return this;
    }

    /// <summary>Eases by a curve from progress to value; none means the default.</summary>
    public Tween SetEase(Func<float, float>? value)
    {
        curve = value;
        return this;
    }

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

    public Tween OnUpdate(Action call)
    {
        onUpdate += call;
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

        BeginOnce(withCallbacks);
        position = Duration;
        loopsDone = Math.Max(loops, 1) - 1;
        Show(isYoyo && loopsDone % 2 == 1 ? 0 : 1);
        Finish(withCallbacks);
    }

    /// <summary>Starts again from its first start value, also after its end.</summary>
    public virtual void Restart()
    {
        position = 0;
        loopsDone = 0;
        IsPaused = false;
        if (HasStarted)
        {
            Apply(Shape(0));
        }

        if (!IsActive)
        {
            IsActive = true;
            if (!IsNested)
            {
                GameLoop.Current.Tweens.Add(this);
            }
        }
    }

    /// <summary>Moves on by some time; gives back what was left over after the end.</summary>
    internal float Advance(float seconds)
    {
        if (!IsActive || IsPaused)
        {
            return 0;
        }

        if (Target is IDestroyable { IsDestroyed: true })
        {
            Stop();
            return 0;
        }

        if (delay > 0)
        {
            delay -= seconds;
            if (delay > 0)
            {
                return 0;
            }

            seconds = -delay;
            delay = 0;
        }

        BeginOnce(withCallbacks: true);
        if (!IsActive)
        {
            return 0;
        }

        position += seconds;
        while (position >= Duration && (loops < 0 || loopsDone < loops - 1) && Duration > 0)
        {
            position -= Duration;
            loopsDone++;
            OnLoop();
        }

        bool isOver = position >= Duration;
        float rest = isOver ? position - Duration : 0;
        float progress = isOver ? 1 : position / Duration;
        position = Math.Min(position, Duration);
        Show(isYoyo && loopsDone % 2 == 1 ? 1 - progress : progress);
        onUpdate?.Invoke();
        if (isOver && IsActive)
        {
            Finish(withCallbacks: true);
        }

        return rest;
    }

    /// <summary>Reads the start value: when the tween begins, not when it is made.</summary>
    protected abstract void Begin();

    /// <summary>Sets the value for an eased progress; 0 is the start, 1 the end, and eases may pass both.</summary>
    protected abstract void Apply(float progress);

    protected virtual void OnLoop()
    {
    }

    private void Show(float progress) => Apply(Shape(progress));

    private float Shape(float progress) => curve is null ? Eases.Evaluate(ease, progress) : curve(progress);

    private void BeginOnce(bool withCallbacks)
    {
        if (!HasStarted)
        {
            HasStarted = true;
            Begin();
            if (withCallbacks)
            {
                onStart?.Invoke();
            }
        }
    }

    private void Finish(bool withCallbacks)
    {
        IsActive = false;
        if (withCallbacks)
        {
            onComplete?.Invoke();
        }
    }
}
