namespace Dusmere.Simulator;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game;

/// <summary>Tries every card that a hero can be offered: a card that never helps, or always, isn't worth a thought.</summary>
internal static class CardTrial
{
    public static bool Run(Options options)
    {
        Console.WriteLine($"{"card",-30} {"won",6} {"life left",10} {"rounds",7} {"played",7} when");
        var first = Try(options, "the first deck", []);
        bool isFine = first.Errors.Count == 0;
        foreach (var (id, name) in Offered(options.Job))
        {
            isFine &= Try(options, $"{id} {name}", [.. Enumerable.Repeat(id, options.Copies)]).Errors.Count == 0;
        }

        return isFine;
    }

    private static Report Try(Options options, string name, IReadOnlyList<int> added)
    {
        var monsters = options.Monsters();
        var (habit, total) = Enum.GetValues<Habit>().Take(added.Count == 0 ? 1 : int.MaxValue).Select(habit =>
        {
            var sum = new Report(0, "");
            foreach (int monster in monsters)
            {
                sum.Add(BattleRunner.Run(options with { First = [.. options.First, .. options.Added], Added = added, Habit = habit }, monster));
            }

            return (habit, sum);
        }).MaxBy(trial => (trial.sum.Wins, trial.sum.HpLeft));

        Console.WriteLine(FormattableString.Invariant(
            $"{name,-30} {total.Mean(total.Wins),6:0%} {total.Mean(total.HpLeft),10:0.0} {total.Mean(total.Rounds),7:0.0} {total.Mean(total.AddedPlays),7:0.0} {habit}"));
        foreach (string error in total.Errors)
        {
            Console.WriteLine("  " + error);
        }

        return total;
    }

    private static List<(int Id, string Name)> Offered(int job)
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        ConfigureManager.ShareTables();
        var classes = ConfigureManager.Instance.GetDropClassConfig(job)?.MonsterLootFunc.ToIntList('|') ?? [];
        return [.. ConfigureManager.Instance.GetAllCard()!.Values
            .Where(card => card.belongFunc.ToIntList('|').Exists(classes.Contains))
            .OrderBy(card => card.id)
            .Select(card => (card.id, card.name))];
    }
}
