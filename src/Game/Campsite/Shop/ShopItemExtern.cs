/*
 * Reads the packed text cells of a shop's row: item ids, prices and discount spans. Whether a
 * discount runs is worked out from the network time at each call, and that answer decides which
 * price list GetPrices returns. GetDiscountRate compares the first prices of both lists, so it
 * speaks of the first purchase only.
 */
namespace Dusmere.InAppPurchase;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>What the cells of a shop's row say.</summary>
public static partial class ShopItemExtern
{
    private static bool IsEnglish => LocalizationManager.Instance.userLanguage == SystemLanguage.English;

    public static List<int> GetItems(this NewShopItem item) => item.getItemID.ToIntList('|');

    /// <summary>It is given once a day.</summary>
    public static bool IsDaily(this NewShopItem item) => item.appearType == 3;

    /// <summary>The job whose star box the row sells; none for other goods.</summary>
    public static int? GetBoxType(this NewShopItem item) =>
        item.GetItems().Select(ConfigureManager.Instance.GetItem)
            .FirstOrDefault(static row => row?.function == "StarBox")?.functionParams.ToInt();

    /// <summary>One price for each purchase so far.</summary>
    public static List<int> GetPrices(this NewShopItem item, bool getOrigin) =>
        (!getOrigin && item.IsInDiscount() ? item.priceAfterDiscountRmb : item.price).ToIntList(';');

    public static bool IsInDiscount(this NewShopItem item) => FindDiscount(item) is not null;

    /// <summary>The price in tenths of the usual one, rounded up; empty outside a discount.</summary>
    public static string GetDiscountRate(this NewShopItem item)
    {
        // The usual price must be above zero because it is the divisor below; an empty list on
        // either side also gives no rate.
        if (!item.IsInDiscount() || item.GetPrices(true) is not [> 0 and var usual, ..] || item.GetPrices(false) is not [var now, ..])
        {
            return "";
        }

        // With a usual price of 60 and 45 now, 7.5 tenths round up to 8, told as "20%OFF" in
        // English and "8折" otherwise.
        int tenths = (int)Math.Ceiling(now * 10.0 / usual);
        return IsEnglish ? $"{100 - (10 * tenths)}%OFF" : $"{tenths}折";
    }

    private static (CustomTimeInfo Now, CustomTimeInfo End)? FindDiscount(NewShopItem item)
    {
        // Without a network time no discount counts, and the usual prices hold.
        if (!item.DiscountTime.IsHasContent() || NetworkTimeManager.Instance.GetTimeInfo() is not { } now)
        {
            return null;
        }

        foreach (string span in item.DiscountTime.ToParaList('|'))
        {
            // A span is two times joined by ';', and spans are parted by '|'. A malformed one is
            // logged and passed over, so later spans still count; the first that contains the
            // present time wins.
            if (span.ToParaList(';').ConvertAll(ReadTime) is not [{ } start, { } end])
            {
                Debug.LogError("新商城道具表折扣时间信息填写有误,id为" + item.id);
            }
            else if (now.IsInRange(start, end))
            {
                return (now, end);
            }
        }

        return null;
    }

    /// <summary>
    /// Takes exactly six numbers joined by '-', from year down to seconds; with any other count it
    /// gives null, which makes the whole span malformed.
    /// </summary>
    private static CustomTimeInfo? ReadTime(string text) =>
        text.ToIntList('-') is [var year, var month, var day, var hours, var minutes, var seconds]
            ? new CustomTimeInfo { Year = year, Month = month, Day = day, Hours = hours, Minutes = minutes, Seconds = seconds }
            : null;
}
