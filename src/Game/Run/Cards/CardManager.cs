namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;

/// <summary>The deck of the run: what changes it. Nothing here saves. Picks and drops stand beside this file.</summary>
public sealed partial class CardManager : Singleton<CardManager>
{
    private static ConfigureManager Tables => ConfigureManager.Instance;

    private static PlayerData Run => PlayerData.Instance;

    private static List<int> Deck => Run.Hero.cards;

    private static IEnumerable<NewCard> AllCards => Tables.GetAllCard()?.Values ?? Enumerable.Empty<NewCard>();

    public void AddCard(int cardId, bool isNeedPop, Action? afterShowPop) => AddCard([cardId], isNeedPop, afterShowPop);

    /// <summary>A card that the player has chosen himself is shown only in passing.</summary>
    public void AddPickedCard(int cardId, Action? afterShowPop) => AddCard([cardId], isNeedPop: true, afterShowPop, isPicked: true);

    /// <summary>All cards are in the deck at once; they are shown one after another.</summary>
    public void AddCard(IReadOnlyList<int> cards, bool isNeedPop, Action? afterShowPop, bool isPicked = false)
    {
        foreach (int card in cards)
        {
            Debug.Log("#Book# Add Card");
            Deck.Add(card);
            Announce(DataChangeType.OnGetCard, card);
        }

        Flow.ForEach(isNeedPop ? cards : [], (card, next) => new CardGainNotice(card) { IsPicked = isPicked }.Ask(next), afterShowPop);
    }

    /// <param name="CardId">The card of which the first copy goes.</param>
    /// <param name="isNotify">The loss is shown in passing.</param>
    /// <param name="checkAch">It counts for achievements.</param>
    public void DeleteCard(int CardId, bool isNotify, bool checkAch)
    {
        Deck.Remove(CardId);
        if (checkAch)
        {
            Announce(DataChangeType.DeleteCard, CardId);
        }

        if (isNotify)
        {
            AnnounceLoss([CardId]);
        }
    }

    /// <summary>Shows in passing, all at once, which cards are gone.</summary>
    public static void AnnounceLoss(List<int> cards) =>
        Announce(DataChangeType.OnLossCardTip, cards, TextForm.Fill(LocalizationManager.Instance.GetString("LossCardNum"), cards.Count));

    public void DeleteCard(List<int> cards, bool isNotify) => cards.ForEach(card => DeleteCard(card, isNotify, checkAch: true));

    public void SellCardBase(List<int> cardList, float discount)
    {
        foreach (int card in cardList)
        {
            DeleteCard(card, isNotify: false, checkAch: true);
            if (Tables.GetNewCard(card) is { } row)
            {
                Run.AddCoin(row.GetSalePrice(discount));
            }
        }

        if (cardList.Count > 0)
        {
            AnnounceLoss(cardList);
        }
    }

    /// <summary>Replaces up to so many copies, without a word.</summary>
    public void ReplaceCardToOrderId(int fromId, int toId, int changeNum)
    {
        int copies = int.Min(changeNum, Run.heroData?.cards.Count(card => card == fromId) ?? 0);
        for (int i = 0; i < copies; i++)
        {
            Replace(fromId, toId);
        }
    }

    /// <summary>The card that went; 0 from an empty deck.</summary>
    public int RandomRemoveCard() => Deck.RandomPop(popout: true);

    /// <summary>The card that went; -1 when the deck has none of the type.</summary>
    public int RandomRemoveCardByType(CardType type)
    {
        if (CardsOfType(type) is not { Count: > 0 } cards)
        {
            return -1;
        }

        int card = cards.RandomPop();
        Deck.Remove(card);
        return card;
    }

    /// <summary>Pays the elements of the recipe and turns an arcane card into its element form.</summary>
    public bool TryUpgradeElementCard(int fromId, int toId)
    {
        if (!Deck.Contains(fromId))
        {
            RunStage.Tip("UINotEnoughArcaneCard");
            return false;
        }

        if (Tables.GetNewCard(toId) is not { } form || Tables.GetNewCard(fromId) is null)
        {
            return false;
        }

        if (!HeroExtern.TryElements(Run.Hero, form.GetElementsRecipe()))
        {
            RunStage.Tip("UITipElementNotEnough");
            return false;
        }

        Replace(fromId, toId);
        AccountDataManager.Instance.UnLockCard(toId);
        new CardGainNotice(toId).Ask();
        return true;
    }

    public int GetCardCount() => Deck.Count;

    public int GetCardCountByType(CardType type) => CardsOfType(type).Count;

    public List<int> GetAllCardsOfFaction(int factionID) => Ids(card => card.belongFunc != "-1" && card.GetClasses().Contains(factionID));

    public List<int> GetAllCardsOfJobUpgradeFaction()
    {
        List<int> cards =
        [
            .. (Tables.GetDropClassConfig(Run.Hero.job)?.upgradeFunc).ToIntList('|').SelectMany(GetAllCardsOfFaction).Distinct(),
        ];
        if (cards.Count == 0)
        {
            Debug.LogErrorFormat("找不到职业对应的升级卡牌！职业[{0}],请策划仔细核对DropClass表的upgradeFunc字段和card表!", (Job_Type)Run.Hero.job);
        }

        return cards;
    }

    public List<int> GetAllConfigArcaneCard() => Ids(CardExtern.IsArcaneCard);

    private static List<int> Ids(Func<NewCard, bool> fits) => [.. AllCards.Where(fits).Select(static card => card.id)];

    private static List<int> CardsOfType(CardType type) => Deck.FindAll(card => Tables.GetNewCard(card)?.cardType == (int)type);

    // The new card goes to the end of the deck, like any card gained.
    private static void Replace(int fromId, int toId)
    {
        Deck.Remove(fromId);
        Deck.Add(toId);
    }

    private static void Announce(DataChangeType change, params object[] arguments) =>
        DataChangeBroadcast.Instance.RaiseEvent(change, arguments);
}
