namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.SpritesUtils;

/// <summary>The runes of the run that show themselves in a battle.</summary>
internal static class FightingRunes
{
    /// <summary>Those of the given display groups, group by group, each in the run's order.</summary>
    public static List<Rune> Listed(params int[] groups)
    {
        var held = PlayerData.Instance.JobData is { } job ? JobDataExtern.GetAllFightingShowRunes(job) : [];
        return
        [
            .. held.Select(ConfigureManager.Instance.GetRune).OfType<Rune>()
                .Where(rune => Array.IndexOf(groups, rune.runeOrder) >= 0 && Picture(rune) is not null)
                .OrderBy(rune => Array.IndexOf(groups, rune.runeOrder)),
        ];
    }

    public static Sprite? Picture(Rune rune) => SpritesLoader.Instance.GetSprite("Runes", rune.resources);

    /// <summary>Whether a buff that acts with this number means the rune: by the rune's id, or by a buff that it gives.</summary>
    public static bool Answers(Rune rune, int number) => rune.effect.ToParaList('|').Exists(entry =>
        entry.Contains("Combat", StringComparison.Ordinal)
        && (rune.ID == number || (entry.ToParaList(';') is [_, _, var buff, _, ..] && buff == $"{number}")));
}
