namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>Set as the engine console's handler, it sends the engine's own lines to the sinks of <see cref="Logger"/>.</summary>
public sealed class LogHandler : ILogHandler
{
    public void LogFormat(LogKind kind, object? context, string format, params object?[] args) =>
        Logger.LogFormat(kind, context, format, args);

    public void LogException(Exception exception, object? context) => Logger.LogException(exception, context);
}
