namespace Dusmere.Engine.Tests;

using System;
using System.IO;
using Xunit;

public sealed class AudioTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("sounds").FullName;
    private readonly GameContext game = new();
    private readonly GameContext.Scope scope;
    private readonly Audio audio;

    public AudioTests()
    {
        scope = game.Enter();
        Directory.CreateDirectory(Path.Combine(folder, "Sounds"));
        File.WriteAllText(Path.Combine(folder, "Sounds", "index.txt"), "FX/Button\t200\tonce\nFX/Fight\t1000\tonce\nBGM/Camp\t60000\tloop\n");
        Resources.Current.Root = folder;
        audio = Audio.Current;
    }

    [Theory]
    [InlineData("event:/FX/Button", 200)]
    [InlineData("event:/fx/button", 200)]
    [InlineData("event:/FX/", 0)]
    [InlineData("event:/FX/Unheard", 0)]
    [InlineData("", 0)]
    [InlineData(null, 0)]
    public void Gives_the_length_of_what_it_plays_and_takes_every_path(string? path, int milliseconds)
    {
        Assert.Equal(milliseconds, audio.Play(path));
        Assert.Equal(milliseconds > 0 ? 1 : 0, audio.Playing.Count);
        audio.StopLast(path);
        audio.Create(path).Start();
    }

    [Fact]
    public void Sounds_end_by_themselves_and_music_goes_on()
    {
        var music = audio.Create("event:/BGM/Camp");
        music.Start();
        audio.Play("event:/FX/Button");
        audio.Play("event:/FX/Fight");
        Run(0.5f);
        Assert.Equal(["BGM/Camp", "FX/Fight"], Names());
        Run(70);
        Assert.True(music.IsPlaying);
        music.Stop();
        Assert.True(music.IsPlaying);
        Run(1);
        Assert.False(music.IsPlaying);
        Assert.Empty(audio.Playing);
    }

    [Fact]
    public void Only_the_latest_one_shot_of_a_path_is_stopped()
    {
        audio.Play("event:/FX/Fight");
        Run(0.1f);
        audio.Play("event:/FX/Fight");
        audio.StopLast("event:/FX/Fight");
        Run(0.7f);
        Assert.InRange(Assert.Single(audio.Playing).Elapsed, 0.75f, 0.9f);
    }

    [Fact]
    public void A_paused_bus_holds_its_sounds_and_a_stopped_one_ends_them()
    {
        var music = audio.Bus("bus:/BGM")!;
        var camp = audio.Create("BGM/Camp");
        camp.Start();
        music.IsPaused = true;
        audio.Play("event:/FX/Button");
        Run(2);
        Assert.Equal(0, camp.Elapsed);
        Assert.Equal(["BGM/Camp"], Names());
        music.IsPaused = false;
        music.StopAll();
        Run(1);
        Assert.False(camp.IsPlaying);
    }

    public void Dispose()
    {
        scope.Dispose();
        game.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    private string[] Names() => [.. System.Linq.Enumerable.Select(audio.Playing, sound => sound.Name)];

    private static void Run(float seconds)
    {
        for (float time = 0; time < seconds; time += 0.05f)
        {
            GameLoop.Current.Frame(0.05);
        }
    }
}
