/*
 * Checks the path of a log call from Debug and Logger to the console, the crash service and the
 * log file. Start makes a game whose data folder is a temporary one, and UseFile then sets up the
 * file sink, so they must be called in that order. Read looks at the file while the logger may
 * still hold it open. Each test has its own folder, which Dispose deletes.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Threading;
using System.Threading.Tasks;
using Dusmere.Engine;
using Xunit;

public sealed class LoggingTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("dusmere-log").FullName;

    private string LogFolder => Path.Combine(folder, "Log");

    /// <summary>
    /// xUnit calls this after the test method has returned, so the game declared there with using
    /// has already been disposed.
    /// </summary>
    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void With_logging_off_only_errors_are_reported_and_only_to_the_crash_service()
    {
        using var game = Start();
        game.Expect("c", "d", "e", "f");
        var reports = new Reports();
        Logger.CrashReport = reports;
        Logger.Enable = false;
        Debug.Log("a");
        Debug.LogWarningFormat("{0}", "b");
        Debug.LogErrorFormat("{0}", "c");
        Debug.LogException(new InvalidOperationException("d"));
        Debug.LogError("e");
        // Only LogError reaches the crash service. The formatted error "c" and the exception "d"
        // are not reported.
        Assert.Equal(["自定义错误日志|e|"], reports.Lines);
        Assert.Empty(game.Lines);

        Logger.Enable = true;
        // At this level an ordinary error is neither reported nor printed, even with logging on.
        Logger.LogLevel = LogLevel.Exception;
        Debug.LogError("f");
        Assert.Single(reports.Lines);
        Assert.Empty(game.Lines);
    }

    [Theory]
    [InlineData("--fast", false)]
    [InlineData("--log", true)]
    public void The_file_is_named_only_when_it_will_be_written(string option, bool isNamed)
    {
        using var host = new HeadlessHost(StartOptions.Parse([option]));
        DataFolder.Current = folder;
        bool hasNamedIt = false;
        // Listening must begin before Init, which is where the file name may be printed.
        EngineConsole.Current.MessageLogged += (text, _, _) => hasNamedIt |= text.Contains(LogFolder, StringComparison.Ordinal);
        GameConfig.Instance.Init();

        Assert.Equal(isNamed, hasNamedIt);
    }

    [Fact]
    public void The_file_has_a_header_and_every_line_at_once()
    {
        using var game = Start();
        game.Expect("caught", "bad", "not for the file");
        string file = UseFile();
        Debug.LogFormat("{0}-{1}", 1, 2);
        Debug.LogError("bad");
        // These two calls go to the console directly, not through Debug. The exception still
        // reaches the file, but the plain error does not.
        EngineConsole.Current.LogException(new InvalidOperationException("caught"));
        EngineConsole.Current.LogError("not for the file");

        string[] lines = Read(file);
        Assert.StartsWith("***** ", lines[0]);
        Assert.EndsWith("[Log]1-2", lines[1]);
        Assert.EndsWith("[Error]bad", lines[2]);
        // The stack trace follows the error on lines of its own, the first indented by a tab.
        Assert.Equal(["StackTrace:", "\t"], [lines[3], lines[4][..1]]);
        Assert.Contains(lines, line => line.Contains("[Error]InvalidOperationException: caught", StringComparison.Ordinal));
        Assert.DoesNotContain(lines, line => line.Contains("not for the file", StringComparison.Ordinal));
    }

    [Fact]
    public void Lines_of_many_threads_stay_whole()
    {
        using var game = Start();
        string file = UseFile();
        Parallel.For(0, 200, i =>
        {
            // The game is current only on the thread that entered its context, so each worker
            // enters it before logging.
            using (game.Context.Enter())
            {
                Logger.Log("line " + i);
            }
        });
        string[] lines = Read(file);
        // One header and 200 messages. Cutting each line at "line" removes its varying prefix, so
        // 200 distinct rests mean that none was lost or mixed with another.
        Assert.Equal(201, lines.Length);
        Assert.Equal(200, lines.Skip(1).Select(line => line[line.IndexOf("line", StringComparison.Ordinal)..]).Distinct().Count());
    }

    [Fact]
    public void Deleting_takes_the_logs_and_nothing_else()
    {
        using var game = Start();
        string file = UseFile();
        Debug.Log("x");
        File.WriteAllText(Path.Combine(LogFolder, "old.txt"), "old");
        File.WriteAllText(Path.Combine(folder, "save.txt"), "keep");

        // The two files are a.txt, which is in use, and old.txt. The file save.txt lies outside
        // the log folder and stays.
        Assert.Equal(2, Logger.GetFileLogger()!.DeleteSavedLogFiles());
        // Read fails on a missing file, so the current log still exists but has lost even its
        // header, and the next line does not bring the header back.
        Assert.Empty(Read(file));
        Debug.Log("after");
        Assert.EndsWith("after", Assert.Single(Read(file)));
        Assert.True(File.Exists(Path.Combine(folder, "save.txt")));

        string? shared = null;
        Assert.True(Logger.GetFileLogger()!.TryDealLogFile(path => shared = path));
        Assert.Equal(file, shared);
    }

    [Fact]
    public void The_first_launch_clears_old_logs_once()
    {
        Directory.CreateDirectory(LogFolder);
        string old = Path.Combine(LogFolder, "old.txt");
        File.WriteAllText(old, "old");
        using var game = Start();
        UseFile();
        var host = new SceneObject("Loading").Add<Host>();
        Logger.DelectOldLogFilesInThread(host);
        // Deletion runs on another thread, so this polls for up to 500 * 10 ms = 5 seconds and
        // stops as soon as the file is gone.
        for (int i = 0; i < 500 && File.Exists(old); i++)
        {
            Thread.Sleep(10);
        }

        Assert.False(File.Exists(old));
        File.WriteAllText(old, "newer");
        Logger.DelectOldLogFilesInThread(host);
        // Gives a second deletion time to happen before the file is checked.
        Thread.Sleep(50);
        Assert.True(File.Exists(old));
    }

    /// <summary>
    /// Enum.GetValues returns the kinds by ascending value, which sets their order in the expected
    /// text. A filter of 0 does not block everything: the Warning row still lets four kinds
    /// through.
    /// </summary>
    [Theory]
    [InlineData(LogLevel.Log, 31, "Error,Assert,Warning,Log,Exception")]
    [InlineData(LogLevel.Warning, 0, "Error,Assert,Warning,Log")]
    [InlineData(LogLevel.Exception, 1, "Exception")]
    public void A_sink_chooses_its_lines(LogLevel level, int filter, string kinds)
    {
        var sink = new EngineLogger(level, filter);
        Assert.Equal(kinds, string.Join(',', Enum.GetValues<LogKind>().Where(sink.IsLogTypeAllowed)));
        Assert.False(sink.IsCombatLogAllowed());
    }

    private static string[] Read(string file)
    {
        // Sharing for read and write lets the file be opened while the logger is still writing to
        // it.
        using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        using var reader = new StreamReader(stream);
        // Dropping empty entries removes the piece after the last line break, so an empty file
        // yields no lines.
        return reader.ReadToEnd().Split(Environment.NewLine, StringSplitOptions.RemoveEmptyEntries);
    }

    /// <summary>
    /// Needs Start first, so that the file is created under the temporary folder.
    /// </summary>
    private static string UseFile()
    {
        Logger.Init([new LogConfig { Type = "File", Enable = true, LogLevel = LogLevel.Log, LogFilter = 31, LogFile = "a.txt" }]);
        return Logger.GetFileLogger()!.FullNameOfLog;
    }

    private TestGame Start()
    {
        var game = new TestGame();
        // Set after the game is made, because its constructor makes its own context current.
        DataFolder.Current = folder;
        return game;
    }

    private sealed class Host : Component;

    private sealed class Reports : ICrashReport
    {
        public List<string> Lines { get; } = [];

        public void ReportHandledError(string name, string message, string stackText) => Lines.Add(name + "|" + message + "|" + stackText);
    }
}
