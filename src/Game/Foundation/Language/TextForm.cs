namespace Dusmere.Game;

using System;
using System.Globalization;

/// <summary>Fills the places of a text ({0}, {1} ...) with arguments.</summary>
public static class TextForm
{
    /// <summary>A text with a stray brace is logged and shown as it is.</summary>
    public static string Fill(string text, params ReadOnlySpan<object?> args)
    {
        if (args.IsEmpty)
        {
            return text;
        }

        try
        {
            return string.Format(CultureInfo.InvariantCulture, text, args);
        }
        catch (FormatException)
        {
            Debug.LogError("The text has a place that cannot be filled: " + text);
            return text;
        }
    }
}
