namespace Dusmere.Game.Tests.Content;

using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using Xunit;

/// <summary>The builder checks the names in the content. These are the names that stand in the code.</summary>
public sealed class NamesInCodeTests
{
    private static readonly string Code = string.Concat(
        Directory.EnumerateFiles(Path.Combine(Repository.Root, "src/Game"), "*.cs", SearchOption.AllDirectories).Select(File.ReadAllText));

    [Fact]
    public void Every_text_that_the_code_names_exists()
    {
        var texts = Repository.Read("artifacts/content/Language/zh-CN.txt").Split('\n').Select(line => line.Split(" = ")[0]);

        Assert.Empty(Names(@"(?:(?:[Tt]exts|LocalizationManager\.Instance)\.GetString|ShowTipByKey|SetTextByKey|UIEventShowTip)\(""([^""]+)""[,)]").Except(texts));
    }

    [Fact]
    public void Every_sound_that_the_code_names_exists() =>
        Assert.All(Names(@"\bShot\(""([^""]+)""[,)]"), name => Assert.Contains($"FX/{name}\t", Repository.Read("artifacts/content/Sounds/index.txt")));

    [Fact]
    public void Every_picture_that_the_code_names_exists() =>
        Assert.All(Names(@"GetSprite\(""(\w+"", ""[^""]+)""\)"), name =>
            Assert.True(File.Exists(Path.Combine(Repository.Root, "content/Sprites", name.Replace("\", \"", "/") + ".svg")), name));

    private static string[] Names(string pattern)
    {
        string[] names = [.. Regex.Matches(Code, pattern).Select(match => match.Groups[1].Value).Distinct()];
        Assert.NotEmpty(names);
        return names;
    }
}
