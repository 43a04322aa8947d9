namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.QellData;

// A list of buffs and a table of commands, both empty until somebody fills them.
public static partial class BuffManaager
{
    /// <summary>Takes the whole entry, its command first.</summary>
    public delegate void EffectFuc(List<string> items);

    public static List<CombatBuff> allBuffs => GameContext.Current.Get<Table>().Buffs;

    public static Dictionary<string, EffectFuc> functions => GameContext.Current.Get<Table>().Commands;

    /// <summary>A buff that is listed already gains the layers.</summary>
    public static void AddBuff(CombatBuff buff)
    {
        if (allBuffs.Find(listed => listed.buff == buff.buff) is { } same)
        {
            same.layer += buff.layer;
        }
        else
        {
            allBuffs.Add(buff);
        }
    }

    /// <summary>Runs "command|argument|..."; false when the table has no such command.</summary>
    public static bool DoEffect(string? str)
    {
        if (str.ToParaList('|') is not [var command, ..] items)
        {
            return false;
        }

        if (!functions.TryGetValue(command, out var run))
        {
            Debug.LogFormat("not surported command [{0}]", command);
            return false;
        }

        run(items);
        return true;
    }

    private sealed class Table
    {
        public List<CombatBuff> Buffs { get; } = [];

        public Dictionary<string, EffectFuc> Commands { get; } = [];
    }
}
