/*
 * Supplies samples of the house windows. Each class hands its grid type to HouseSample, which
 * makes the cell, calls Stock and only then asks for the keeper's prompt, so goods must be put in
 * place within Stock. The card shop's window has two samples because it serves two kinds of shop.
 */
namespace Dusmere.Game;

using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

internal sealed class UICardShopPanelNewSample() : HouseSample<UICardShopPanelNew>(GridType.CardShop)
{
    /// <summary>
    /// The assignment yields the new object, so its list can be filled in the same expression.
    /// </summary>
    protected override void Stock(GridData cell) => (cell.shop = new()).cards.AddRange(Goods.RandomShopDataNew());
}

internal sealed class UIArtifactShopSample() : HouseSample<UICardShopPanelNew>(GridType.ArtifactShop)
{
    /// <summary>
    /// Three runes that have a price, those with the longest descriptions, and one meteor offer,
    /// whose ShopID of 2 the window shows as its inventory.
    /// </summary>
    protected override void Stock(GridData cell) => (cell.artifactShopData = new()).data.AddRange(
    [
        .. Tables.runeConfig.Values.Where(static rune => rune.shopCost > 0).OrderByDescending(static rune => rune.GetDoc().Length).Take(3)
            .Select(static rune => new ShopData { func = (int)cardFunction.Rune, ShopID = rune.ID }),
        new ShopData { func = (int)cardFunction.Meteor, ShopID = 2 },
    ]);
}

internal sealed class UIMedicineShopNewSample() : HouseSample<UIMedicineShopNew>(GridType.AttributeShop)
{
    protected override void Stock(GridData cell) => (cell.lab = new()).medicamentIds.AddRange(Goods.GetMedicentPool(3));
}

internal sealed class UIEquipShopPanelSample() : HouseSample<UIEquipShopPanel>(GridType.EquipShop)
{
    /// <summary>
    /// This shop buys from the hero, so the runes go to the hero and the cell is left alone. Take
    /// comes before Except: if the hero has 2 of the 7 already, 5 are added.
    /// </summary>
    protected override void Stock(GridData cell) =>
        Run.Hero.EquipRunes.AddRange(
        [
            .. Tables.runeConfig.Values
                .Where(static rune => rune.SellCost > 0).Take(7)
                .Select(static rune => rune.ID)
                .Except(Run.Hero.EquipRunes),
        ]);
}

internal sealed class UIChestPanelNewSample() : HouseSample<UIChestPanelNew>(GridType.Chest)
{
    /// <summary>
    /// One content for each of the window's two templates, a card row and a tag.
    /// </summary>
    protected override void Stock(GridData cell) => (cell.chest = new()).contents.AddRange(
    [
        new() { type = (int)ChestContentType.Card, id = SampleCards.Wordy.id },
        new() { type = (int)ChestContentType.DropStaff, id = Tables.dropStaffConfig.Keys.First() },
    ]);
}

/// <summary>
/// The empty Stock of the base is enough, since this window lists no goods.
/// </summary>
internal sealed class UICollectorPanelSample() : HouseSample<UICollectorPanel>(GridType.Monastery);
