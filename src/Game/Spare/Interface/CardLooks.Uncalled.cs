/*
 * Reads the face colour from what `Of` returns for a card type.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

public static partial class CardLooks
{
    public static Color GetCardFaceColor(int cardType) => Of(cardType).Face;
}
