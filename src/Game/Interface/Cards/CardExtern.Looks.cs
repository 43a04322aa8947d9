/*
 * Turns a card's configuration row into the sprites, sprite names and name colour of its looks.
 * The sprite methods pick or build a name from the row and look it up in a named set through the
 * Sprite helper. What depends only on the card type, the frame and the back of the special mark,
 * comes from CardLooks.
 */
namespace Dusmere.Game;

using System;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

public static partial class CardExtern
{
    public static Sprite? GetFrame(this NewCard card) => Sprite("CardBack", card.GetFrameName());

    /// <summary>
    /// A skin card without a frame name yields "", which ends as no sprite and not as the frame of
    /// its type.
    /// </summary>
    public static string GetFrameName(this NewCard card) =>
        card.isSkinCard == 1 ? card.frame ?? "" : CardLooks.GetCardFrameName(card.cardType);

    public static Sprite? GetSpecialMarkBkg(this NewCard card) =>
        Sprite("CardFactions", CardLooks.GetCardSpecialMaskBkgName(card.cardType));

    public static Sprite? GetOutlight(this NewCard card) => Sprite("CardBack", card.GetOutLightName());

    /// <summary>
    /// Levels below 1 share the first picture: level 0 gives "lv1_outlight".
    /// </summary>
    public static string GetOutLightName(this NewCard card) => $"lv{card.ShownLevel()}_outlight";

    public static Sprite? GetOutBattleOutLight(this NewCard card) => Sprite("CardBack", $"OutBattleOutlightLv{card.ShownLevel()}");

    public static Sprite? GetCardLv(this NewCard card) => Sprite("CardLV", card.rarityIcon);

    public static Sprite? GetCardFreezeMaskSprite(this NewCard card) => Sprite("CardBack", $"bingdongLV{card.ShownLevel()}");

    public static Sprite? GetTapeSprite(this NewCard card) => Sprite("CardFactions", $"Tape{(CardColorType)card.cardType}");

    public static Sprite? GetCardBack(this NewCard card) => Sprite("CardBack", card.cardBack);

    /// <summary>Cards that were never upgraded count as level 1.</summary>
    public static int ShownLevel(this NewCard card) => Math.Max(card.CardLevel, 1);

    /// <summary>
    /// The upgrade colour wins over the type. An unknown type gets white here, while CardLooks
    /// falls back to the first type.
    /// </summary>
    public static Color GetCardNameColor(this NewCard card) => card.IsUpgradeCard() ? new Color(0.58f, 1, 0.92f) : card.cardType switch
    {
        1 => Color.Parse("8B2637"),
        2 => Color.Parse("204581"),
        3 => Color.Parse("442E97"),
        4 => Color.Parse("414A22"),
        5 => Color.Parse("3E3B38"),
        6 => Color.Parse("814409"),
        _ => Color.White,
    };

    /// <summary>
    /// A row without a name gives null without a lookup.
    /// </summary>
    private static Sprite? Sprite(string set, string? name) => name.IsHasContent() ? SpriteSets.Current.Get(set, name) : null;
}
