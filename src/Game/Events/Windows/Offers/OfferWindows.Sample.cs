namespace Dusmere.Game;

using Dusmere.QellData;

internal sealed class UIChancelPanelSample() : HouseSample<UIChancelPanel>(GridType.Chancel);

internal sealed class UIWatchTowerPanelSample() : HouseSample<UIWatchTowerPanel>(GridType.WatchTower);

internal sealed class UIWishingWellPanelSample() : HouseSample<UIWishingWellPanel>(GridType.WishingWell);

internal sealed class UIRuneShopPanelSample() : HouseSample<UIRuneShopPanel>(GridType.RuneShop);

internal sealed class UIHealthPoolSample() : HouseSample<UIHealthPool>(GridType.HealthPool);
