namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Globalization;
using Dusmere.ProtoConfig;

/// <summary>Reads the words of a story command by their place; a word that does not fit is a <see cref="FormatException"/>.</summary>
internal static class CommandWords
{
    /// <summary>The empty text beyond the last word.</summary>
    public static string Word(this List<string> words, int place) => place < words.Count ? words[place] : "";

    public static int? TryInt(this List<string> words, int place) =>
        int.TryParse(words.Word(place), CultureInfo.InvariantCulture, out int number) ? number : null;

    public static int Int(this List<string> words, int place) => words.TryInt(place) ?? throw Misfit(place, "whole number");

    public static float Float(this List<string> words, int place) =>
        float.TryParse(words.Word(place), CultureInfo.InvariantCulture, out float number) ? number : throw Misfit(place, "number");

    public static CardType CardType(this List<string> words, int place) =>
        Enum.TryParse(words.Word(place), ignoreCase: true, out CardType type) ? type : throw Misfit(place, "card type");

    private static FormatException Misfit(int place, string kind) => new($"parameter {place} is no {kind}");
}
