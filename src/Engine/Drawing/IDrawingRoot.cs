namespace Dusmere.Engine;

/// <summary>
/// A canvas: gives all interface visuals below its object one common place in the drawing order. The nearest root above a
/// visual counts, so a nested canvas lifts its part out of the outer one. The renderer reads the values every frame;
/// when a root is added, removed, switched on or off it calls <see cref="GameLoop.NoteOrderChange"/>.
/// <para>
/// A canvas stands in the world like everything else: it places its own object in front of its camera (see
/// <see cref="Camera.PlaceCanvas"/>), so that one interface unit there fills the right number of pixels. Interface objects,
/// particles and figures in it then need no drawing path of their own, and all conversions of the cameras hold for them.
/// </para>
/// </summary>
public interface IDrawingRoot
{
    int SortingLayer { get; }

    int Order { get; }

    /// <summary>Drawing layer of all interface visuals below, 0 to 31.</summary>
    int Layer { get; }

    /// <summary>The one camera that draws it when its mask holds the layer; with none, every such camera does.</summary>
    Camera? Camera { get; }
}
