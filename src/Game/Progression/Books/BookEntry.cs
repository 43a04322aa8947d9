namespace Dusmere.Game;

/// <summary>A card, rune, monster or item in its book, and whether the account has met it.</summary>
public readonly record struct BookEntry(int Id, bool IsUnlock);
