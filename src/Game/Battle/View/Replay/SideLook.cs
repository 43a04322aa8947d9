namespace Dusmere.Game;

/// <summary>What floating words tell: it gives them their colour.</summary>
public enum Mood
{
    Plain,
    Good,
    Bad,
}

/// <summary>What an intention shows on one figure: an effect by name, and words that rise above it. Either may be none.</summary>
public readonly record struct SideLook(string? Effect, string? Text = null, Mood Mood = Mood.Plain);
