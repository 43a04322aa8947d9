namespace Dusmere.Engine;

using System;

/// <summary>The game cannot begin, because something that it needs or was asked to show is not there.</summary>
public sealed class StartException(string message) : Exception(message);
