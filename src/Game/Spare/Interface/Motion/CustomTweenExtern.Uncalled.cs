namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;

public static partial class CustomTweenExtern
{
    /// <summary>Calls once after some game time, on a later frame at the earliest.</summary>
    public static Tween DoCallback(float time, Action onComplete) => Tweens.Delay(time, onComplete);

    /// <summary>Hands values from 0 to 1 to a function.</summary>
    public static Tween DoFunction(float time, Action<float>? onUpdate01) => Tweens.Run(time, value => onUpdate01?.Invoke(value));

    /// <summary>Moves to a place along a line that a curve bends to one side.</summary>
    public static Tween DoCurve(this SceneObject target, Vector3 end, Vector3 normal, float duration, Curve? normalCurve) =>
        target.BentMoveTo(end, normal, normalCurve, duration);

    /// <summary>Throws an object at random; each further one of a series flies higher and wider.</summary>
    public static Tween DOParabolic(this SceneObject target, ParabolicRandomOptions option, int num = 0)
    {
        int n = Math.Max(num, 0);
        var v0 = option.RandomV0 + new Vector3(2 * n, 2 * n, 0);
        var gravity = option.RandomGravity + new Vector3(0, 5 * n, 0);
        return target.Throw(v0, gravity, option.RandomDuration);
    }
}
