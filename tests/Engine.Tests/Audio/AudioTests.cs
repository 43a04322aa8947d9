/*
 * Plays sounds through Audio in a game of its own and checks lengths, endings, buses, resumed
 * music and the recording. The constructor writes an index of three sounds into a temporary folder
 * and makes it the root of Resources. Most tests need no sound files, since the index gives the
 * lengths; those that listen to a recording first write constant tones with WriteTone and then
 * measure the file with Loudest. Run passes game time in frames of 0.05 s.
 */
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
        // Name, length in milliseconds, and whether it plays once or in a loop, parted by tabs.
        File.WriteAllText(
            Path.Combine(folder, "Sounds", "index.txt"),
            "FX/Button\t200\tonce\nFX/Fight\t1000\tonce\nBGM/Camp\t60000\tloop\n");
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
        // Nothing is asserted from here on: the test passes if no path, not even null, makes these
        // calls throw.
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
        // The button's 0.2 s are over, the fight's 1 s are not.
        Assert.Equal(["BGM/Camp", "FX/Fight"], Names());
        Run(70);
        // 70 s are more than the 60 s of the piece, so it has gone round.
        Assert.True(music.IsPlaying);
        music.Stop();
        // Stop fades out unless told otherwise, so the music still counts as playing until some
        // time has passed.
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
        // The first sound has run 0.1 + 0.7 = 0.8 s. The second would stand near 0.7, below the
        // range.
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
        // The button is not on the paused bus, so its 0.2 s ran out while the music stood at 0.
        Assert.Equal(["BGM/Camp"], Names());
        music.IsPaused = false;
        music.StopAll();
        Run(1);
        Assert.False(camp.IsPlaying);
    }

    [Fact]
    public void Music_goes_on_where_it_was_left_and_other_sounds_begin_anew()
    {
        foreach (string name in (string[])["BGM/Camp", "FX/Fight"])
        {
            var first = audio.Create(name);
            first.Start();
            Run(0.5f);
            first.Stop(fadeOut: false);
            Run(2);
            var second = audio.Create(name);
            second.Start();
            // Music resumes at the 0.5 s where it was stopped, and the 2 s of silence do not
            // count. The tolerance is a little more than one frame.
            Assert.Equal(name == "BGM/Camp" ? 0.5f : 0, second.Elapsed, 0.06f);
        }
    }

    [Fact]
    public void A_piece_that_the_next_scene_asks_for_too_goes_on_without_a_gap()
    {
        WriteTone("BGM/Camp", 2, 0.5f);
        string file = Path.Combine(folder, "heard.wav");
        audio.Record(file);
        var first = audio.Create("BGM/Camp");
        first.Start();
        Run(1);
        first.Stop();
        Run(0.1f);
        var second = audio.Create("BGM/Camp");
        second.Start();
        // The fading piece kept running for 0.1 s after its stop, and the second takes over from
        // there: 1 + 0.1.
        Assert.Equal(1.1f, second.Elapsed, 0.06f);
        Run(1);
        Assert.Same(second, Assert.Single(audio.Playing));
        // The recording is read only after Audio has been disposed and has let go of the file.
        audio.Dispose();

        byte[] heard = File.ReadAllBytes(file);
        for (float at = 0.2f; at < 1.9f; at += 0.05f)
        {
            // The tone stands at 0.5. A gap would fall below the range, and two copies at once
            // would rise above it.
            Assert.InRange(Loudest(heard, at, at + 0.05f), 0.35f, 0.52f);
        }
    }

    [Fact]
    public void A_recording_holds_what_was_heard_and_tells_when_it_was_too_loud()
    {
        WriteTone("FX/Button", 0.2f, 0.7f);
        WriteTone("FX/Fight", 1, 0.7f);
        string file = Path.Combine(folder, "heard.wav");
        audio.Record(file);
        audio.Play("FX/Fight");
        Run(0.5f);
        audio.Play("FX/Button");
        Run(1.5f);
        audio.Dispose();

        byte[] heard = File.ReadAllBytes(file);
        // After the header of 44 bytes, one second takes 32000 samples of 2 channels and 2 bytes,
        // 128000 bytes. The range leaves room for an extra frame or two.
        Assert.InRange((heard.Length - 44) / 128000f, 1.99f, 2.11f);
        Assert.InRange(Loudest(heard, 0.2f, 0.4f), 0.65f, 0.75f);
        // Both tones sound from 0.5 to 0.7 s: 0.7 + 0.7 = 1.4 is cut to 1.
        Assert.Equal(1, Loudest(heard, 0.55f, 0.65f), 0.01f);
        Assert.Equal(0, Loudest(heard, 1.2f, 1.9f));
        string[] list = File.ReadAllLines(Path.ChangeExtension(file, ".txt"));
        // The second word of each line is compared: the two sounds in order of their start, the
        // warning, the closing line.
        Assert.Equal(
            ["FX/Fight", "FX/Button", "TOO", "end;"],
            System.Linq.Enumerable.Select(list, line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries)[1]));
    }

    public void Dispose()
    {
        scope.Dispose();
        game.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    private string[] Names() => [.. System.Linq.Enumerable.Select(audio.Playing, sound => sound.Name)];

    /// <summary>A sound that stands at one height.</summary>
    private void WriteTone(string name, float seconds, float height)
    {
        string path = Path.Combine(folder, "Sounds", name + ".wav");
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var file = new BinaryWriter(File.Create(path));
        int count = (int)(seconds * 32000);
        file.Write("RIFF"u8);
        // The size in a RIFF header leaves out its own first 8 bytes: 44 - 8 = 36, plus 2 bytes
        // for each sample.
        file.Write(36 + (count * 2));
        file.Write("WAVEfmt "u8);
        file.Write(16);
        // Plain PCM with one channel. The casts matter, as BinaryWriter writes two bytes for a
        // short and four for an int; a wrong width would shift the rest of the header.
        file.Write((short)1);
        file.Write((short)1);
        file.Write(32000);
        file.Write(64000);
        file.Write((short)2);
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(count * 2);
        for (int i = 0; i < count; i++)
        {
            // A constant level makes overlapping sounds simply add up, so that loudness can be
            // foretold.
            file.Write((short)(height * short.MaxValue));
        }
    }

    private static float Loudest(byte[] file, float from, float to)
    {
        float loudest = 0;
        // A sample of both channels takes 4 bytes, so 0.2 s begins at 44 + 6400 * 4 = 25644. Steps
        // of 2 bytes look at both channels.
        for (int i = 44 + ((int)(from * 32000) * 4); i < 44 + ((int)(to * 32000) * 4); i += 2)
        {
            loudest = MathF.Max(loudest, MathF.Abs(BitConverter.ToInt16(file, i) / (float)short.MaxValue));
        }

        return loudest;
    }

    private void Run(float seconds)
    {
        // Adding 0.05 up in floats can give one frame more than expected, hence the tolerances in
        // the tests.
        for (float time = 0; time < seconds; time += 0.05f)
        {
            // Waiting for the workers before each frame keeps the results from depending on the
            // speed of their threads.
            game.Get<WorkerPool>().WaitUntilIdle();
            GameLoop.Current.Frame(0.05);
        }
    }
}
