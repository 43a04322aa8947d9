/*
 * Guards the difficulty of the first floor by running many simulated fights and checking averages,
 * not single results. One test takes the default options and compares sensible play with play that
 * isn't, for monsters below the elite. The other builds a beginner for each offered job and counts
 * his wins against the weakest monsters. Both pick their opponents through Monsters and fight
 * through BattleRunner.
 */
namespace Dusmere.Game.Tests.Content;

using System.Linq;
using Dusmere.Game.Tests.Run;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Dusmere.Simulator;
using Xunit;

/// <summary>A change to a rule or to one of the first cards shifts every fight, and nothing else would tell.</summary>
public sealed class BalanceTests
{
    private const int Fights = 12;
    /// <summary>
    /// With 20 fights a hero needs 0.9 * 20 = 18 wins, so two losses against a monster are still
    /// allowed.
    /// </summary>
    private const int FirstFights = 20;
    private const int LeastLifeLeft = 50;
    /// <summary>
    /// The level of the elite; the first test takes levels up to one below it, so up to 3.
    /// </summary>
    private const int EliteOfFirstFloor = 4;

    [Fact]
    public void Every_fight_of_the_first_floor_but_the_elite_leaves_the_first_deck_most_of_its_life_and_thinking_pays()
    {
        int[] monsters = Monsters(EliteOfFirstFloor - 1);
        // Kept in a dictionary because the values are used twice: each one against the limit, and
        // their average in the comparison below.
        var sensible = monsters.ToDictionary(monster => monster, monster => LifeLeft(monster, isSensible: true));
        Assert.All(sensible, fight => Assert.InRange(fight.Value, LeastLifeLeft, double.MaxValue));
        // Play that isn't sensible must end at least one point of life lower on average: with 70
        // for sensible play, 69 passes and 69.5 fails.
        Assert.InRange(monsters.Average(monster => LifeLeft(monster, isSensible: false)), 0, sensible.Values.Average() - 1);
    }

    [Fact]
    public void No_hero_loses_more_than_one_in_ten_first_fights()
    {
        foreach (var job in OfferedJobs.All.Select(hero => hero.Job))
        {
            // Built once for each job, since preparing him takes a whole game of its own; the
            // prepare step puts him into each fight.
            var beginner = Beginner(job);
            Assert.All(Monsters(1), monster =>
            {
                var options = new Options { Job = (int)job, Count = FirstFights, IsSensible = true };
                var fights = BattleRunner.Run(options, (arena, number) =>
                    arena.Play(monster, number, prepare: run => run._hero = beginner));
                Assert.True(fights.Wins >= 0.9 * FirstFights, $"{job}: {fights}");
            });
        }
    }

    /// <summary>He has just come to his first map. What elements he was given, if any, he has spent on his arcane cards.</summary>
    private static HeroData Beginner(Job_Type job)
    {
        // The hero is read through RunGame while the game is still open, because the using ends it
        // only after the return value is taken.
        using var game = RunGame.OnMap(job);
        game.Headless.Visit!.Infuse();
        game.AnswerAll();
        return RunGame.Hero;
    }

    /// <summary>
    /// Takes rows of type 0 up to the given level. Chapter is a text, so the floor is found by
    /// looking for the character 1 in it.
    /// </summary>
    private static int[] Monsters(int strongest) =>
        [.. new Options().Monsters()
            .Where(row => row.type == 0 && row.level <= strongest && row.Chapter!.Contains('1'))
            .Select(row => row.ID)];

    /// <summary>
    /// Mean life left over 12 fights with one monster. No job is set, so the default of Options
    /// applies.
    /// </summary>
    private static double LifeLeft(int monster, bool isSensible)
    {
        var report = BattleRunner.Run(new Options { Count = Fights, IsSensible = isSensible }, monster);
        return report.Mean(report.HpLeft);
    }
}
