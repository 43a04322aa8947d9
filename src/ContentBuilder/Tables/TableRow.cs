namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>A table row with the cells it was made of: all of them, and those that don't come from a default.</summary>
internal sealed record TableRow(
    IRow Row, string Key, Place Place, IReadOnlyDictionary<string, YamlEntry> Cells, IReadOnlyDictionary<string, YamlEntry> OwnCells)
{
    /// <summary>A mistake in its cells has been told; what follows from that need not be.</summary>
    public bool HasMistakes { get; set; }

    /// <summary>A cell as a text. Lists are written as they would be in one: "DrawCard;2", "Crit==1|SelfHpValue&lt;10".</summary>
    public string this[string column] => (Row.GetType().GetProperty(column) ?? throw new InvalidDataException($"{Row.GetType().Name} has no column {column}.")).GetValue(Row) switch
    {
        List<string> words => string.Join(';', words),
        List<IntentionCondition> conditions => string.Join('|', conditions.Select(condition =>
            string.Concat(condition.conditionParams.Take(2)) + string.Join(';', condition.conditionParams.Skip(2)))),
        var value => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "",
    };

    /// <summary>Where the column stands, or the row's head when it was left out.</summary>
    public Place PlaceOf(string column) => Cells.TryGetValue(column, out var cell) ? cell.Place : Place;
}
