namespace Dusmere.Engine;

/// <summary>Only lets time pass; used for delayed calls.</summary>
internal sealed class DelayTween : Tween
{
    public DelayTween(float duration, int madeInFrame)
    {
        Duration = duration;
        MadeInFrame = madeInFrame;
    }

    /// <summary>A delayed call never comes in the frame that asked for it.</summary>
    public int MadeInFrame { get; }

    public float Rest => Duration - Position;

    protected override void Begin()
    {
    }

    protected override void Apply(float progress)
    {
    }
}
