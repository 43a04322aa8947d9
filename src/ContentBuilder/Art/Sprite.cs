namespace Dusmere.ContentBuilder.Art;

using SkiaSharp;

/// <summary>A finished picture on its way into the atlas.</summary>
internal sealed record Sprite(string Name, SKImage Image, float Width, float Height, SpriteSettings Settings)
{
    public int X { get; set; }

    public int Y { get; set; }
}
