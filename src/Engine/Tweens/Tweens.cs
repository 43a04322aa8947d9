/*
 * Builds tweens for common properties and hands them to the current game loop's runner, which the
 * calls for asking, stopping and completing also use. Most movements go through a To overload,
 * which pairs a getter and a setter with the right mix function, and then through For, which ties
 * the tween to a scene object. The start value is read when the tween begins, not when it is made,
 * so a delayed movement sets out from wherever the object is by then.
 */
namespace Dusmere.Engine;

using System;
using System.Numerics;

/// <summary>Movements as calls on the thing that moves: <c>card.MoveTo(place, 0.3f).SetEase(Ease.OutBack)</c>.</summary>
public static partial class Tweens
{
    /// <summary>
    /// Looked up on each call, so a new tween goes to the loop that is current at that moment.
    /// </summary>
    private static TweenRunner Runner => GameLoop.Current.Tweens;

    /// <summary>Calls once after some game time, on a later frame at the earliest.</summary>
    public static Tween Delay(float seconds, Action call) => Runner.Delay(seconds, call);

    /// <summary>
    /// No target is set here, unlike in the movements below; call SetTarget if the sequence is to
    /// belong to an object.
    /// </summary>
    public static TweenSequence Sequence() => Runner.Sequence();

    /// <summary>
    /// float.Lerp does not clamp, so an ease that overshoots carries the value past its end: from 0
    /// to 10, progress 1.1 gives 11. At exactly 1 ValueTween sets the end itself, free of rounding.
    /// </summary>
    public static ValueTween<float> To(Func<float> get, Action<float> set, float end, float duration) =>
        Runner.Add(new ValueTween<float>(get, set, end, duration, float.Lerp));

    public static ValueTween<Vector2> To(Func<Vector2> get, Action<Vector2> set, Vector2 end, float duration) =>
        Runner.Add(new ValueTween<Vector2>(get, set, end, duration, Vector2.Lerp));

    public static ValueTween<Vector3> To(Func<Vector3> get, Action<Vector3> set, Vector3 end, float duration) =>
        Runner.Add(new ValueTween<Vector3>(get, set, end, duration, Vector3.Lerp));

    /// <summary>
    /// Slerp takes the shorter arc: from 0 to 270 degrees about one axis it turns 90 backwards.
    /// </summary>
    public static ValueTween<Quaternion> To(Func<Quaternion> get, Action<Quaternion> set, Quaternion end, float duration) =>
        Runner.Add(new ValueTween<Quaternion>(get, set, end, duration, Quaternion.Slerp));

    /// <summary>Hands the eased progress from 0 to 1 to a function.</summary>
    public static Tween Run(float duration, Action<float> apply, Action? begin = null) =>
        Runner.Add(new FunctionTween(duration, apply, begin));

    public static ValueTween<Vector3> MoveTo(this SceneObject target, Vector3 place, float duration) =>
        To(() => target.Position, value => target.Position = value, place, duration).For(target);

    /// <summary>
    /// Works in the parent's space, so the object still follows a moving parent; MoveTo writes the
    /// world position at each step instead.
    /// </summary>
    public static ValueTween<Vector3> LocalMoveTo(this SceneObject target, Vector3 place, float duration) =>
        To(() => target.LocalPosition, value => target.LocalPosition = value, place, duration).For(target);

    /// <summary>
    /// Reading or writing adds a rect to an object that has none.
    /// </summary>
    public static ValueTween<Vector2> AnchoredMoveTo(this SceneObject target, Vector2 place, float duration) =>
        To(() => target.GetOrAddRect().AnchoredPosition, value => target.GetOrAddRect().AnchoredPosition = value, place, duration)
        .For(target);

    public static ValueTween<Vector3> ScaleTo(this SceneObject target, Vector3 scale, float duration) =>
        To(() => target.LocalScale, value => target.LocalScale = value, scale, duration).For(target);

    public static ValueTween<Vector3> ScaleTo(this SceneObject target, float scale, float duration) =>
        target.ScaleTo(new Vector3(scale), duration);

    /// <summary>Turns to given angles by the shortest way.</summary>
    public static ValueTween<Quaternion> TurnTo(this SceneObject target, Vector3 degrees, float duration) =>
        To(() => target.Rotation, value => target.Rotation = value, Angles.ToRotation(degrees), duration).For(target);

    /// <summary>
    /// Tied to the visual's object, so a fade shares its target with the object's movements, and
    /// StopTweens on that object covers both.
    /// </summary>
    public static ValueTween<float> FadeTo(this Visual target, float alpha, float duration) =>
        To(() => target.Alpha, value => target.Alpha = value, alpha, duration).For(target.Object);

    public static ValueTween<float> FadeTo(this AlphaGroup target, float alpha, float duration) =>
        To(() => target.Alpha, value => target.Alpha = value, alpha, duration).For(target.Object);

    public static ValueTween<Color> ColorTo(this Visual target, Color color, float duration) =>
        Runner.Add(new ValueTween<Color>(() => target.Color, value => target.Color = value, color, duration, Color.Lerp))
        .For(target.Object);

    public static ValueTween<float> FillTo(this Image target, float fill, float duration) =>
        To(() => target.Fill, value => target.Fill = value, fill, duration).For(target.Object);

    public static ValueTween<float> SlideTo(this Slider target, float end, float duration) =>
        To(() => target.Value, value => target.Value = value, end, duration).For(target.Object);

    /// <summary>A material belongs to no object: <see cref="Tween.SetTarget"/> says with whom the tween ends.</summary>
    public static ValueTween<float> NumberTo(this Material target, string property, float end, float duration) =>
        To(() => target.GetNumber(property), value => target.SetNumber(property, value), end, duration);

    public static bool IsTweening(this SceneObject target, string? id = null) => Runner.IsTweening(target, id);

    public static void StopTweens(this SceneObject target, string? id = null) => Runner.Stop(target, id);

    public static void CompleteTweens(this SceneObject target, string? id = null, bool withCallbacks = true) =>
        Runner.Complete(target, id, withCallbacks);

    /// <summary>
    /// Returns the tween under its own type, so that callers can still chain members of ValueTween
    /// such as From.
    /// </summary>
    private static T For<T>(this T tween, SceneObject target) where T : Tween
    {
        tween.SetTarget(target);
        return tween;
    }
}
