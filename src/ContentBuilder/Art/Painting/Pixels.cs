/*
 * Packs images either as lossy WebP or as deflated raw pixels, which Expand turns back without
 * loss. Squeezed bytes carry neither size nor colour type: the caller must hand Expand the size of
 * the squeezed image, and that image must have had the layout of Info. Packing reads the image's
 * own memory through Of.
 */
namespace Dusmere.ContentBuilder.Art;

using System;
using System.IO;
using System.IO.Compression;
using SkiaSharp;

/// <summary>Pictures as bytes: as the game reads them, or without loss while they are still to go into an atlas.</summary>
internal static class Pixels
{
    public static SKImageInfo Info(SKSizeI size) => new(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul);

    public static byte[] ToWebp(SKImage image, int quality = 90)
    {
        using var pixels = Of(image);
        using var data = pixels.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, quality))
            ?? throw new InvalidOperationException("a picture cannot be written as WebP");
        return data.ToArray();
    }

    public static byte[] ToSmallerWebp(SKImage image, SKSize size)
    {
        using var smaller = SKImage.Create(Info(new SKSizeI((int)MathF.Round(size.Width), (int)MathF.Round(size.Height))));
        using var pixels = Of(smaller);
        // This writes into the memory of the still empty image, so it must come before the
        // packing.
        image.ScalePixels(pixels, new SKSamplingOptions(SKFilterMode.Linear));

        // Here every pixel is seen as it is.
        return ToWebp(smaller, quality: 96);
    }

    public static byte[] Squeeze(SKImage image)
    {
        using var pixels = Of(image);
        using var bytes = new MemoryStream();
        // The squeezer must be closed before the bytes are taken, or the end of the stream would
        // be missing.
        using (var squeezer = new DeflateStream(bytes, CompressionLevel.Fastest))
        {
            squeezer.Write(pixels.GetPixelSpan());
        }

        return bytes.ToArray();
    }

    public static SKImage Expand(byte[] squeezed, SKSizeI size)
    {
        byte[] pixels = new byte[Info(size).BytesSize];
        using var expander = new DeflateStream(new MemoryStream(squeezed), CompressionMode.Decompress);
        // Throws if the data ends before width * height * 4 bytes are filled.
        expander.ReadExactly(pixels);
        return SKImage.FromPixelCopy(Info(size), pixels);
    }

    /// <summary>
    /// The pixmap only points into the image, which must live as long as it is used.
    /// </summary>
    private static SKPixmap Of(SKImage image) => image.PeekPixels() ?? throw new InvalidOperationException("a raster image has pixels");
}
