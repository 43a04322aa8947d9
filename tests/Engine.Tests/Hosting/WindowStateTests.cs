/*
 * Covers how a window's place is kept between runs: Write and Read must give back an equal record,
 * and Fit decides whether an old place can still be used. Read answers null to text that is not a
 * full, valid record. Files lie in a temporary folder that Dispose removes.
 */
namespace Dusmere.Engine.Tests.Hosting;

using System;
using System.IO;
using Dusmere.Engine;
using SkiaSharp;
using Xunit;

public sealed class WindowStateTests : IDisposable
{
    /// <summary>
    /// Spans 1920 to 3200 across and 30 to 720 down.
    /// </summary>
    private static readonly SKRectI Screen = SKRectI.Create(1920, 30, 1280, 690);

    private readonly string folder = Directory.CreateTempSubdirectory("window").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void A_window_comes_back_as_it_was_left()
    {
        string file = Path.Combine(folder, "window");
        var left = new WindowState(SKRectI.Create(-1300, 40, 1136, 640), IsMaximized: false, IsFullScreen: true);
        left.Write(file);
        Assert.Equal(left, WindowState.Read(file));
    }

    [Theory]
    [InlineData("")]
    [InlineData("10 20 1136 640 0")]
    [InlineData("10 20 0 640 0 0")]
    [InlineData("10 20 1136 -640 0 0")]
    [InlineData("10 20 99999999999 640 0 0")]
    [InlineData("10 20 1136 640 0 2")]
    [InlineData("\0\0\0\0 \0\0\0 \0")]
    public void What_the_game_has_not_written_is_nothing(string text)
    {
        string file = Path.Combine(folder, "window");
        File.WriteAllText(file, text);
        Assert.Null(WindowState.Read(file));
        // A path that names a folder gives null too, not an exception.
        Assert.Null(WindowState.Read(folder));
    }

    [Theory]
    [InlineData(2000, 50, 1136, 640, 2000, 50)] // as it was
    [InlineData(1500, 500, 1136, 640, 1920, 80)] // half outside: all of it comes onto the screen
    [InlineData(100, 50, 1136, 640, null, null)] // on a screen that is gone
    [InlineData(1920, 30, 1281, 640, null, null)] // too large
    public void A_place_is_taken_only_where_it_lies_on_a_screen(int left, int top, int width, int height, int? newLeft, int? newTop)
    {
        // The window at 1500, 500 reaches to 2636, 1140: its left edge moves to 1920 and its top
        // to 720 - 640 = 80. The one at 100 ends at 1236, short of the screen, and a width of 1281
        // exceeds 1280 by one.
        var place = WindowState.Fit(SKRectI.Create(left, top, width, height), Screen);
        Assert.Equal((newLeft, newTop), (place?.Left, place?.Top));
        Assert.Equal(newLeft is null ? null : new SKSizeI(width, height), place?.Size);
    }
}
