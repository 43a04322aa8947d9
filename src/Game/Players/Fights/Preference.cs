namespace Dusmere.Game;

/// <summary>What to choose when a move offers cards: this kind first; so many, where any number may be taken. 0: no preference.</summary>
internal readonly record struct Preference(int Card = 0, int Count = 0);
