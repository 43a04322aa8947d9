/*
 * Checks that Device opens a web address but turns down file, script and bare-word targets, and
 * how it makes a number of its version text.
 */
namespace Dusmere.Engine.Tests;

using Xunit;

public sealed class DeviceTests
{
    [Theory]
    [InlineData("https://example.org/page?x=1", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("calculator", false)]
    [InlineData("javascript:alert(1)", false)]
    public void Only_web_pages_are_opened(string address, bool isOpened)
    {
        using var host = new HeadlessHost();
        Assert.Equal(isOpened, Device.Current.OpenLink(address));
    }

    /// <summary>
    /// "1.4.0" gives 1 * 10000 + 4 * 100 + 0 = 10400. A missing third part counts as 0, and text
    /// without numbers gives 0.
    /// </summary>
    [Theory]
    [InlineData("1.4.0", 10400)]
    [InlineData("2.0", 20000)]
    [InlineData("dev", 0)]
    public void The_version_gives_a_number_that_grows(string version, int code) =>
        Assert.Equal(code, new Device { Version = version }.VersionCode);
}
