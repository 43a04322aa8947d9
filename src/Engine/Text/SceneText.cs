namespace Dusmere.Engine;

using SkiaSharp;

/// <summary>A text that stands in the scene: 100 units of its box are one unit of space. The box is centred on the object.</summary>
public class SceneText : Visual
{
    public const float UnitsPerSpace = 100;

    public TextLayout Layout { get; } = new() { Alignment = TextAlignment.Center, Anchor = TextAnchor.Middle };

    public string Text { get => Layout.Text; set => Layout.Text = value; }

    public override SKRect Bounds => SKRect.Create(
        -Layout.Width / 2 / UnitsPerSpace, -Layout.Height / 2 / UnitsPerSpace, Layout.Width / UnitsPerSpace, Layout.Height / UnitsPerSpace);

    public sealed override void Draw(SKCanvas canvas, float groupAlpha)
    {
        canvas.Scale(1 / UnitsPerSpace);
        Layout.Draw(canvas, -Layout.Width / 2, -Layout.Height / 2, Color, groupAlpha, Material);
    }

    internal override void Mark(ScreenMarks marks, in Lens lens) =>
        Layout.Mark(marks, SKMatrix.CreateScaleTranslation(1 / UnitsPerSpace, 1 / UnitsPerSpace, Bounds.Left, Bounds.Top));
}
