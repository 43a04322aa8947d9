/*
 * Tells how many entries the card's saved values hold.
 */
namespace Dusmere.Game;

public sealed partial class CardSavedValue
{
    public int Length => values.Length;
}
