namespace Dusmere.Engine;

using System;
using System.Globalization;

/// <summary>
/// The engine's own log. One per game; it may be called from any thread and a call never fails.
/// </summary>
public sealed class EngineConsole
{
    /// <summary>Told of every message on the thread where it arises: text, stack text, kind. Also when output is off.</summary>
    public event Action<string, string, LogKind>? MessageLogged;

    public static EngineConsole Current => GameContext.Current.Get<EngineConsole>();

    /// <summary>Switches the output; notifications go on.</summary>
    public bool OutputEnabled { get; set; } = true;

    public ILogHandler Handler { get; set; } = new StandardOutputLogHandler();

    /// <summary>Composite formatting that shows the raw text when the arguments do not fit it.</summary>
    public static string Format(string format, params ReadOnlySpan<object?> args)
    {
        try
        {
            return args.IsEmpty ? format : string.Format(CultureInfo.InvariantCulture, format, args);
        }
        catch (FormatException)
        {
            return format + " | " + string.Join(", ", args);
        }
    }

    public void Log(object? message) => Write(LogKind.Log, message);

    public void LogWarning(object? message) => Write(LogKind.Warning, message);

    public void LogError(object? message) => Write(LogKind.Error, message);

    public void LogFormat(LogKind kind, string format, params object?[] args)
    {
        try
        {
            if (kind is not (LogKind.Log or LogKind.Warning))
            {
                ErrorWatch.Current?.Note(Format(format, args));
            }

            if (OutputEnabled)
            {
                Handler.LogFormat(kind, null, format, args);
            }

            if (MessageLogged is { } listeners)
            {
                listeners(Format(format, args), string.Empty, kind);
            }
        }
        catch (Exception failure)
        {
            ReportOwn(failure);
        }
    }

    /// <summary>Reports a failure that the engine caught so that the game can go on.</summary>
    public void LogException(Exception exception, object? context = null)
    {
        try
        {
            ErrorWatch.Current?.Note(exception.ToString());
            if (OutputEnabled)
            {
                Handler.LogException(exception, context);
            }

            MessageLogged?.Invoke(
                exception.GetType().Name + ": " + exception.Message, exception.StackTrace ?? string.Empty, LogKind.Exception);
        }
        catch (Exception failure)
        {
            ReportOwn(failure);
        }
    }

    /// <summary>A handler or listener has failed: logging that the usual way would fail again.</summary>
    private static void ReportOwn(Exception failure) => Console.Error.WriteLine($"[{LogKind.Exception}] {failure}");

    private void Write(LogKind kind, object? message) => LogFormat(kind, "{0}", message);
}
