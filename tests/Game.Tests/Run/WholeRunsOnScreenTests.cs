/*
 * Plays whole runs through ScreenRun with seed 1 and checks how they end. Each test gives Play its
 * options and a prepare action, which ScreenRun calls for a started game so that the test can
 * shape the hero and floor. Play also fails on any recorded fault and on any game that is still in
 * memory afterwards.
 */
namespace Dusmere.Game.Tests.Run;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Simulator;
using Xunit;

/// <summary>The short form of <c>./simulate.sh run --screen</c>.</summary>
public sealed class WholeRunsOnScreenTests
{
    private const int Chop = 102;

    [Fact]
    public void With_double_clicks_and_the_back_key_the_last_floor_goes_as_it_does_without_a_screen()
    {
        var run = Play(new Options { Haste = Haste.Hasty }, static () =>
        {
            var data = PlayerData.Instance;
            data.Hero.hp = data.Hero.maxhp = 5000;
            data.Hero.cards.Clear();
            data.Hero.cards.AddRange(Enumerable.Repeat(Chop, 5));
            // The level counts from 1, so the number of floors is the last floor. One needed kill
            // keeps that floor short.
            data.currentChapter!.level = data.currentChapter.dungeons.Count;
            data.SetNormalData();
            data.Floor.needKillNum = 1;
        });

        Assert.True(run.IsCleared);
    }

    [Fact]
    public void Closed_on_the_map_and_in_a_fight_a_run_goes_on_from_its_last_save_until_the_hero_falls()
    {
        var run = Play(new Options { Haste = Haste.Closing }, static () =>
            (PlayerData.Instance.Hero.hp, PlayerData.Instance.Hero.BackBeforeBattleNum) = (5, 0));

        Assert.Equal(2, run.Closings);
    }

    [Fact]
    public void An_account_that_has_cleared_a_level_owns_its_gift_before_the_first_start_too()
    {
        var opened = new List<string>();
        Play(new Options { Difficulty = 1, SeeksLastPage = true }, () =>
        {
            // One life makes the run short. The history is noted at every start, and the two notes
            // must agree: the gift may not appear only at the second.
            PlayerData.Instance.Hero.hp = 1;
            opened.Add(string.Join(',', AccountDataExtern.GetAllItemHistory(AccountDataManager.Instance.AccountData).Order()));
        });

        Assert.Equal(2, opened.Count);
        Assert.Equal(opened[0], opened[1]);
    }

    /// <summary>
    /// Allows exactly two closings: the first as soon as it is asked, the second only once a battle
    /// is set up, and none after that.
    /// </summary>
    private static bool IsTimeToClose(int closings) => closings == 0 || (closings == 1 && BattleDataCenter.Instance.IsSetUp);

    private static ScreenRun Play(Options options, Action prepare)
    {
        // Weak references let the games be collected. A game still alive after GC.Collect is held
        // by something that outlasted the run.
        var games = new List<WeakReference>();
        var run = new ScreenRun(options, seed: 1)
        {
            Prepare = () =>
            {
                games.Add(new WeakReference(GameLoop.Current));
                prepare();
            },
            Closes = IsTimeToClose,
        };
        run.Play();
        Assert.True(run.Faults.Count == 0, string.Join('\n', run.Faults));

        GC.Collect();
        Assert.DoesNotContain(games, static game => game.IsAlive);
        return run;
    }
}
