namespace Dusmere.Engine;

using SkiaSharp;

/// <summary>A band along points in space. It is drawn through the camera's lens: the points need not lie in one plane.</summary>
public abstract class RibbonVisual : Visual
{
    private readonly Ribbon ribbon = new();

    public sealed override void Draw(SKCanvas canvas, float groupAlpha)
    {
    }

    internal sealed override void DrawThrough(SKCanvas canvas, in Lens lens, in SKMatrix place, float groupAlpha)
    {
        ribbon.Clear();
        Lay(ribbon, lens, groupAlpha);
        ribbon.Draw(canvas);
    }

    internal sealed override void Mark(ScreenMarks marks, in Lens lens)
    {
        ribbon.Clear();
        Lay(ribbon, lens, 1);
        ribbon.Mark(marks);
    }

    /// <summary>Adds its points as the lens sees them.</summary>
    private protected abstract void Lay(Ribbon ribbon, in Lens lens, float groupAlpha);
}
