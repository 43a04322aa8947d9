namespace Dusmere.Engine;

using System.Numerics;

/// <summary>A named place on a joint, for effects and things held in a hand.</summary>
internal sealed record FigurePoint(string Name, int Joint, Vector2 Place);
