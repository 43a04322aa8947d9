namespace Dusmere.Engine;

using System;
using System.Globalization;

/// <summary>Prints every line to the process's output; errors and exceptions go to the error stream.</summary>
public sealed class StandardOutputLogHandler : ILogHandler
{
    public void LogFormat(LogKind kind, object? context, string format, params object?[] args) =>
        Write(kind, EngineConsole.Format(format, args));

    public void LogException(Exception exception, object? context) => Write(LogKind.Exception, exception.ToString());

    private static void Write(LogKind kind, string text)
    {
        var stream = kind is LogKind.Log or LogKind.Warning ? Console.Out : Console.Error;
        stream.WriteLine(string.Create(CultureInfo.InvariantCulture, $"[{kind}] {text}"));
    }
}
