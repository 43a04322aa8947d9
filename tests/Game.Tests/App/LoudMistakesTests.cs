/*
 * Checks that mistakes end in a failure with a telling message: an error logged during a game, a
 * malformed card list, and a start whose scene, window or content is absent. The first case gets
 * its failure from disposing a PlayedGame; the others build a HeadlessHost and expect
 * GameStart.Begin to throw.
 */
namespace Dusmere.Game.Tests.App;

using System;
using System.IO;
using Dusmere.Engine;
using Xunit;
using Xunit.Sdk;

public sealed class LoudMistakesTests
{
    [Fact]
    public void An_error_fails_the_test_although_logging_is_off()
    {
        var game = new PlayedGame("EmptyScene");
        Assert.False(Logger.Enable);
        ConfigureManager.Instance.GetSoundEffects("NoSuchSound");

        // The error comes out of Dispose as a TrueException, so the game stands in no using here:
        // Assert.Throws has to make that call itself.
        Assert.Contains("NoSuchSound", Assert.Throws<TrueException>(game.Dispose).Message, StringComparison.Ordinal);
    }

    [Theory]
    [InlineData("abc")]
    [InlineData("101,gray")]
    [InlineData("")]
    public void Cards_that_are_no_ids_are_a_wrong_option(string cards)
    {
        using var host = new HeadlessHost(StartOptions.Parse(["--fast", "--scene", "CardSheet", "--cards", cards], GameStart.OptionNames));

        Assert.Contains("--cards", Assert.Throws<FormatException>(() => GameStart.Begin(host.Options)).Message, StringComparison.Ordinal);
    }

    [Theory]
    [InlineData("--scene", "Nowhere", true, "no scene")]
    [InlineData("--window", "Nowhere", true, "no window")]
    [InlineData("--scene", "Loading", false, "content is missing")]
    public void A_start_without_what_it_shall_show_is_refused(string option, string name, bool hasContent, string complaint)
    {
        using var host = new HeadlessHost(StartOptions.Parse(["--fast", option, name], GameStart.OptionNames));
        // Moving the root down into Language makes the content look missing; the other rows keep
        // the root, so there the name is what gets refused.
        Resources.Current.Root = hasContent ? Resources.Current.Root : Path.Combine(Resources.Current.Root, "Language");

        Assert.Contains(complaint, Assert.Throws<StartException>(() => GameStart.Begin(host.Options)).Message, StringComparison.Ordinal);
    }
}
