/*
 * Runs the simulator's command line in-process and compares its JSON reports, which must depend on
 * the seed and not on the number of threads. Simulate also checks each report before returning it
 * as text.
 */
namespace Dusmere.Game.Tests.Players;

using System.IO;
using System.Text.Json.Nodes;
using Dusmere.Simulator;
using Xunit;

public sealed class SimulatedRunsTests
{
    [Theory]
    [InlineData("--player sensible --account full --difficulty 1")]
    [InlineData("--player random --mode flip")]
    public void A_seed_gives_the_same_runs_on_any_number_of_threads_and_another_seed_gives_others(string options)
    {
        string report = Simulate($"{options} --seed 5");

        Assert.Equal(report, Simulate($"{options} --seed 5 --threads 2"));
        Assert.NotEqual(report, Simulate($"{options} --seed 6"));
    }

    private static string Simulate(string options)
    {
        using var output = new StringWriter();
        CommandLine.Run($"run --job 1 --count 2 --json {options}".Split(' '), output, TextWriter.Null);
        var report = JsonNode.Parse(output.ToString())!.AsObject();
        int ended = 0;
        foreach (var (_, count) in report["endedBy"]!.AsObject())
        {
            ended += (int)count!;
        }

        // Both runs must be accounted for: each was either cleared or is counted under one cause
        // of its end.
        Assert.Equal((2, 2), ((int)report["runs"]!, (int)report["cleared"]! + ended));
        Assert.DoesNotContain("Exception", report["errorTexts"]!.ToJsonString());
        // These two measure speed and differ from run to run, so they must go before reports are
        // compared. Remove returns false for a missing key, which would fail here.
        Assert.True(report.Remove("runsPerSecond") && report.Remove("processorSecondsPerRun"));
        return report.ToJsonString();
    }
}
