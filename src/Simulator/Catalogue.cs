namespace Dusmere.Simulator;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>What the game's tables offer to fight with and against.</summary>
public static class Catalogue
{
    public static IReadOnlyList<MonsterConfig> Monsters() => Ask(tables => tables.GetAllMonster().Values.ToList());

    /// <summary>Those of the three floors whom not every deck beats: the strong ones and the bosses.</summary>
    public static IReadOnlyList<MonsterConfig> StrongMonsters() => Ask(tables => tables.GetAllMonster().Values
        .Where(row => row.map.ToIntList(';').Count > 0
            && row.Chapter.ToIntList(';').Contains(1)
            && MonsterConfigExtern.GetMonLvType(row) >= MonLvType.A)
        .ToList());

    public static bool HasJob(int job) => Ask(tables => tables.GetPlayerConfig(job) is not null);

    /// <summary>The cards that monsters may leave to a hero of this job.</summary>
    public static IReadOnlyList<NewCard> OfferedCards(int job) => Ask(tables =>
    {
        var classes = tables.GetDropClassConfig(job)?.MonsterLootFunc.ToIntList('|') ?? [];
        return tables.GetAllCard()!.Values
            .Where(card => card.belongFunc.ToIntList('|').Exists(classes.Contains))
            .OrderBy(card => card.id).ToList();
    });

    /// <summary>The runes of the hero's tree and those for everybody, as far as they work in a battle.</summary>
    public static IReadOnlyList<Rune> BattleRunes(int job) => Ask(tables => tables.GetRuneConfig()!.Values
        .Where(rune => rune.profession.ToIntList('|').Exists(hero => hero == 0 || hero == job)
            && rune.effect?.Contains("Combat") == true)
        .ToList());

    private static T Ask<T>(Func<ConfigureManager, T> question)
    {
        using var game = new QuietGame();
        return question(ConfigureManager.Instance);
    }

    /// <summary>The job of one of the heroes; any number gives one.</summary>
    public static int Hero(int number) => (int)OfferedJobs.All[number % OfferedJobs.All.Length].Job;
}
