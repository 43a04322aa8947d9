/*
 * Turns experience into levels, and levels into offers from which the player chooses. AddExp calls
 * DoLevelUp, which raises the hero's values at once and appends one Lvlup per level to
 * Job._lvlups. CheckLvupData then takes the offers from the front: it fills in the choices, saves,
 * asks for a rune and then for an award, removes the offer and calls itself for the next.
 * IsInCheck is set while an offer is being shown, so that a reward which brings experience can't
 * open a second round.
 */
namespace Dusmere.Game;

using System;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

// Experience becomes levels at once; what the player chooses for each waits in the job's list of offers.
public sealed partial class PlayerData
{
    /// <summary>
    /// Levels divisible by this offer runes, the others awards, unless the hero has a prepared
    /// offer: level 6 brings runes, level 7 awards.
    /// </summary>
    private const int LevelsPerRune = 3;
    private const int AwardsOnOffer = 3;
    private const int AttributeCode = 0;

    /// <param name="add">The experience gained.</param>
    /// <param name="isCheckLvlUp">The offers of new levels are shown now; otherwise they wait.</param>
    /// <param name="afterlvUpComplete">Runs when those are done.</param>
    public void AddExp(int add, bool isCheckLvlUp, Action? afterlvUpComplete)
    {
        Hero.exp += add;
        DoLevelUp();
        Announce(DataChangeType.OnExpChanged, Hero.hp);
        // During a running check the new offers just join the list, where that check finds them
        // later. The callback then runs at once, without waiting for them.
        if (isCheckLvlUp && !IsInCheck && Job._lvlups.Count > 0)
        {
            CheckLvupData(afterlvUpComplete);
            Announce(DataChangeType.OnHeroLevelUp);
        }
        else
        {
            afterlvUpComplete?.Invoke();
        }
    }

    /// <summary>The experience that is missing for so many levels more.</summary>
    public int GetExpForLevels(int levels) =>
        Enumerable.Range(Hero.level + 1, int.Max(0, levels)).Sum(static level => Tables.GetLevelUp(level)?.exp ?? 0) - Hero.exp;

    public void DoLevelUp()
    {
        var hero = Hero;
        // Each row's exp is the price of that one level, and the rest carries over: with prices of
        // 10 and 15, 30 experience gives two levels and leaves 5. A missing row ends the climb.
        while (Tables.GetLevelUp(hero.level + 1) is { } row && hero.exp >= row.exp)
        {
            // Must come before the hero is changed, because the gift records his old values and
            // GetHpAfter reckons from them.
            var gift = GetLevupGift(row);
            Job._lvlups.Add(gift);
            hero.exp -= row.exp;
            hero.level = row.lv;
            hero.maxhp += gift.addHp;
            // With 40 of 50 life, addHp 5, RecoverHp 20 and no increment from the job, the sum of
            // 65 is cut to the new maximum of 55.
            hero.hp = GetHpAfter(gift);
            hero.mp += gift.addMp;
            hero.action += gift.addAct;
            hero.cardNum += gift.addDrawCard;
            hero.maxDizziness += gift.addMaxDizziness;
            hero.CurrentCritalRate += gift.addCritalRate;
            hero.StandardCritalRate += gift.addCritalRate;
            hero.psionicNum += gift.psionicNum;
        }
    }

    /// <summary>The life with which a level-up leaves the hero.</summary>
    public int GetHpAfter(Lvlup gift) =>
        int.Min(gift.oriHp + gift.RecoverHp + gift.addHp + JobDataIncrement.GetUpLvRecoverHpIncrement(Job), gift.oriMaxHp + gift.addHp);

    /// <summary>Shows the waiting offers one by one. While one is being shown a second call does nothing.</summary>
    public void CheckLvupData(Action? afterlvUpComplete)
    {
        if (JobData?._lvlups is not [var offer, ..])
        {
            IsInCheck = false;
            afterlvUpComplete?.Invoke();
            return;
        }

        // The callback of this second call is dropped, not queued.
        if (IsInCheck)
        {
            return;
        }

        IsInCheck = true;
        // Filled and saved before anything is shown, so a reloaded offer has the same choices.
        FillChoices(offer);
        SaveData();
        Flow.Sequence([next => PopSelectEquipWindow(offer, next), next => OfferAwards(offer, next)], () =>
        {
            // Settle may have removed the offer already, and then this does nothing. An offer that
            // had no choices is still there, and would come up again without end.
            Job._lvlups.Remove(offer);
            SaveData();
            // Must be cleared before the call below, which would otherwise stop at the guard and
            // never reach the next offer or the callback.
            IsInCheck = false;
            Announce(DataChangeType.OnHeroLevelUp, offer);
            CheckLvupData(afterlvUpComplete);
        });
    }

    private static void PopSelectEquipWindow(Lvlup offer, Action next) =>
        Flow.AskIf(offer.runes.Count > 0, () => new LevelRunePrompt(offer), next);

    private static void OfferAwards(Lvlup offer, Action next) => Flow.AskIf(
        offer.award.Count > 0, () => offer.award.Count == 1 ? new SingleAwardPrompt(offer) : new LevelAwardPrompt(offer), next);

    private Lvlup GetLevupGift(LvUp row)
    {
        var hero = Hero;
        var gift = new Lvlup
        {
            lvlUpId = row.lv,
            oriHp = hero.hp,
            oriMp = hero.mp,
            oriAct = hero.action,
            oriDrawCard = hero.cardNum,
            oriMaxDizziness = hero.maxDizziness,
            oriMaxHp = hero.maxhp,
            addHp = row.hp,
            RecoverHp = row.HpRecover,
            addMp = row.mp,
            addAct = row.action,
            addDrawCard = row.drawCard,
            addMaxDizziness = row.MaxDizziness,
            addCritalRate = row.AddCritalRate,
            psionicNum = int.Max(0, row.psionic + hero.psionicNumLvIncrement),
            canRefreshNum = JobDataIncrement.GetRefreshEquipNum(Job),
        };
        if (Tables.GetDropClassConfig(hero.job) is { } classes)
        {
            // Both codes are drawn from what is left of the list, and before any entry is drawn,
            // so the seeded draws keep a fixed order.
            var codes = classes.upgradeFunc.ToIntList('|');
            int[] drawn =
            [
                classes.upgradeFuncFixed,
                codes.RandMgrPop(popout: true, isUseSeed: true),
                codes.RandMgrPop(popout: true, isUseSeed: true),
            ];
            // One entry is drawn for each code equal to AttributeCode: codes 0, 3 and 0 give two.
            // DropStaff's -1 for no entry is left out.
            gift.attributes.AddRange(drawn
                .Where(static code => code == AttributeCode)
                .Select(_ => DropStaff(row.lv))
                .Where(static id => id != -1));
        }

        return gift;
    }

    // The choices are drawn when the offer is first shown, from the level's own seed: closing the game brings no others.
    private void FillChoices(Lvlup offer)
    {
        // Choices drawn earlier stay as they are.
        if (offer.runes.Count > 0 || offer.award.Count > 0)
        {
            return;
        }

        // A reroll lowers canRefreshNum and seeds with the new value, so its draw differs in seed
        // from this one.
        RandManager.Instance.RefreshSeedWithLevel(offer.lvlUpId, offer.canRefreshNum);
        // A prepared offer goes before the rule by level and is used up, so the next one serves
        // the next offer filled.
        if (Hero.fixLevelUp is [var prepared, ..])
        {
            Hero.fixLevelUp.RemoveAt(0);
            offer.runes.AddRange(prepared.runes);
            offer.award.AddRange(prepared.award);
        }
        else if (offer.lvlUpId % LevelsPerRune == 0)
        {
            offer.runes.AddRange(GetUpgradeRune(offer.lvlUpId, []));
        }
        else
        {
            offer.award.AddRange(GetDropAwardResult(AwardsOnOffer, offer.lvlUpId, (int)StaffPool.LevelUp));
        }
    }
}
