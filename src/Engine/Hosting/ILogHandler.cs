namespace Dusmere.Engine;

using System;

/// <summary>Takes the lines of the <see cref="EngineConsole"/>; a replacement can pass them on to the handler it found there.</summary>
public interface ILogHandler
{
    void LogFormat(LogKind kind, object? context, string format, params object?[] args);

    void LogException(Exception exception, object? context);
}
