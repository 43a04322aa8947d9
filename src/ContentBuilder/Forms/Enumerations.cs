/*
 * Makes the form for a word that stands for named numbers. Find takes the names from Names.txt or,
 * if the word has no heading there, from the game's enumeration by reflection. It collects them
 * once, when the form is made, and not for each cell.
 */
namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using Dusmere.ProtoConfig;

/// <summary>Numbers that have names: those of Names.txt, and the game's own enumerations.</summary>
internal static class Enumerations
{
    private static readonly ILookup<string, (string Name, string Number)> Listed =
        FormFile.Read("Names.txt").ToLookup(line => line.Heading[0], line => (line.Left, line.Right));

    public static Form Find(string word)
    {
        var numbers = (Listed.Contains(word) ? Listed[word] : OfGame(word)).ToDictionary();
        // If Red is 2, "Red" becomes 2 and "2" stays as it is, while a number that has no name is
        // a fault.
        return (text, _) => numbers.TryGetValue(text, out string? number) ? new(number)
            : numbers.ContainsValue(text) ? new(text)
            : new(text, $"there is no {word} \"{text}\"" + Spelling.Choices(text, numbers.Keys));
    }

    private static IEnumerable<(string Name, string Number)> OfGame(string word)
    {
        var game = typeof(Job_Type).Assembly;
        var type = game.GetType("Dusmere.ProtoConfig." + word) ?? game.GetType("Dusmere.Game." + word)
            ?? throw new InvalidDataException($"No word of a form is called \"{word}\".");
        return Enum.GetNames(type).Select(name => (name, Enum.Format(type, Enum.Parse(type, name), "D")));
    }
}
