namespace Dusmere.Engine;

using System.Collections.Generic;

/// <summary>A movement of a figure, which is also the state of that name.</summary>
public sealed class FigureClip
{
    internal FigureClip(string name, float length, ClipEnd end, string? condition, ClipTrack[] tracks, ClipEvent[] events)
    {
        Name = name;
        Length = length;
        End = end;
        While = condition;
        Tracks = tracks;
        Events = events;
    }

    public string Name { get; }

    /// <summary>Seconds at speed 1.</summary>
    public float Length { get; }

    public ClipEnd End { get; }

    /// <summary>The switch of the animator that brings this state about and keeps it up.</summary>
    public string? While { get; }

    /// <summary>In the order of their times.</summary>
    public IReadOnlyList<ClipEvent> Events { get; }

    internal ClipTrack[] Tracks { get; }
}
