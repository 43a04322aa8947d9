/*
 * Offers the medicaments stored in the cell and removes them as they are taken. Take either swaps
 * potions, which closes the shop, or gives the good and keeps the rest; both ways end in Keep,
 * which empties the cell with the last good.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The medicine shop: everything is free, but of its potions only one can be had.</summary>
public sealed class MedicineShopPrompt(GridData cell) : HousePrompt(cell)
{
    /// <summary>
    /// The cell's own list, not a copy, so removals reach the map's data. Without a lab only
    /// leaving is left.
    /// </summary>
    private readonly List<int> stock = cell.lab?.medicamentIds ?? [];

    public string TalkKey { get; } = Settings.LABNPC.ToParaList('|').RandMgrPop(popout: false, isUseSeed: true) ?? "";

    public IEnumerable<Medicament> Goods => stock.Select(ConfigureManager.Instance.GetMedicament).OfType<Medicament>();

    protected override IEnumerable<Answer> Deals =>
        Goods.Where(row => Refusal(row) is null).Select(row => new Answer(nameof(Take), row.ID, () => Take(row)));

    public static bool IsPotion(Medicament row) => row.effectType == (int)StaffType.Medicine;

    public static string? Refusal(Medicament row) => DropStaffExtern.WhyUseless((StaffType)row.effectType);

    public void Take(Medicament row)
    {
        if (!stock.Contains(row.ID) || !Accepts(Refusal(row)))
        {
            return;
        }

        if (IsPotion(row) && HeroExtern.IsOnceSkillCountToLimit(Hero))
        {
            // An exchange of potions is the end of the whole shop.
            OfferSwap(row.effectValue, () => Keep([]));
            return;
        }

        // Copied before Keep changes the stock. From potions A and B and a salve, taking A leaves
        // the salve; taking the salve leaves both potions. Goods refused now still count as left.
        List<int> left = [.. Goods.Where(other => other != row && !(IsPotion(row) && IsPotion(other))).Select(other => other.ID)];
        Deal(isLast: left.Count == 0, done =>
        {
            Keep(left);
            Report(new AnalyticsParamsShopBuyMedicine(row.ID));
            // The award gets done because it may first ask the player something.
            BuildingsShowMgr.Instance.GetStuffEffects((StaffType)row.effectType, row.effectValue, done);
        });
    }

    private void Keep(List<int> left)
    {
        stock.RemoveAll(id => !left.Contains(id));
        if (stock.Count == 0)
        {
            MapDataExtern.SetEmpty(Cell);
        }
    }
}
