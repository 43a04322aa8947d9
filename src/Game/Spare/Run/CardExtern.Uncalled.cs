/*
 * Derives from a card's table fields what is shown or logged of it, such as sprites, colours,
 * texts and costs, along with a few rules about levels and damage. The methods change nothing on
 * the card. Those that take a nullable card answer null with a fixed word or false.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Globalization;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

public static partial class CardExtern
{
    public static Sprite? GetCardLvOutLight(this NewCard card) => Sprite("CardLV", $"waifaguangLV{card.ShownLevel()}");

    /// <summary>
    /// The sprite's name is joined from the names of two enum members, so renaming a member would
    /// ask for another picture.
    /// </summary>
    public static Sprite? GetAttackOrShieldIcon(this NewCard card) =>
        Sprite("CardFactions", $"{(CardAttackOrShieldIconType)card.CardfaceMark}{(CardColorType)card.cardType}");

    /// <summary>
    /// Frames not listed here get the last colour.
    /// </summary>
    public static Color GetFrameBackColor(this NewCard card) => card.frame switch
    {
        "MageBG" or "ShieldBG" => Color.Parse("5E7EAB"),
        "AttackBG" => Color.Parse("AB5E64"),
        "BlessBG" => Color.Parse("9EAB5E"),
        "DisturbBG" => Color.Parse("805AA4"),
        "CurseBG" => Color.Parse("555555"),
        "CommonBG" => Color.Parse("7F7F7F"),
        _ => Color.Parse("A45A5F"),
    };

    public static string LogName(this NewCard? card) => card is null ? "null" : $"{Text(card.name)}_{card.id}";

    public static string NameIdCH(this NewCard? card) => card is null ? "NUll_Card" : $"{card.id}{card.NameCH()}";

    /// <summary>The rule text, with the card's own numbers in the places {1}, {2} ...</summary>
    public static string DescCH(this NewCard? card) =>
        card is null
            ? "NULL"
            : card.FillValues(Text(card.GetElementCardAffixLinkKey()).ToColorByStr(ElementAffixDescColor) + Text(card.desc));

    /// <summary>
    /// An empty cell goes back unchanged; otherwise every line, the last included, ends in a line
    /// break.
    /// </summary>
    public static string ExtraDescCh(this NewCard card) =>
        card.extraText == StringExtend.EmptyCell
            ? StringExtend.EmptyCell
            : string.Concat(card.ExtraDescChList().ConvertAll(static line => line + "\n"));

    /// <summary>
    /// Only icon type 2 shows the action cost; any other value shows mana.
    /// </summary>
    public static string CostForShowUi(this NewCard card) => card.costIconType == 2
        ? AttributeIconType.Ap.GetIcon() + ":" + card.actionCost.ToString(CultureInfo.InvariantCulture)
        : AttributeIconType.Mp.GetIcon() + ":" + card.manaCost.ToString(CultureInfo.InvariantCulture);

    /// <summary>A text without its marks: for logs.</summary>
    public static string CutRich(string str) => Names().Replace(Marks().Replace(str, ""), "");

    public static bool IsHasCardDamagePoint(this NewCard? card) => card is { CardfaceMark: 1 or 2 };

    public static bool IsCanGetByPlayerLevel(this NewCard card, int heroLevel)
    {
        var levels = card.GetHeroLevels();
        // A lone -1 admits every level. "2|3" admits 2 and 3 only, and -1 beside other numbers
        // opens nothing more.
        return levels.Contains(heroLevel) || levels is [-1];
    }

    public static List<int> GetHeroLevels(this NewCard card) => card.heroLevel.ToIntList('|');

    /// <summary>
    /// The card plays no part in the price, which comes from the run alone.
    /// </summary>
    public static int GetCardDeleteCost(this NewCard card) => PlayerData.Instance.GetForgetCard();
}
