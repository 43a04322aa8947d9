namespace Dusmere.Engine;

using System;

/// <summary>Moves a value from what it is at the beginning to an end value.</summary>
public sealed class ValueTween<T> : Tween
{
    private readonly Func<T> get;
    private readonly Action<T> set;
    private readonly Func<T, T, float, T> mix;
    private T start;
    private bool hasGivenStart;

    public ValueTween(Func<T> get, Action<T> set, T end, float duration, Func<T, T, float, T> mix)
    {
        this.get = get;
        this.set = set;
        this.mix = mix;
        End = start = end;
        Duration = duration;
    }

    public T End { get; set; }

    /// <summary>Turns the movement round: the value jumps to its given end at once and comes back to where it is now.</summary>
    public ValueTween<T> From()
    {
        (start, End) = (End, get());
        hasGivenStart = true;
        set(start);
        return this;
    }

    protected override void Begin()
    {
        if (!hasGivenStart)
        {
            start = get();
        }
    }

    protected override void Apply(float progress) => set(progress == 1 ? End : mix(start, End, progress));
}
