namespace Dusmere.Engine;

using System.Collections.Generic;
using SkiaSharp;

/// <summary>
/// Something that can be seen. Sorting layer, then order, then distance along the camera's view (far first), then place
/// in the tree decide what lies in front. It draws flat in its object's plane; the renderer has set the canvas
/// so that x points right and y points DOWN from the object's origin, in the object's own units.
/// </summary>
public abstract class Visual : Component
{
    private int sortingLayer;
    private int order;

    /// <summary>See <see cref="SortingLayers"/>; interface visuals take it from their canvas.</summary>
    public int SortingLayer
    {
        get => sortingLayer;
        set
        {
            if (sortingLayer != value)
            {
                sortingLayer = value;
                Object?.Loop.NoteOrderChange();
            }
        }
    }

    public int Order
    {
        get => order;
        set
        {
            if (order != value)
            {
                order = value;
                Object?.Loop.NoteOrderChange();
            }
        }
    }

    public Color Color { get; set; } = Color.White;

    public float Alpha
    {
        get => Color.A;
        set => Color = Color.WithAlpha(value);
    }

    /// <summary>How it is coloured and worked over; none draws it as it is. Shared: changes show in all its users.</summary>
    public Material? Material { get; set; }

    /// <summary>The material as a copy of this visual's own, made at the first call.</summary>
    public Material OwnMaterial =>
        Material is { } own && own.Owner == this ? own : Material = Material?.CopyFor(this) ?? new Material("") { Owner = this };

    /// <summary>
    /// Interface visuals answer true: they take sorting layer, order, distance and drawing layer from the nearest
    /// <see cref="IDrawingRoot"/> above and lie in the order of the tree. All others keep their own values, also in a canvas.
    /// </summary>
    public virtual bool FollowsCanvas => false;

    /// <summary>Whether the masks above cut it off.</summary>
    public virtual bool IsClipped => FollowsCanvas;

    /// <summary>
    /// What it covers in its own plane (y down); empty when it cannot say. Dissolving and masks of effects are limited to it.
    /// </summary>
    public virtual SKRect Bounds => SKRect.Empty;

    /// <summary>Set once its drawing has failed, so that the log names it only once.</summary>
    internal bool HasFailed { get; set; }

    /// <summary>What <see cref="ScreenMarks"/> remembers of its pieces.</summary>
    internal List<ScreenMarks.Anchor>? Anchors { get; set; }

    /// <summary>Draws with the alpha of all groups above already worked out.</summary>
    public abstract void Draw(SKCanvas canvas, float groupAlpha);

    /// <summary>Names the sprites that it draws, if it is of such a kind, and whether each throws a soft shadow.</summary>
    internal virtual void NameSprites(List<(Sprite? Sprite, bool HasShadow)> into)
    {
    }

    /// <summary>For visuals made of points in space rather than of a flat piece.</summary>
    internal virtual void DrawThrough(SKCanvas canvas, in Lens lens, in SKMatrix place, float groupAlpha)
    {
        canvas.SetMatrix(place);
        if (Material is { Scale: not 1 } material)
        {
            canvas.Scale(material.Scale);
        }

        Draw(canvas, groupAlpha);
    }

    /// <summary>
    /// Tells where it draws, and what decides its look there besides its place, colour and material. A kind of visual that
    /// doesn't is drawn anew in every frame.
    /// </summary>
    internal virtual void Mark(ScreenMarks marks, in Lens lens)
    {
        if (Bounds is { IsEmpty: false } bounds)
        {
            marks.Add(bounds, marks.Moving);
        }
        else
        {
            marks.AddEverywhere(marks.Moving);
        }
    }

    protected internal override void OnEnabled() => Object.Loop.NoteOrderChange();

    protected internal override void OnDisabled() => Object.Loop.NoteOrderChange();
}
