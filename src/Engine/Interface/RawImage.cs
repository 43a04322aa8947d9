namespace Dusmere.Engine;

using SkiaSharp;

/// <summary>Shows what a camera draws into a picture, or a single image of its own such as a film's frame.</summary>
public class RawImage : InterfaceVisual
{
    public PictureTarget? Picture { get; set; }

    public SKImage? Frame { get; set; }

    public override void Draw(SKCanvas canvas, float groupAlpha)
    {
        var paint = Painter.Current.For(Color, groupAlpha, Material);
        if (Frame is not null)
        {
            canvas.DrawImage(Frame, Bounds, Painter.Smooth, paint);
        }
        else
        {
            Picture?.Draw(canvas, Bounds, paint);
        }
    }
}
