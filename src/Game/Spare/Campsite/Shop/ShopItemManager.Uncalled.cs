/*
 * Tells by BuyTimes whether an item has been bought; an id that Find does not know gives false,
 * since null > 0 is false.
 */
namespace Dusmere.InAppPurchase;

public sealed partial class ShopItemManager
{
    public bool IsShopItemBuyOnce(int configId) => Find(configId)?.BuyTimes > 0;
}
