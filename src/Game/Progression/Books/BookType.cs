/*
 * Tells the collection books apart, so that the same tab code can serve them.
 */
namespace Dusmere.Game;

public enum BookType
{
    DeckBook = 0,
    RuneBook = 1,
    MonsterBook = 2,
    StarItemBook = 3,
    EquipBook = 4,
}
