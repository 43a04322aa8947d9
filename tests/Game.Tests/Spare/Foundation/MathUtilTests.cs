/*
 * Checks bit packing, flat geometry and time conversion by calling static helpers with worked
 * values. Only the packing case starts a TestGame, since it reads back the error line that a value
 * too wide for its field writes. The other cases share no state and may run in any order.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Numerics;
using Xunit;

public sealed class MathUtilTests
{
    [Fact]
    public void Packed_numbers_come_apart_again()
    {
        using var game = new TestGame();
        game.Expect("out of bit range");
        // Arguments come in pairs of width and value, the highest field first: 3 in four bits,
        // then 5 in four bits, gives 0x35. In the last call 8 does not fit three bits, so the
        // result is 0 and an error is logged.
        Assert.Equal(0x35, MathUtil.makeBits(4, 3, 4, 5));
        Assert.Equal([3, 5], MathUtil.splitbits(0x35, 4, 4));
        Assert.Equal([15], MathUtil.splitbits(-1, 4));
        Assert.Equal(1L << 40, MathUtil.makeBits(4, 1, 40, 0));
        Assert.Equal(255, MathUtil.bits(-1, 60, 8));
        Assert.Equal(0, MathUtil.bits(-1, 0, 64));
        Assert.Equal(0, MathUtil.makeBits(3, 8));
        Assert.Equal(["Error: makebits value out of bit range : 8"], game.Lines);
    }

    /// <summary>
    /// For (3, 1) the nearest point is the end (2, 0), so the square is 1 + 1 = 2; the endless line
    /// would give 1.
    /// </summary>
    [Theory]
    [InlineData(3, 1, 2)]
    [InlineData(-1, 1, 2)]
    [InlineData(1, 1, 1)]
    public void The_distance_is_taken_from_the_segment_and_not_its_line(float x, float y, float expected) =>
        Assert.Equal(expected, MathUtil.DistSqPointLineSegment(Vector2.Zero, new Vector2(2, 0), new Vector2(x, y)));

    /// <summary>
    /// The long side follows (1, 1). The point (0, 2.5) lies 1.77 off that axis, beyond the half
    /// width of 1.5, while (0.9, -0.9) lies 1.27 off it.
    /// </summary>
    [Theory]
    [InlineData(1.9f, 1.9f, true)]
    [InlineData(0, 2.5f, false)]
    [InlineData(2.7f, -0.7f, false)]
    [InlineData(0.9f, -0.9f, true)]
    public void A_turned_rectangle_keeps_its_width(float x, float y, bool inside) =>
        Assert.Equal(inside, MathUtil.PointInRectangle(Vector2.Zero, 6, 3, Vector2.One, new Vector2(x, y), false));

    [Fact]
    public void A_fan_opens_around_its_direction()
    {
        // An angle of 90 means 45 to either side, so at x = 1 the edge is at y = 1. The tip itself
        // counts as outside.
        Assert.True(MathUtil.PointInFanShape(new Vector2(1, 0.9f), 2, 90, Vector2.UnitX));
        Assert.False(MathUtil.PointInFanShape(new Vector2(1, 1.1f), 2, 90, Vector2.UnitX));
        Assert.False(MathUtil.PointInFanShape(new Vector2(3, 0), 2, 90, Vector2.UnitX));
        Assert.False(MathUtil.PointInFanShape(Vector2.Zero, 2, 90, Vector2.UnitX));
    }

    [Fact]
    public void Times_count_from_1970()
    {
        Assert.Equal(0, SafeTime.GetUnixTimeStampMillis(DateTime.UnixEpoch));
        // Part seconds are cut towards zero: -1.5 becomes -1, not -2.
        Assert.Equal(-1, SafeTime.GetUnixTimeStamp(DateTime.UnixEpoch.AddSeconds(-1.5)));
        Assert.Equal(DateTime.UnixEpoch.ToLocalTime(), MathUtil.TransToDateTime(0));
    }
}
