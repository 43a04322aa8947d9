/*
 * Draws the picture anew at each size that the target system wants, packs every drawing as PNG and
 * lays the results behind the headers of an icon container. Write chooses the container by the
 * file's extension. Both writers draw all their images before the first byte goes out, because the
 * headers hold lengths and places that are known only after packing.
 */
namespace Dusmere.ContentBuilder.Art;

using System;
using System.Buffers.Binary;
using System.IO;
using System.Linq;
using System.Text;
using SkiaSharp;

/// <summary>A picture as the icon of a program: the same drawing in several sizes, for Windows (.ico) or macOS (.icns).</summary>
internal static class IconFile
{
    private static readonly int[] WindowsSizes = [16, 24, 32, 48, 64, 128, 256];
    private static readonly (int Size, string Name)[] MacSizes = [(16, "icp4"), (32, "icp5"), (64, "icp6"), (128, "ic07"), (256, "ic08")];

    public static void Write(SKImage picture, string file)
    {
        using var output = new BinaryWriter(File.Create(file));
        // Only ".icns" in lower case gives the macOS form; any other extension gives the Windows
        // one.
        if (Path.GetExtension(file) == ".icns")
        {
            WriteMac(picture, output);
        }
        else
        {
            WriteWindows(picture, output);
        }
    }

    private static void WriteWindows(SKImage picture, BinaryWriter output)
    {
        const int Head = 6;
        const int Entry = 16;
        byte[][] images = [.. WindowsSizes.Select(size => Draw(picture, size))];
        output.Write([0, 0, 1, 0, (byte)images.Length, 0]);
        // Images start behind the header and all entries: with seven sizes the first lies at 6 +
        // 16 * 7 = 118.
        int place = Head + (Entry * images.Length);
        foreach (var (size, image) in WindowsSizes.Zip(images))
        {
            // A side of 256 is written as 0; then one plane of 32 bits.
            output.Write([(byte)size, (byte)size, 0, 0, 1, 0, 32, 0]);
            output.Write(image.Length);
            output.Write(place);
            place += image.Length;
        }

        // The order must be that of the entries, whose places were summed up in it.
        Array.ForEach(images, output.Write);
    }

    private static void WriteMac(SKImage picture, BinaryWriter output)
    {
        const int Head = 8;
        var images = MacSizes.Select(size => (size.Name, Image: Draw(picture, size.Size))).ToArray();
        // The total counts its own 8 bytes and 8 more for each image's name and length.
        Write("icns", Head + images.Sum(image => Head + image.Image.Length));
        foreach (var (name, image) in images)
        {
            Write(name, Head + image.Length);
            output.Write(image);
        }

        void Write(string name, int length)
        {
            output.Write(Encoding.ASCII.GetBytes(name));
            // This format wants the high byte first, while BinaryWriter puts the low byte first.
            output.Write(BinaryPrimitives.ReverseEndianness(length));
        }
    }

    /// <summary>
    /// The whole picture is stretched to a square, so one that isn't square comes out distorted.
    /// </summary>
    private static byte[] Draw(SKImage picture, int size)
    {
        using var surface = SKSurface.Create(new SKImageInfo(size, size));
        surface.Canvas.DrawImage(picture, SKRect.Create(size, size), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }
}
