/*
 * Plays whole battles through BattleRunner, Arena and CommandLine and asserts what must hold
 * whatever is drawn: previews leave no trace, battles end without errors, a seed fixes the course,
 * a battle that was left can be collected, and the command line gives stable JSON or a refusal. In
 * the tests that play directly, a battle's number is both its seed and, by remainder, the choice
 * of its monster, so a number stands for one battle. PlayWithAnyCards adds random cards to that,
 * Record turns such battles into comparable lists of text, and Simulate wraps the command line.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text.Json.Nodes;
using System.Threading;
using Dusmere.Simulator;
using Xunit;

/// <summary>What must hold in every battle, tried on the game's own cards and monsters with the simulator's players.</summary>
public sealed class WholeBattlesTests
{
    private static readonly int[] Monsters = [.. Catalogue.Monsters().Select(row => row.ID)];
    private static readonly int[] Cards = [.. Catalogue.OfferedCards(job: 1).Select(row => row.id)];

    [Fact]
    public void No_preview_of_ten_thousand_random_battles_leaves_anything_behind()
    {
        // One watch for each worker thread. With trackAllValues the asserts below may read Values;
        // without it that property throws.
        using var watches = new ThreadLocal<PreviewWatch>(() => new PreviewWatch(), trackAllValues: true);

        var report = BattleRunner.Run(new Options { Count = Repeats.Of(10_000), Threads = Environment.ProcessorCount }, (arena, number) =>
        {
            if (!watches.IsValueCreated)
            {
                // Reading Value is what builds the watch. Without it IsValueCreated would stay
                // false and each further battle on this thread would add one more listener.
                _ = watches.Value;
                EventCenter.instance.AddListener<BattleEvent_AfterPlayerTurnStart>(_ =>
                    CardSimulationManager.SimulateTurn(BattleDataCenter.Instance.BattleDataMonster));
            }

            PlayWithAnyCards(arena, number);
        });

        Assert.Empty(watches.Values.SelectMany(watch => watch.Traces));
        // An empty list of traces proves nothing if the watches saw nothing, so they must have
        // seen as many previews as the runner counted.
        Assert.Equal(report.Previews, watches.Values.Sum(watch => watch.Previews));
        Assert.True(report.Previews > report.Plays + report.MonsterPlays);

        // The rules log these two in ordinary play: a card that draws by a buff which isn't there, a hit on the fallen hero.
        Assert.Empty(report.ErrorTexts.Except(["draw card num : 0", "玩家Hp已经小于0，但Hp依然被操作！"]));
    }

    [Fact]
    public void A_random_player_comes_to_an_end_with_every_monster()
    {
        // The count is a multiple of the number of monsters, so consecutive battle numbers are
        // spread evenly over them by the remainder.
        var report = BattleRunner.Run(
            new Options { Count = Repeats.Of(100) * Monsters.Length, Threads = Environment.ProcessorCount },
            (arena, number) => arena.Play(Monsters[number % Monsters.Length], number));

        Assert.Equal((0, 0), (report.Unfinished, report.Errors));
    }

    [Fact]
    public void The_same_seed_gives_the_same_events_whatever_was_played_before()
    {
        // Two rounds through the monsters: with 5 monsters, numbers 0 and 5 meet the same one
        // under different seeds, which the last assert needs.
        int[] numbers = [.. Enumerable.Range(0, 2 * Monsters.Length)];

        var forwards = Record(numbers);
        // Enumerable.Reverse yields a reversed sequence and leaves numbers itself in order.
        var backwards = Record([.. Enumerable.Reverse(numbers)]);

        Assert.All(numbers, number => Assert.Equal(forwards[number], backwards[number]));
        // Guards against a record that is the same for any seed, with which the comparison above
        // would pass without meaning.
        Assert.NotEqual(forwards[0], forwards[Monsters.Length]);
    }

    [Fact]
    public void Nothing_keeps_a_battle_alive_once_it_is_left()
    {
        using var arena = new Arena(new Options());
        var battles = new List<WeakReference>();
        // Only weak references are kept, so this list can't itself keep a battle alive.
        EventCenter.instance.AddListener<BattleEventBattleInited>(_ => battles.Add(new WeakReference(BattleDataCenter.Instance)));
        for (int number = 0; number < Monsters.Length; number++)
        {
            PlayWithAnyCards(arena, number);
        }

        // The arena is disposed only at the end of the method, so a battle still held by it or by
        // a listener would survive this collection and be found.
        GC.Collect();

        Assert.DoesNotContain(battles, battle => battle.IsAlive);
    }

    [Theory]
    [InlineData(true, "random")]
    [InlineData(false, "sensible")]
    public void The_simulator_prints_one_json_object_that_threads_dont_change(bool isAll, string player)
    {
        string monster = isAll ? "all" : $"{Monsters[0]}";
        string command = $"battle --job 1 --monster {monster} --deck first --count 3 --seed 5 --player {player} --json";

        var alone = JsonNode.Parse(Simulate(command, exitCode: 0))!;
        var shared = JsonNode.Parse(Simulate(command + " --threads 3", exitCode: 0))!;

        Assert.Equal((isAll ? 3 * Monsters.Length : 3, 0), ((int)alone["battles"]!, (int)alone["errors"]!));
        // For a single monster the expected count is null: the object must then have no "monsters"
        // list.
        Assert.Equal(isAll ? Monsters.Length : null, alone["monsters"]?.AsArray().Count);
        Assert.All(["meanRounds", "playsPerSecond", "battlesPerSecond"], name => Assert.True((double)alone[name]! > 0));
        // Speeds depend on the clock and need only be positive, but results must be equal to the
        // last digit, so they may not depend on how threads share out the battles.
        Assert.All(["wins", "meanRounds", "meanDamage"], name => Assert.Equal((double)alone[name]!, (double)shared[name]!));
    }

    [Theory]
    [InlineData("battle --monster 77", "77")]
    [InlineData("battle --job 77", "77")]
    [InlineData("battle --player clever", "clever")]
    [InlineData("battle --count", "--count")]
    [InlineData("battle --cuont 3", "--cuont")]
    [InlineData("run --add 107", "--add")]
    [InlineData("run --hand hasty", "--hand")]
    [InlineData("run --screen --json", "--json")]
    [InlineData("fight", "fight")]
    public void The_simulator_refuses_what_makes_no_sense_and_names_it(string command, string named)
    {
        using var complaints = new StringWriter();
        // A refusal means exit code 2, nothing on the output, and a complaint on the other writer
        // that contains the offending word.
        Assert.Empty(Simulate(command, exitCode: 2, complaints));
        Assert.Contains(named, complaints.ToString(), StringComparison.Ordinal);
    }

    /// <summary>
    /// Splits at each space, so no argument may contain one. Complaints are dropped unless a writer
    /// is passed.
    /// </summary>
    private static string Simulate(string command, int exitCode, TextWriter? complaints = null)
    {
        using var output = new StringWriter();
        Assert.Equal(exitCode, CommandLine.Run(command.Split(' '), output, complaints ?? TextWriter.Null));
        return output.ToString();
    }

    /// <summary>
    /// The number also sets how many cards are drawn, from 0 to 12, and the same card may come more
    /// than once. Number 27 gives 27 % 13 = 1 card, number 26 none.
    /// </summary>
    private static void PlayWithAnyCards(Arena arena, int number) =>
        arena.Play(Monsters[number % Monsters.Length], number, new Random(number).GetItems(Cards, number % 13));

    // Every event and command of each battle, with what both sides have by then.
    private static Dictionary<int, List<string>> Record(int[] numbers)
    {
        using var arena = new Arena(new Options());
        var course = new List<string>();
        AllEvents.Listen(Note);
        // The stage is reached through the current battle, so its listener is set again whenever a
        // battle is initialised.
        EventCenter.instance.AddListener<BattleEventBattleInited>(_ => ((InstantStage)BattleDataCenter.Instance.Stage).Listener = Note);
        // ToDictionary plays the battles at once and in the given order, while the arena is still
        // open; a lazy query would play them after it is disposed.
        return numbers.ToDictionary(number => number, number =>
        {
            // Note captures the variable, not the list, so a new list here sends the coming events
            // to this battle and leaves the lists already returned untouched.
            course = [];
            PlayWithAnyCards(arena, number);
            return course;
        });

        void Note(BaseEvent e) => course.Add($"{e.GetType().Name} {Side(isPlayer: true)} {Side(isPlayer: false)}");

        static string Side(bool isPlayer)
        {
            var role = BattleDataCenter.Instance.GetTargetRole(isPlayer);
            return $"{role.heroData.hp} {role.Action} "
                + $"{string.Join(',', role.cardHands.Select(card => card.config.id))} {role.dataCenter.getLogRolesBuff(role)}";
        }
    }
}
