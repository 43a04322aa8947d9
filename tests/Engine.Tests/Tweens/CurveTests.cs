/*
 * Checks that a Curve gives the right values between its keys, wraps times outside them, and
 * follows keys that are added or removed.
 */
namespace Dusmere.Engine.Tests;

using Xunit;

public sealed class CurveTests
{
    [Theory]
    [InlineData(CurveWrap.Clamp, -1, 0)]
    [InlineData(CurveWrap.Clamp, 1, 2)]
    [InlineData(CurveWrap.Clamp, 5, 4)]
    [InlineData(CurveWrap.Loop, 3, 2)]
    [InlineData(CurveWrap.Loop, -0.5f, 3)]
    [InlineData(CurveWrap.PingPong, 2.5f, 3)]
    [InlineData(CurveWrap.PingPong, -0.5f, 1)]
    public void Runs_through_its_keys_and_wraps(CurveWrap wrap, float time, float value)
    {
        var curve = Curve.Parse("0,0 2,4");
        // The keys make a line of slope 2 from time 0 to 2. Loop takes 3 to 1, hence 2, and -0.5
        // to 1.5, hence 3; PingPong mirrors 2.5 to 1.5 and -0.5 to 0.5.
        curve.WrapBefore = curve.WrapAfter = wrap;
        Assert.Equal(value, curve.Evaluate(time), 4);
    }

    [Fact]
    public void Keys_come_and_go()
    {
        var curve = Curve.Linear();
        int index = curve.Add(new CurveKey(0.5f, 3, 0, 0));
        Assert.Equal(3, curve.Evaluate(0.5f), 4);
        // Add returned the place of the new key, and without that key the straight line is back.
        curve.RemoveAt(index);
        Assert.Equal(0.5f, curve.Evaluate(0.5f), 4);
    }
}
