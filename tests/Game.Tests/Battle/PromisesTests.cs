namespace Dusmere.Game.Tests;

using System;
using System.Collections.Concurrent;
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
        var broken = new ConcurrentQueue<string>();
        using var promises = new ThreadLocal<Promises>(() => new Promises(broken.Enqueue, isOnScreen: false), trackAllValues: true);

        var report = BattleRunner.Run(new Options { Job = job, Count = Repeats.Of(500), Threads = Environment.ProcessorCount }, (arena, number) =>
        {
            _ = promises.Value;
            arena.Play(Monsters[number % Monsters.Length], number, new Random(number).GetItems(cards, number % 13));
        });

        Assert.Empty(broken);
        Assert.True(promises.Values.Sum(each => each.Count) > report.Plays);
    }
}
