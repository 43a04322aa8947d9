/*
 * Supplies samples of the one-offer houses; each names its grid type, and HouseSample makes the
 * cell and the prompt from it.
 */
namespace Dusmere.Game;

using System.Linq;
using Dusmere.QellData;

internal sealed class UIChancelPanelSample() : HouseSample<UIChancelPanel>(GridType.Chancel);

internal sealed class UIWatchTowerPanelSample() : HouseSample<UIWatchTowerPanel>(GridType.WatchTower);

internal sealed class UIWishingWellPanelSample() : HouseSample<UIWishingWellPanel>(GridType.WishingWell);

internal sealed class UIRuneShopPanelSample() : HouseSample<UIRuneShopPanel>(GridType.RuneShop)
{
    /// <summary>
    /// The one sample here that fills its cell, with the last rune of the table as the result.
    /// </summary>
    protected override void Stock(GridData cell) => cell.runeShopData = new() { resultRuneId = Tables.runeConfig.Keys.Last() };
}

internal sealed class UIHealthPoolSample() : HouseSample<UIHealthPool>(GridType.HealthPool);
