namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>What a card is and what working on it costs, read from its row. Its texts and looks stand beside this file.</summary>
public static partial class CardExtern
{
    public static bool IsCanUpGrade(this NewCard? card) => card is { nextLvCard: > 0 };

    /// <summary>The last card of an upgrade chain.</summary>
    public static bool IsUpgradeCard(this NewCard card) => card.nextLvCard == 0 && card.preLvCard != 0;

    public static bool IsHasCardShieldPoint(this NewCard? card) => card is { CardfaceMark: 3 };

    public static bool IsNeedShowAttackOrShieldIcon(this NewCard card) => card.CardfaceMark != 0;

    public static bool IsElementCard(this NewCard card) => card.AffixType != 0;

    public static bool IsArcaneCard(this NewCard card) => card.isArcaneCard == 1;

    public static List<int> GetClasses(this NewCard card) => card.belongFunc.ToIntList('|');

    public static Elements GetElementsRecipe(this NewCard card) => card.ElementsRecipe.ToElementsInfo('|');

    public static int GetElementSortPriority(this NewCard card)
    {
        var recipe = card.GetElementsRecipe();
        return (100 * recipe.Fire) + (101 * recipe.Ice) + (102 * recipe.Electrical) + (103 * recipe.Dark);
    }

    /// <summary>Whether the hero carries the elements that the card is made of.</summary>
    public static bool CanUpgradeThisElementsCard(this NewCard card) =>
        HeroExtern.IsFitElementRecipe(PlayerData.Instance.heroData ?? new HeroData(), card.GetElementsRecipe());

    public static int GetCardUpgradeCost(this NewCard card)
    {
        var settings = ConfigureManager.Instance.defaultConfig;
        return settings.AnvilBase + (settings.AnvilFactor * ((PlayerData.Instance.heroData?.updateCardNum ?? 0) + 1));
    }

    public static int GetSalePrice(this NewCard card, float discount) => (int)(card.cost * discount);

    /// <summary>The element forms of an arcane card that the hero has learnt to make, the cheapest first.</summary>
    public static List<int> CanUpgradeElementsCards(this NewCard card)
    {
        var tables = ConfigureManager.Instance;
        List<int> known =
        [
            .. tables.defaultConfig.defaultUnlockElementCardType.ToIntList(';'),
            .. JobDataIncrement.GetCanChoseAffixType(PlayerData.Instance.Job),
        ];
        return
        [
            .. card.ElementsCardsId.ToIntList('|').Select(tables.GetNewCard).OfType<NewCard>()
                .Where(form => known.Contains(form.AffixType))
                .OrderBy(GetElementSortPriority)
                .Select(static form => form.id),
        ];
    }
}
