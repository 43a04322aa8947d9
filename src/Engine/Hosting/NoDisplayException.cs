namespace Dusmere.Engine;

using System;

/// <summary>There is no screen, or none that can be drawn on.</summary>
public sealed class NoDisplayException(string reason, bool hasScreen) : Exception($"The game cannot open a window: {reason}")
{
    /// <summary>Whether the drawing alone is at fault.</summary>
    public bool HasScreen { get; } = hasScreen;
}
