namespace Dusmere.Engine;

using System;
using System.Numerics;

/// <summary>A value between two ends, shown by a filled part and a knob. One that is not usable serves as a bar.</summary>
public class Slider : Control, IPotentialDrag, IDrag
{
    private float min;
    private float max = 1;
    private float current;

    public Slider() => Lifts = false;

    public float Min
    {
        get => min;
        set
        {
            min = value;
            Show();
        }
    }

    public float Max
    {
        get => max;
        set
        {
            max = value;
            Show();
        }
    }

    public bool HasWholeSteps { get; set; }

    /// <summary>Runs from bottom to top instead of from left to right.</summary>
    public bool IsUpright { get; set; }

    /// <summary>The part that is as long as the value, anchored over its parent.</summary>
    public SceneObject? Filled { get; set; }

    /// <summary>Moves along its parent with the value.</summary>
    public SceneObject? Knob { get; set; }

    /// <summary>Kept between the ends.</summary>
    public float Value
    {
        get => current;
        set
        {
            float wanted = Math.Clamp(HasWholeSteps ? MathF.Round(value) : value, Math.Min(min, max), Math.Max(min, max));
            if (current != wanted)
            {
                current = wanted;
                Show();
                Changed.Invoke(wanted);
            }
        }
    }

    /// <summary>The value as a part of the way, 0 to 1.</summary>
    public float Part
    {
        get => max == min ? 0 : Math.Clamp((current - min) / (max - min), 0, 1);
        set => Value = float.Lerp(min, max, value);
    }

    public EventList<float> Changed { get; } = new();

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        Follow(pointer);
    }

    public void OnPotentialDrag(PointerEvent pointer) => pointer.HasDragThreshold = false;

    public void OnDrag(PointerEvent pointer) => Follow(pointer);

    protected internal override void OnCreated()
    {
        base.OnCreated();
        Show();
    }

    private void Follow(PointerEvent pointer)
    {
        if (IsUsable && (Knob?.Parent ?? Filled?.Parent ?? Object) is { Rect: { } track } way)
        {
            var place = (pointer.On(way) - track.Min) / Vector2.Max(track.Size, Vector2.One);
            Part = IsUpright ? place.Y : place.X;
        }
    }

    private void Show()
    {
        if (Filled.IsAlive())
        {
            var rect = Filled.GetOrAddRect();
            rect.AnchorMax = IsUpright ? new Vector2(rect.AnchorMax.X, Part) : new Vector2(Part, rect.AnchorMax.Y);
        }

        if (Knob.IsAlive())
        {
            var rect = Knob.GetOrAddRect();
            rect.AnchorMin = IsUpright ? new Vector2(rect.AnchorMin.X, Part) : new Vector2(Part, rect.AnchorMin.Y);
            rect.AnchorMax = IsUpright ? new Vector2(rect.AnchorMax.X, Part) : new Vector2(Part, rect.AnchorMax.Y);
        }
    }
}
