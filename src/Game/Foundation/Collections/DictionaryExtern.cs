namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Globalization;

public static class DictionaryExtern
{
    /// <summary>Adds the value's display text; the key must be new.</summary>
    public static void AddStringValue(this Dictionary<string, object> dictionary, string key, object? value) =>
        dictionary.Add(key, Convert.ToString(value, CultureInfo.InvariantCulture) ?? string.Empty);
}
