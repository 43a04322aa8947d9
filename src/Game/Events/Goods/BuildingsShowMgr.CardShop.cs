/*
 * Draws the card shop's stock from the job's table row. The row gives shelves of level and count,
 * and SlotKinds deals one kind to each slot, which decides whether a card may be advanceable and
 * in which form it is sold. Each drawn card leaves the local pool, so none is drawn twice. Outside
 * normal mode AdvanceAllBut then trims the number of cards left in basic form.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

public sealed partial class BuildingsShowMgr
{
    private const int LastFloorWithKeyCard = 3;
    private const int MostAdvanceableCards = 2;

    /// <summary>The card shop's offers, level by level, in the order in which it shows them.</summary>
    public List<ShopData> RandomShopDataNew()
    {
        if (Tables.GetDropClassConfig(Hero.job) is not { } row)
        {
            return [];
        }

        var mode = DataCenter.Instance.NowGameMode;
        // An entry reads level;count, so "1;3|2;2" means three slots of level 1 and two of level
        // 2. Entries without exactly two numbers are skipped.
        var shelves = (mode == GameMode.ChallengeMode ? row.shopCardLimit2 : row.shopCardLimit)
            .ToParaList('|').Select(entry => entry.ToIntList(';')).Where(entry => entry.Count == 2)
            .Select(entry => (Level: entry[0], Count: entry[1])).ToList();
        var classes = row.shopCardFunc.ToIntList('|');
        var pool = AllCards
            .Where(card => card.GetClasses().Exists(classes.Contains) && CardExtern.IsCanDrop(card, isNeedCheckfloor: true))
            .ToList();

        var offers = new List<ShopData>();
        // The key card comes first and uses up no slot of the shelves.
        if (HeroExtern.IsBrokenHeartState(Hero) && Floor <= LastFloorWithKeyCard)
        {
            offers.Add(Offer(cardFunction.Card, Hero.keyCardId));
        }

        var bag = SlotKinds(shelves.Sum(shelf => shelf.Count), mode);
        // Must be counted now, since the loop below empties the bag.
        int basicForms = bag.Count(kind => kind == ShopCardGridType.BasicAdvancedCard);
        int advanceable = 0;
        // Spreads the shelves into one level per slot, such as 1, 1, 1, 2, 2. Enumerable.Repeat
        // throws on a negative count, hence the floor of 0.
        foreach (int level in shelves.SelectMany(shelf => Enumerable.Repeat(shelf.Level, int.Max(shelf.Count, 0))))
        {
            // Taken even if no card is found for the slot, so bag and slots stay in step.
            var kind = bag.RandMgrPop(popout: true, isUseSeed: true);
            // Normal mode takes advanceable cards until two are drawn, then only others; elsewhere
            // the slot's kind decides.
            bool plainOnly = mode == GameMode.NormalMode ? advanceable >= MostAdvanceableCards : kind == ShopCardGridType.BasicNormalCard;
            var candidates = pool.FindAll(card => card.CardLevel == level && !(plainOnly && CardExtern.IsCardCanAdvance(card)));
            if (candidates.RandMgrPop(popout: false, isUseSeed: true) is { } drawn)
            {
                // The candidates are a copy, so the card has to be removed from the pool itself.
                pool.Remove(drawn);
                advanceable += CardExtern.IsCardCanAdvance(drawn) ? 1 : 0;
                offers.Add(Offer(cardFunction.Card, kind == ShopCardGridType.BasicAdvancedCard ? drawn.id : Advanced(drawn.id)));
            }
        }

        if (mode != GameMode.NormalMode)
        {
            AdvanceAllBut(basicForms, offers);
        }

        return offers;
    }

    /// <summary>One kind for each slot; only the two modes keep cards in their basic form.</summary>
    private static List<ShopCardGridType> SlotKinds(int slots, GameMode mode)
    {
        var (plainShare, basicShare) = mode switch
        {
            GameMode.ChallengeMode => (Settings.ChallengeModeBasicCardWeigh, Settings.ChallengeModeNoAfterAdvancedCardWeigh),
            GameMode.FlipMode => (Settings.FlipModeShopBasicCardWeigh, Settings.FlipModeShopNoAfterAdvancedCardWeigh),
            _ => (0, 0),
        };
        // Both casts round down and the rest becomes AdvancedCard, so the kinds add up to the
        // slots. With 6 slots and shares of 0.5 and 0.5: 3 plain, then 1 basic out of the
        // remaining 3, and 2 advanced.
        int plain = (int)(slots * plainShare);
        int basic = (int)((slots - plain) * basicShare);
        return new List<ShopCardGridType>
        {
            { ShopCardGridType.BasicNormalCard, plain },
            { ShopCardGridType.BasicAdvancedCard, basic },
            { ShopCardGridType.AdvancedCard, slots - plain - basic },
        };
    }

    private static void AdvanceAllBut(int basicForms, List<ShopData> offers)
    {
        var advanceable = offers.FindAll(offer => CardExtern.IsCardCanAdvance(Tables.GetNewCard(offer.ShopID)));
        // Works from the front of the list: with 4 advanceable offers and 1 basic form, up to 3
        // are replaced. A count of zero or less replaces none.
        foreach (var offer in advanceable.Where(offer => Advanced(offer.ShopID) != offer.ShopID).Take(advanceable.Count - basicForms))
        {
            offer.ShopID = Advanced(offer.ShopID);
        }
    }
}
