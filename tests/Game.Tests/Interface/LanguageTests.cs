/*
 * Parses small language files and compares the text found under the key "a", including files with
 * odd or broken lines.
 */
namespace Dusmere.Game.Tests;

using Dusmere.Engine;
using Xunit;

public sealed class LanguageTests
{
    /// <summary>
    /// An escaped \n in the file becomes a bare line feed, while a real line break inside a text
    /// becomes \r\n. Of two lines with the same key the later wins.
    /// </summary>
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
}
