/*
 * Checks that FramePace.Of holds a picture for a whole number of display beats: at 144 it gives 2
 * beats and so 72 pictures a second, while 0 counts as 60.
 */
namespace Dusmere.Engine.Tests.Hosting;

using Dusmere.Engine;
using Xunit;

public sealed class FramePaceTests
{
    [Theory]
    [InlineData(0, 1, 60)] // unknown
    [InlineData(59.94, 1, 59.94)]
    [InlineData(75, 1, 75)]
    [InlineData(120, 2, 60)]
    [InlineData(144, 2, 72)]
    [InlineData(240, 4, 60)]
    [InlineData(30, 1, 30)]
    public void Every_picture_stays_for_the_same_number_of_beats(double rate, int beats, double pictures)
    {
        var pace = FramePace.Of(rate);
        Assert.Equal(beats, pace.Beats);
        Assert.Equal(pictures, 1 / pace.Seconds, 0.001);
    }
}
