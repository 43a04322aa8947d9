/*
 * Turns a card's row into the texts that players read: its name with the element before it, the
 * language keys of that element, and the explanations of its keywords. AffixType goes through
 * AffixKey to a key and through Text to the localized string. Keyword texts also pass through
 * FillValues, which puts the card's numbers into them.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Globalization;
using System.Text.RegularExpressions;
using Dusmere.ProtoConfig;

public static partial class CardExtern
{
    public const string ElementAffixDescColor = "#94FFEB";

    /// <summary>
    /// Indexed by AffixType, so the order is bound to the numbers in the card rows: 2 gives "Huo".
    /// The empty first entry keeps 0 free for cards without an element.
    /// </summary>
    private static readonly string[] Affixes = ["", "Dian", "Huo", "Bing", "Jingxiang", "Yinran", "Chaoxi", "Huonu"];

    /// <summary>The name as players see it, with the element before it.</summary>
    public static string NameCH(this NewCard? card)
    {
        if (card is null)
        {
            return "";
        }

        string name = Text(card.name);
        if (!card.IsElementCard())
        {
            return name;
        }

        string affix = card.GetElementCardAffix();
        // An empty affix brings neither dot nor colour markup, so the bare name is left.
        return (affix.Length == 0 ? "" : (affix + "·").ToColorByStr(ElementAffixDescColor).toWhiteOuterMat()) + name;
    }

    /// <summary>The name for light paper, on which the colour of an element can't be read.</summary>
    public static string PlainName(this NewCard? card) =>
        card is null ? "" : (card.GetElementCardAffix() is { Length: > 0 } affix ? affix + "·" : "") + Text(card.name);

    public static string GetElementCardAffix(this NewCard card) => Text(card.GetElementCardAffixKey());

    public static string GetElementCardAffixKey(this NewCard card) => AffixKey("Affix_", card.AffixType);

    public static string GetElementCardAffixLinkKey(this NewCard card) => AffixKey("Affix_Link_", card.AffixType);

    /// <summary>The texts that explain the card's keywords.</summary>
    public static List<string> ExtraDescChList(this NewCard card)
    {
        if (card.extraText == StringExtend.EmptyCell)
        {
            return [];
        }

        return card.extraText.ToParaList('|').ConvertAll(key => card.FillValues(Text(key)));
    }

    /// <summary>
    /// Types 1 to 7 have a key: 3 with "Affix_Link_" gives "Affix_Link_Bing". Others give an empty
    /// key instead of an index error.
    /// </summary>
    private static string AffixKey(string start, int affix) => affix > 0 && affix < Affixes.Length ? start + Affixes[affix] : "";

    private static string Text(string? key) => LocalizationManager.Instance.GetString(key);

    private static string FillValues(this NewCard card, string text)
    {
        var values = CardSavedValue.GetCardValueConfig(card);
        for (int i = 0; i < (values?.Count ?? 0); i++)
        {
            // Placeholders count from 1, so values[0] fills {1}. The invariant culture keeps the
            // decimal point the same on every system.
            text = text.Replace($"{{{i + 1}}}", values![i].ToString(CultureInfo.InvariantCulture));
        }

        return text;
    }

    [GeneratedRegex("sprite=\".*?\" +|<color=.*?>|</color>|<b>|</b>")]
    private static partial Regex Marks();

    [GeneratedRegex("<name=\"|\">")]
    private static partial Regex Names();
}
