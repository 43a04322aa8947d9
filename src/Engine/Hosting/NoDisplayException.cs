namespace Dusmere.Engine;

using System;

/// <summary>There is no screen, or none that can be drawn on.</summary>
public sealed class NoDisplayException(string reason) : Exception($"The game cannot open a window: {reason}");
