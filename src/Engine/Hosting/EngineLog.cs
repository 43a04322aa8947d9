namespace Dusmere.Engine;

using System;

public enum LogKind
{
    Error,
    Assert,
    Warning,
    Log,
    Exception,
}

/// <summary>
/// The engine's console. Lines reach the listeners on the thread where they arise. Without a listener they go to
/// standard error, so that nothing gets lost before the game has set up its own logging.
/// </summary>
public sealed class EngineLog
{
    public delegate void Listener(LogKind kind, string message, string? stack);

    /// <summary>Hears every line, also when the output is switched off.</summary>
    public event Listener? Written;

    /// <summary>Whether lines are printed.</summary>
    public bool Output { get; set; } = true;

    public static void Info(string message) => Write(LogKind.Log, message, null);

    public static void Warning(string message) => Write(LogKind.Warning, message, null);

    public static void Error(string message) => Write(LogKind.Error, message, null);

    /// <summary>Reports a failure that the game survives: of a hook, a routine, a tween or a handler.</summary>
    public static void Exception(Exception failure, object? source = null)
    {
        string where = source is null ? "" : $" in {source}";
        Write(LogKind.Exception, $"{TypeNames.Of(failure.GetType())}: {failure.Message}{where}", failure.ToString());
    }

    public static void Write(LogKind kind, string message, string? stack)
    {
        if (GameContext.CurrentOrNull is { } game)
        {
            game.Get<EngineLog>().Put(kind, message, stack);
        }
        else
        {
            Console.Error.WriteLine($"{kind}: {message}");
        }
    }

    public void Put(LogKind kind, string message, string? stack)
    {
        Written?.Invoke(kind, message, stack);
        if (Output)
        {
            Console.Error.WriteLine(stack is null ? $"{kind}: {message}" : $"{kind}: {message}\n{stack}");
        }
    }
}
