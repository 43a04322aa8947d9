namespace Dusmere.Engine;

using SkiaSharp;

/// <summary>A rectangle that takes the pointer and draws nothing; a kind of it may take it only in places.</summary>
public class PointerArea : InterfaceVisual
{
    public sealed override void Draw(SKCanvas canvas, float groupAlpha)
    {
    }

    internal sealed override void Mark(ScreenMarks marks, in Lens lens)
    {
    }
}
