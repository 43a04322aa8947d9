namespace Dusmere.Game.Tests;

using Dusmere.Engine;
using Xunit;

public sealed class LanguageTests
{
    [Theory]
    [InlineData("a = \"Hallo\";", "Hallo")]
    [InlineData("\"a\"=\"x = y\";;", "x = y")]
    [InlineData("a = \"one\\ntwo\"", "one\ntwo")]
    [InlineData("a = \"first\nsecond\"", "first\r\nsecond")]
    [InlineData("a = \"old\"\na = \"new\"", "new")]
    [InlineData("a = \"done\"\nmore\"", "done\r\nmore")]
    [InlineData("b = \na = \"after a dropped line\"", "after a dropped line")]
    public void A_language_line_gives_its_text(string file, string text)
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        Assert.Equal(text, LanguageFile.Parse(file)["a"]);
    }

    [Theory]
    [InlineData(0, "00:00:00")]
    [InlineData(3725, "01:02:05")]
    [InlineData(86399, "23:59:59")]
    [InlineData(90061, "1d 01:01")]
    public void Durations_are_readable(long seconds, string text) => Assert.Equal(text, UIExtern.HumanReadableTime(seconds));

    [Theory]
    [InlineData(999, "999")]
    [InlineData(1000, "1K")]
    [InlineData(1500, "1.5K")]
    [InlineData(2000000, "2M")]
    [InlineData(-25, "-25")]
    public void Counts_are_short(long count, string text) => Assert.Equal(text, UIExtern.HumanReadableByteCount(count));
}
