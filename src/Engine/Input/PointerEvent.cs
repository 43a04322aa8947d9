namespace Dusmere.Engine;

using System.Numerics;

/// <summary>
/// What the pointer does, as handlers see it. There is one such object: keep its values, not the object, for later.
/// Points are pixels of <see cref="Screen"/>, origin lower left.
/// </summary>
public sealed class PointerEvent
{
    public Vector2 Position { get; internal set; }

    /// <summary>Way since the last event.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>Where the press began.</summary>
    public Vector2 PressPosition { get; internal set; }

    /// <summary>The topmost object under the pointer, or none.</summary>
    public SceneObject? Over { get; internal set; }

    /// <summary>The object that took the press; it gets the release wherever the pointer is then.</summary>
    public SceneObject? Pressed { get; internal set; }

    /// <summary>The object that takes the drag.</summary>
    public SceneObject? Dragged { get; internal set; }

    /// <summary>The camera through which the object under the pointer is seen.</summary>
    public Camera? Camera { get; internal set; }

    /// <summary>Turns of the wheel: up is positive.</summary>
    public float Wheel { get; internal set; }

    public bool IsDragging { get; internal set; }

    /// <summary>The press was not ended by the player: the window lost the focus.</summary>
    public bool IsCancelled { get; internal set; }

    /// <summary>Whether a drag begins only after a small way; a control may switch that off at the press.</summary>
    public bool HasDragThreshold { get; set; }

    /// <summary>The pointer on the plane of an object, in the object's own units.</summary>
    public Vector2 On(SceneObject target) => Point(target, Position);

    /// <summary>A screen point on the plane of an object.</summary>
    public Vector2 Point(SceneObject target, Vector2 screenPoint) =>
        (Picking.CameraOf(target) ?? Camera).OrNone() is { } camera
        && Picking.OnPlane(camera.ScreenRay(screenPoint), target) is { } local
            ? local
            : default;
}
