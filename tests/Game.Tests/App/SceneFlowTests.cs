/*
 * Follows the game from scene to scene: the loading bar, the clouds that cover a change, the strip
 * of floors and the films at the start and the end. Each test starts a PlayedGame, asks
 * LevelManager or MovieManager for a change, lets game time run and then looks at what is shown.
 * Time moves only through waits, frames, clicks and scripts, so the moments at which a test looks
 * are part of what it checks. Two tests collect callbacks in calls to compare their order.
 */
namespace Dusmere.Game.Tests.App;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.QellData;
using Xunit;

public sealed class SceneFlowTests
{
    /// <summary>
    /// Filled by callbacks in the order in which they come; xUnit makes a new instance for each
    /// test, so it starts empty.
    /// </summary>
    private readonly List<string> calls = [];

    private static string Scene => GameLoop.Current.Scenes.Active.Name;

    [Fact]
    public void The_bar_is_full_before_the_campsite_comes()
    {
        using var game = new PlayedGame();
        game.Play("until Progress");
        var fill = InputScript.Find("Progress/Fill")!.Get<Image>()!;
        string? shown = null;
        // Goes on frame by frame until the scene changes, so shown ends up with the percentage of
        // the last frame in which Loading was still active.
        while (Scene == "Loading")
        {
            shown = PlayedGame.TextOf("Progress/Percent");
            Assert.True(fill.Object.Rect!.Width > 400);
            game.Host.Frame();
        }

        Assert.Equal((1, "100%"), (fill.Fill, shown));
    }

    [Fact]
    public void A_step_that_fails_is_logged_and_the_start_goes_on()
    {
        using var game = new PlayedGame("EmptyScene");
        // Run must swallow the exception, or the test would end here; the message has to turn up
        // among the faults instead.
        new StartStep("Broken", static () => throw new InvalidOperationException("no luck")).Run();
        Assert.Contains("no luck", Assert.Single(game.Faults), StringComparison.Ordinal);
        // Announces the logged error as wanted, after it was counted, so that it does not fail the
        // game when it is disposed.
        game.Expect("no luck");
    }

    [Fact]
    public void Clouds_close_let_the_scene_change_and_open_and_refuse_a_second_road_meanwhile()
    {
        using var game = PlayedGame.InCamp();
        game.Expect("The way to Gallery");
        float start = Time.Now;
        // Writes down the callback, the active scene and the seconds since start, cut to tenths
        // and not rounded up: 0.78 becomes 0.7. The expected 0.7 thus stands for any moment from
        // 0.7 up to 0.8.
        void Note(string what) => calls.Add($"{what} {Scene} {MathF.Round(Time.Now - start, 1, MidpointRounding.ToZero):0.0}");
        LevelManager.Instance.LoadSceneWithCloudClose("EmptyScene", () => Note("loaded"), () => Note("open"), true, false);
        // After 0.2 seconds the first change is still under way, as it loads at 0.7. The second
        // request comes in that gap and must be dropped: "second" may not appear even after six
        // more seconds.
        game.Wait(0.2);
        LevelManager.Instance.LoadSceneWithCloudClose("Gallery", () => Note("second"), null, true, false);
        game.Wait(6);
        Assert.Equal(["loaded EmptyScene 0.7", "open EmptyScene 1.6"], calls);
        Assert.False(PlayedGame.Shows("Cloud/Block"));

        // Nobody has made clouds ready here.
        LevelManager.Instance.LoadMainMenu(false);
        game.Play("until UIMainMenu");
        Assert.False(PlayedGame.Shows("UIStartGameMovie"));
    }

    [Fact]
    public void The_camps_tune_takes_nothing_from_the_chance_of_the_game()
    {
        using var game = new PlayedGame("EmptyScene");
        GlobalRandom.Current.Seed(7);
        float first = GlobalRandom.Current.Value;
        // The same seed again makes the next value equal to first, unless PlayBGM draws from
        // GlobalRandom in between.
        GlobalRandom.Current.Seed(7);
        MainMenuBGM.Instance.PlayBGM();
        Assert.Equal(first, GlobalRandom.Current.Value);
    }

    [Fact]
    public void Nothing_can_be_clicked_through_the_clouds()
    {
        using var game = PlayedGame.InCamp();
        // The place is taken before the clouds come, so that the clicks can still aim at it when
        // the button is gone.
        var gear = InputScript.PlaceOf(InputScript.Find("BtnSet")!)!.Value;
        LevelManager.Instance.LoadMainMenu(false);
        for (int i = 0; PassCloudManager.Instance.IsPassing; i++)
        {
            Assert.Null(PlayedGame.Windows.Find<UISetting>());
            // Even rounds aim at BtnStart when it can be found and placed, all others at the gear.
            // Each click also lets 0.13 seconds pass, without which the clouds would never finish
            // and the loop would not end.
            game.Click(i % 2 == 0 && InputScript.Find("BtnStart") is { } start ? InputScript.PlaceOf(start) ?? gear : gear);
        }

        Assert.IsType<UIMainMenu>(PlayedGame.Windows.GetTopWindow());
        Assert.Empty(game.Faults);
    }

    /// <summary>
    /// Each row gives the chapter's level, its number of dungeons and the pages expected. With
    /// level 3 of 4 the first three pages are open and the fourth is locked; on level 1 no page may
    /// show at all.
    /// </summary>
    [Theory]
    [InlineData(1, 3, "")]
    [InlineData(2, 2, "open open")]
    [InlineData(3, 4, "open open open locked")]
    public void The_strip_shows_which_floors_lie_ahead(int level, int count, string pages)
    {
        using var game = new PlayedGame("Campsite_new");
        var chapter = new Chapter { id = 1, level = level };
        chapter.dungeons.AddRange(Enumerable.Range(1, count).Select(static scene => new Dungeon { secene = scene }));
        PlayerData.Instance.PointAt(new JobData { _currentChapter = 1, _chapters = { chapter } });
        LevelManager.Instance.LoadSeceneWithCloud("EmptyScene", null, false, isShowPassLayer: true);
        game.Wait(2.4);
        // A strip that does not exist counts as one without pages, which is what the first row
        // expects.
        var shown = InputScript.Find("Floors/Pages")?.Children.Where(static page => page.ActiveSelf) ?? [];
        // A lock that is active but shrunk to nothing counts as open, so the page just reached is
        // read as open once its lock has vanished.
        var states = shown.Select(static page => page.Find("Lock") is { ActiveSelf: true, LocalScale.X: > 0 } ? "locked" : "open");
        Assert.Equal(pages, string.Join(' ', states));
    }

    [Fact]
    public void A_click_ends_the_strip_of_floors_once_the_next_one_is_ready()
    {
        using var game = new PlayedGame("Campsite_new");
        var chapter = new Chapter { id = 1, level = 2, dungeons = { new Dungeon(), new Dungeon() } };
        PlayerData.Instance.PointAt(new JobData { _currentChapter = 1, _chapters = { chapter } });
        LevelManager.Instance.LoadSeceneWithCloud("EmptyScene", null, false, isShowPassLayer: true);
        game.Wait(1.2);
        Assert.True(PlayedGame.Shows("Floors"));
        // Without the click the strip would have to go by its own time; 0.3 seconds later it must
        // be gone.
        game.Click(new Vector2(300, 300));
        game.Wait(0.3);
        Assert.False(PlayedGame.Shows("Floors"));
    }

    [Fact]
    public void The_opening_film_offers_to_stay_away_from_its_second_showing_on()
    {
        using var game = new PlayedGame("EmptyScene");
        // Asks for the menu as a start from outside and tells whether the film came up. Each call
        // is one more showing, so the order of the calls below matters.
        bool IsShownAtStart()
        {
            LevelManager.Instance.JumpFromInside = false;
            LevelManager.Instance.LoadMenu(true);
            game.Play("until UIMainMenu\nwait 1");
            return PlayedGame.Shows("UIStartGameMovie");
        }

        // The call stands first because it brings up the film in which Forever is then looked for.
        // The first showing has no such button, the second does, and after a tap on it the third
        // must not come.
        Assert.True(IsShownAtStart() && !PlayedGame.Shows("UIStartGameMovie/Forever"));
        Assert.True(IsShownAtStart());
        game.Play("tap UIStartGameMovie/Forever");
        Assert.False(IsShownAtStart());
    }

    [Fact]
    public void An_ending_that_may_not_be_skipped_plays_to_its_end_and_stays_for_its_caller()
    {
        using var game = PlayedGame.InCamp();
        MovieManager.Instance.onMovieStop = () => calls.Add("stop");
        MovieManager.Instance.PlayEnd(FilmType.GoodEnding, isShowJump: false);
        // Taps and Escape must do nothing to a film that may not be skipped, and even after its
        // running time onMovieStop has not been called. Only the double click below ends it, and
        // the window stays open after that.
        game.Play("wait 1\ntap UIEndGameMovie\ntap UIEndGameMovie\nkey Escape\nwait 14");
        Assert.Empty(calls);
        Assert.True(AudioManager.Instance.BgmPause);
        game.DoubleClick("UIEndGameMovie");
        Assert.Equal(["stop"], calls);
        Assert.False(AudioManager.Instance.BgmPause);
        Assert.True(PlayedGame.Shows("UIEndGameMovie"));
    }
}
