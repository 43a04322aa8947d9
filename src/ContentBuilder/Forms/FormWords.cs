namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>The words that forms are made of, and what each of them asks of a text.</summary>
internal sealed partial class FormWords
{
    private readonly ContentTables tables;
    private readonly Assets assets;
    private readonly Dictionary<string, Commands> commands;

    public FormWords(ContentTables tables, Assets assets)
    {
        this.tables = tables;
        this.assets = assets;
        Parser = new FormParser(Find);
        commands = Commands.ReadAll(Parser);
    }

    public FormParser Parser { get; }

    private Form Find(string word) => word.TrimEnd(')').Split('(') switch
    {
        ["any"] => (_, _) => [],
        ["word"] => (text, _) => text.Length > 0 ? [] : ["a part is empty"],
        ["int"] => Shape("whole number", text => Whole(text) is not null),
        ["number"] => Shape("number", text => Number(text) is not null),
        ["share"] => Shape("number from 0 to 1", text => Number(text) is >= 0 and <= 1),
        ["range"] => Shape("range, written low;high", text => text.Split(';') is [var low, var high] && Whole(low) <= Whole(high)),
        ["colour"] => Shape("colour, written \"#RRGGBB\" or \"#RRGGBBAA\" in quotes", Colour().IsMatch),
        ["date"] => Shape("date, written year-month-day-hour-minute-second", text => DateTime.TryParseExact(text, "yyyy-M-d-H-m-s", CultureInfo.InvariantCulture, default, out _)),
        ["icon"] => (text, _) => text.Split(';') is [var set, var name] ? assets.Need("picture", $"{set}/{name}") : [$"\"{text}\" is no icon, written set;picture"],
        ["conditions"] => (text, row) => text.TrimStart('!').Split('|').Where(condition => condition != StringExtend.EmptyCell).SelectMany(condition => Condition(condition, row)),
        ["picture" or "template" or "sound", var folder] kind => (text, _) => assets.Need(kind[0], folder + text),
        ["text" or "clip"] => (text, _) => assets.Need(word, text),
        _ when commands.TryGetValue(word, out var family) => family.FindFaults,
        _ when RowType.All.ContainsKey(word) => (text, _) => tables.Need(word, text),
        _ => Enumeration(word),
    };

    // The battle's own reader cuts the text, so that both see the same parts.
    private IEnumerable<string> Condition(string text, TableRow row) =>
        commands["condition"].FindFaults(string.Join(';', IntentionDataConditionBase.ParseIntentionCondition(text).conditionParams), row);

    private static Form Shape(string what, Func<string, bool> fits) => (text, _) => fits(text) ? [] : [$"\"{text}\" is no {what}"];

    private static int? Whole(string text) => int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number) ? number : null;

    private static float? Number(string text) => float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) ? number : null;

    private static Form Enumeration(string name)
    {
        var type = typeof(Job_Type).Assembly.GetType("Dusmere.ProtoConfig." + name) ?? throw new InvalidDataException($"No word of a form is called \"{name}\".");
        return (text, _) => Whole(text) is { } number && Enum.IsDefined(type, number) ? [] : [$"{name} has no number {text}"];
    }

    [GeneratedRegex("^#?([0-9A-Fa-f]{6}|[0-9A-Fa-f]{8})$")]
    private static partial Regex Colour();
}
