namespace Dusmere.Engine;

using System.Numerics;

/// <summary>
/// A sheet of interface before a camera, in units of which 1136 x 640 fill the window: 640 high in wider windows, 1136 wide in
/// narrower ones. A canvas inside another lies in the same sheet; it can have an order of its own.
/// </summary>
public sealed class Canvas : Component, IDrawingRoot, IInterfaceElement
{
    private (Camera? Camera, Matrix4x4 View, Vector2 Size, float Distance, float Lens) placed;
    private (Canvas Root, Canvas Owner) links;
    private int linksVersion = -1;
    private int sortingLayer;
    private bool hasOwnOrder;

    /// <summary>The camera that draws it; none means the last one that sees its layer.</summary>
    public Camera? Camera { get; set; }

    /// <summary>Distance from the camera.</summary>
    public float PlaneDistance { get; set; } = 10;

    /// <summary>Sorting layer by name.</summary>
    public string SortingLayer
    {
        get => SortingLayers.Current.NameOf(sortingLayer);
        set => sortingLayer = SortingLayers.Current[value];
    }

    public int Order { get; set; }

    /// <summary>Whether a canvas inside another uses its own sorting layer and order.</summary>
    public bool HasOwnOrder
    {
        get => hasOwnOrder;
        set
        {
            hasOwnOrder = value;
            Object?.Loop.NoteOrderChange();
        }
    }

    /// <summary>Whether the pointer reaches what lies on it.</summary>
    public bool TakesPointer { get; set; } = true;

    /// <summary>A size in units of its own instead of the usual one, such as the screen's pixels.</summary>
    public Vector2? Reference { get; set; }

    /// <summary>Stands in the world where it was put, instead of before the camera.</summary>
    public bool IsInWorld { get; set; }

    public int Layer => Object.Layer;

    int IDrawingRoot.SortingLayer => Links.Owner.sortingLayer;

    int IDrawingRoot.Order => Links.Owner.Order;

    Camera? IDrawingRoot.Camera => Root.Camera.OrNone();

    /// <summary>The outermost canvas around this one.</summary>
    public Canvas Root => Links.Root;

    /// <summary>The camera that this canvas is drawn by now, or none.</summary>
    public Camera? DrawnBy
    {
        get
        {
            if (Root.Camera.OrNone() is { } own)
            {
                return own;
            }

            var cameras = Renderer.Current.Cameras;
            for (int i = cameras.Count - 1; i >= 0; i--)
            {
                if (cameras[i].Target is null && cameras[i].Sees(Layer))
                {
                    return cameras[i];
                }
            }

            return null;
        }
    }

    /// <summary>
    /// The outermost canvas and the one whose order counts; asked for every visual, so looked up only when the tree has changed.
    /// </summary>
    private (Canvas Root, Canvas Owner) Links
    {
        get
        {
            if (linksVersion != Object.Loop.OrderVersion)
            {
                linksVersion = Object.Loop.OrderVersion;
                var above = Object.Parent?.GetAbove<Canvas>();
                links = above is null ? (this, this) : (above.Links.Root, hasOwnOrder ? this : above.Links.Owner);
            }

            return links;
        }
    }

    /// <summary>Brings the sheet in line with its camera and the window; done by itself before every frame is drawn.</summary>
    public void Place()
    {
        if (IsInWorld || Root != this || DrawnBy is not { } camera)
        {
            return;
        }

        var size = Reference ?? Screen.Current.CanvasSize;
        var wanted = (camera, camera.Object.World, size, PlaneDistance, camera.IsFlat ? -camera.FlatHeight : camera.FieldOfView);
        if (wanted != placed)
        {
            placed = wanted;
            var rect = Object.GetOrAddRect();
            rect.AnchorMin = rect.AnchorMax = rect.Pivot = new Vector2(0.5f);
            rect.SizeDelta = size;
            camera.PlaceCanvas(Object, PlaneDistance, size.Y);
        }
    }

    protected internal override void OnCreated() => Place();

    protected internal override void OnEnabled()
    {
        Object.Loop.NoteOrderChange();
        InterfaceLayout.Current.Add(this);
        Place();
    }

    protected internal override void OnDisabled()
    {
        Object.Loop.NoteOrderChange();
        InterfaceLayout.Current.Remove(this);
    }
}
