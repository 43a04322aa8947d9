/*
 * Lays out the shop's slots once and afterwards only refreshes them. OnStarted makes a row for
 * each slot that has a price and keeps it under its offer; Show then sets the price or marks the
 * row as taken. A press goes to SlotShopPrompt.Buy, which sets the offer's ShopID to zero, so
 * PriceOf gives null at the next Show.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The fox's shop with three slots, in which runes and awards lie beside the cards.</summary>
[TemplatePath("PopWindow/CardShopPanel")]
public sealed class UICardShopPanel : HouseWindow<SlotShopPrompt>
{
    private readonly Dictionary<ShopData, OfferRow> rows = [];

    public LocalizedText TalkText { get; set; } = null!;

    public ChoseCardItem ItemCard { get; set; } = null!;

    public ChosePropItem ItemProp { get; set; } = null!;

    protected override void OnStarted()
    {
        TalkText.SetTextByKey(KeeperTalk.AnyOf(ConfigureManager.Instance.defaultConfig.CardShopNPC));
        foreach (var offer in Prompt.Slots.Where(static offer => SlotShopPrompt.PriceOf(offer) is not null))
        {
            rows[offer] = Lay(offer);
        }

        // Comes after the rows are laid, because Show draws only what rows holds and would do
        // nothing with it empty.
        base.OnStarted();
        Prompt.DiscardIfBare();
    }

    protected override void Show()
    {
        foreach (var (offer, row) in rows)
        {
            if (SlotShopPrompt.PriceOf(offer) is { } price)
            {
                row.SetPrice(price, SlotShopPrompt.Refusal(offer) is null);
            }
            else
            {
                row.ShowTaken();
            }
        }
    }

    private OfferRow Lay(ShopData offer)
    {
        // The count is read before the new row is added, so the first row is Offer0. A slot
        // without a price uses up no number.
        var (tables, name) = (ConfigureManager.Instance, "Offer" + rows.Count);
        return (cardFunction)offer.func switch
        {
            cardFunction.Card => OfferRow.Lay(ItemCard, name, Buy).InitCard(offer.ShopID),
            cardFunction.Rune => OfferRow.Lay(ItemProp, name, Buy).ShowRun(tables.GetRune(offer.ShopID)!),
            _ => OfferRow.Lay(ItemProp, name, Buy).ShowDropstuff(tables.GetDropStaffConfig(offer.ShopID)!),
        };

        void Buy() => Prompt.Buy(offer);
    }
}
