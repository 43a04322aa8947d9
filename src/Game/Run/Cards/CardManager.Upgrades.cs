/*
 * Swaps deck cards for their next or highest level, singly, at random or all together. The
 * upgrades end in Upgrade, which changes the deck and then raises the event. UpgradeCardBase and
 * UpgradeCard ask Upgradable first, while UpgradeCardToMaxLevel follows the nextLvCard chain
 * itself. Coins are taken only by UpgradeCard with isUseCoin set.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.ProtoConfig;

public sealed partial class CardManager
{
    public List<int> GetAllCanUpgradeCards() => Run.CanUpGradeCards();

    public int GetCardCountCanUpgrade() => Run.GetCanUpgradeCardNum();

    /// <summary>Nothing happens to a card that is not in the deck, or has no next level.</summary>
    public void UpgradeCardBase(int cardID)
    {
        if (Upgradable(cardID) is { } row)
        {
            Upgrade(cardID, row.nextLvCard);
        }
    }

    public void UpgradeCard(int cardID, bool isUseCoin)
    {
        if (Upgradable(cardID) is not { } row)
        {
            return;
        }

        int cost = row.GetCardUpgradeCost();
        if (!isUseCoin)
        {
            Upgrade(cardID, row.nextLvCard);
        }
        else if (Run.TryPay(cost))
        {
            Upgrade(cardID, row.nextLvCard);
            // Told as a change, not a total: a cost of 50 is sent as -50. A failed payment changes
            // and announces nothing.
            Announce(DataChangeType.OnCoinChangeed, -cost);
        }
    }

    /// <summary>
    /// Cards are checked and paid for one by one. One that can't be paid for stays as it is, and
    /// the rest are still tried.
    /// </summary>
    public void UpgradeCard(List<int> cardList, bool isUseCoin) => cardList.ForEach(card => UpgradeCard(card, isUseCoin));

    public void UpgradeCardToMaxLevel(int cardid)
    {
        // Guards against rows that point in a circle: with 1 to 2 and 2 back to 1, the walk stops
        // at 2.
        HashSet<int> seen = [cardid];
        int top = cardid;
        // A next level without a row ends the walk too, so the deck gets the last form that the
        // tables know.
        while (Tables.GetNewCard(top) is { nextLvCard: > 0 } row && Tables.GetNewCard(row.nextLvCard) is not null)
        {
            if (!seen.Add(row.nextLvCard))
            {
                Debug.LogErrorFormat("card[{0}] next level is same to  it self! ", top);
                break;
            }

            top = row.nextLvCard;
        }

        Debug.LogFormat("Cardmanager: upgrade card to max form {0} to {1}", cardid, top);
        Upgrade(cardid, top);
    }

    public void UpgradeAllCards() => GetAllCanUpgradeCards().ForEach(UpgradeCardBase);

    public void UpgradeAllCardsLevelFull() => GetAllCanUpgradeCards().ForEach(UpgradeCardToMaxLevel);

    public void RandomUpgradeCardLevel() => UpgradeAny(UpgradeCardBase);

    public void RandomUpgradeCardLevelFull() => UpgradeAny(UpgradeCardToMaxLevel);

    /// <summary>
    /// Null when the card is not in the deck, has no row, or has no next level.
    /// </summary>
    private static NewCard? Upgradable(int card) => Deck.Contains(card) && Tables.GetNewCard(card) is { nextLvCard: > 0 } row ? row : null;

    private static void Upgrade(int fromId, int toId)
    {
        Replace(fromId, toId);
        // Raised after the swap, so listeners find the new card in the deck already.
        Announce(DataChangeType.UpgradeCard, toId);
    }

    private void UpgradeAny(Action<int> upgrade)
    {
        if (GetAllCanUpgradeCards() is { Count: > 0 } cards)
        {
            upgrade(cards.RandomPop());
        }
    }
}
