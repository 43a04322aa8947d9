namespace Dusmere.Engine;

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

    /// <summary>Draws with the alpha of all groups above already worked out.</summary>
    public abstract void Draw(SKCanvas canvas, float groupAlpha);

    protected internal override void OnEnabled() => Object.Loop.NoteOrderChange();

    protected internal override void OnDisabled() => Object.Loop.NoteOrderChange();
}
