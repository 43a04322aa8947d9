namespace Dusmere.Game;

using System;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Threading;
using Dusmere.Engine;

/// <summary>
/// Writes a text file in the log folder. Lines come from any thread, so every use of the file is under one lock; a file
/// that cannot be written loses its lines, never the caller.
/// </summary>
public sealed partial class FileLogger : BaseLogger, ILogger, IDisposable
{
    private const string TimePattern = "yyyy-MM-dd HH:mm:ss.fff";
    private const string LogFiles = "*.txt";

    private readonly Lock access = new();
    private readonly bool roll;
    private readonly string filename;
    private int rollIndex = 1;
    private StreamWriter? fileWriter;
    private bool enable = true;

    public FileLogger(string logfile, LogLevel level, int filter, bool roll)
        : base(level, filter)
    {
        filename = logfile;
        this.roll = roll;
        PathOfLogFolder = Path.Combine(DataFolder.Current, "Log");
        Debug.LogFormat("log path : {0}", FullNameOfLog);
    }

    /// <summary>The one folder for writing, sharing and deleting: no other file of the game lies in it.</summary>
    public string PathOfLogFolder { get; }

    public string FullNameOfLog => Path.Combine(
        PathOfLogFolder,
        roll ? filename.Replace(".", "_" + rollIndex.ToString(CultureInfo.InvariantCulture) + ".", StringComparison.Ordinal) : filename);

    private static string Now => DateTime.Now.ToString(TimePattern, CultureInfo.InvariantCulture);

    public void LogException(Exception exception, object? context)
    {
        if (IsLogTypeAllowed(LogKind.Exception))
        {
            Write(Logger.Time + "[Exception]" + exception);
        }
    }

    public void LogFormat(LogKind kind, object? context, string format, params object?[] args)
    {
        if (IsLogTypeAllowed(kind))
        {
            Write(Logger.Time + "[" + kind + "]" + EngineConsole.Format(format, args));
        }
    }

    public void LogCombat(string text)
    {
        if (IsCombatLogAllowed())
        {
            Write(text);
        }
    }

    public void Flush()
    {
        lock (access)
        {
            TryFile(() => fileWriter?.Flush());
        }
    }

    /// <summary>Goes on in a new file, when the sink rolls.</summary>
    public void Roll()
    {
        if (!roll)
        {
            return;
        }

        lock (access)
        {
            Close();
            rollIndex++;
            TryFile(() => File.Delete(FullNameOfLog));
            Write("****** " + Now + " ******");
        }
    }

    /// <summary>Closes the file; the next line opens it again.</summary>
    public void Close()
    {
        lock (access)
        {
            var open = fileWriter;
            fileWriter = null;
            TryFile(() => open?.Dispose());
        }
    }

    public void Dispose() => Close();

    /// <summary>Hands the newest log file over, for sharing; false when there is none.</summary>
    public bool TryDealLogFile(Action<string>? onDealLogFile)
    {
        try
        {
            lock (access)
            {
                if (fileWriter is not null)
                {
                    Write("=== Try Deal Log File ===");
                    Close();
                }
            }

            if (!Directory.Exists(PathOfLogFolder))
            {
                return false;
            }

            var newest = new DirectoryInfo(PathOfLogFolder).GetFiles(LogFiles).OrderBy(file => file.CreationTimeUtc).LastOrDefault();
            if (newest is { Exists: true })
            {
                onDealLogFile?.Invoke(newest.FullName);
                return true;
            }

            EngineConsole.Current.Log("没有可分享的日志");
            return false;
        }
        catch (Exception failure)
        {
            Debug.Log(failure);
            throw;
        }
    }

    private void Write(string line)
    {
        lock (access)
        {
            if (enable)
            {
                TryFile(() =>
                {
                    if (fileWriter is null)
                    {
                        Open();
                        fileWriter!.WriteLine("***** " + Now + " *****");
                    }

                    fileWriter.WriteLine(line);
                });
            }
        }
    }

    // Every line reaches the disk at once, so that a crash loses none; combat lines are too many for that.
    private void Open()
    {
        Directory.CreateDirectory(PathOfLogFolder);
        fileWriter = new StreamWriter(FullNameOfLog, append: true) { AutoFlush = !IsCombatLogAllowed() };
    }

    private static void TryFile(Action action)
    {
        try
        {
            action();
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or ObjectDisposedException)
        {
            // Logging about a failed log would fail the same way.
        }
    }
}
