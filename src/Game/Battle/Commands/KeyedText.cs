namespace Dusmere.Game;

/// <summary>A text that the view looks up in the game's language; the argument fills its placeholder.</summary>
public readonly record struct KeyedText(string Key, object? Argument = null);
