namespace Dusmere.Game;

using System;
using System.Text.RegularExpressions;

public static partial class StringExtend
{
    /// <summary>Whether a parameter is written as a whole number.</summary>
    public static bool IsInt(this string str) => HasNumberParts(str) && IntShape().IsMatch(str);

    /// <summary>Whether a parameter is written as a decimal number; ask <see cref="IsInt"/> first.</summary>
    public static bool IsFloat(this string str) => HasNumberParts(str) && FloatShape().IsMatch(str);

    /// <summary>Whether one of the two texts ends with the other.</summary>
    public static bool EndsWithFast(this string a, string value)
    {
        int shorter = Math.Min(a.Length, value.Length);
        return a.AsSpan(a.Length - shorter).SequenceEqual(value.AsSpan(value.Length - shorter));
    }

    /// <summary>Whether one of the two texts begins with the other.</summary>
    public static bool StartsWithFast(this string a, string value)
    {
        int shorter = Math.Min(a.Length, value.Length);
        return a.AsSpan(0, shorter).SequenceEqual(value.AsSpan(0, shorter));
    }

    // Only digits, points and minus signs, and at most one point and one minus.
    private static bool HasNumberParts(string str) =>
        str.AsSpan().IndexOfAnyExcept("0123456789.-") < 0 && str.AsSpan().Count('.') < 2 && str.AsSpan().Count('-') < 2;

    [GeneratedRegex(@"^([-]|[0-9])[0-9]*$")]
    private static partial Regex IntShape();

    [GeneratedRegex(@"^([-]|[.]|[-.]|[0-9])[0-9]*[.]*[0-9]+$")]
    private static partial Regex FloatShape();
}
