namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>What all sinks share: the choice of the lines they take.</summary>
public abstract class BaseLogger(LogLevel level, int filter)
{
    protected int logFilter { get; } = filter;

    protected LogLevel logLevel { get; } = level;

    public bool IsLogTypeAllowed(LogKind kind)
    {
        var wanted = (LogFilter)logFilter;
        if (kind == LogKind.Exception && wanted.HasFlag(LogFilter.Exception))
        {
            return true;
        }

        // The two scales are compared by number: level Warning still lets Log lines through.
        if ((int)logLevel < (int)kind)
        {
            return false;
        }

        return wanted == LogFilter.None || kind switch
        {
            LogKind.Log => wanted.HasFlag(LogFilter.Log),
            LogKind.Warning => wanted.HasFlag(LogFilter.Warning),
            LogKind.Error => wanted.HasFlag(LogFilter.Error),
            LogKind.Assert => wanted.HasFlag(LogFilter.Assert),
            _ => false,
        };
    }

    public bool IsCombatLogAllowed() => ((LogFilter)logFilter).HasFlag(LogFilter.Combat);
}
