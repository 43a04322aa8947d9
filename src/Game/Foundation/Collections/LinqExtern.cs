namespace Dusmere.Game;

using System.Collections.Generic;
using System.Globalization;
using System.Text;

/// <summary>Walks that a callback can stop, and lists used as queue or stack.</summary>
public static partial class LinqExtern
{
    /// <summary>The items, each with the separator before it; "Empty" when nothing is to be seen.</summary>
    public static string ListToString<T>(this List<T>? list, char split)
    {
        var text = new StringBuilder();
        foreach (var item in list ?? [])
        {
            text.Append(split).Append(CultureInfo.InvariantCulture, $"{item}");
        }

        string result = text.ToString();
        return string.IsNullOrWhiteSpace(result) ? "Empty" : result;
    }
}
