namespace Dusmere.ContentBuilder;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;

/// <summary>
/// An intention that uses $numbers is a pattern: the table gets one row of it for each set of values that the cards, buffs and
/// skills which list it give. The first keeps the key, the others are called like "hit@NewCard102".
/// </summary>
internal sealed class IntentionPatterns(IReadOnlyList<TableRow> intentions, RowNumbers numbers)
{
    private readonly Dictionary<string, TableRow> patterns = intentions
        .Where(row => row.Cells.Values.Any(RowNumbers.AreUsedIn))
        .ToDictionary(row => row.Key);
    private readonly Dictionary<string, OrderedDictionary<string, TableRow>> made = [];

    /// <summary>The intentions as the game gets them, once every owner has been served.</summary>
    public IReadOnlyList<TableRow> Rows =>
        [.. intentions.SelectMany(IEnumerable<TableRow> (row) =>
            !patterns.ContainsKey(row.Key) ? [row] : made.GetValueOrDefault(row.Key)?.Values ?? Enumerable.Empty<TableRow>())];

    /// <summary>Those that serve nobody make no row.</summary>
    public IEnumerable<TableRow> Idle => patterns.Values.Where(row => !made.ContainsKey(row.Key));

    public void Serve(TableRow owner)
    {
        string column = owner.Row is Skill ? nameof(Skill.SkillEffect) : nameof(NewCard.Intentions);
        if (owner.Cells.GetValueOrDefault(column) is { Text: { } keys } cell)
        {
            var served = keys.Split('|').Select(key => patterns.TryGetValue(key, out var pattern) ? Make(pattern, owner) : key);
            owner.Cells[column] = cell with { Text = string.Join('|', served) };
        }
    }

    private string Make(TableRow pattern, TableRow owner)
    {
        var cells = pattern.Cells.ToDictionary(cell => cell.Key, cell => numbers.Fill(cell.Value, owner, owner.Place));
        string values = string.Join('\n', cells.Values.Select(Flat));
        made.TryAdd(pattern.Key, []);
        var variants = made[pattern.Key];
        if (!variants.TryGetValue(values, out var row))
        {
            string key = variants.Count == 0 ? pattern.Key : $"{pattern.Key}@{owner.Table}{owner.Key}";
            var type = RowType.All[nameof(Intention)];
            variants[values] = row = new TableRow(type.Create(), key, pattern.Place, cells, pattern.OwnCells);
            type.SetKey(row.Row, 0, key);
        }

        return row.Key;
    }

    private static string? Flat(YamlEntry cell) => cell.Items == null ? cell.Text : string.Join(';', cell.Items.Select(Flat));
}
