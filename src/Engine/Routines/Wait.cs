namespace Dusmere.Engine;

using System;
using System.Collections.Generic;

/// <summary>
/// What a routine waits for before its next stretch. A plain value, so a runner can pass on what an inner routine asks for.
/// </summary>
public readonly struct Wait
{
    private Wait(WaitKind kind, float seconds = 0, object? target = null)
    {
        Kind = kind;
        Time = seconds;
        Target = target;
    }

    internal enum WaitKind
    {
        Frame,
        EndOfFrame,
        FixedStep,
        Seconds,
        Routine,
        Until,
    }

    /// <summary>The next steady step of the clock.</summary>
    public static Wait Frame => new(WaitKind.Frame);

    /// <summary>After this frame has been drawn.</summary>
    public static Wait EndOfFrame => new(WaitKind.EndOfFrame);

    public static Wait FixedStep => new(WaitKind.FixedStep);

    internal WaitKind Kind { get; }

    internal float Time { get; }

    internal object? Target { get; }

    /// <summary>Seconds of game time, at least one frame.</summary>
    public static Wait Seconds(float seconds) => new(WaitKind.Seconds, seconds);

    /// <summary>The end of a nested routine, which starts at once.</summary>
    public static Wait For(IEnumerator<Wait> nested) => new(WaitKind.Routine, 0, nested);

    /// <summary>A condition, asked once a frame.</summary>
    public static Wait Until(Func<bool> condition) => new(WaitKind.Until, 0, condition);

    public static Wait For(Tween tween) => Until(() => !tween.IsActive);

    public static Wait For(Routine routine) => Until(() => !routine.IsRunning);

    public static Wait For(SceneLoad load) => Until(() => load.IsDone);
}
