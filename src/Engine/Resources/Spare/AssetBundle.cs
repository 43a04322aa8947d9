/*
 * Keeps an archive in memory as a table from entry name to bytes, and makes sprites and strings
 * from it on request. Read fills the table from zip bytes, the two Add methods encode new entries
 * into it, and Write packs it again. The ending put behind a name tells the kind, so a picture and
 * a text may share one name; LoadAsset tries the picture first. A decoded sprite stays in a second
 * table, so asking again gives the same object until Unload empties both.
 */
namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.IO;
using System.IO.Compression;
using System.Text;
using SkiaSharp;

/// <summary>Named pictures and texts in one file, a zip archive. Names don't regard case.</summary>
public sealed class AssetBundle
{
    private const string PictureEnding = ".sprite";
    private const string TextEnding = ".txt";

    private readonly Dictionary<string, byte[]> entries = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<string, Sprite> taken = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>None when the bytes are no bundle.</summary>
    public static AssetBundle? Read(byte[] file)
    {
        try
        {
            var bundle = new AssetBundle();
            using var archive = new ZipArchive(new MemoryStream(file));
            foreach (var entry in archive.Entries)
            {
                using var packed = entry.Open();
                using var bytes = new MemoryStream();
                packed.CopyTo(bytes);
                // The full name includes folders inside the archive. Of two entries whose names
                // differ in case alone, the later one replaces the earlier.
                bundle.entries[entry.FullName] = bytes.ToArray();
            }

            return bundle;
        }
        catch (InvalidDataException)
        {
            // Bytes that are no zip archive, or a damaged one, end here; other kinds of failure
            // reach the caller.
            return null;
        }
    }

    /// <summary>The same content always gives the same bytes.</summary>
    public byte[] Write()
    {
        using var file = new MemoryStream();
        // The archive writes its directory when it is disposed, so this block must close before
        // the bytes are taken. ToArray still works on the stream that the archive closed.
        using (var archive = new ZipArchive(file, ZipArchiveMode.Create))
        {
            foreach ((string name, byte[] bytes) in entries)
            {
                var entry = archive.CreateEntry(name);
                // A new entry would otherwise carry the current time, and equal content would give
                // different bytes.
                entry.LastWriteTime = new DateTime(2000, 1, 1);
                using var packed = entry.Open();
                packed.Write(bytes);
            }
        }

        return file.ToArray();
    }

    public void Add(string name, string text) => entries[name + TextEnding] = Encoding.UTF8.GetBytes(text);

    /// <summary>A picture is kept as its size, origin and borders, and then its pixels.</summary>
    public void Add(string name, Sprite sprite)
    {
        using var bytes = new MemoryStream();
        using var writer = new BinaryWriter(bytes);
        (float left, float bottom, float right, float top) = sprite.Border;
        // LoadSprite reads these numbers by place, so the order must match there: size at 0 and 1,
        // pivot at 2 and 3, borders from 4 to 7.
        Array.ForEach([sprite.Width, sprite.Height, sprite.PivotX, sprite.PivotY, left, bottom, right, top], writer.Write);
        using var sheet = SKBitmap.FromImage(sprite.Image);
        using var part = new SKBitmap();
        // Cuts the sprite's own rectangle out of its image, which may hold more; that is why a
        // loaded sprite covers its whole picture.
        sheet.ExtractSubset(part, SKRectI.Round(sprite.Source));
        part.Encode(bytes, SKEncodedImageFormat.Png, 100);
        entries[name + PictureEnding] = bytes.ToArray();
    }

    /// <summary>A <see cref="Sprite"/> or a string; an asset of another kind counts as none.</summary>
    public T? LoadAsset<T>(string name) where T : class => LoadSprite(name) as T
        ?? (entries.TryGetValue(name + TextEnding, out byte[]? text) ? Encoding.UTF8.GetString(text) : null) as T;

    /// <summary>Nothing more can be taken from it. Pictures that were taken stay, or are no longer drawn.</summary>
    public void Unload(bool withTakenObjects)
    {
        if (withTakenObjects)
        {
            foreach (var sprite in taken.Values)
            {
                sprite.Destroy();
            }
        }

        taken.Clear();
        entries.Clear();
    }

    private Sprite? LoadSprite(string name)
    {
        // On the way out, known is the sprite taken earlier, or null when there is no such entry.
        if (taken.TryGetValue(name, out var known) || !entries.TryGetValue(name + PictureEnding, out byte[]? bytes))
        {
            return known;
        }

        // Eight numbers of four bytes make 32; the encoded picture starts at byte 32. An entry
        // with nothing behind them, or with a picture that can't be decoded, gives null and is not
        // remembered.
        const int Head = 8 * sizeof(float);
        return bytes.Length > Head && SKImage.FromEncodedData(bytes.AsSpan(Head)) is { } image
            ? taken[name] = new Sprite(name, image, SKRect.Create(image.Width, image.Height), Number(0), Number(1))
            {
                PivotX = Number(2),
                PivotY = Number(3),
                Border = (Number(4), Number(5), Number(6), Number(7)),
            }
            : null;

        // Counts in numbers, not bytes: Number(2) starts at byte 8.
        float Number(int place) => BitConverter.ToSingle(bytes, place * sizeof(float));
    }
}
