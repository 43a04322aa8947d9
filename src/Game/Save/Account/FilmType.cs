/*
 * Tells three films apart by fixed numbers: one start, two endings.
 */
namespace Dusmere.Game;

public enum FilmType
{
    Start = 0,
    BadEnding = 1,
    GoodEnding = 2,
}
