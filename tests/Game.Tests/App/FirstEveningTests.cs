/*
 * Plays the game from outside as different players would: a newcomer following a script, someone
 * tapping at random, someone pressing the back key all the time, and someone touching the screen
 * in several places of the game. PlayedGame supplies the running game and collects its faults, and
 * its host takes scripts and moves time on. Scripts and direct input mix freely, since both act on
 * the same current game. The tests check mainly that no fault was recorded and that the game still
 * answers afterwards.
 */
namespace Dusmere.Game.Tests.App;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Xunit;

public sealed class FirstEveningTests
{
    [Fact]
    public void A_new_player_finds_the_way_to_a_hero_and_back()
    {
        using var game = new PlayedGame(isNewcomer: true);
        var host = game.Host;
        // Its pictures are for people; one at the end shows that drawing works.
        string[] script = File.ReadAllLines(Path.Combine(AppContext.BaseDirectory, "Scripts", "first-evening.txt"));
        // Lines for pictures are blanked rather than dropped, so the other lines keep their place
        // in the script.
        host.Play(string.Join('\n', script.Select(static line => line.StartsWith("shot", StringComparison.Ordinal) ? "" : line)));
        host.Picture().Dispose();
        Assert.Empty(game.Faults);
        Assert.Equal((int)Job_Type.Warrior, AccountDataManager.Instance.AccountData.currentJob);
        Assert.Equal(0, PopupWindowManager.Instance.Count);
        Assert.False(host.IsEnding);
        // Only the beginning of the name is compared, so any ending will do. The bus must be
        // running too, as a sound can be listed as playing while its bus is paused.
        Assert.Contains(
            Audio.Current.Playing,
            static sound => sound.Name.StartsWith("BGM/BgmOfMainMenu", StringComparison.Ordinal) && !sound.Bus.IsPaused);

        // The first press brings up the question whether to quit and the second puts it away, so
        // the game goes on. After the third the question is there again, and BtnOK answers it.
        host.Play("key Escape\nwait 0.6\nkey Escape\nwait 0.6");
        Assert.False(host.IsEnding);
        host.Play("key Escape\nwait 0.6\ntap BtnOK");
        Assert.True(host.IsEnding);
    }

    /// <summary>
    /// Someone who taps wherever something can be tapped, without waiting for anything, and changes the language on the way.
    /// </summary>
    [Fact]
    public void Hasty_taps_do_no_harm()
    {
        using var game = new PlayedGame();
        var host = game.Host;
        host.Play("until UIStartGameMovie 60");
        // A fixed seed, so that a failing run can be repeated with the same choices.
        var random = new Random(7);
        for (int i = 0; i < 900; i++)
        {
            // Looked up anew in each round, because the last tap may have opened or closed
            // something.
            var targets = GameLoop.Current.Scenes.FindAll<Control>().ConvertAll(static control => control.Object);
            targets.AddRange(GameLoop.Current.Scenes.FindAll<CampsiteBuild>().ConvertAll(static build => build.Object));
            // With no target, or one that has no place on the screen, the tap goes to a random
            // point. The count is tested first, since there is nothing to index in an empty list.
            var place = targets.Count > 0 && InputScript.PlaceOf(targets[random.Next(targets.Count)]) is { } found
                ? found
                : new Vector2(random.Next(Screen.Current.Width), random.Next(Screen.Current.Height));
            Input.Current.MovePointer(place);
            // The upper bound is excluded: one tap or two.
            for (int tap = random.Next(1, 3); tap > 0; tap--)
            {
                Input.Current.PressPointer();
                host.Run(0.02);
                Input.Current.ReleasePointer();
                host.Run(0.02);
            }

            // About one round in ten waits a full second and lets windows finish opening; the
            // others tap right into the movement.
            host.Run(random.Next(10) == 0 ? 1 : 0.05);
        }

        Assert.Empty(game.Faults);
        // Time for what the last taps began, before the windows are cleared away.
        host.Run(8);
        PopupWindowManager.Instance.HidePopupWindow(true);

        // The taps may have begun a tale. Wherever they have led, the game still answers.
        host.Run(3);
        // Without a map the game is in the camp, where the altar must answer; on a map it is the
        // hero button.
        host.Play(MapGenerator.Instance is null ? "tap Altar\nuntil UIPickCharactorsNew" : "tap BtnHero\nuntil UIHeroInfoPopWindow");
    }

    /// <summary>Whenever the key comes, the game goes on; only from the camp does it lead out.</summary>
    [Fact]
    public void The_back_key_skips_the_film_and_does_no_harm_on_the_way()
    {
        using var game = new PlayedGame();
        // Far more presses than the film needs, so many of them fall on the title, which must stay
        // open.
        for (int i = 0; i < 120; i++)
        {
            game.Play("key Escape");
        }

        Assert.IsType<UIMainMenu>(PopupWindowManager.Instance.GetTopWindow());
        game.Play("tap UIMainMenu/BtnStart\nwait 2\ntap BtnSet\nwait 0.4\ntap UISetting/BtnLanguage\ntap Languages/ChineseTraditional");
        // Pressed for as long as the passing lasts, so that the key meets it at different moments.
        while (PassCloudManager.Instance.IsPassing)
        {
            game.Play("key Escape");
        }

        Assert.False(game.Host.IsEnding);
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void Touches_leave_sparks_in_the_film_at_the_title_and_in_the_camp()
    {
        using var game = new PlayedGame();
        // Each script goes on where the one before it stopped, so their order matters.
        string[] places = ["until UIStartGameMovie 60", "key Escape\nuntil UIMainMenu\nwait 1", "tap UIMainMenu/BtnStart\nwait 3"];
        foreach (string place in places)
        {
            game.Play(place);
            Input.Current.MovePointer(new Vector2(20, 20));
            Input.Current.PressPointer();
            game.Host.Run(0.05);
            Input.Current.ReleasePointer();
            var spark = GameLoop.Current.Scenes.Find<AssistScreenClickView>()!.Object.Children.FirstOrDefault();
            // A spark on a layer that the camera does not draw would exist without being seen. The
            // script serves as the message and tells which place failed.
            Assert.True(spark is not null && UICanvasCamera.uiCamera!.Sees(spark.Layer), place);
        }
    }
}
