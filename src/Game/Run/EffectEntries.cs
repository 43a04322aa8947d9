namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;

/// <summary>Reads a cell such as "maxHp;5|addGold;20": entries that each begin with the key of a rule.</summary>
public static class EffectEntries
{
    /// <summary>The entries with their rules, up to the first key that has none, which is logged.</summary>
    public static List<(TRule Effect, string Text)> Read<TRule>(string? cell, Dictionary<string, TRule> rules, string unknownKeyLog)
    {
        var entries = new List<(TRule, string)>();
        foreach (string entry in cell.ToParaList('|'))
        {
            string key = entry.ToParaList(';').FirstOrDefault("");
            if (!rules.TryGetValue(key, out var rule))
            {
                Debug.LogErrorFormat(unknownKeyLog, key);
                break;
            }

            entries.Add((rule, entry));
        }

        return entries;
    }
}
