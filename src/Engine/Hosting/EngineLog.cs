namespace Dusmere.Engine;

using System;

/// <summary>Short calls to the current game's <see cref="EngineConsole"/>; before there is a game, lines go to standard error.</summary>
public static class EngineLog
{
    public static void Info(string message) => Write(LogKind.Log, message);

    public static void Warning(string message) => Write(LogKind.Warning, message);

    public static void Error(string message) => Write(LogKind.Error, message);

    /// <summary>Reports a failure that the game survives: of a hook, a routine, a tween or a handler.</summary>
    public static void Exception(Exception failure, object? source = null)
    {
        if (GameContext.CurrentOrNull is { } game)
        {
            game.Get<EngineConsole>().LogException(failure, source);
        }
        else
        {
            Console.Error.WriteLine(failure);
        }
    }

    /// <summary>Calls somebody's code whose failure must not stop the caller: it is logged.</summary>
    public static void Guard(Action call, object? source = null)
    {
        try
        {
            call();
        }
        catch (Exception failure)
        {
            Exception(failure, source ?? call.Target);
        }
    }

    public static void Guard<T>(Action<T> call, T value, object? source = null)
    {
        try
        {
            call(value);
        }
        catch (Exception failure)
        {
            Exception(failure, source ?? call.Target);
        }
    }

    /// <summary>Calls everybody who listens to an event: one that fails is logged, and the others are called all the same.</summary>
    public static void TellAll(Action? listeners)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            Guard(listener);
        }
    }

    public static void TellAll<T>(Action<T>? listeners, T value)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            Guard(listener, value);
        }
    }

    private static void Write(LogKind kind, string message)
    {
        if (GameContext.CurrentOrNull is { } game)
        {
            game.Get<EngineConsole>().LogFormat(kind, "{0}", message);
        }
        else
        {
            Console.Error.WriteLine($"{kind}: {message}");
        }
    }
}
