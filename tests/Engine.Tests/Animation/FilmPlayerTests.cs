/*
 * Loads small films of 2 s into a FilmPlayer, runs a headless host for some seconds and checks
 * time, frame and the number of Stopped calls, which the constructor counts in stops.
 */
namespace Dusmere.Engine.Tests;

using System;
using System.Text;
using Xunit;

public sealed class FilmPlayerTests : IDisposable
{
    private readonly HeadlessHost host = new();
    /// <summary>
    /// Fields are set in the order they stand, so the host exists before this object is made.
    /// </summary>
    private readonly FilmPlayer player = new SceneObject("player").Add<FilmPlayer>();
    private int stops;

    public FilmPlayerTests() => player.Stopped += () => stops++;

    [Fact]
    public void Plays_to_its_end_and_says_so_once()
    {
        Assert.True(player.Load(Film("<text text=\"x\" x=\"0:0 2:100\" />")));
        Assert.NotNull(player.Picture);
        host.Run(1);
        Assert.Equal(0, player.Frame);
        player.IsPlaying = true;
        host.Run(1);
        // One second shows about 30 frames; the second before it did not count, as the film was
        // not playing.
        Assert.InRange(player.Frame, 29, 30);
        host.Run(5);
        // Of these 5 s only one was left to play: the time stays at the length.
        Assert.Equal((1, 2f, false), (stops, player.Time, player.IsPlaying));
    }

    [Fact]
    public void A_loop_ends_only_when_it_is_switched_off()
    {
        player.Load(Film(""));
        player.IsLooping = player.IsPlaying = true;
        host.Run(9);
        // The loop has passed its end four times by now without a Stopped.
        Assert.Equal(0, stops);
        player.IsPlaying = false;
        host.Run(1);
        Assert.Equal(1, stops);
        player.Unload();
        Assert.Equal(0, player.Length);
    }

    [Theory]
    [InlineData(null)]
    [InlineData("not a film")]
    [InlineData("<film length=\"2\"><door /></film>")]
    [InlineData("<film><text text=\"x\" /></film>")]
    public void What_is_no_film_is_refused(string? text)
    {
        Assert.False(player.Load(text is null ? null : Encoding.UTF8.GetBytes(text)));
        // Without a film the wish to play does not last.
        player.IsPlaying = true;
        host.Run(1);
        Assert.False(player.IsPlaying);
    }

    public void Dispose() => host.Dispose();

    private static byte[] Film(string parts) => Encoding.UTF8.GetBytes($"<film length=\"2\">{parts}</film>");
}
