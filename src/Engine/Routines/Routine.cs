namespace Dusmere.Engine;

using System.Collections.Generic;

/// <summary>A running sequence of steps; it ends with its host or when stopped.</summary>
public sealed class Routine
{
    internal Routine(Component host, string? name)
    {
        Host = host;
        Name = name;
    }

    public string? Name { get; }

    public bool IsRunning { get; internal set; } = true;

    internal Component Host { get; }

    internal Stack<IEnumerator<Wait>> Steps { get; } = new();

    internal Wait Wait { get; set; }

    internal double Due { get; set; }

    /// <summary>The frame or step in which the current wait began: it never ends in the same one.</summary>
    internal int Since { get; set; }

    /// <summary>Ends the routine. A step that is just running still goes on to its next wait.</summary>
    public void Stop() => IsRunning = false;
}
