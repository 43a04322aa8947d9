namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Dusmere.Engine;

/// <summary>Hands every line to the sinks of the running game, and holds the switches of all logging.</summary>
public static partial class Logger
{
    private const string key_isFirstOpen = "firstOpenDeleteOldLogs";

    private static readonly LoggerState Silent = new() { Enable = false };

    /// <summary>Master switch.</summary>
    public static bool Enable
    {
        get => State.Enable;
        set => Own.Enable = value;
    }

    public static bool EnableBattleLog
    {
        get => State.EnableBattleLog;
        set => Own.EnableBattleLog = value;
    }

    public static LogLevel LogLevel
    {
        get => State.LogLevel;
        set => Own.LogLevel = value;
    }

    /// <summary>Where errors go while logging is off; nowhere when not set.</summary>
    public static ICrashReport? CrashReport
    {
        get => State.CrashReport;
        set => Own.CrashReport = value;
    }

    public static string Indent => new(' ', State.Indent);

    /// <summary>What the sinks put before a message: the local time, then the indent.</summary>
    public static string Time => DateTime.Now.ToString("[HH:mm:ss.ffffff zz] ", CultureInfo.InvariantCulture) + Indent;

    // A thread outside any game has nobody to log for.
    private static LoggerState State => GameContext.CurrentOrNull?.Get<LoggerState>() ?? Silent;

    private static LoggerState Own => GameContext.Current.Get<LoggerState>();

    /// <summary>Builds the sinks that the settings ask for, in place of all there were.</summary>
    public static void Init(IEnumerable<LogConfig> configs)
    {
        var own = Own;
        var console = EngineConsole.Current;
        own.InternalHandler ??= console.Handler;
        console.MessageLogged -= OnEngineMessage;
        console.MessageLogged += OnEngineMessage;
        Close();
        own.Loggers = [];
        foreach (var config in configs.Where(config => config.Enable))
        {
            if (config.Type == "File")
            {
                AppendLogger(new FileLogger(config.LogFile, config.LogLevel, config.LogFilter, config.Roll));
            }
            else if (config.Type == "Engine")
            {
                AppendLogger(new EngineLogger(config.LogLevel, config.LogFilter));
            }
        }
    }

    public static void AppendLogger(ILogger sink)
    {
        if (sink is EngineLogger console)
        {
            console.LogHandler = Own.InternalHandler;
        }

        Own.Loggers = [.. Own.Loggers, sink];
    }

    public static FileLogger? GetFileLogger() => State.Loggers.OfType<FileLogger>().FirstOrDefault();

    /// <summary>Deletes the log files that an earlier installation left, once, in the background.</summary>
    public static void DelectOldLogFilesInThread(Component host)
    {
        if (Preferences.Current.GetInt(key_isFirstOpen, 1) == 1 && GetFileLogger() is { } file)
        {
            file.DeleteSavedLogFilesInThread(host);
            Preferences.Current.SetInt(key_isFirstOpen, 0);
        }
    }

    public static void Log(string text, object? context = null) => Send(LogKind.Log, text);

    public static void LogWarning(string text, object? context = null) => Send(LogKind.Warning, text);

    /// <summary>Log files also get the call stack.</summary>
    public static void LogError(string text, object? context = null)
    {
        string? withStack = null;
        foreach (var sink in OpenSinks)
        {
            if (sink is FileLogger)
            {
                withStack ??= text + "\nStackTrace:\n\t" + Environment.StackTrace.Replace("\n", "\n\t", StringComparison.Ordinal) + "\n";
            }

            sink.LogFormat(LogKind.Error, null, "{0}", sink is FileLogger ? withStack : text);
        }
    }

    public static void LogFormat(LogKind kind, object? context, string format, params object?[] args)
    {
        foreach (var sink in OpenSinks)
        {
            sink.LogFormat(kind, context, format, args);
        }
    }

    public static void LogException(Exception exception, object? context)
    {
        foreach (var sink in OpenSinks)
        {
            sink.LogException(exception, context);
        }
    }

    public static void Flush()
    {
        foreach (var sink in State.Loggers)
        {
            sink.Flush();
        }
    }

    public static void Close()
    {
        foreach (var sink in State.Loggers)
        {
            sink.Close();
        }
    }

    private static ILogger[] OpenSinks => State.Enable ? State.Loggers : [];

    // Failures that the engine caught are worth a line; all else that it says is its own affair.
    private static void OnEngineMessage(string condition, string stackTrace, LogKind kind)
    {
        if (kind == LogKind.Exception)
        {
            LogFormat(LogKind.Error, null, "{0}\r\nstackTrace:\r\n{1}", condition, stackTrace);
        }
    }

    private static void Send(LogKind kind, string text) => LogFormat(kind, null, "{0}", text);

    private sealed class LoggerState : IDisposable
    {
        public volatile bool Enable = true;
        public volatile bool EnableBattleLog;
        public volatile LogLevel LogLevel = LogLevel.Log;
        public volatile ILogger[] Loggers = [];

        public ICrashReport? CrashReport { get; set; }

        public ILogHandler? InternalHandler { get; set; }

        public int Indent { get; set; }

        public void Dispose()
        {
            foreach (var sink in Loggers)
            {
                sink.Close();
            }
        }
    }
}
