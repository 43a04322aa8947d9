/*
 * Holds the placement of a rectangle as plain values that can be written to a scene object later.
 * Of takes them from a live object, GetRectInfo offers the same as an extension method, and Apply
 * writes them. Both directions use GetOrAddRect, so an object without a rectangle gets one.
 */
namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>How a rectangle stands: to be put back, or used on screens of another shape.</summary>
[Authored]
public sealed class UIAdaptInfo
{
    /// <summary>
    /// X and Y are the anchored position; Of takes Z from the object's local position.
    /// </summary>
    public Vector3 LocalPosition { get; set; }

    public Vector2 SizeData { get; set; }

    public Vector2 Min { get; set; } = new(0.5f);

    public Vector2 Max { get; set; } = new(0.5f);

    public Vector2 Pivot { get; set; } = new(0.5f);

    /// <summary>Turn in degrees.</summary>
    public Vector3 LocalRotation { get; set; }

    public Vector3 LocalScale { get; set; } = Vector3.One;

    public static UIAdaptInfo Of(SceneObject target)
    {
        var rect = target.GetOrAddRect();
        return new UIAdaptInfo
        {
            LocalPosition = new Vector3(rect.AnchoredPosition, target.LocalPosition.Z),
            SizeData = rect.SizeDelta,
            Min = rect.AnchorMin,
            Max = rect.AnchorMax,
            Pivot = rect.Pivot,
            LocalRotation = target.LocalAngles,
            LocalScale = target.LocalScale,
        };
    }

    public void Apply(SceneObject target)
    {
        var rect = target.GetOrAddRect();
        // Anchors and pivot go first, since the anchored position and size delta below are meant
        // relative to them.
        rect.AnchorMin = Min;
        rect.AnchorMax = Max;
        rect.Pivot = Pivot;
        // Z is not written, so the target keeps its own depth.
        rect.AnchoredPosition = new Vector2(LocalPosition.X, LocalPosition.Y);
        target.LocalAngles = LocalRotation;
        target.LocalScale = LocalScale;
        rect.SizeDelta = SizeData;
    }
}

public static class RectExtern
{
    public static UIAdaptInfo GetRectInfo(this SceneObject target) => UIAdaptInfo.Of(target);
}
