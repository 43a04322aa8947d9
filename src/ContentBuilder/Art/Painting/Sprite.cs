namespace Dusmere.ContentBuilder.Art;

using SkiaSharp;

/// <summary>A finished picture on its way into its set.</summary>
/// <param name="Suffix">What follows the name of the authored picture: nothing, or "@rim" for its silhouette.</param>
/// <param name="Data">The picture as <see cref="Pixels"/> keeps it.</param>
internal sealed record Sprite(string Suffix, SKSizeI Size, float Width, float Height, SpriteSettings Settings, byte[] Data)
{
    /// <summary>From so many pixels on a picture that is kept apart has a small edition.</summary>
    private const int Large = 120_000;

    public string Name { get; init; } = "";

    public int X { get; set; }

    public int Y { get; set; }

    /// <summary>The same with one pixel a unit, for a small window without a graphics card; mostly empty.</summary>
    public byte[] Small { get; init; } = [];

    public static Sprite Of(string suffix, SKImage image, SKSize units, SpriteSettings settings) =>
        new(suffix, image.Info.Size, units.Width, units.Height, settings, settings.Apart ? Pixels.ToWebp(image) : Pixels.Squeeze(image))
        {
            Small = settings.Apart && settings.Scale > 1 && image.Width * image.Height >= Large ? Pixels.ToSmallerWebp(image, units) : [],
        };

    public SKImage Unpack() => Settings.Apart ? SKImage.FromEncodedData(Data) : Pixels.Expand(Data, Size);
}
