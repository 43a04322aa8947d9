/*
 * Holds colours as floats for blending and reads them from text. Parsing tries the names first,
 * then hex digits; the result goes to Skia as floats through the implicit conversion, or as bytes
 * through ToPixel. Parts are not clamped before ToPixel, so a Lerp with t beyond 0 to 1 can leave
 * the range.
 */
namespace Dusmere.Engine;

using System;
using System.Globalization;
using SkiaSharp;

/// <summary>A colour with parts from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    /// <summary>
    /// White without alpha, so that a Lerp from here to White changes the alpha alone.
    /// </summary>
    public static readonly Color Clear = new(1, 1, 1, 0);

    public static implicit operator SKColorF(Color color) => new(color.R, color.G, color.B, color.A);

    /// <summary>Reads "#RRGGBB", "#RRGGBBAA", the same without the hash, or a common colour's name.</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Color color)
    {
        text = text.Trim().TrimStart('#');
        if (Named(text) is { } named)
        {
            color = named;
            return true;
        }

        // A failed parse hands out White along with false.
        color = White;
        if (text.Length is not (6 or 8)
            || !uint.TryParse(text, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out uint value))
        {
            return false;
        }

        if (text.Length == 6)
        {
            // Six digits get full alpha: FF8000 becomes FF8000FF, read as 1, 0.502, 0 and 1.
            value = (value << 8) | 0xFF;
        }

        color = new Color((value >> 24) / 255f, ((value >> 16) & 255) / 255f, ((value >> 8) & 255) / 255f, (value & 255) / 255f);
        return true;
    }

    public static Color Parse(string text) =>
        TryParse(text, out var color) ? color : throw new FormatException($"\"{text}\" is no colour.");

    public static Color Lerp(Color from, Color to, float t) => new(
        float.Lerp(from.R, to.R, t), float.Lerp(from.G, to.G, t), float.Lerp(from.B, to.B, t), float.Lerp(from.A, to.A, t));

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public Color WithAlpha(float alpha) => this with { A = alpha };

    public SKColor ToPixel() => new(Byte(R), Byte(G), Byte(B), Byte(A));

    private static Color? Named(ReadOnlySpan<char> name) => name switch
    {
        "white" => White,
        "black" => Black,
        "red" => new Color(1, 0, 0),
        "green" => new Color(0, 0.5f, 0),
        "lime" => new Color(0, 1, 0),
        "blue" => new Color(0, 0, 1),
        "yellow" => new Color(1, 1, 0),
        "orange" => new Color(1, 0.65f, 0),
        "purple" => new Color(0.5f, 0, 0.5f),
        "grey" or "gray" => new Color(0.5f, 0.5f, 0.5f),
        _ => null,
    };

    /// <summary>
    /// The cast cuts off, so the added half rounds to the nearest: 0.5 gives 128. For 1 the sum is
    /// 255.5, which the clamp holds at 255.
    /// </summary>
    private static byte Byte(float part) => (byte)Math.Clamp((part * 255) + 0.5f, 0, 255);
}
