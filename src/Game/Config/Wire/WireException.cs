namespace Dusmere.Game;

using System;

/// <summary>Damaged or foreign data where a record was expected.</summary>
public sealed class WireException(string message) : Exception(message);
