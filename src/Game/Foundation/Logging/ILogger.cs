namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>A sink: writes the lines that <see cref="Logger"/> hands out. Called from any thread.</summary>
public interface ILogger
{
    void LogException(Exception exception, object? context);

    void LogFormat(LogKind kind, object? context, string format, params object?[] args);

    void LogCombat(string text);

    void Flush();

    void Roll();

    void Close();
}
