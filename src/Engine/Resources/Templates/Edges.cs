/*
 * Holds four distances and reads them from a template's text. Parse lets ReadNumbers fill a row of
 * four places, then picks the meaning by how many were found: "20 12" gives 20 left and right, 12
 * top and bottom.
 */
namespace Dusmere.Engine;

using System;
using System.Globalization;

/// <summary>Distances from the four sides of a rectangle.</summary>
public readonly record struct Edges(float Left, float Top, float Right, float Bottom)
{
    public Edges(float all)
        : this(all, all, all, all)
    {
    }

    /// <summary>Reads "12" (all sides), "20 12" (left and right, top and bottom) or "left top right bottom".</summary>
    public static Edges Parse(string text)
    {
        Span<float> parts = stackalloc float[4];
        return ReadNumbers(text, parts) switch
        {
            1 => new Edges(parts[0]),
            2 => new Edges(parts[0], parts[1], parts[0], parts[1]),
            4 => new Edges(parts[0], parts[1], parts[2], parts[3]),
            _ => throw new FormatException($"\"{text}\" must be one, two or four numbers."),
        };
    }

    internal static int ReadNumbers(string text, Span<float> into)
    {
        int count = 0;
        foreach (var part in text.AsSpan().SplitAny(' ', ','))
        {
            var number = text.AsSpan()[part];
            // "20, 12" splits into "20", an empty piece and "12"; the empty one doesn't count.
            if (number.IsEmpty)
            {
                continue;
            }

            // The test for a full row must come first: it keeps a fifth number from being written
            // past the end.
            if (count == into.Length || !float.TryParse(number, NumberStyles.Float, CultureInfo.InvariantCulture, out into[count++]))
            {
                throw new FormatException($"\"{text}\" is no row of numbers.");
            }
        }

        return count;
    }
}
