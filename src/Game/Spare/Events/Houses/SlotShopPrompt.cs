/*
 * Sells the first three offers of a cell's shop data, and records a sale in the ShopData object
 * itself. Buy checks the offer, then inside a Deal sets its ShopID to zero, takes the gold and
 * hands the thing over by its kind. PriceOf and Refusal are static, so the window can put the same
 * questions to them as Buy does. A null price stands for a slot with nothing to buy.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>A card shop of three slots, each with a card, a rune or an award. What is sold leaves its slot empty.</summary>
public sealed class SlotShopPrompt(GridData cell) : HousePrompt(cell)
{
    private const int needNum = 3;
    private const int Sold = 0;

    public IReadOnlyList<ShopData> Slots { get; } = [.. cell.shop?.cards.Take(needNum) ?? []];

    /// <summary>
    /// The index is the place in Slots, sold ones included, so an answer keeps its number while
    /// other slots empty.
    /// </summary>
    protected override IEnumerable<Answer> Deals =>
        Slots.Index()
            .Where(slot => PriceOf(slot.Item) is not null && Refusal(slot.Item) is null)
            .Select(slot => new Answer(nameof(Buy), slot.Index, () => Buy(slot.Item)));

    /// <summary>None for a slot that is sold, or holds nothing known.</summary>
    public static int? PriceOf(ShopData offer) =>
        offer.ShopID == Sold ? null
        : offer.func is (int)cardFunction.Card or (int)cardFunction.Rune ? BuildingsShowMgr.Instance.GetPrice(offer)
        : ConfigureManager.Instance.GetDropStaffConfig(offer.ShopID)?.cost;

    /// <summary>
    /// A null price makes the comparison false, so an empty slot is not refused for gold here;
    /// callers test PriceOf as well.
    /// </summary>
    public static string? Refusal(ShopData offer) =>
        Hero.coin < PriceOf(offer) ? NoGold : offer.func == (int)cardFunction.Rune ? RuneShopPrompt.RuneRefusal(offer.ShopID) : null;

    /// <summary>A shop that was stocked with nothing goes at once.</summary>
    public void DiscardIfBare()
    {
        if (Slots.Count == 0)
        {
            Debug.Log("商店没有随到卡，检查配置表");
            Deal(isLast: true, done =>
            {
                MapDataExtern.SetEmpty(Cell);
                done();
            });
        }
    }

    public void Buy(ShopData offer)
    {
        // The price is fixed here, because PriceOf returns null once the deal has set ShopID to
        // Sold.
        if (Slots.Contains(offer) && PriceOf(offer) is { } price && Accepts(Refusal(offer)))
        {
            Deal(isLast: false, done =>
            {
                (int id, offer.ShopID) = (offer.ShopID, Sold);
                Run.AddCoin(-price);
                HandOver((cardFunction)offer.func, id, done);
            });
        }
    }

    private static void HandOver(cardFunction kind, int id, Action done)
    {
        switch (kind)
        {
            case cardFunction.Card:
                CardManager.Instance.AddCard(id, isNeedPop: true, done);
                break;
            case cardFunction.Rune:
                JobDataRune.EnSock(Run.Job, id, true, done);
                break;
            default:
                // The row is known to exist: for this kind, PriceOf gives a price only when the
                // table has one.
                DropStaffExtern.Apply(ConfigureManager.Instance.GetDropStaffConfig(id)!, done);
                break;
        }
    }
}
