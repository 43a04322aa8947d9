namespace Dusmere.Game;

/// <summary>The rank of a run; the names are shown, and monsters' talk is chosen by them.</summary>
public enum ScoreLevelType
{
    SS = 0,
    S = 1,
    A = 2,
    B = 3,
    C = 4,
}
