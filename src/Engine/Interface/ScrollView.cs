namespace Dusmere.Engine;

using System;
using System.Numerics;

/// <summary>
/// A window onto a larger sheet that is dragged about. Children that take drags themselves hand them on by calling the
/// handlers here with the same event.
/// </summary>
public class ScrollView : Component, IInterfaceElement, IPotentialDrag, IBeginDrag, IDrag, IEndDrag, IPointerWheel, IFrameHook
{
    private const float SpringTime = 0.1f;
    private const float SlowDown = 0.135f;
    private const float WheelStep = 60;
    private Vector2 speed;
    private Vector2 dragStart;
    private Vector2 contentStart;
    private Vector2 shown;
    private bool isDragged;

    /// <summary>The sheet that moves.</summary>
    public SceneObject? Content { get; set; }

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    public ScrollMovement Movement { get; set; } = ScrollMovement.Elastic;

    /// <summary>Whether the sheet runs on after it was let go.</summary>
    public bool RunsOn { get; set; } = true;

    /// <summary>Shows and sets the place across, or none.</summary>
    public Slider? HorizontalBar { get; set; }

    /// <summary>Shows and sets the place down, 1 at the top; or none.</summary>
    public Slider? VerticalBar { get; set; }

    /// <summary>Told the normalised place when it changes.</summary>
    public EventList<Vector2> Changed { get; } = new();

    /// <summary>Place of the sheet as parts of its free way: 0 left to 1 right, 0 bottom to 1 top.</summary>
    [NotAuthored]
    public Vector2 Normalized
    {
        get => new(HorizontalPart, VerticalPart);
        set
        {
            HorizontalPart = value.X;
            VerticalPart = value.Y;
        }
    }

    [NotAuthored]
    public float HorizontalPart
    {
        get => Measure(out var low, out var free) && free.X > 0.01f ? Math.Clamp(-low.X / free.X, 0, 1) : 0;
        set
        {
            if (Measure(out var low, out var free) && free.X > 0)
            {
                Shift(new Vector2((-value * free.X) - low.X, 0));
            }
        }
    }

    [NotAuthored]
    public float VerticalPart
    {
        get => Measure(out var low, out var free) && free.Y > 0.01f ? Math.Clamp(-low.Y / free.Y, 0, 1) : 1;
        set
        {
            if (Measure(out var low, out var free) && free.Y > 0)
            {
                Shift(new Vector2(0, (-value * free.Y) - low.Y));
            }
        }
    }

    /// <summary>Stops a sheet that runs on.</summary>
    public void Halt() => speed = Vector2.Zero;

    /// <summary>Moves the sheet so that one of its children comes into view, in the middle where there is room.</summary>
    public void Focus(SceneObject child)
    {
        InterfaceLayout.Current.Settle();
        if (Content.IsAlive() && child.Rect is { } rect && Object.Rect is { } window)
        {
            var middle = (rect.Min + rect.Max) / 2;
            var there = Object.ToLocal(child.ToWorld(new Vector3(middle, 0)));
            Shift(((window.Min + window.Max) / 2) - new Vector2(there.X, there.Y));
            Halt();
            Shift(Overshoot());
        }
    }

    public virtual void OnPotentialDrag(PointerEvent pointer) => Halt();

    public virtual void OnBeginDrag(PointerEvent pointer)
    {
        if (IsOn && Content.IsAlive())
        {
            isDragged = true;
            dragStart = pointer.On(Object);
            contentStart = Content.GetOrAddRect().AnchoredPosition;
        }
    }

    public virtual void OnDrag(PointerEvent pointer)
    {
        if (!isDragged || !Content.IsAlive())
        {
            return;
        }

        var way = pointer.On(Object) - dragStart;
        var rect = Content.GetOrAddRect();
        Shift(contentStart + way - rect.AnchoredPosition);
        var over = Overshoot();
        if (Movement == ScrollMovement.Clamped)
        {
            Shift(over);
        }
        else if (Movement == ScrollMovement.Elastic && Object.Rect is { } window)
        {
            Shift(over - new Vector2(Rubber(over.X, window.Width), Rubber(over.Y, window.Height)));
        }
    }

    public virtual void OnEndDrag(PointerEvent pointer) => isDragged = false;

    public virtual void OnPointerWheel(PointerEvent pointer)
    {
        float way = pointer.Wheel * WheelStep;
        Halt();
        Shift(Vertical ? new Vector2(0, -way) : new Vector2(way, 0));
        if (Movement != ScrollMovement.Unrestricted)
        {
            Shift(Overshoot());
        }
    }

    public void OnFrame()
    {
        if (!Content.IsAlive())
        {
            return;
        }

        float time = Object.Loop.Clock.UnscaledDelta;
        var place = Content.GetOrAddRect().AnchoredPosition;
        if (isDragged)
        {
            speed = time > 0 ? Vector2.Lerp(speed, (place - shown) / time, Math.Min(1, time * 10)) : speed;
        }
        else
        {
            Glide(time);
        }

        var now = Content.GetOrAddRect().AnchoredPosition;
        if (now != shown)
        {
            shown = now;
            Tell();
        }

        // A bar beside a sheet that fits would promise more than there is.
        VerticalBar.OrNone()?.Object.SetActive(Measure(out _, out var free) && free.Y > 1);
        HorizontalBar.OrNone()?.Object.SetActive(Measure(out _, out var across) && across.X > 1);
    }

    protected internal override void OnCreated()
    {
        HorizontalBar?.Changed.Add(value => FollowBar(value, Horizontal, isVertical: false));
        VerticalBar?.Changed.Add(value => FollowBar(value, Vertical, isVertical: true));
    }

    protected internal override void OnStarted() => Tell();

    protected internal override void OnDisabled()
    {
        isDragged = false;
        Halt();
    }

    private static float Rubber(float over, float length) =>
        length <= 0 ? 0 : (1 - (1 / ((MathF.Abs(over) * 0.55f / length) + 1))) * length * MathF.Sign(over);

    private void FollowBar(float value, bool isFree, bool isVertical)
    {
        float now = isVertical ? VerticalPart : HorizontalPart;
        if (isFree && MathF.Abs(now - value) > 0.0005f)
        {
            Halt();
            if (isVertical)
            {
                VerticalPart = value;
            }
            else
            {
                HorizontalPart = value;
            }
        }
    }

    private void Glide(float time)
    {
        var over = Movement == ScrollMovement.Unrestricted ? Vector2.Zero : Overshoot();
        if (over != Vector2.Zero)
        {
            speed = Vector2.Zero;
            Shift(over.Length() < 0.5f ? over : over * (1 - MathF.Exp(-time / SpringTime)));
        }
        else if (speed != Vector2.Zero)
        {
            speed = RunsOn && speed.Length() > 5 ? speed * MathF.Pow(SlowDown, time) : Vector2.Zero;
            Shift(speed * time);
            if (Movement == ScrollMovement.Clamped)
            {
                Shift(Overshoot());
            }
        }
    }

    private void Shift(Vector2 way)
    {
        if (Content.IsAlive())
        {
            Content.GetOrAddRect().AnchoredPosition += new Vector2(Horizontal ? way.X : 0, Vertical ? way.Y : 0);
        }
    }

    private void Tell()
    {
        var part = Normalized;
        if (HorizontalBar.IsAlive())
        {
            HorizontalBar.Value = part.X;
        }

        if (VerticalBar.IsAlive())
        {
            VerticalBar.Value = part.Y;
        }

        Changed.Invoke(part);
    }

    /// <summary>The way back to where the sheet covers the window; a smaller sheet stays at the upper left.</summary>
    private Vector2 Overshoot()
    {
        if (!Measure(out var low, out var free))
        {
            return Vector2.Zero;
        }

        float x = free.X <= 0 ? -low.X : low.X > 0 ? -low.X : low.X < -free.X ? -free.X - low.X : 0;
        float y = free.Y <= 0 ? -free.Y - low.Y : low.Y > 0 ? -low.Y : low.Y < -free.Y ? -free.Y - low.Y : 0;
        return new Vector2(Horizontal ? x : 0, Vertical ? y : 0);
    }

    /// <summary>The sheet's lower left corner seen from the window's, and how much larger the sheet is.</summary>
    private bool Measure(out Vector2 low, out Vector2 free)
    {
        low = free = default;
        if (!Content.IsAlive() || Object.Rect is not { } window || Content.Rect is not { } sheet)
        {
            return false;
        }

        var place = Content.LocalPosition;
        Vector2 scale = new(Content.LocalScale.X, Content.LocalScale.Y);
        var corner = new Vector2(place.X, place.Y) + (sheet.Min * scale);
        if (Content.Parent is { } above && above != Object)
        {
            var inside = Object.ToLocal(above.ToWorld(new Vector3(corner, 0)));
            corner = new Vector2(inside.X, inside.Y);
        }

        low = corner - window.Min;
        free = (sheet.Size * scale) - window.Size;
        return true;
    }
}

public enum ScrollMovement
{
    /// <summary>Gives way past its ends and springs back.</summary>
    Elastic,
    Clamped,
    Unrestricted,
}
