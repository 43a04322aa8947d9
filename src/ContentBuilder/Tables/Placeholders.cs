/*
 * Finds and replaces names in braces by one shared pattern, so In lists just the names that Fill
 * asks valueOf for.
 */
namespace Dusmere.ContentBuilder;

using System;
using System.Linq;
using System.Text.RegularExpressions;

/// <summary>Names in braces, as in "{name}_desc".</summary>
internal static partial class Placeholders
{
    public static string[] In(string text) => [.. Placeholder().Matches(text).Select(found => found.Groups[1].Value)];

    public static string Fill(string text, Func<string, string> valueOf) =>
        Placeholder().Replace(text, found => valueOf(found.Groups[1].Value));

    /// <summary>
    /// Other braces, as in "{}" or "{a b}", stay untouched.
    /// </summary>
    [GeneratedRegex(@"\{(\w+)\}")]
    private static partial Regex Placeholder();
}
