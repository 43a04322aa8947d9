namespace Dusmere.Game;

using System;

/// <summary>The kinds that a sink takes; none set means all.</summary>
[Flags]
public enum LogFilter
{
    None = 0,
    Exception = 1,
    Error = 2,
    Assert = 4,
    Warning = 8,
    Log = 16,
    Combat = 32,
}
