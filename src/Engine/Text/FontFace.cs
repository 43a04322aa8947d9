namespace Dusmere.Engine;

using System.Collections.Generic;
using SkiaSharp;

/// <summary>A typeface with the measures of the characters used so far.</summary>
public sealed class FontFace(SKTypeface typeface)
{
    private const float MeasuredAt = 100;

    private readonly Dictionary<int, (ushort Glyph, float Advance)> characters = [];
    private readonly Dictionary<float, SKFont> sizes = [];

    internal SKTypeface Typeface { get; } = typeface;

    /// <summary>Width of a character as a part of the font size; 0 when the face lacks it.</summary>
    public float AdvanceOf(int character) => Measure(character).Advance;

    internal (ushort Glyph, float Advance) Measure(int character)
    {
        if (!characters.TryGetValue(character, out (ushort, float) measure))
        {
            ushort glyph = At(MeasuredAt).GetGlyph(character);
            measure = (glyph, glyph == 0 ? 0 : At(MeasuredAt).GetGlyphWidths([glyph])[0] / MeasuredAt);
            characters[character] = measure;
        }

        return measure;
    }

    internal SKFont At(float size)
    {
        if (!sizes.TryGetValue(size, out var font))
        {
            font = new SKFont(Typeface, size) { Subpixel = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias };
            sizes[size] = font;
        }

        return font;
    }
}
