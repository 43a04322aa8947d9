/*
 * Passes the lines that the inherited checks let through to LogHandler, which Logger.AppendLogger
 * sets; while that is null, lines are dropped silently. It holds no file, so Flush, Roll and Close
 * are empty.
 */
namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>Writes to the engine console's own handler.</summary>
public sealed class EngineLogger(LogLevel level, int filter) : BaseLogger(level, filter), ILogger
{
    /// <summary>Set when the sink is added to <see cref="Logger"/>.</summary>
    public ILogHandler? LogHandler { get; set; }

    public void LogException(Exception exception, object? context)
    {
        if (IsLogTypeAllowed(LogKind.Exception))
        {
            LogHandler?.LogException(exception, context);
        }
    }

    public void LogFormat(LogKind kind, object? context, string format, params object?[] args)
    {
        if (IsLogTypeAllowed(kind))
        {
            LogHandler?.LogFormat(kind, context, format, args);
        }
    }

    public void LogCombat(string text)
    {
        if (IsCombatLogAllowed())
        {
            // The text goes in as an argument, so braces in it are not read as placeholders.
            LogHandler?.LogFormat(LogKind.Log, null, "[Battle]{0}", text);
        }
    }

    public void Flush()
    {
    }

    public void Roll()
    {
    }

    public void Close()
    {
    }
}
