/*
 * Offers the hero's possible infusions and element trades as answers, followed by a way out. Each
 * answer carries a call to Infuse, Exchange or Leave with its own arguments. Infuse and Exchange
 * check their conditions again when called, then save and announce the change only if it
 * succeeded. Hero is read afresh from PlayerData at each use.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>
/// The elementalist's workbench, open to her anywhere on the map: she infuses arcane cards, and trades two elements for a third.
/// </summary>
public sealed class ElementPrompt : Prompt
{
    public List<int> ArcaneCard => HeroExtern.GetAllArcaneCard(Hero);

    public override IEnumerable<Answer> Answers
    {
        get
        {
            // Distinct keeps two copies of one arcane card from listing its forms twice. The
            // queries are lazy, so the conditions are tested when the answers are enumerated.
            var infusions =
                from card in ArcaneCard.Distinct()
                from form in FormsOf(card)
                where form.CanUpgradeThisElementsCard()
                select new Answer(nameof(Infuse), form.id, () => Infuse(card, form.id));
            var trades =
                from trade in ElementTrade.All
                where HeroExtern.IsFitElementRecipe(Hero, trade.Cost)
                select new Answer(nameof(Exchange), trade.Id, () => Exchange(trade.First, trade.Second, trade.Target));
            // Leave is added without condition, so the list is never empty.
            return infusions.Concat(trades).Append(new Answer(nameof(Leave), Leave));
        }
    }

    private static HeroData Hero => PlayerData.Instance.Hero;

    /// <summary>The element cards that an arcane card can become, the cheapest first.</summary>
    public static IEnumerable<NewCard> FormsOf(int arcaneCard) => ConfigureManager.Instance.GetNewCard(arcaneCard) is { } row
        ? row.CanUpgradeElementsCards().Select(ConfigureManager.Instance.GetNewCard).OfType<NewCard>()
        : [];

    /// <summary>
    /// A null elements gives 0 through the final fallback, as does a type with no count of its own.
    /// </summary>
    public static int Count(Elements? elements, ElementType type) => type switch
    {
        ElementType.Fire => elements?.Fire,
        ElementType.Ice => elements?.Ice,
        ElementType.Electrical => elements?.Electrical,
        ElementType.Dark => elements?.Dark,
        _ => 0,
    } ?? 0;

    /// <summary>
    /// Tests only what the hero owns, one of each element, or two when both are the same. Whether
    /// the kinds may be traded is checked by Exchange.
    /// </summary>
    public static bool CanPay(ElementType first, ElementType second) => HeroExtern.IsFitElementRecipe(Hero, Cost(first, second));

    public void Infuse(int arcaneCard, int elementCard)
    {
        // The upgrade comes last because it changes the cards; a closed prompt or a form that does
        // not belong to the card stops before it.
        if (IsOpen && FormsOf(arcaneCard).Any(form => form.id == elementCard)
            && CardManager.Instance.TryUpgradeElementCard(arcaneCard, elementCard))
        {
            PlayerData.Instance.SaveData();
            NotifyChanged();
        }
    }

    /// <summary>Whether the trade was made. With an empty hand it is not even refused.</summary>
    public bool Exchange(ElementType first, ElementType second, ElementType target)
    {
        // An empty or untradable giving side ends quietly, without the tip that Refuse is given
        // below.
        if (!IsOpen || !ElementTrade.Kinds.Contains(first) || !ElementTrade.Kinds.Contains(second))
        {
            return false;
        }

        // The target is tested before TryChangeElement, so a forbidden target costs nothing.
        if (!ElementTrade.Kinds.Contains(target) || !HeroExtern.TryChangeElement(Hero, Cost(first, second), target, 1))
        {
            return Refuse("UITipElementNotEnough");
        }

        PlayerData.Instance.SaveData();
        NotifyChanged();
        return true;
    }

    public void Leave() => Finish();

    /// <summary>
    /// The cost depends only on the two elements given, so the target is left at None.
    /// </summary>
    private static Elements Cost(ElementType first, ElementType second) => new ElementTrade(first, second, ElementType.None).Cost;
}
