/*
 * Plays many seeded battles and checks that no number shown on a card or intention is broken by
 * what follows. Each worker thread keeps one Promises object that listens to all the battles it
 * runs, and the results are gathered only when the runner has returned. A second test looks up
 * single cards in the shared tables and compares their usual points.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Linq;
using System.Threading;
using Dusmere.Simulator;
using Xunit;

public sealed class PromisesTests
{
    private static readonly int[] Monsters = [.. Catalogue.Monsters().Select(row => row.ID)];

    public static TheoryData<int> Heroes => [.. new Options().Jobs];

    /// <summary>With any of the hero's cards, against every monster.</summary>
    [Theory]
    [MemberData(nameof(Heroes))]
    public void What_the_hands_of_both_sides_show_is_what_happens(int job)
    {
        int[] cards = [.. Catalogue.OfferedCards(job).Select(row => row.id)];
        // Tracking all values is what lets the asserts below reach the objects made on other
        // threads.
        using var promises = new ThreadLocal<Promises>(() => new Promises(isOnScreen: false), trackAllValues: true);

        var options = new Options { Job = job, Count = Repeats.Of(500), Threads = Environment.ProcessorCount };
        var report = BattleRunner.Run(options, (arena, number) =>
        {
            // Touching the value makes this thread's listener, which has to exist before the first
            // battle starts.
            _ = promises.Value;
            // The battle's number alone picks monster, seed and extra cards, so a failure can be
            // played again; number 14 gives 14 % 13 = 1 card, number 13 none.
            arena.Play(Monsters[number % Monsters.Length], number, new Random(number).GetItems(cards, number % 13));
        });

        Assert.Empty(promises.Values.SelectMany(each => each.Broken));
        // Without this, a listener that heard nothing would pass too.
        Assert.True(promises.Values.Sum(each => each.Count) > report.Plays);
    }

    /// <summary>Several blows, a card that acts twice, a bonus, and damage that only a battle can tell.</summary>
    [Theory]
    [InlineData(10077, 21)]
    [InlineData(20754, 14)]
    [InlineData(911102, 9)]
    [InlineData(941061, 0)]
    public void A_card_knows_its_usual_number(int card, int points)
    {
        using var game = new TestGame();
        ConfigureManager.ShareTables();

        Assert.Equal(points, BattleTables.Instance.Card(card)!.UsualPoints);
    }
}
