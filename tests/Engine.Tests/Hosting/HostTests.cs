/*
 * Runs HeadlessHost to its end with options parsed as from a command line, then judges the run by
 * its exit code and the picture it leaves. Files go into a temporary folder made for the test
 * instance, which Dispose deletes with its contents. The last test stays with StartOptions.Parse,
 * which must throw before a host exists.
 */
namespace Dusmere.Engine.Tests.Hosting;

using System;
using System.IO;
using Dusmere.Engine;
using Xunit;

public sealed class HostTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("host").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData("wait 0.5\nshot {0}/a.png", 0, true)]
    [InlineData("tap Nowhere/Button\nshot {0}/a.png", 1, false)]
    [InlineData("until\nshot {0}/a.png", 1, false)]
    public void A_script_ends_with_its_outcome(string commands, int exitCode, bool hasPicture)
    {
        string script = Path.Combine(folder, "tour.txt");
        File.WriteAllText(script, string.Format(null, commands, folder.Replace('\\', '/')));
        using var host = new HeadlessHost(StartOptions.Parse(["--script", script]));
        Assert.Equal(exitCode, host.Run());
        Assert.Equal(hasPicture, File.Exists(Path.Combine(folder, "a.png")));
    }

    [Fact]
    public void A_shot_is_taken_after_game_time()
    {
        // The folder "new" does not exist yet, so the host has to make it before it can write the
        // picture.
        string picture = Path.Combine(folder, "new", "shot.png");
        using var host = new HeadlessHost(StartOptions.Parse(["--shot", picture, "--after", "2.5", "--size", "300x200"]));
        Assert.Equal(0, host.Run());
        Assert.True(File.Exists(picture));
        Assert.InRange(host.Loop.Clock.Now, 2.49, 2.52);
    }

    [Theory]
    [InlineData("the lamp fell", 1)]
    [InlineData("the usual draught", 0)]
    public void A_shot_fails_after_an_error_that_nobody_expected(string error, int exitCode)
    {
        using var host = new HeadlessHost(StartOptions.Parse(["--shot", Path.Combine(folder, "a.png"), "--after", "0", "--size", "30x20"]));
        EngineConsole.Current.OutputEnabled = false;
        // A part of the message is enough: "the usual draught" contains "draught" and the run ends
        // with 0, while "the lamp fell" ends with 1. Guard has to catch the exception, or the test
        // would stop before Run.
        ErrorWatch.Current!.Expect("draught");
        EngineLog.Guard(() => throw new InvalidOperationException(error));
        Assert.Equal(exitCode, host.Run());
    }

    /// <summary>
    /// The message must contain the last argument, which is the bad value, or the option itself
    /// where its value is missing, as with "--data".
    /// </summary>
    [Theory]
    [InlineData("--nonsense")]
    [InlineData("--after", "soon")]
    [InlineData("--size", "big")]
    [InlineData("--after", "nan")]
    [InlineData("--after", "1e30")]
    [InlineData("--after", "-1")]
    [InlineData("--size", "99999x99999")]
    [InlineData("--shot", ".")]
    [InlineData("--script", "nowhere.txt")]
    [InlineData("--headless", "yes")]
    [InlineData("shot")]
    [InlineData("--script", "a.txt", "--data")]
    public void Wrong_options_are_named(params string[] arguments) =>
        Assert.Contains(arguments[^1], Assert.Throws<FormatException>(() => StartOptions.Parse(arguments)).Message);
}
