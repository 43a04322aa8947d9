namespace Dusmere.Game.Tests.Content;

using System.Linq;
using Dusmere.Simulator;
using Xunit;

/// <summary>A change to a rule or to one of the first cards shifts every fight, and nothing else would tell.</summary>
public sealed class BalanceTests
{
    private const int Fights = 12;
    private const int LeastLifeLeft = 50;
    private const int EliteOfFirstFloor = 4;

    [Fact]
    public void Every_fight_of_the_first_floor_but_the_elite_leaves_the_first_deck_most_of_its_life_and_thinking_pays()
    {
        int[] monsters = [.. new Options().Monsters().Where(row => row is { type: 0, level: < EliteOfFirstFloor } && row.Chapter!.Contains('1')).Select(row => row.ID)];
        var sensible = monsters.ToDictionary(monster => monster, monster => LifeLeft(monster, isSensible: true));
        Assert.All(sensible, fight => Assert.InRange(fight.Value, LeastLifeLeft, double.MaxValue));
        Assert.InRange(monsters.Average(monster => LifeLeft(monster, isSensible: false)), 0, sensible.Values.Average() - 1);
    }

    private static double LifeLeft(int monster, bool isSensible)
    {
        var report = BattleRunner.Run(new Options { Count = Fights, IsSensible = isSensible }, monster);
        return report.Mean(report.HpLeft);
    }
}
