namespace Dusmere.Game;

/// <summary>What came of a request: the body of a good answer, or else why there is none.</summary>
public readonly record struct WebAnswer(string? Body, string Error = "");
