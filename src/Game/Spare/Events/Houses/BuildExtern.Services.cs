namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.QellData;

// The services of the older windows, which take their own price.
public static partial class BuildExtern
{
    public static int GetForgetCardCost() => Run.GetForgetCard();

    /// <summary>The monastery removes a card for gold; false, with nothing changed, when the hero lacks either.</summary>
    public static bool TryForgetCard(GridData cell, int card)
    {
        int price = int.Max(0, GetForgetCardCost());
        if (cell.gridType != GridType.Monastery || !Run.IsHaveCard(card) || Run.Hero.coin < price)
        {
            return false;
        }

        ForgetCard(cell, card, -price);
        return true;
    }

    /// <summary>The anvil upgrades a card for gold; false, with nothing changed, when it cannot be upgraded or paid.</summary>
    public static bool TryUpgradeCard(GridData cell, int card)
    {
        if (cell.gridType != GridType.Anvil
            || !Run.CanUpGradeCards().Contains(card)
            || !Run.TryPay(ConfigureManager.Instance.GetNewCard(card)!.GetCardUpgradeCost()))
        {
            return false;
        }

        UpgradeCard(cell, card);
        return true;
    }

    /// <summary>
    /// Notes for each worn rune what the pawnshop could offer for it, unless that is known for all that may still be exchanged.
    /// </summary>
    public static void RefreshEquipData(GridData.EquipShopData shop)
    {
        var worn = Run.Hero.EquipRunes;
        if (worn.TrueForAll(rune => HeroExtern.HasItsEquipLv2(Run.Hero, rune) || shop.data.Exists(entry => entry.choseId == rune)))
        {
            return;
        }

        shop.data.Clear();
        foreach (int rune in worn)
        {
            shop.data.Add(new EquipChangeResult { choseId = rune });
            shop.data[^1].randomResultPool.AddRange(ExchangesFor(rune));
        }

        Run.SaveData();
    }

    private static IEnumerable<int> ExchangesFor(int rune) => ConfigureManager.Instance.GetRune(rune)?.level switch
    {
        1 => Run.GetPreviewTalentNotUntraSkill([.. Run.GetOrderLevelTalent(1), .. Run.GetOrderLevelTalent(2)]),
        3 => Run.GetPreviewTalentLv3().Except(Run.GetOrderLevelTalent(3)),
        _ => [],
    };
}
