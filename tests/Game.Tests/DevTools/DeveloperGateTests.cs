/*
 * Checks that the developer tools appear only when the --dev option or the DeveloperTools setting
 * asks for them. The first test walks through menu, bench and fight with one expected value for
 * all of them; the second tries each developer window as a start option. Both read the result from
 * what is on screen, or from the files and exceptions that result.
 */
namespace Dusmere.Game.Tests.DevTools;

using System.IO;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game.Tests.App;
using Xunit;

public sealed class DeveloperGateTests
{
    [Theory]
    [InlineData(null, "{}", false)]
    [InlineData(null, """{"DeveloperTools":false}""", false)]
    [InlineData(null, """{"DeveloperTools":true}""", true)]
    [InlineData("--dev", "{}", true)]
    public void Buttons_and_keys_are_there_only_with_the_option_or_the_setting(string? option, string settings, bool isOn)
    {
        using var game = new PlayedGame("Campsite_new", prepare: () =>
        {
            File.WriteAllText(Path.Combine(DataFolder.Current, "services.json"), settings);
            // Drops the settings held so far, so that those just written to the file are the ones
            // read.
            GameContext.Current.Set<ServiceSettings>(null);
        }, option: option);
        PlayedGame.Windows.showPopupWindow<UIMainMenu>();
        game.Wait(0.2);
        Assert.Equal(isOn, PlayedGame.Shows("UIMainMenu/BtnCheat"));
        game.Play("key F1\nwait 0.1");
        Assert.Equal(isOn, PlayedGame.Shows("DeveloperBench"));

        PlayedGame.Windows.HidePopupWindow(true);
        BattleView_FightScene.FightNow(SingleFight.Parse("warrior:1101").Prepare());
        game.Wait(3);
        Assert.Equal(isOn, PlayedGame.Shows("BtnBattleConfig"));
        // D hides the battle's controls and F9 takes a picture. With the tools off neither key
        // does anything, so the button stays and no file appears. The second D brings the button
        // back, so it shows in both cases at the end.
        game.Play("key D\nkey F9\nwait 0.1");
        Assert.Equal(isOn, !PlayedGame.Shows("BtnEndTurn"));
        Assert.Equal(isOn, File.Exists(Path.Combine(DataFolder.Current, "Screenshot.png")));
        game.Play("key D\nwait 0.1");
        Assert.True(PlayedGame.Shows("BtnEndTurn"));
    }

    [Fact]
    public void The_window_option_refuses_every_panel_while_the_tools_are_off()
    {
        using var game = new PlayedGame("EmptyScene");
        var panels = WindowSamples.All().Where(static sample => sample.WindowType.IsAssignableTo(typeof(IDeveloperWindow))).ToList();
        // Assert.All passes on an empty list, so this makes sure that there are panels to try.
        Assert.Contains(panels, static sample => sample.WindowType == typeof(UICheat));
        Assert.All(panels, static panel =>
            Assert.Throws<StartException>(() => GameStart.Begin(StartOptions.Parse(["--window", panel.Name], GameStart.OptionNames))));
        // A refused start must not leave a window open either.
        Assert.Equal(0, PlayedGame.Windows.Count);
    }
}
