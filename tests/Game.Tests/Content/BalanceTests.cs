namespace Dusmere.Game.Tests.Content;

using System.Linq;
using Dusmere.Simulator;
using Xunit;

/// <summary>A change to a rule or to one of the first cards shifts every fight, and nothing else would tell.</summary>
public sealed class BalanceTests
{
    private const int Fights = 200;
    private const int LastLevelOfFirstFloor = 4;

    public static TheoryData<int> FirstFloor =>
        [.. new Options().Monsters().Where(row => row is { type: 0, level: <= LastLevelOfFirstFloor }).Select(row => row.ID)];

    [Theory]
    [MemberData(nameof(FirstFloor))]
    public void The_first_deck_mostly_wins_on_the_first_floor_and_thinking_pays(int monster)
    {
        double sensible = WinsOfHundred(monster, isSensible: true);
        Assert.InRange(sensible, 85, 98);
        Assert.InRange(WinsOfHundred(monster, isSensible: false), 0, sensible - 15);
    }

    private static double WinsOfHundred(int monster, bool isSensible) =>
        100.0 * BattleRunner.Run(new Options { Count = Fights, IsSensible = isSensible }, monster).Wins / Fights;
}
