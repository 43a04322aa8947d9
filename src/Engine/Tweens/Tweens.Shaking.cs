namespace Dusmere.Engine;

using System;
using System.Numerics;

// Punches and shakes add to whatever else moves the object, so several can run at once and all end where they began.
public static partial class Tweens
{
    /// <summary>Pushes the object aside and lets it swing back.</summary>
    /// <param name="vibrato">Swings a second.</param>
    /// <param name="elasticity">How far it swings beyond its place, 0 to 1.</param>
    public static Tween PunchPosition(this SceneObject target, Vector3 push, float duration, float vibrato = 10, float elasticity = 1) =>
        Swing(target, duration, Punch(push, duration, vibrato, elasticity), static (o, change) => o.LocalPosition += change);

    public static Tween PunchScale(this SceneObject target, Vector3 push, float duration, float vibrato = 10, float elasticity = 1) =>
        Swing(target, duration, Punch(push, duration, vibrato, elasticity), static (o, change) => o.LocalScale += change);

    public static Tween PunchScale(this SceneObject target, float push, float duration, float vibrato = 10, float elasticity = 1) =>
        target.PunchScale(new Vector3(push), duration, vibrato, elasticity);

    /// <summary>Punches the turn about the depth axis, in degrees.</summary>
    public static Tween PunchTurn(this SceneObject target, float degrees, float duration, float vibrato = 10, float elasticity = 1) =>
        Swing(
            target,
            duration,
            Punch(new Vector3(0, 0, degrees), duration, vibrato, elasticity),
            static (o, change) => o.LocalRotation *= Angles.ToRotation(change));

    /// <summary>Shakes the place.</summary>
    /// <param name="strength">Farthest way along each axis.</param>
    /// <param name="vibrato">Shakes a second.</param>
    /// <param name="randomness">0 shakes evenly to and fro, 180 in no order at all.</param>
    /// <param name="snap">Only whole units.</param>
    /// <param name="fadeOut">Weaker towards the end.</param>
    public static Tween ShakePosition(
        this SceneObject target, Vector3 strength,
        float duration, float vibrato = 10, float randomness = 90, bool snap = false, bool fadeOut = true) =>
        Swing(
            target,
            duration,
            Shake(strength, duration, vibrato, randomness, snap, fadeOut),
            static (o, change) => o.LocalPosition += change);

    /// <summary>Shakes the turn about the depth axis, in degrees.</summary>
    public static Tween ShakeTurn(
        this SceneObject target, float degrees, float duration, float vibrato = 10, float randomness = 90, bool fadeOut = true) =>
        Swing(
            target,
            duration,
            Shake(new Vector3(0, 0, degrees), duration, vibrato, randomness, false, fadeOut),
            static (o, change) => o.LocalRotation *= Angles.ToRotation(change));

    public static Tween ShakeScale(
        this SceneObject target, Vector3 strength, float duration, float vibrato = 10, float randomness = 90, bool fadeOut = true) =>
        Swing(
            target,
            duration,
            Shake(strength, duration, vibrato, randomness, false, fadeOut),
            static (o, change) => o.LocalScale += change);

    private static Tween Swing(SceneObject target, float duration, Func<float, Vector3> offset, Action<SceneObject, Vector3> move)
    {
        Vector3 last = default;
        return Run(duration, progress =>
        {
            var now = progress == 1 ? Vector3.Zero : offset(progress);
            move(target, now - last);
            last = now;
        }).SetEase(Ease.Linear).For(target);
    }

    private static Func<float, Vector3> Punch(Vector3 push, float duration, float vibrato, float elasticity)
    {
        float swings = MathF.Max(1, MathF.Round(vibrato * duration));
        return progress =>
        {
            float wave = MathF.Sin(progress * swings * MathF.PI) * (1 - progress);
            return push * (wave < 0 ? wave * elasticity : wave);
        };
    }

    private static Func<float, Vector3> Shake(Vector3 strength, float duration, float vibrato, float randomness, bool snap, bool fadeOut)
    {
        int shakes = Math.Max(2, (int)MathF.Round(vibrato * duration));
        float disorder = Math.Clamp(randomness / 180, 0, 1);
        uint seed = (uint)GameLoop.Current.Clock.FrameCount * 7919;
        return progress =>
        {
            float at = progress * shakes;
            int last = (int)at;
            var way = Vector3.Lerp(Corner(last), Corner(last + 1), Eases.Evaluate(Ease.InOutSine, at - last));
            way *= strength * (fadeOut ? 1 - progress : 1);
            return snap ? new Vector3(MathF.Round(way.X), MathF.Round(way.Y), MathF.Round(way.Z)) : way;
        };

        // The farthest points: to and fro in turn, each as far off as its own chance says.
        Vector3 Corner(int index)
        {
            if (index <= 0 || index >= shakes)
            {
                return Vector3.Zero;
            }

            float side = (index & 1) == 0 ? -1 : 1;
            return new Vector3(Axis(1), Axis(2), Axis(3));

            float Axis(uint axis) => float.Lerp(side, Noise.At(seed + (uint)(index * 4) + axis), disorder);
        }
    }
}
