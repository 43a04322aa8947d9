/*
 * Gives each word of a notation its meaning: a Form that checks a text and, for a name, returns
 * the game's number. FormParser calls Find for every word, and Find calls the parser in turn for
 * "range", which is short for a longer notation. Words that depend on content ask the tables, the
 * assets or the families of keys; plain values go through Whole, Number and Date, which return
 * null for what they can't read.
 */
namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.Globalization;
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

    public FormWords(ContentTables tables, BuildContext context)
    {
        this.tables = tables;
        assets = context.Assets;
        Parser = new FormParser(Find, new NamedLists(context));
        // ReadAll needs the parser, and parsing a form can need this field, by way of Find. So the
        // keys are gathered with their forms still unread, and ReadForms follows only when the
        // field is set.
        commands = Commands.ReadAll(Parser, context);
        foreach (var family in commands.Values)
        {
            family.ReadForms();
        }
    }

    public FormParser Parser { get; }

    public static DateTime? Date(string text) =>
        DateTime.TryParseExact(text, "yyyy-M-d-H-m-s", CultureInfo.InvariantCulture, default, out var date) ? date : null;

    /// <summary>
    /// The arms are tried from the top, so a built-in word hides a family, table or enumeration of
    /// the same name; Enumerations.Find comes last and throws for a word that it doesn't know
    /// either. A parameter stands in brackets: "picture(Icons/)" asks for the picture "Icons/" plus
    /// the text. A label ends at the first "_", so in "a_b_c" the name is "b_c". Job turns a name
    /// of Job_Type into its number before seeking it in the table.
    /// </summary>
    private Form Find(string word) => word.TrimEnd(')').Split('(') switch
    {
        ["any"] => (text, _) => new(text),
        ["word"] => (text, _) => text.Length > 0 ? new(text) : new(text, "a part is empty"),
        ["int"] => Shape("whole number", text => Whole(text) is not null),
        ["number"] => Shape("number", text => Number(text) is not null),
        ["share"] => Shape("number from 0 to 1", text => Number(text) is >= 0 and <= 1),
        ["range"] => Parser.Parse("int;>=int"),
        ["colour"] => Shape("colour, written \"#RRGGBB\" or \"#RRGGBBAA\" in quotes", Colour().IsMatch),
        ["date"] => Shape("date, written year-month-day-hour-minute-second", text => Date(text) is not null),
        ["icon"] => (text, _) => text.Split(';') is [var set, var name]
            ? new(text, assets.Need("picture", $"{set}/{name}"))
            : new(text, $"\"{text}\" is no icon, written set;picture"),
        ["extraBuilding"] => Shape("building that floors count", text => Whole(text) is { } number && IsCounted((BuildingType)number)),
        ["labelled", var table] => (text, row) => text.Split('_', 2) is [var label, var name]
            ? Reading.Join("_", [new(label), Find(table)(name, row)])
            : new(text, $"\"{text}\" has no label, written label_name"),
        ["conditions"] => Conditions,
        ["expression"] => new Expressions(Find("Buff")).Read,
        ["operand"] => new Expressions(Find("Buff")).ReadOperand,
        ["picture" or "template" or "figure" or "sound", var folder] kind => (text, _) => new(text, assets.Need(kind[0], folder + text)),
        ["text"] => (key, row) => new(key, [.. NeedText(key, row), .. OpenPlaces(key)]),
        ["filled"] => (key, row) => new(key, NeedText(key, row)),
        ["clip"] => (text, _) => new(text, assets.Need(word, text)),
        ["Job"] => (text, row) => tables.KeyOf(word, Enumerations.Find("Job_Type")(text, row).Text),
        _ when commands.TryGetValue(word, out var family) => family.Read,
        _ when RowType.All.ContainsKey(word) => (text, _) => tables.KeyOf(word, text),
        _ => Enumerations.Find(word),
    };

    private IEnumerable<string> NeedText(string key, TableRow row) => assets.Need("text", key).Concat(tables.TextNumbers.Bind(key, row));

    /// <summary>
    /// Only places with a whole number count: {0} is a fault, {name} is not. The word "filled"
    /// leaves this check out.
    /// </summary>
    private IEnumerable<string> OpenPlaces(string key) =>
        from place in Placeholders.In(assets.Texts.GetValueOrDefault(key)?.Text ?? "").Distinct()
        where Whole(place) is not null
        select $"the text \"{key}\" shows {{{place}}}, which nobody fills";

    /// <summary>
    /// The "!" in front belongs to the whole cell, so it comes off before the first condition is
    /// read and goes back on at the end.
    /// </summary>
    private Reading Conditions(string text, TableRow row)
    {
        var each = text.TrimStart('!').Split('|')
            .Select(condition => condition == StringExtend.EmptyCell ? new(condition) : Condition(condition, row));
        var all = Reading.Join("|", each);
        return all with { Text = (text.StartsWith('!') ? "!" : "") + all.Text };
    }

    // The battle's own reader cuts the text, so that both see the same parts.
    private Reading Condition(string text, TableRow row)
    {
        var condition = commands["condition"].Read(
            string.Join(';', IntentionDataConditionBase.ParseIntentionCondition(text).conditionParams), row);
        // The semicolons that were put in for Commands come out again, but only the first two:
        // a;b;c becomes abc.
        return condition with { Text = string.Concat(condition.Text.Split(';', 3)) };
    }

    private static Form Shape(string what, Func<string, bool> fits) =>
        (text, _) => fits(text) ? new(text) : new(text, $"\"{text}\" is no {what}");

    private static bool IsCounted(BuildingType building) =>
        building == BuildingType.Wall || Houses.All.Any(house => house.Building == building && house.Count is not null);

    /// <summary>
    /// Null, not 0, marks a failure, since 0 is a number that a cell can hold. Blanks and decimal
    /// points fail.
    /// </summary>
    private static int? Whole(string text) =>
        int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number) ? number : null;

    private static float? Number(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) ? number : null;

    [GeneratedRegex("^#?([0-9A-Fa-f]{6}|[0-9A-Fa-f]{8})$")]
    private static partial Regex Colour();
}
