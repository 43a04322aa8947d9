namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Reflection;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>A table row with the cells it is made of: all of them, and those that don't come from a default.</summary>
internal sealed record TableRow(
    IRow Row, string Key, Place Place, Dictionary<string, YamlEntry> Cells, IReadOnlyDictionary<string, YamlEntry> OwnCells)
{
    // Words in columns of whole numbers, until the column's form has said what they stand for.
    private readonly Dictionary<string, string> names = [];

    /// <summary>A mistake in its cells has been told; what follows from that need not be.</summary>
    public bool HasMistakes { get; set; }

    /// <summary>What its "numbers" come to, in their order.</summary>
    public OrderedDictionary<string, string> Numbers { get; } = [];

    public string Table => Row.GetType().Name;

    public string Name => Cells.GetValueOrDefault("name")?.Text ?? "";

    /// <summary>A cell as a text. Lists are written as they would be in one: "DrawCard;2", "Crit==1|SelfHpValue&lt;10".</summary>
    public string this[string column] => names.GetValueOrDefault(column) ?? Column(column).GetValue(Row) switch
    {
        List<string> words => string.Join(';', words),
        List<IntentionCondition> conditions => string.Join('|', conditions.Select(condition =>
            string.Concat(condition.conditionParams.Take(2)) + string.Join(';', condition.conditionParams.Skip(2)))),
        var value => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "",
    };

    /// <summary>Where the column stands, or the row's head when it was left out.</summary>
    public Place PlaceOf(string column) => Cells.TryGetValue(column, out var cell) ? cell.Place : Place;

    /// <summary>Puts the cells into the row.</summary>
    public void Fill(Report report)
    {
        foreach (var cell in Cells.Values.Where(cell => cell.Key != RowNumbers.Column && !TryPut(cell)))
        {
            report.Error(cell.Place, Misfit(cell.Key, cell.Text));
        }
    }

    /// <summary>Replaces a cell by a text as the indexer would give it.</summary>
    public void Rewrite(string column, string text)
    {
        names.Remove(column);
        var cell = new YamlEntry(column, Place, text, null, null);
        TryPut(Column(column).PropertyType == typeof(List<string>)
            ? cell with { Items = [.. text.Split(';').Select(word => cell with { Text = word })] }
            : cell);
    }

    /// <summary>Tells of the words that no form has made a number of, unless a form has complained already.</summary>
    public void TellOfStrayNames(Report report, Func<string, bool> isTold)
    {
        foreach (var (column, name) in names.Where(name => !isTold(name.Key)))
        {
            report.Error(PlaceOf(column), Misfit(column, name));
        }
    }

    private bool TryPut(YamlEntry cell)
    {
        var column = Column(cell.Key);
        switch (column.GetValue(Row))
        {
            case List<string> texts when cell.Items != null:
                texts.Clear();
                texts.AddRange(cell.Items.Select(item => item.Text ?? ""));
                return true;
            case List<IntentionCondition> conditions when cell.Items != null || cell.Text?.StartsWith('!') == false:
                conditions.Clear();
                conditions.AddRange(
                    cell.Items?.Select(Condition) ?? cell.Text.ToParaList('|').Select(IntentionDataConditionBase.ParseIntentionCondition));
                return true;
            case int when int.TryParse(cell.Text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number):
                column.SetValue(Row, number);
                return true;
            case int when cell.Text is { } name:
                names[cell.Key] = name;
                return true;
            case float when float.TryParse(cell.Text, NumberStyles.Float, CultureInfo.InvariantCulture, out float number):
                column.SetValue(Row, number);
                return true;
            case string or null when cell.Entries == null && cell.Items == null:
                column.SetValue(Row, cell.Text);
                return true;
            default:
                return false;
        }
    }

    private PropertyInfo Column(string name) =>
        RowType.All[Table].Column(name) ?? throw new InvalidDataException($"{Table} has no column {name}.");

    private static IntentionCondition Condition(YamlEntry entry)
    {
        var condition = new IntentionCondition();
        condition.conditionParams.AddRange((entry.Items ?? [entry]).Select(item => item.Text ?? ""));
        return condition;
    }

    private string Misfit(string column, string? text) =>
        $"column \"{column}\" holds {Describe(Column(column).PropertyType)}, not "
        + (text != null ? $"\"{text}\"" : "a list; put quotes around a text that begins with [ or {");

    private static string Describe(Type type) =>
        type == typeof(int) ? "a whole number"
        : type == typeof(float) ? "a number"
        : type == typeof(string) ? "a text"
        : type == typeof(List<string>) ? "a list in [ ]"
        : "conditions that must all hold";
}
