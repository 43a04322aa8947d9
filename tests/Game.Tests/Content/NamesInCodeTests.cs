/*
 * Joins the C# sources under src/Game into one text and checks that each sprite named there by two
 * literal strings has its .svg under content/Sprites.
 */
namespace Dusmere.Game.Tests.Content;

using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using Xunit;

/// <summary>The builder checks the texts and sounds that the code names. These are its pictures.</summary>
public sealed class NamesInCodeTests
{
    private static readonly string Code = string.Concat(
        Directory.EnumerateFiles(Path.Combine(Repository.Root, "src/Game"), "*.cs", SearchOption.AllDirectories).Select(File.ReadAllText));

    /// <summary>
    /// The group catches both arguments with the quotes between them, so GetSprite("a", "b") yields
    /// a", "b, which becomes a/b.svg.
    /// </summary>
    [Fact]
    public void Every_picture_that_the_code_names_exists() =>
        Assert.All(Names(@"GetSprite\(""(\w+"", ""[^""]+)""\)"), name =>
            Assert.True(File.Exists(Path.Combine(Repository.Root, "content/Sprites", name.Replace("\", \"", "/") + ".svg")), name));

    /// <summary>
    /// An empty result fails here, because Assert.All would accept an empty list and a pattern that
    /// no longer matches would go unnoticed.
    /// </summary>
    private static string[] Names(string pattern)
    {
        string[] names = [.. Regex.Matches(Code, pattern).Select(match => match.Groups[1].Value).Distinct()];
        Assert.NotEmpty(names);
        return names;
    }
}
