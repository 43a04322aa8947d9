namespace Dusmere.Simulator;

/// <summary>How far a hero has grown at some moment of his run.</summary>
internal sealed record Growth(int Level, int MaxLife, int Cards, int Upgraded, int Runes, int GoldEarned, int GoldLeft);
