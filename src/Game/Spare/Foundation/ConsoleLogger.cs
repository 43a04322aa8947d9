/*
 * Sends exceptions, formatted messages and battle lines to standard output as they come. Each Log
 * method first asks the base class whether its kind is allowed, then builds the text and passes it
 * to Write, the one place that uses the output stream. Nothing is held back here, so Flush, Roll
 * and Close have nothing to do.
 */
namespace Dusmere.Game;

using System;
using System.IO;
using Dusmere.Engine;

/// <summary>Writes to the text console that the program was started from.</summary>
public sealed class ConsoleLogger : BaseLogger, ILogger
{
    private readonly TextWriter output = Console.Out;

    /// <summary>
    /// Goes to Write directly, so this line appears whatever the level and filter.
    /// </summary>
    public ConsoleLogger(LogLevel level, int filter)
        : base(level, filter) => Write("Console Initialized");

    public static void SetTitle(string name)
    {
        if (!Console.IsOutputRedirected)
        {
            Console.Title = name;
        }
    }

    public void LogException(Exception exception, object? context)
    {
        if (IsLogTypeAllowed(LogKind.Exception))
        {
            Write("[Exception]" + exception + ")");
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
            Write(Logger.Time + "[Battle]" + text);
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

    private void Write(string line)
    {
        try
        {
            output.WriteLine(line);
        }
        catch (IOException)
        {
            // A console that has gone away must not stop whoever logs.
        }
    }
}
