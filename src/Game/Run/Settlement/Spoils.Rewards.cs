/*
 * Fills the battle's Result with what Settlement will pay later, so that amounts and offers are
 * fixed before the run is saved. EndFight calls FillResult and then GiveHeroBack, which puts the
 * Result on the run's hero after a victory; EndByBribe uses FillCommon without the rest. The
 * isHave flags say what is due, the reward fields say how much or which.
 */
namespace Dusmere.Game;

using Dusmere.Analytics;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

// The rewards of a victory: what will be handed out, and which steps of the settlement are due.
public sealed partial class Spoils
{
    private const int RewardRunes = 3;

    /// <summary>
    /// Call it once a battle: gold, experience, cards and runes are added to what Result holds, so
    /// a second call would pay twice.
    /// </summary>
    public void FillResult(bool isWin)
    {
        if (!isWin)
        {
            Result.isWin = 0;
            Result.rewardExpNum = 0;
            Result.rewardGoldNum = 0;
            return;
        }

        var (row, hero) = (battle.monCfg!, Run.Hero);
        CountKill(hero);
        FillCommon();
        SetPendingRewards(row, hero);
        Result.rewardGoldNum += MonsterConfigExtern.GetRewardCoin(row) + JobDataIncrement.GetKillMonsterGoldIncrement(Run.JobData);

        // A fight outside a run has no floor to draw from.
        bool isOnMap = Run.CurrentMap is not null && Run.JobData is not null;
        AddRewardCards(hero, isOnMap);
        if (isOnMap && MonsterConfigExtern.IsMimic(row))
        {
            // Settlement opens this chest in place of the card choice, although rewardCards may be
            // filled too.
            Result.rewardChest = BuildingsShowMgr.Instance.GetChestMonsterAward();
        }

        Result.isDropMeteor = MonsterConfigExtern.IsDropMeteor(row) ? 1 : 0;
        if (isOnMap)
        {
            // Drawn after a victory over any monster on a map, not just a boss; a short pool
            // yields fewer than three.
            Result.rewardRunes.AddRange(RuneManager.Instance.GetStartShowRune(Run.Floor.level, (Job_Type)hero.job, RewardRunes));
        }
    }

    /// <summary>Due for every monster that is gone, beaten or bought off.</summary>
    private void FillCommon()
    {
        Result.isWin = 1;
        Result.isHaveGoldToGet = 1;
        Result.isHaveExpToGet = 1;
        Result.isHaveAddKillNum = 1;
        Result.rewardExpNum += battle.monCfg!.expDrop;
        // AddRewardCards draws one offer more than this number, so both must read the same field.
        Result.RefreshCardChance = Run.Hero.RefreshCardNum;
        Result.calculateStep = BattleCalculateStep.CalculateBasicData;
    }

    private void CountKill(HeroData hero)
    {
        bool isBoss = battle.IsMonsterBoss;
        if (isBoss)
        {
            DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnDailyTaskKillBoss, battle.BattleInfo.monsterID);
            HeroExtern.AddTotalKillBossNum(hero, 1);
        }
        else
        {
            HeroExtern.AddTotalKillMonsterNum(hero, 1);
        }

        // Read after the total was raised, so this kill is included.
        int kills = isBoss ? HeroExtern.GetTotalKillBossNum(hero) : HeroExtern.GetTotalKillMonsterNum(hero);
        AnalyticsManager.Instance.RaiseCustomEvent(new AnalyticsStepDefeat((Job_Type)hero.job, hero.difficulty, isBoss, kills));
    }

    /// <summary>
    /// Must run before GiveHeroBack, whose CountBoss raises killBossNum: the number is still 0
    /// while the first boss is settled, and 1 for the second.
    /// </summary>
    private void SetPendingRewards(MonsterConfig row, HeroData hero)
    {
        bool isFlip = DataCenter.Instance.IsFlipMode();
        var floor = Run.currentDung;
        var job = (Job_Type)hero.job;

        // Of two bosses of a floor, the second gives neither cards nor what replaces them.
        bool isSecondBoss = battle.IsMonsterBoss && floor is { killBossNum: 1, boss2: not 0 };
        Result.isHaveCardToGet = !isFlip && !isSecondBoss ? 1 : 0;
        Result.isHaveDeleteToGet = isFlip ? 1 : 0;
        Result.isHaveSoulCardToGet = job == Job_Type.Necromancer && row.psionicCardId != 0 && !isSecondBoss ? 1 : 0;
        Result.isHaveElementToGet = job == Job_Type.Elementalist && !isSecondBoss ? 1 : 0;
        Result.isHaveKeyCardToGet = HeroExtern.IsBrokenHeartState(hero) && floor?.keyMonsterId == row.ID ? 1 : 0;
    }

    private void AddRewardCards(HeroData hero, bool isOnMap)
    {
        // Cards fixed on the monster's cell replace the draw altogether, also outside a run.
        if (battle.Fight.Grid?.enermy?.killGetCards is { Count: > 0 } fixedCards)
        {
            Result.rewardCards.AddRange(fixedCards);
            return;
        }

        // One offer more for each time that the offer may be drawn again.
        for (int i = 0; isOnMap && i <= hero.RefreshCardNum; i++)
        {
            // With RefreshCardNum at 2 this runs three times, and the offers lie one after another
            // in a single list.
            Result.rewardCards.AddRange(CardManager.Instance.MonsterdropCard(battle.BattleInfo.monsterID, []));
        }
    }
}
