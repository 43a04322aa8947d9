/*
 * Puts the game under rough treatment: random play from several starting points, and a real
 * program that is killed and started again. The sessions collect their faults as texts, so a
 * failed test lists them all.
 */
namespace Dusmere.Game.Tests.App;

using System;
using System.Linq;
using System.Reflection;
using Dusmere.Engine;
using Dusmere.Simulator;
using Xunit;

/// <summary>The short forms of <c>./simulate.sh monkey</c> and <c>./simulate.sh kill</c>.</summary>
public sealed class HardUseTests
{
    /// <summary>
    /// The path comes from the metadata of the test assembly. Single throws if the key is missing
    /// or stands there twice.
    /// </summary>
    private static string Program =>
        typeof(HardUseTests).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().Single(static one => one.Key == "Program").Value!;

    [Theory]
    [InlineData(MonkeyStart.Tutorial)]
    [InlineData(MonkeyStart.FreshCamp)]
    [InlineData(MonkeyStart.GrownCamp)]
    [InlineData(MonkeyStart.Map)]
    [InlineData(MonkeyStart.Battle)]
    public void A_monkey_breaks_nothing_and_meets_no_dead_end(MonkeyStart start)
    {
        // The seed depends only on the start, so each start has its own run and can be repeated.
        var session = new MonkeySession(seed: 1 + (int)start, start, seconds: Repeats.Of(180, 5));

        session.Play();

        Assert.True(session.Faults.Count == 0, string.Join('\n', session.Faults));
    }

    [Fact]
    public void A_monkey_declines_to_quit_and_tells_a_dead_end()
    {
        using var game = new PlayedGame("EmptyScene");
        // Asks to quit in every frame, so the monkey has to decline again and again.
        game.Host.Loop.BeforeHooks += () => game.Host.Quit();
        var script = new InputScript("monkey 200 1", static _ => { });

        // One step before each frame, until the script gives up on a scene that offers it nothing
        // to do.
        for (script.Step(); !script.IsDone; script.Step())
        {
            game.Host.Frame();
        }

        Assert.Contains("a dead end in EmptyScene", script.Failure, StringComparison.Ordinal);
        Assert.False(game.Host.IsEnding);
    }

    [Fact]
    public void Killed_in_play_the_real_program_goes_on_with_what_it_had()
    {
        var series = new KillSeries(Program, seed: 1);

        series.Play(Repeats.Of(4, 1));

        Assert.True(series.Faults.Count == 0, string.Join('\n', series.Faults));
    }
}
