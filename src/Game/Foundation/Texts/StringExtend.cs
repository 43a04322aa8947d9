namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using System.Globalization;

/// <summary>Takes the cells of the tables apart: lists in a text, numbers, and the marker of an empty cell.</summary>
public static partial class StringExtend
{
    /// <summary>What a table cell without content holds.</summary>
    public const string EmptyCell = "NULL";

    /// <summary>The pieces between the separators; empty ones are left out, blanks stay.</summary>
    public static List<string> ToParaList(this string? str, char splict) =>
        str is null ? [] : [.. str.Split(splict, StringSplitOptions.RemoveEmptyEntries)];

    /// <summary>The pieces that are whole numbers; all others are skipped.</summary>
    public static List<int> ToIntList(this string? str, char splict)
    {
        var numbers = new List<int>();
        foreach (var piece in str.AsSpan().Split(splict))
        {
            if (int.TryParse(str.AsSpan()[piece], NumberStyles.Integer, CultureInfo.InvariantCulture, out int number))
            {
                numbers.Add(number);
            }
        }

        return numbers;
    }

    public static int ToInt(this string? str)
    {
        if (int.TryParse(str, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number))
        {
            return number;
        }

        Debug.LogErrorFormat("can not convert the string to int [{0}]", str);
        return 0;
    }

    public static float ToFloat(this string? str, float defaultValue = 0)
    {
        if (float.TryParse(str, NumberStyles.Float, CultureInfo.InvariantCulture, out float number))
        {
            return number;
        }

        Debug.LogErrorFormat("can not convert the string to float [{0}]", str);
        return defaultValue;
    }

    public static bool IsHasContent([NotNullWhen(true)] this string? str) => !string.IsNullOrWhiteSpace(str) && str != EmptyCell;
}
