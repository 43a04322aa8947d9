/*
 * Turns amounts of elements into rich text for labels. Stock lists what the hero holds of the four
 * elements, zeros included, while Recipe leaves out what is not needed. Both read the hero's
 * amounts at the call, so a label must be set again once they change.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.QellData;

/// <summary>Amounts of elements as their signs with numbers.</summary>
internal static class ElementText
{
    private static readonly ElementType[] All = [ElementType.Fire, ElementType.Ice, ElementType.Electrical, ElementType.Dark];

    private static Elements? Held => PlayerData.Instance.Hero.ElementsNum;

    public static string Stock() => string.Join("  ", All.Select(element => $"{Sign(element)}{ElementPrompt.Count(Held, element)}"));

    /// <summary>Only what it needs; what the hero lacks is greyed.</summary>
    public static string Recipe(Elements recipe) => string.Join(' ', Needs(recipe));

    /// <summary>
    /// The number is the need, not the holding: with 2 fire needed and 1 held the 2 is grey, with 2
    /// held it is plain.
    /// </summary>
    private static IEnumerable<string> Needs(Elements recipe) =>
        from element in All
        let needed = ElementPrompt.Count(recipe, element)
        where needed > 0
        select Sign(element) + (ElementPrompt.Count(Held, element) < needed ? $"<color=#ADADAD>{needed}</color>" : $"{needed}");

    private static string Sign(ElementType element) => $"<sprite=\"icon\" name=\"Element{element}\">";
}
