/*
 * Passes messages to the sinks of Logger and to the engine console, once Allows has compared the
 * call's level with Logger's settings. The Format variants fill in the text for the sinks, but
 * hand the console the format and its arguments. Errors that are held back still go to ErrorWatch
 * when there is one. Exceptions are noted there in any case, and take their own path past Allows.
 */
namespace Dusmere.Game;

using System;
using System.Globalization;
using Dusmere.Engine;

/// <summary>
/// What all game code logs through. Each message goes to the sinks of <see cref="Logger"/> and to the engine console.
/// A logging call never fails.
/// </summary>
public static partial class Debug
{
    private const string CrashReportName = "自定义错误日志";

    public static void Log(object? message, object? context = null)
    {
        if (Allows(LogLevel.Log))
        {
            string text = Text(message);
            Logger.Log(text);
            // Passed as an argument, so that braces in the message are not read as places to fill.
            EngineConsole.Current.LogFormat(LogKind.Log, "{0}", text);
        }
    }

    public static void LogFormat(string format, params ReadOnlySpan<object?> args)
    {
        if (Allows(LogLevel.Log))
        {
            Logger.Log(EngineConsole.Format(format, args));
            EngineConsole.Current.LogFormat(LogKind.Log, format, args.ToArray());
        }
    }

    public static void LogWarning(object? message, object? context = null)
    {
        if (Allows(LogLevel.Warning))
        {
            string text = Text(message);
            Logger.LogWarning(text);
            EngineConsole.Current.LogFormat(LogKind.Warning, "{0}", text);
        }
    }

    public static void LogWarningFormat(string format, params ReadOnlySpan<object?> args)
    {
        if (Allows(LogLevel.Warning))
        {
            Logger.LogWarning(EngineConsole.Format(format, args));
            EngineConsole.Current.LogFormat(LogKind.Warning, format, args.ToArray());
        }
    }

    /// <summary>The one call that still reports while logging is off: to the crash-report service.</summary>
    public static void LogError(object? message, object? context = null)
    {
        string text = Text(message);
        if (Allows(LogLevel.Error))
        {
            Logger.LogError(text);
            EngineConsole.Current.LogFormat(LogKind.Error, "{0}", text);
            return;
        }

        // Reached when logging is off or when LogLevel is below Error; only the first case goes on
        // to the crash report.
        ErrorWatch.Current?.Note(text);
        if (!Logger.Enable)
        {
            Logger.CrashReport?.ReportHandledError(CrashReportName, text, string.Empty);
        }
    }

    public static void LogErrorFormat(string format, params ReadOnlySpan<object?> args)
    {
        if (Allows(LogLevel.Error))
        {
            Logger.LogError(EngineConsole.Format(format, args));
            EngineConsole.Current.LogFormat(LogKind.Error, format, args.ToArray());
        }
        else
        {
            ErrorWatch.Current?.Note(EngineConsole.Format(format, args));
        }
    }

    /// <summary>
    /// ErrorWatch gets the full exception text, the sinks only its message; LogLevel is not asked.
    /// </summary>
    public static void LogException(Exception exception, object? context = null)
    {
        ErrorWatch.Current?.Note(exception.ToString());
        if (Logger.Enable)
        {
            Logger.LogError(exception.Message);
        }
    }

    /// <summary>
    /// Levels compare by number, so a higher Logger.LogLevel lets more calls through.
    /// </summary>
    private static bool Allows(LogLevel level) => Logger.Enable && Logger.LogLevel >= level;

    /// <summary>
    /// The invariant culture writes 0.5 the same way under any regional setting.
    /// </summary>
    private static string Text(object? message) => Convert.ToString(message, CultureInfo.InvariantCulture) ?? "null";
}
