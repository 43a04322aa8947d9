namespace Dusmere.Game.Tests.Content;

using System;
using System.Linq;
using Dusmere.Simulator;
using Xunit;

/// <summary>Life is what a floor costs. A few runs can't tune it, but they tell when a floor has become a stroll or a wall.</summary>
public sealed class LifeLostTests
{
    [Fact]
    public void On_every_floor_a_fight_costs_a_sensible_warrior_some_of_his_life_and_a_boss_more()
    {
        int runs = Environment.GetEnvironmentVariable("BALANCE_RUNS") is { } asked ? int.Parse(asked, null) : 12;
        var met = RunRunner.Run(new Options { IsSensible = true, Count = runs, Threads = 2 }).ToJson()["monsters"]!;
        var fights = Catalogue.Monsters().Where(row => met[$"{row.ID}"] is not null).ToList();

        Assert.All([1, 2, 3], floor => Assert.InRange(LifeLost(isBoss: false, floor), 0.02, 0.25));
        Assert.InRange(LifeLost(isBoss: true), LifeLost(isBoss: false), 0.55);

        double LifeLost(bool isBoss, int? floor = null)
        {
            var meant = fights
                .Where(row => (row.type is 1 or 2) == isBoss && (floor ?? TypicalHeroes.FloorOf(row)) == TypicalHeroes.FloorOf(row))
                .Select(row => met[$"{row.ID}"]!).ToList();
            return meant.Sum(sums => (int)sums["met"]! * (double)sums["lifeLost"]!) / meant.Sum(sums => (int)sums["met"]!);
        }
    }
}
