namespace Dusmere.Engine;

using System;

/// <summary>Hands each eased progress to a function: for movements with a path of their own.</summary>
public sealed class FunctionTween : Tween
{
    private readonly Action? begin;
    private readonly Action<float> apply;

    public FunctionTween(float duration, Action<float> apply, Action? begin = null)
    {
        Duration = duration;
        this.apply = apply;
        this.begin = begin;
    }

    protected override void Begin() => begin?.Invoke();

    protected override void Apply(float progress) => apply(progress);
}
