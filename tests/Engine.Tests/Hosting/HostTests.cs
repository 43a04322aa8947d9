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
        string picture = Path.Combine(folder, "new", "shot.png");
        using var host = new HeadlessHost(StartOptions.Parse(["--shot", picture, "--after", "2.5", "--size", "300x200"]));
        Assert.Equal(0, host.Run());
        Assert.True(File.Exists(picture));
        Assert.InRange(host.Loop.Clock.Now, 2.49, 2.52);
    }

    [Theory]
    [InlineData("--nonsense")]
    [InlineData("--after", "soon")]
    [InlineData("--size", "big")]
    [InlineData("shot")]
    [InlineData("--script", "a.txt", "--data")]
    public void Wrong_options_are_named(params string[] arguments) =>
        Assert.Contains(arguments[^1], Assert.Throws<FormatException>(() => StartOptions.Parse(arguments)).Message);
}
