/*
 * Turns the time left of a shop entry's discount into text.
 */
namespace Dusmere.InAppPurchase;

using Dusmere.Game;
using Dusmere.ProtoConfig;

public static partial class ShopItemExtern
{
    /// <summary>
    /// Empty without a discount time or network time; if FindDiscount finds none, the text is zero
    /// seconds in the player's language.
    /// </summary>
    public static string GetTimeRemaining(this NewShopItem item) =>
        !item.DiscountTime.IsHasContent() || NetworkTimeManager.Instance.GetTimeInfo() is null ? ""
        : FindDiscount(item) is var (now, end) ? now.GetRemainTime(end)
        : IsEnglish ? "00Second" : "00秒";
}
