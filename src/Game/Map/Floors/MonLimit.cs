namespace Dusmere.Game;

/// <summary>A floor gets so many monsters of one level.</summary>
public sealed record MonLimit(int MonLevel, int MonNum);
