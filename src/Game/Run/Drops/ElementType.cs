/*
 * Numbers the four elements, keeping 0 for no element.
 */
namespace Dusmere.Game;

public enum ElementType
{
    None = 0,
    Fire = 1,
    Ice = 2,
    Electrical = 3,
    Dark = 4,
}
