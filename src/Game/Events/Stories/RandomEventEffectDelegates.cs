/*
 * Passes what story commands ask for or do on to the run's data, the deck, the runes and the story
 * window. It keeps no state: hero, run and deck are looked up at each call, so prechecks see the
 * values of the moment. Many changes to the hero or his cards are made first and then told through
 * HeroTouchedEvent. Random card losses share one loop, which gathers the removed ids for the
 * announcement.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>How stories read and change the run. Nothing here kills the hero.</summary>
public sealed partial class RandomEventEffectDelegates : Singleton<RandomEventEffectDelegates>
{
    private static PlayerData Run => PlayerData.Instance;

    private static HeroData Hero => Run.Hero;

    private static CardManager Deck => CardManager.Instance;

    public int GetGoldCount() => Hero.coin;

    public int GetMaxHP() => Hero.maxhp;

    public int GetBaseMana() => Hero.mp;

    public int GetBaseAction() => Hero.action;

    public int GetCardCount() => Deck.GetCardCount();

    public int GetCardCountByType(CardType type) => Deck.GetCardCountByType(type);

    public int GetCardCountWhichCanLevelup() => Deck.GetCardCountCanUpgrade();

    /// <param name="count">Life to give.</param>
    /// <param name="isCounted">For achievements.</param>
    public void Heal(int count, bool isCounted = true)
    {
        Run.AddHP(count, isCounted);
        HeroTouchedEvent.Tell(HeroTouch.Heal);
    }

    public void AddGold(int count) => Run.AddCoin(count);

    public void LossGold(int count) => Run.AddCoin(-count);

    public void LossHP(int count)
    {
        // The loss is capped at hp - 1, so at least 1 is left: with 10 hp a loss of 15 takes 9. At
        // 1 hp it takes 0, and the harm is told all the same.
        Run.AddHP(-Math.Min(count, Hero.hp - 1), needCheck: false);
        HeroTouchedEvent.Tell(HeroTouch.Harm);
    }

    public void LossMaxHP(int count)
    {
        // Capped like LossHP: a maximum of 5 and a count of 8 take 4 and leave 1.
        Run.AddMaxHp(-Math.Min(count, Hero.maxhp - 1));
        HeroTouchedEvent.Tell(HeroTouch.Harm);
    }

    public void AddBaseMana(int count)
    {
        Run.AddMana(count);
        HeroTouchedEvent.Tell(HeroTouch.Strength);
    }

    public void LossBaseMana(int count) => Run.AddMana(-count);

    public void AddBaseAction(int action)
    {
        Run.AddAction(action);
        HeroTouchedEvent.Tell(HeroTouch.Strength);
    }

    public void LossBaseAction(int count) => Run.AddAction(-count);

    public void AddCardDraw(int count)
    {
        Run.AddDrawcard(count);
        HeroTouchedEvent.Tell(HeroTouch.Strength);
    }

    public void AddExp(int exp) => Run.AddExp(exp, true, null);

    public void AddEquipSlot(int count) => Hero.equipslot += count;

    /// <summary>One card is shown by itself, several together in a tip.</summary>
    public void AddCard(int cardId, int count)
    {
        // Resolved once before the loop, so that all copies are the same card.
        int card = CardManager.ExecuteAdvancedCard(cardId, null);
        var added = new List<int>();
        while (added.Count < count)
        {
            // Only a single card asks for its own pop; for 3 cards the ids go out together in one
            // event below. A count of 0 adds and raises nothing.
            Deck.AddCard(card, isNeedPop: count == 1, null);
            added.Add(card);
        }

        if (count > 1)
        {
            DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnGetCardTips, added);
        }
    }

    public void RandomLossCard(int count)
    {
        Debug.Log("RandomLossCard");
        CardManager.AnnounceLoss(Lose(count, Deck.RandomRemoveCard));
    }

    public void RandomLossCardByType(CardType type, int count)
    {
        // An empty list, when no card of the type could be removed, goes to the error and is not
        // announced.
        if (Lose(count, () => Deck.RandomRemoveCardByType(type)) is { Count: > 0 } lost)
        {
            CardManager.AnnounceLoss(lost);
        }
        else
        {
            Debug.LogError("no card delete!");
        }
    }

    public void RandomUpgradeCardFull(int count)
    {
        // Each pass is a draw of its own; the touch is told once, after the last.
        for (int i = 0; i < count; i++)
        {
            Deck.RandomUpgradeCardLevelFull();
        }

        HeroTouchedEvent.Tell(HeroTouch.Cards);
    }

    public void UpgradeAllCards()
    {
        Deck.UpgradeAllCards();
        HeroTouchedEvent.Tell(HeroTouch.Cards);
    }

    public void UpgradeAllCardsFull()
    {
        Deck.UpgradeAllCardsLevelFull();
        HeroTouchedEvent.Tell(HeroTouch.Cards);
    }

    public void AddRune(int runeId, Action afterTrigger) => JobDataRune.EnSock(Run.Job, runeId, true, afterTrigger);

    /// <summary>
    /// Differs from the large rune only in the first flag, false here and true there.
    /// </summary>
    public int RandomAddSmallRune(Action afterTrigger) => JobDataRune.RandomARune(Run.Job, false, true, afterTrigger);

    public int RandomAddLargeRune(Action afterTrigger) => JobDataRune.RandomARune(Run.Job, true, true, afterTrigger);

    public void CloseStoryBoard() => RandomEventUIManager.Instance.CloseStoryBoard();

    /// <summary>The cards that really went; a removal that finds none gives 0 or less.</summary>
    private static List<int> Lose(int count, Func<int> removeOne)
    {
        var lost = new List<int>();
        // The count is tested first, so no card is removed beyond it. Asked for 3 with only 2 to
        // be had, the third call ends the loop and 2 ids are returned.
        while (lost.Count < count && removeOne() is var card and > 0)
        {
            lost.Add(card);
        }

        return lost;
    }
}
