/*
 * Changes the hero's coins, life and other values, keeping most of them from falling below zero.
 * Many of the methods announce the change to listeners, some with the new total and some with the
 * difference, so a listener must know which it gets. TryPay goes through AddCoin, and
 * AddHpByPercent through AddHP, so that their clamping and announcements are shared.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

// What the hero has. Each change is clamped and announced; the caller saves.
public sealed partial class PlayerData
{
    public void SetCoin(int value)
    {
        Hero.coin = int.Max(0, value);
        Announce(DataChangeType.OnCoinChangeed, Hero.coin);
    }

    public void AddCoin(int add)
    {
        Hero.coin = int.Max(0, Hero.coin + add);
        // Carries the change, where SetCoin sends the new total under the same type.
        Announce(DataChangeType.OnCoinChangeed, add);
        if (add <= 0)
        {
            Announce(DataChangeType.OnConsumeCoin, -add);
        }
        else
        {
            RunStage.Tip("GetCoinTip", add);
        }
    }

    /// <summary>Pays the price, or says that the purse is too light.</summary>
    public bool TryPay(int price)
    {
        // Checked first, because AddCoin would stop at 0 and let a purse of 5 pay a price of 8.
        if (Hero.coin < price)
        {
            RunStage.Tip("MoneyNotEnough");
            return false;
        }

        AddCoin(-price);
        return true;
    }

    public void AddMana(int add)
    {
        Hero.mp = int.Max(0, Hero.mp + add);
        Announce(DataChangeType.OnBaseManaChanged, Hero.mp);
    }

    public void AddAction(int action)
    {
        Hero.action = int.Max(0, Hero.action + action);
        Announce(DataChangeType.OnBaseActionChanged, Hero.action);
    }

    public void AddPsionoc(int add)
    {
        Hero.psionicNum = int.Max(0, Hero.psionicNum + add);
        Debug.Log("灵能数增加" + add);
        Announce(DataChangeType.OnPsionicChanged, add);
    }

    public void DescreaseRefreshCardCost(int num)
    {
        Hero.refreshCardCost = int.Max(0, Hero.refreshCardCost - num);
        Debug.Log("刷新卡牌价格减少" + num);
    }

    public void AddView(int add)
    {
        Hero.view = int.Max(0, Hero.view + add);
        Debug.Log("视野增加" + add);
    }

    /// <summary>
    /// May go below zero: GetLevupGift adds it to the level's own psionic value and clamps the sum.
    /// </summary>
    public void AddPsionicLvUpIncrement(int add) => Hero.psionicNumLvIncrement += add;

    public void AddDrawcard(int add) => Hero.cardNum = int.Max(0, Hero.cardNum + add);

    /// <summary>A gain does not heal.</summary>
    public void AddMaxHp(int addMaxHp)
    {
        Hero.maxhp = int.Max(1, Hero.maxhp + addMaxHp);
        Announce(DataChangeType.OnPlayerMaxHpChanged, Hero.maxhp);
        // Follows the new maximum, so that life never exceeds it: 30 of 30 with a change of -10
        // becomes 20 of 20, with +10 it becomes 30 of 40.
        Hero.hp = int.Min(Hero.hp, Hero.maxhp);
        Announce(DataChangeType.OnPlayerHpChanged, Hero.hp);
        if (addMaxHp < 0)
        {
            RunStage.Tip("TipJoined", LocalizationManager.Instance.GetString("LossMaxHp"), -addMaxHp);
        }
    }

    /// <param name="addHp">What is healed, or lost when negative.</param>
    /// <param name="needCheck">The heal counts for achievements.</param>
    public void AddHP(int addHp, bool needCheck)
    {
        // Kept so that the announced heal is what was really gained: healing 10 at 45 of 50
        // announces 5.
        int before = Hero.hp;
        Hero.hp = int.Clamp(before + addHp, 0, Hero.maxhp);
        Announce(DataChangeType.OnPlayerHpChanged, Hero.hp);
        if (needCheck && Hero.hp > before)
        {
            Announce(DataChangeType.OnHealSelf, Hero.hp - before);
        }
    }

    /// <summary>
    /// The cast drops the fraction: 0.5 of 35 heals 17, and -0.5 takes 17.
    /// </summary>
    public void AddHpByPercent(float coe) => AddHP((int)(Hero.maxhp * coe), needCheck: false);

    public bool IsHaveCard(int cardID) => Hero.cards.Contains(cardID);

    /// <summary>
    /// FindAll makes a new list, so changing it leaves the deck alone. A card held twice is listed
    /// and counted twice.
    /// </summary>
    public List<int> CanUpGradeCards() => Hero.cards.FindAll(static id => Tables.GetNewCard(id).IsCanUpGrade());

    public int GetCanUpgradeCardNum() => CanUpGradeCards().Count;
}
