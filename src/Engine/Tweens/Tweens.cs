namespace Dusmere.Engine;

using System;
using System.Numerics;

/// <summary>Movements as calls on the thing that moves: <c>card.MoveTo(place, 0.3f).SetEase(Ease.OutBack)</c>.</summary>
public static class Tweens
{
    private static TweenRunner Runner => GameLoop.Current.Tweens;

    /// <summary>Calls once after some game time, on a later frame at the earliest.</summary>
    public static Tween Delay(float seconds, Action call) => Runner.Delay(seconds, call);

    public static TweenSequence Sequence() => Runner.Sequence();

    public static Tween To(Func<float> get, Action<float> set, float end, float duration) =>
        Runner.Add(new ValueTween<float>(get, set, end, duration, float.Lerp));

    public static Tween To(Func<Vector2> get, Action<Vector2> set, Vector2 end, float duration) =>
        Runner.Add(new ValueTween<Vector2>(get, set, end, duration, Vector2.Lerp));

    public static Tween To(Func<Vector3> get, Action<Vector3> set, Vector3 end, float duration) =>
        Runner.Add(new ValueTween<Vector3>(get, set, end, duration, Vector3.Lerp));

    public static Tween To(Func<Quaternion> get, Action<Quaternion> set, Quaternion end, float duration) =>
        Runner.Add(new ValueTween<Quaternion>(get, set, end, duration, Quaternion.Slerp));

    /// <summary>Hands the eased progress from 0 to 1 to a function.</summary>
    public static Tween Run(float duration, Action<float> apply, Action? begin = null) =>
        Runner.Add(new FunctionTween(duration, apply, begin));

    public static Tween MoveTo(this SceneObject target, Vector3 place, float duration) =>
        To(() => target.Position, value => target.Position = value, place, duration).SetTarget(target);

    public static Tween LocalMoveTo(this SceneObject target, Vector3 place, float duration) =>
        To(() => target.LocalPosition, value => target.LocalPosition = value, place, duration).SetTarget(target);

    public static Tween AnchoredMoveTo(this SceneObject target, Vector2 place, float duration) =>
        To(() => target.GetOrAddRect().AnchoredPosition, value => target.GetOrAddRect().AnchoredPosition = value, place, duration).SetTarget(target);

    public static Tween ScaleTo(this SceneObject target, Vector3 scale, float duration) =>
        To(() => target.LocalScale, value => target.LocalScale = value, scale, duration).SetTarget(target);

    public static Tween ScaleTo(this SceneObject target, float scale, float duration) => target.ScaleTo(new Vector3(scale), duration);

    /// <summary>Turns to given angles by the shortest way.</summary>
    public static Tween TurnTo(this SceneObject target, Vector3 degrees, float duration) =>
        To(() => target.Rotation, value => target.Rotation = value, Angles.ToRotation(degrees), duration).SetTarget(target);

    public static Tween LocalTurnTo(this SceneObject target, Vector3 degrees, float duration) =>
        To(() => target.LocalRotation, value => target.LocalRotation = value, Angles.ToRotation(degrees), duration).SetTarget(target);

    public static bool IsTweening(this SceneObject target) => Runner.IsTweening(target);

    public static void StopTweens(this SceneObject target) => Runner.Stop(target);

    public static void CompleteTweens(this SceneObject target, bool withCallbacks = true) => Runner.Complete(target, null, withCallbacks);
}
