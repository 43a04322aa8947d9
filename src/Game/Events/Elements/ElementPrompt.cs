namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The elementalist's workbench, open to him anywhere on the map: he infuses arcane cards, and trades two elements for a third.</summary>
public sealed class ElementPrompt : Prompt
{
    /// <summary>The dark is neither given nor received.</summary>
    public static readonly IReadOnlyList<ElementType> Traded = [ElementType.Fire, ElementType.Ice, ElementType.Electrical];

    public List<int> ArcaneCards => HeroExtern.GetAllArcaneCard(Hero);

    public override IEnumerable<Answer> Answers
    {
        get
        {
            var infusions =
                from card in ArcaneCards.Distinct()
                from form in FormsOf(card)
                where form.CanUpgradeThisElementsCard()
                select new Answer(nameof(Infuse), form.id, () => Infuse(card, form.id));
            var trades =
                from first in Traded
                from second in Traded
                from target in Traded
                where first <= second && target != first && target != second && CanPay(first, second)
                select new Answer(nameof(Exchange), (int)target, () => Exchange(first, second, target));
            return infusions.Concat(trades).Append(new Answer(nameof(Leave), Leave));
        }
    }

    private static HeroData Hero => PlayerData.Instance.Hero;

    /// <summary>The element cards that an arcane card can become, the cheapest first.</summary>
    public static IEnumerable<NewCard> FormsOf(int arcaneCard) => ConfigureManager.Instance.GetNewCard(arcaneCard) is { } row
        ? row.CanUpgradeElementsCards().Select(ConfigureManager.Instance.GetNewCard).OfType<NewCard>()
        : [];

    public static int Count(Elements? elements, ElementType type) => type switch
    {
        ElementType.Fire => elements?.Fire,
        ElementType.Ice => elements?.Ice,
        ElementType.Electrical => elements?.Electrical,
        ElementType.Dark => elements?.Dark,
        _ => 0,
    } ?? 0;

    public static bool CanPay(ElementType first, ElementType second) => HeroExtern.IsFitElementRecipe(Hero, Cost(first, second));

    public void Infuse(int arcaneCard, int elementCard)
    {
        if (IsOpen && FormsOf(arcaneCard).Any(form => form.id == elementCard) && CardManager.Instance.TryUpgradeElementCard(arcaneCard, elementCard))
        {
            PlayerData.Instance.SaveData();
            NotifyChanged();
        }
    }

    /// <summary>Whether the trade was made. With an empty hand it is not even refused.</summary>
    public bool Exchange(ElementType first, ElementType second, ElementType target)
    {
        if (!IsOpen || !Traded.Contains(first) || !Traded.Contains(second))
        {
            return false;
        }

        if (!Traded.Contains(target) || !HeroExtern.TryChangeElement(Hero, Cost(first, second), target, 1))
        {
            return Refuse("UITipElementNotEnough");
        }

        PlayerData.Instance.SaveData();
        NotifyChanged();
        return true;
    }

    public void Leave() => Finish();

    private static Elements Cost(ElementType first, ElementType second)
    {
        return new Elements { Fire = Of(ElementType.Fire), Ice = Of(ElementType.Ice), Electrical = Of(ElementType.Electrical) };

        int Of(ElementType type) => (first == type ? 1 : 0) + (second == type ? 1 : 0);
    }
}
