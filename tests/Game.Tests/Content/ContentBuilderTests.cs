namespace Dusmere.Game.Tests.Content;

using System;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Reflection;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Xunit;

public sealed partial class ContentBuilderTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("content").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    private void Write(string path, string text)
    {
        path = Path.Combine(folder, "content", path);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    private (int ExitCode, string[] Errors) Build()
    {
        string builder = typeof(ContentBuilderTests).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().Single(data => data.Key == "ContentBuilder").Value!;
        var start = new ProcessStartInfo("dotnet", [builder, "content", "built"]) { WorkingDirectory = folder, RedirectStandardOutput = true };
        using var process = Process.Start(start)!;
        string output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return (process.ExitCode, [.. output.Split('\n').Where(line => line.Contains(": error: "))]);
    }

    [Fact]
    public void Rows_take_over_what_they_leave_out()
    {
        Write("Language/traditional.txt", "门門 头发=頭髮");
        Write("Language/zh-CN/a.txt", "a = \"门\\n头发 = 门\"\na_desc = \"-\"");
        Write("Tables/Buff/default.yaml", "default: { languageName: \"{name}\", des: \"{name}_desc\", isOverlay: 1 }");
        Write("Tables/Buff/some.yaml", "default: { lastTime: 3 }\n7: { name: a }\n8: { like: 7, isOverlay: 0, selfCleaning: ~ }");

        Assert.Equal((0, 0), (Build().ExitCode, Build().Errors.Length));
        var rows = Wire.Decode<BuffList>(File.ReadAllBytes(Path.Combine(folder, "built/ProtoBufConfigure/Buff"))).list;
        Assert.Equal(["7 7 a a a_desc 1 3 ''", "8 8 a a a_desc 0 3 none"], rows.Select(row =>
            $"{row.proro_key_1} {row.id} {row.name} {row.languageName} {row.des} {row.isOverlay} {row.lastTime} {(row.selfCleaning == null ? "none" : $"'{row.selfCleaning}'")}"));
        Assert.Equal("a = \"門\\n頭髮 = 門\";\na_desc = \"-\";\n", File.ReadAllText(Path.Combine(folder, "built/Language/zh-TR.txt")));
    }

    [Fact]
    public void All_mistakes_are_told_at_once_with_their_lines()
    {
        Write("Language/traditional.txt", "门門");
        Write("Language/zh-CN/a.txt", "poison = \"a\"\npoison = \"b\"");
        Write("Tables/Buff.yaml", "1:\n  nam: a\n  isOverlay: yes\n  languageName: posion\n  Intentions: bite|bark");
        Write("Tables/Intention.yaml", "bite: { functions: [DrawCrad, 1] }\nhowl: { functions: [DrawCard, much] }");

        var (exitCode, errors) = Build();
        Assert.Equal(1, exitCode);
        string[] expected =
        [
            "content/Tables/Buff.yaml:2: error: Buff has no column \"nam\"; did you mean \"name\"?",
            "content/Tables/Buff.yaml:3: error: column \"isOverlay\" holds a whole number, not \"yes\"",
            "content/Tables/Buff.yaml:4: error: \"languageName\" is written text: there is no text \"posion\"; did you mean \"poison\"?",
            "content/Tables/Buff.yaml:5: error: \"Intentions\" is written Intention|...: there is no Intention bark",
            "content/Tables/Intention.yaml:1: error: there is no function \"DrawCrad\"; did you mean \"DrawCard\"?",
            "content/Tables/Intention.yaml:2: error: ",
            "content/Language/zh-CN/a.txt:2: error: the text \"poison\" stands already in content/Language/zh-CN/a.txt:1",
        ];
        foreach (string line in expected)
        {
            Assert.Single(errors, error => error.StartsWith(line, StringComparison.Ordinal));
        }
    }
}
