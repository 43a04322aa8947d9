namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The card shop or the artifact shop. It goes when its last offer is sold.</summary>
public sealed class ShopPrompt(GridData cell) : HousePrompt(cell)
{
    private readonly List<ShopData> stock = (cell.gridType == GridType.CardShop ? cell.shop?.cards : cell.artifactShopData?.data) ?? [];

    public bool isCardShop { get; } = cell.gridType == GridType.CardShop;

    /// <summary>What can be priced, in the order of the shelf.</summary>
    public IEnumerable<ShopData> Offers => stock.Where(offer => BuildingsShowMgr.Instance.GetPrice(offer) is not null);

    protected override IEnumerable<Answer> Deals =>
        Offers.Where(offer => Refusal(offer) is null).Select(offer => new Answer(nameof(Buy), stock.IndexOf(offer), () => Buy(offer)));

    public static int PriceOf(ShopData offer) => BuildingsShowMgr.Instance.GetPrice(offer) ?? 0;

    /// <summary>The key of the reason why it cannot be bought now; none when it can.</summary>
    public static string? Refusal(ShopData offer) =>
        Hero.coin < PriceOf(offer) ? NoGold
        : offer.func == (int)cardFunction.Rune ? RuneShopPrompt.RuneRefusal(offer.ShopID)
        : offer.func == (int)cardFunction.Meteor && Hero.MeteorNum + Run.Job.HoldMeteorNum >= Settings.MeteorMaxNum ? "house_meteors_full"
        : null;

    /// <summary>The offer of an answer to buy.</summary>
    public ShopData OfferAt(int id) => stock[id];

    public void Buy(ShopData offer)
    {
        if (!Offers.Contains(offer) || !Accepts(Refusal(offer)))
        {
            return;
        }

        // Of meteors the offer holds the stock, not an id.
        bool sellsOut = offer.func != (int)cardFunction.Meteor || offer.ShopID == 1;
        Deal(isLast: sellsOut && stock.Count == 1, done =>
        {
            Run.AddCoin(-PriceOf(offer));
            if (sellsOut && stock.Remove(offer) && stock.Count == 0)
            {
                MapDataExtern.SetEmpty(Cell);
            }

            HandOver(offer, done);
        });
    }

    private static void HandOver(ShopData offer, Action done)
    {
        switch ((cardFunction)offer.func)
        {
            case cardFunction.Card:
                Report(new AnalyticsParamsShopBuyCard(offer.ShopID));
                CardManager.Instance.AddPickedCard(offer.ShopID, done);
                break;
            case cardFunction.Rune:
                Report(new AnalyticsParamsShopBuyItem(offer.ShopID));
                JobDataRune.EnSockPicked(Run.Job, offer.ShopID, done);
                break;
            default:
                Report(new AnalyticsParamsShopBuyCard(--offer.ShopID));
                HeroExtern.AddMeteor(Hero, Settings.defaultArtifactMeteorNum);
                DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnFrenshWorldUi);
                RunStage.Tip("UITipGetMeteor", Settings.defaultArtifactMeteorNum.ToJobMeteorStr(Run.Job));
                done();
                break;
        }
    }
}
