/*
 * Checks the random draws of the game: weighted picks, seeded lists, ranged totals and the
 * generator itself. Several tests run a second SeededRandom beside the manager and compare states,
 * which shows how many draws were used and not just what came out. This matters because a stored
 * run is repeated from its seed, and one draw more or less would shift all that follow.
 */
namespace Dusmere.Game.Tests;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.QellData;
using Xunit;

public sealed class RandomTests
{
    [Fact]
    public void A_weight_is_the_number_of_draws_that_win()
    {
        // Each r from 0 to 99 is tried once, so 30 land on index 0 and 70 on index 2, leaving none
        // for the zero weight.
        int[] picks = [.. Enumerable.Range(0, 100).Select(r => WeightedPick.IndexOf([30, 0, 70], r))];
        Assert.Equal(30, picks.Count(pick => pick == 0));
        Assert.Equal(70, picks.Count(pick => pick == 2));
        Assert.Equal(-1, WeightedPick.IndexOf([0, 0], 0));
    }

    [Fact]
    public void A_seeded_pick_takes_exactly_one_draw()
    {
        using var game = new TestGame();
        var random = RandManager.Instance;
        random.Seed = 5;
        var expected = new SeededRandom(5);
        // One draw moves the state by one step whatever its range, so this stands for the single
        // draw of the pick.
        expected.Next(0, 1);

        List<string> list = ["a", "b", "c"];
        Assert.Equal("c", list.RandMgrPop([0, 0, 5], true, true));
        Assert.Equal(["a", "b"], list);
        Assert.Equal(expected.State, random.SysRandom.State);

        // One weight for two items gives null, and neither this nor shuffling an empty list uses a
        // draw.
        Assert.Null(list.RandMgrPop([1], true, true));
        new List<int>().ShuffleInPlace();
        Assert.Equal(expected.State, random.SysRandom.State);

        new List<int> { 1, 2, 3, 4 }.ShuffleInPlace();
        // Shuffling four items takes four draws, not three.
        for (int i = 0; i < 4; i++)
        {
            expected.Next(0, 1);
        }

        Assert.Equal(expected.State, random.SysRandom.State);
    }

    [Fact]
    public void A_stored_run_draws_the_same_again()
    {
        using var game = new TestGame();
        var random = RandManager.Instance;
        var chapter = new Chapter { id = 1, level = 3, dungeons = { new Dungeon(), new Dungeon(), new Dungeon() } };
        PlayerData.Instance.PointAt(new JobData { _currentChapter = 1, _chapters = { chapter } });
        random.InitWithNewChapter();
        int stored = Preferences.Current.GetInt("rand_seed");
        Assert.Equal(random.Seed, stored);
        int[] first = Battle();
        Assert.Equal(stored + 307 + 3, random.Seed);
        Assert.Equal(307, Preferences.Current.GetInt("gridIndex"));

        // A new manager has to rely on what was stored, so equal numbers show that the run can be
        // resumed.
        random.Destroy();
        random = RandManager.Instance;
        Assert.Equal(first, Battle());

        int[] Battle()
        {
            // Reloads the stored key before the seed for the grid is worked out, so both battles
            // start alike.
            random.InitWithSavedKey();
            random.RefreshSeedWithGrid(new GridData { x = 3, y = 7 }, 0);
            return [.. Enumerable.Range(0, 8).Select(_ => random.Range(0, 1000, true))];
        }
    }

    /// <summary>
    /// The sum wraps at 2147483647: 2147483645 + 5 is 2147483650, which leaves 3. The highest
    /// result is 2147483646.
    /// </summary>
    [Theory]
    [InlineData(2147483645, 5, 3)]
    [InlineData(2147483646, 1, 0)]
    [InlineData(2147483645, 1, 2147483646)]
    public void Seeds_start_again_at_the_top(int value, int added, int expected) =>
        Assert.Equal(expected, QellExternsion.AddCircleMax(value, added));

    [Fact]
    public void Ranged_draws_meet_their_total()
    {
        using var game = new TestGame();
        game.Expect("can not found a result");
        for (int i = 0; i < 200; i++)
        {
            var values = "1;3|2;5".RandMgrRange("5;6", true);
            Assert.InRange(values[0], 1, 3);
            Assert.InRange(values[1], 2, 5);
            Assert.InRange(values.Sum(), 5, 6);
        }

        Assert.Empty(game.Lines);
        // The items reach at most 3 + 5 = 8, so a total of 20 is out of reach. The highest values
        // are returned with an error.
        Assert.Equal([3, 5], "1;3|2;5".RandMgrRange("20;30", true));
        Assert.Equal(
            ["Error: can not found a result, smaller  rangtotal start! each item:3 5 rngItems:[1,3][2,5]total Range:[20,30]"],
            game.Lines);
    }

    [Fact]
    public void A_total_written_high_to_low_is_an_error_and_no_endless_search()
    {
        using var game = new TestGame();
        game.Expect("range format is error");
        Assert.Equal([3], "3;3".RandMgrRange("9;4", true));
        Assert.Equal(["Error: range format is error!"], game.Lines);
    }

    [Fact]
    public void Draws_cover_their_range_evenly()
    {
        var random = new SeededRandom(1);
        int[] counts = new int[5];
        for (int i = 0; i < 50000; i++)
        {
            // The upper bound is exclusive, so draws run from -2 to 2 and adding 2 gives the
            // index. Each of the five expects 50000 / 5 = 10000, give or take 5 percent.
            counts[random.Next(-2, 3) + 2]++;
        }

        Assert.All(counts, count => Assert.InRange(count, 9500, 10500));
        Assert.Equal(4, random.Next(4, 4));
        // The span is wider than an int can hold, so what counts is that the call returns at all.
        Assert.InRange(random.Next(int.MinValue, int.MaxValue), int.MinValue, int.MaxValue);
    }
}
