/*
 * Keeps one row of looks for each card type and hands out single columns of it, which CardExtern
 * turns into sprites.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Colours and pictures that all cards of one type share; an unknown type looks like the first.</summary>
public static partial class CardLooks
{
    /// <summary>
    /// The order matters: type n stands at index n - 1, so a row put in between shifts the types
    /// after it.
    /// </summary>
    private static readonly (Color Face, string Frame, string MarkBack)[] Types =
    [
        (Color.Parse("AB5E64"), "hong", "SpecialMarkBgRed"),
        (Color.Parse("5E7EAB"), "lan", "SpecialMarkBgBlue"),
        (Color.Parse("7F59A3"), "zi", "SpecialMarkBgPurple"),
        (Color.Parse("9EAB5E"), "lv", "SpecialMarkBgGreen"),
        (Color.Parse("5E5E5E"), "hei", "SpecialMarkBgGrey"),
        (Color.Parse("AB5E64"), "jin", "SpecialMarkBgGolden"),
    ];

    public static string GetCardFrameName(int cardType) => Of(cardType).Frame;

    public static string GetCardSpecialMaskBkgName(int cardType) => Of(cardType).MarkBack;

    /// <summary>
    /// Type 3 reads index 2, "zi"; types 0 and 7 lie outside and read index 0, "hong".
    /// </summary>
    private static (Color Face, string Frame, string MarkBack) Of(int cardType) =>
        Types[cardType >= 1 && cardType <= Types.Length ? cardType - 1 : 0];
}
