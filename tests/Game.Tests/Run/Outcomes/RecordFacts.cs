namespace Dusmere.Game.Tests.Run;

using System;
using System.Collections;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Dusmere.QellData;

/// <summary>
/// Stored records as figures that can be compared: "coin" is the number in that field, "cards" how many entries its list has,
/// "cards:101" how often card 101 is among them, and "boss:1901" that this one is the boss.
/// </summary>
internal sealed class RecordFacts
{
    private static readonly string[] Names = ["boss", "secene", "ReplaceEndBoss", "ReplaceEndBoss2"];

    private readonly Dictionary<string, double> facts = [];

    /// <summary>Reads a record with all below it, but for the fields named.</summary>
    public RecordFacts Add(object record, string prefix, params ReadOnlySpan<string> without)
    {
        foreach (var field in record.GetType().GetProperties())
        {
            if (!without.Contains(field.Name) && field.GetValue(record) is { } value)
            {
                Note(prefix + field.Name, value, field.Name.Contains("Id", StringComparison.Ordinal) || Names.Contains(field.Name));
            }
        }

        return this;
    }

    public void Count(string fact, double by = 1) => facts[fact] = facts.GetValueOrDefault(fact) + by;

    public RecordFacts Plus(RecordFacts other) => Combine(other, static (mine, others) => mine + others);

    public RecordFacts Minus(RecordFacts other) => Combine(other, static (mine, others) => mine - others);

    /// <summary>What two readings agree on.</summary>
    public RecordFacts And(RecordFacts other) => Combine(other, static (mine, others) => Math.Abs(mine - others) < 0.001 ? mine : 0);

    /// <summary>"coin+10 cards:101-1", in alphabetical order. How many there are is only told when it isn't told which.</summary>
    public override string ToString() => string.Join(' ', facts
        .Where(fact => !facts.Keys.Any(other => other.StartsWith(fact.Key + ":", StringComparison.Ordinal)))
        .Select(static fact => fact.Key + fact.Value.ToString("+0.###;-0.###", CultureInfo.InvariantCulture))
        .Order(StringComparer.Ordinal));

    private static string Describe(object entry) => entry is IConvertible
        ? $"{entry}"
        : string.Join('/', new RecordFacts().Add(entry, "").facts
            .Where(static fact => !fact.Key.Contains(':')).Select(static fact => fact.Value));

    private RecordFacts Combine(RecordFacts other, Func<double, double, double> rule)
    {
        var result = new RecordFacts();
        foreach (string fact in facts.Keys.Union(other.facts.Keys))
        {
            if (rule(facts.GetValueOrDefault(fact), other.facts.GetValueOrDefault(fact)) is var value && Math.Abs(value) >= 0.001)
            {
                result.Count(fact, value);
            }
        }

        return result;
    }

    private void Note(string name, object value, bool isName)
    {
        switch (value)
        {
            case IConvertible entry when isName || entry is string:
                NoteAll(name, entry is 0 or -1 ? [] : new[] { entry });
                break;
            case IConvertible number:
                Count(name, number.ToDouble(null));
                break;
            case Elements elements:
                NoteAll(name, Enum.GetValues<ElementType>().SelectMany(type => Enumerable.Repeat(type, elements.Count(type))));
                break;
            case IEnumerable entries:
                NoteAll(name, entries);
                break;
            default:
                Add(value, name + ".");
                break;
        }
    }

    private void NoteAll(string name, IEnumerable entries)
    {
        foreach (object entry in entries)
        {
            Count(name);
            Count($"{name}:{Describe(entry)}");
        }
    }
}
