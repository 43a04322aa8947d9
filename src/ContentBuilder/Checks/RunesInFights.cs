/*
 * Checks the columns that decide how a rune with "Combat" in its effect is listed in fights; other
 * runes are skipped. The two checks are independent, so one rune can get two errors.
 */
namespace Dusmere.ContentBuilder;

using System;
using Dusmere.ProtoConfig;

/// <summary>Is a rune that works in a fight also seen there, the hero's own among those that he wears?</summary>
internal sealed class RunesInFights : ICheck
{
    public void Run(ContentTables tables, BuildContext context)
    {
        foreach (var (rune, source) in tables.Rows<Rune>())
        {
            if (!rune.effect.Contains("Combat", StringComparison.Ordinal))
            {
                continue;
            }

            if (rune.isLootInPlay != 1)
            {
                context.Report.Error(
                    source.PlaceOf(nameof(rune.isLootInPlay)), $"rune {rune.ID} works in a fight, so it needs isLootInPlay: 1");
            }

            // The cell must be written out, even for 0. A worn rune needs exactly 1 and any other
            // 0 or 2, so isEquip: 1 with runeOrder: 2 fails.
            if (!source.Cells.ContainsKey(nameof(rune.runeOrder))
                || (rune.runeOrder == 1) != (rune.isEquip == 1)
                || rune.runeOrder is < 0 or > 2)
            {
                string order = rune.isEquip == 1 ? "runeOrder: 1, among the worn ones" : "runeOrder: 0, or 2 to be listed last";
                context.Report.Error(source.PlaceOf(nameof(rune.runeOrder)), $"rune {rune.ID} works in a fight, so it needs {order}");
            }
        }
    }
}
