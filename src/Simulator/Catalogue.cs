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

    public static bool HasJob(int job) => Ask(tables => tables.GetPlayerConfig(job) is not null);

    /// <summary>The cards that monsters may leave to a hero of this job.</summary>
    public static IReadOnlyList<NewCard> OfferedCards(int job) => Ask(tables =>
    {
        var classes = tables.GetDropClassConfig(job)?.MonsterLootFunc.ToIntList('|') ?? [];
        return tables.GetAllCard()!.Values.Where(card => card.belongFunc.ToIntList('|').Exists(classes.Contains)).OrderBy(card => card.id).ToList();
    });

    private static T Ask<T>(Func<ConfigureManager, T> question)
    {
        using var game = new QuietGame();
        return question(ConfigureManager.Instance);
    }

    /// <summary>The job of one of the heroes; any number gives one.</summary>
    public static int Hero(int number) => (int)OfferedJobs.All[number % OfferedJobs.All.Length].Job;
}
