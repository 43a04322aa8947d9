namespace Dusmere.Game;

/// <summary>A buff that may be drawn.</summary>
public sealed record BuffInfo(int BuffId, int Layer, int Weigh);
