namespace Dusmere.InAppPurchase;

using System.Collections.Generic;

/// <summary>What one purchase has brought, waiting to be shown.</summary>
/// <param name="Count">How often it was handed over.</param>
/// <param name="HasItem">The ids among them that were owned already, and are paid back.</param>
public sealed record ShopItemDataInfo(ShopItemData ItemData, int Count, List<ProtoConfig.Item> ItemList, List<int> HasItem);
