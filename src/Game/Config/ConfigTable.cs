namespace Dusmere.Game;

using System;

/// <summary>A table's name and the step that enters its file's rows into its target.</summary>
internal sealed record ConfigTable(string Name, Action<byte[]> Index);
