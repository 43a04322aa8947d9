/*
 * Runs the debug logger and the section profiler against real files. Each instance gets a
 * temporary folder, which Start sets as the data folder and Dispose deletes, so the files end up
 * there. The logger's file is read after its game has been disposed, while the profiler's is read
 * both inside and after its outermost section.
 */
namespace Dusmere.Game.Tests;

using System;
using System.IO;
using Dusmere.Custom.Log;
using Dusmere.Engine;
using Xunit;

public sealed class SpareLogsTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("dusmere-log").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void The_debugger_keeps_a_file_of_its_own()
    {
        using (var game = Start())
        {
            game.Expect("net::down");
            Debuger.EnableTime = false;
            Debuger.EnableSave = true;
            // This silences plain messages; warnings and errors still reach both the game's lines
            // and the file.
            Debuger.EnableLog = false;
            Debuger.Log("unseen");
            Debuger.LogWarning("net", "{0} lost", 3);
            Debuger.LogError("net", "down");
            Assert.Equal(["Warning: > net::3 lost", "Error: > net::down"], game.Lines);
        }

        string[] lines = File.ReadAllLines(Assert.Single(Directory.GetFiles(Path.Combine(folder, "DebugerLog"), "*.log")));
        Assert.Equal(["[W]net::3 lost", "[E]net::down"], lines[..2]);
        // An error is followed by its call stack, hence the third line.
        Assert.StartsWith("   at ", lines[2]);
    }

    [Fact]
    public void The_profiler_reports_when_the_outermost_section_ends()
    {
        using var game = Start();
        UFProfiler.LogFile = "profile.csv";
        using (new UFProfiler("a"))
        {
            UFProfiler.Start("b");
            UFProfiler.End("b");
            UFProfiler.Start("b");
            UFProfiler.End("b");
            // Both inner sections have ended, but the outer one is open, so the file holds a
            // single line.
            Assert.Single(File.ReadAllLines(UFProfiler.LogFile));
        }

        string[] lines = File.ReadAllLines(UFProfiler.LogFile);
        Assert.Equal("Name,Time,Calls", lines[0]);
        Assert.Matches(@"^a,\d+\.\d{8},1$", lines[1]);
        // Four spaces mark one level of nesting, and the two runs of b are merged into one row
        // with 2 calls.
        Assert.Matches(@"^    b,\d+\.\d{8},2$", lines[2]);
    }

    private TestGame Start()
    {
        var game = new TestGame();
        DataFolder.Current = folder;
        return game;
    }
}
