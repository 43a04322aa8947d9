namespace Dusmere.Game;

/// <summary>What lies in a chest; stored as its number.</summary>
public enum ChestContentType
{
    Card = 0,
    DropStaff = 1,
    Rune = 2,
    Monster = 3,
}
