/*
 * Adds indent control, battle lines and rolling to Logger, passing the latter two to every
 * registered sink.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;

public static partial class Logger
{
    private const int IndentStep = 4;

    public static IReadOnlyList<ILogger> loggers => State.Loggers;

    public static void AddIndent() => Own.Indent += IndentStep;

    /// <summary>
    /// Stops at 0, so surplus calls can't make the indent negative.
    /// </summary>
    public static void DecIndent() => Own.Indent = Math.Max(0, Own.Indent - IndentStep);

    public static void LogCombat(string text)
    {
        var state = State;
        // Both switches must be on; a sink may still refuse the text, as ConsoleLogger can.
        if (state.Enable && state.EnableBattleLog)
        {
            foreach (var sink in state.Loggers)
            {
                sink.LogCombat(text);
            }
        }
    }

    public static void Roll()
    {
        foreach (var sink in State.Loggers)
        {
            sink.Roll();
        }
    }

    public static string GetLogs(bool combat) => string.Empty;
}
