namespace Dusmere.Game;

/// <summary>A buff that may be drawn.</summary>
public readonly record struct BuffInfo(int BuffId, int Layer, int Weigh);
