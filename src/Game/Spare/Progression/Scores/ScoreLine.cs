namespace Dusmere.Game;

/// <summary>One line on the bill of a run.</summary>
public readonly record struct ScoreLine(string? NameKey, int Dust);
