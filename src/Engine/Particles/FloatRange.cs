/*
 * Holds two ends of a range and reads them from text; At turns a fraction into a value between
 * them, and only parsing checks that Min is not above Max.
 */
namespace Dusmere.Engine;

using System;
using System.Diagnostics.CodeAnalysis;
using System.Globalization;

/// <summary>Two numbers between which one is drawn; in text "0.5..1" or a single number.</summary>
public readonly record struct FloatRange(float Min, float Max) : IParsable<FloatRange>
{
    public static implicit operator FloatRange(float value) => new(value, value);

    public static FloatRange Parse(string s, IFormatProvider? provider) =>
        TryParse(s, provider, out var range) ? range : throw new FormatException($"\"{s}\" is no range from low to high, like 0.5..1.");

    public static bool TryParse([NotNullWhen(true)] string? s, IFormatProvider? provider, out FloatRange result)
    {
        result = default;
        // "0.5..1" splits into "0.5" and "1"; without dots the whole text serves as both ends, so
        // "2" gives 2..2. Null fails as unreadable number text.
        int dots = s?.IndexOf("..", StringComparison.Ordinal) ?? -1;
        var low = dots < 0 ? s : s.AsSpan(0, dots);
        var high = dots < 0 ? s : s.AsSpan(dots + 2);
        if (!float.TryParse(low, CultureInfo.InvariantCulture, out float min)
            || !float.TryParse(high, CultureInfo.InvariantCulture, out float max)
            || min > max)
        {
            return false;
        }

        result = new FloatRange(min, max);
        return true;
    }

    /// <summary>
    /// Not clamped: 0 gives Min, 1 gives Max, and 0.5..1 at 0.5 gives 0.75.
    /// </summary>
    public float At(float part) => Min + ((Max - Min) * part);

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Min}..{Max}");
}
