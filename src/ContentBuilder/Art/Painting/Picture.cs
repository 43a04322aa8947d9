namespace Dusmere.ContentBuilder.Art;

using System.Collections.Generic;
using System.IO;
using SkiaSharp;
using Svg.Skia;

/// <summary>An authored picture as a plain SVG, ready to be painted.</summary>
internal sealed record Picture(string File, string Name, string Svg, SpriteSettings Settings)
{
    /// <summary>Changes with the code in this folder and with the libraries that it paints with.</summary>
    public static string Code { get; } =
        $"{Fingerprint.OfCode("Painting")}{typeof(SKImage).Module.ModuleVersionId}{typeof(SKSvg).Module.ModuleVersionId}";

    /// <summary>Follows from all that decides the pixels. Names and borders stand only in the index.</summary>
    public string Key { get; } = SharedStore.KeyOf(Code, Svg, (Settings with { Also = [], Border = [], Twin = null }).ToString());

    /// <summary>Its sprites as the store keeps them.</summary>
    public byte[] Paint()
    {
        using var bytes = new MemoryStream();
        using var writer = new BinaryWriter(bytes);
        foreach (var sprite in PictureFinisher.Finish(File, Svg, Settings))
        {
            writer.Write(sprite.Suffix);
            foreach (int number in new[] { sprite.Size.Width, sprite.Size.Height, sprite.Data.Length, sprite.Small.Length })
            {
                writer.Write(number);
            }

            foreach (float number in new[] { sprite.Width, sprite.Height, sprite.Settings.PivotX, sprite.Settings.PivotY })
            {
                writer.Write(number);
            }

            writer.Write(sprite.Data);
            writer.Write(sprite.Small);
        }

        return bytes.ToArray();
    }

    public IEnumerable<Sprite> Sprites(SharedStore store)
    {
        using var reader = new BinaryReader(new MemoryStream(store.Read(Key)));
        while (reader.BaseStream.Position < reader.BaseStream.Length)
        {
            string suffix = reader.ReadString();
            var (size, length, smallLength) = (new SKSizeI(reader.ReadInt32(), reader.ReadInt32()), reader.ReadInt32(), reader.ReadInt32());
            var (width, height) = (reader.ReadSingle(), reader.ReadSingle());
            var settings = Settings with { PivotX = reader.ReadSingle(), PivotY = reader.ReadSingle() };
            yield return new Sprite(suffix, size, width, height, settings, reader.ReadBytes(length))
            {
                Name = Name + suffix,
                Small = reader.ReadBytes(smallLength),
            };
        }
    }
}
