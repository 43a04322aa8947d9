namespace Dusmere.Game;

using Dusmere.Analytics;
using Dusmere.Data;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The ends of a battle, and what each gives back to the run.</summary>
public sealed partial class BattleDataCenter
{
    private const float ResultDelay = 3;
    private const float BribeDelay = 0.1f;
    private const int BrokenHeartFloor = 4;
    private const int RewardRunes = 3;

    private static PlayerData Run => PlayerData.Instance;

    /// <summary>A role has died.</summary>
    public void ProcessBattleResult(bool isWin)
    {
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.BattleEnd, isWin, BattleDataPlayer.heroData.hp);
        if (isWin)
        {
            int lostHp = int.Max(0, Run.Hero.hp - BattleDataPlayer.heroData.hp);
            AnalyticsManager.Instance.RaiseCustomEvent(new AnalyticsParamsBattleCostHp(monCfg!.ID, lostHp));
        }

        LogBattle.LogStep("处理战斗结果");
        LogBattle.LogStep("战斗结束Timing");
        Events.Raise(new BattleEventBeforeBattleEnd());
        ProcessBattleResultData(isWin);
        ProcessPlayerData(isWin);
        if (isWin)
        {
            Events.Raise(new StatEventKillMonster(monCfg!.ID));
        }

        RaiseBattleEnd(ResultDelay);
    }

    public void ProcessBattleResultData(bool isWin)
    {
        if (!isWin)
        {
            Result.isWin = 0;
            Result.rewardExpNum = 0;
            Result.rewardGoldNum = 0;
            return;
        }

        var row = monCfg!;
        var hero = Run.Hero;
        CountKill(hero);
        Result.isWin = 1;
        SetPendingRewards(row, hero);
        Result.rewardExpNum += row.expDrop;
        Result.rewardGoldNum += MonsterConfigExtern.GetRewardCoin(row) + JobDataIncrement.GetKillMonsterGoldIncrement(Run.JobData);

        // A fight outside a run has no floor to draw from.
        bool isOnMap = Run.CurrentMap is not null && Run.JobData is not null;
        AddRewardCards(hero, isOnMap);
        if (isOnMap && MonsterConfigExtern.IsMimic(row))
        {
            Result.rewardChest = BuildingsShowMgr.Instance.GetChestMonsterAward();
        }

        Result.isDropMeteor = MonsterConfigExtern.IsDropMeteor(row) ? 1 : 0;
        if (isOnMap)
        {
            Result.rewardRunes.AddRange(RuneManager.Instance.GetStartShowRune(Run.Floor.level, (Job_Type)hero.job, RewardRunes));
        }
    }

    public void ProcessPlayerData(bool isWin)
    {
        var hero = Run.Hero;
        if (!isWin)
        {
            // A challenge is over with the first defeat; any other run is saved as it was before the battle.
            if (DataCenter.Instance.IsChanllengeMode())
            {
                Run.CalculateChallengeMode(isWin: false);
            }

            return;
        }

        RaiseScores(hero);
        HeroExtern.StepFixedCardDrop(hero);
        var fought = BattleDataPlayer.heroData;
        hero.hp = fought.hp;
        hero.maxhp = fought.maxhp;
        hero.mp = fought.mp;
        hero.psionicNum = fought.psionicNum;
        Run.SetCoin(fought.coin);
        TakeSkillsBack(hero);
        hero.battleResult = Result;
        hero.resurgenceNum = fought.resurgenceNum;
        CountBoss(hero);
        Run.SaveData();
    }

    public void ProcessBattleEscape()
    {
        var hero = Run.Hero;
        var fought = BattleDataPlayer.heroData;
        Result.isEscape = 1;
        hero.hp = int.Min(fought.hp, hero.maxhp);
        hero.coin = fought.coin;
        hero.exp = fought.exp;
        hero.psionicNum = fought.psionicNum;
        TakeSkillsBack(hero);
        MapFights.SetFinghtMonsterHp(Fight.Grid, BattleDataMonster.heroData.hp, IsMonsterBoss);
        MapFights.ExcuteInvisibleAndChestMonster(monCfg!, Fight.Grid);
        hero.LastBattleMonPos = null;
        hero.AutoTriggerMonster = 0;
        Run.SaveData();
        RaiseBattleEnd(ResultDelay);
    }

    /// <summary>The monster is bought off: it leaves its experience, but nothing else.</summary>
    public void ProcessBattleBride()
    {
        Result.isWin = 1;
        Result.isHaveGoldToGet = 1;
        Result.isHaveExpToGet = 1;
        Result.isHaveCardToGet = 0;
        Result.isHaveAddKillNum = 1;
        Result.isHaveDeleteToGet = 0;
        Result.isHaveSoulCardToGet = 0;
        Result.isHaveElementToGet = 0;
        Result.isHaveMedicineToGet = 0;
        Result.rewardExpNum += monCfg!.expDrop;
        Result.rewardGoldNum = 0;
        Result.RefreshCardChance = Run.Hero.RefreshCardNum;
        Result.calculateStep = BattleCalculateStep.CalculateBasicData;
        BattleDataPlayer.heroData.coin = int.Max(0, BattleDataPlayer.heroData.coin - Tables.Default.BribeCost);
        ProcessPlayerData(isWin: true);
        RaiseBattleEnd(BribeDelay);
    }

    /// <summary>For a revival: the run forgets this battle, but counts the revival.</summary>
    internal void BackToRunBeforeBattle()
    {
        int revivals = Run.Hero.resurgenceNum + 1;
        if (Run.CurrentMap is not null && AccountDataManager.Instance.BackToBeforeBattle())
        {
            Run.Bind();
        }

        // A victory later writes the battle's count back to the run.
        BattleDataPlayer.heroData.resurgenceNum = Run.Hero.resurgenceNum = revivals;
        Run.SaveData();
    }

    private void RaiseBattleEnd(float delay) => Events.Raise(
        new BattleEventBattleEnd(Result, BattleInfo.PlayerBattleDataBattleIn, BattleDataPlayer.heroData, BattleInfo.monsterID, delay));

    private void CountKill(HeroData hero)
    {
        if (IsMonsterBoss)
        {
            DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnDailyTaskKillBoss, BattleInfo.monsterID);
            HeroExtern.AddTotalKillBossNum(hero, 1);
        }
        else
        {
            HeroExtern.AddTotalKillMonsterNum(hero, 1);
        }

        int kills = IsMonsterBoss ? HeroExtern.GetTotalKillBossNum(hero) : HeroExtern.GetTotalKillMonsterNum(hero);
        AnalyticsManager.Instance.RaiseCustomEvent(new AnalyticsStepDefeat((Job_Type)hero.job, hero.difficulty, IsMonsterBoss, kills));
    }

    private void SetPendingRewards(MonsterConfig row, HeroData hero)
    {
        bool isFlip = DataCenter.Instance.IsFlipMode();
        var floor = Run.currentDung;
        var job = (Job_Type)hero.job;

        // Of two bosses of a floor, the second gives neither cards nor what replaces them.
        bool isSecondBoss = IsMonsterBoss && floor is { killBossNum: 1, boss2: not 0 };
        Result.isHaveGoldToGet = 1;
        Result.isHaveExpToGet = 1;
        Result.isHaveAddKillNum = 1;
        Result.isHaveMedicineToGet = 0;
        Result.isHaveCardToGet = !isFlip && !isSecondBoss ? 1 : 0;
        Result.isHaveDeleteToGet = isFlip ? 1 : Result.isHaveDeleteToGet;
        Result.isHaveSoulCardToGet = job == Job_Type.Necromancer && row.psionicCardId != 0 && !isSecondBoss ? 1 : 0;
        Result.isHaveElementToGet = job == Job_Type.Elementalist && !isSecondBoss ? 1 : 0;
        Result.isHaveKeyCardToGet = HeroExtern.IsBrokenHeartState(hero) && floor?.keyMonsterId == row.ID ? 1 : 0;
        Result.RefreshCardChance = hero.RefreshCardNum;
        Result.calculateStep = BattleCalculateStep.CalculateBasicData;
    }

    private void AddRewardCards(HeroData hero, bool isOnMap)
    {
        if (Fight.Grid?.enermy?.killGetCards is { Count: > 0 } fixedCards)
        {
            Result.rewardCards.AddRange(fixedCards);
            return;
        }

        // One offer more for each time that the offer may be drawn again.
        for (int i = 0; isOnMap && i <= hero.RefreshCardNum; i++)
        {
            Result.rewardCards.AddRange(CardManager.Instance.MonsterdropCard(BattleInfo.monsterID, []));
        }
    }

    private void RaiseScores(HeroData hero)
    {
        if (!DataCenter.Instance.IsNorMalMode())
        {
            return;
        }

        var kill = IsMonsterBoss
            ? Run.currentDung?.level == BrokenHeartFloor ? DataChangeType.OnScoreKillBrokenBoss : DataChangeType.OnScoreKillBoss
            : IsMonsterS ? DataChangeType.OnScoreKillEliteMonster : DataChangeType.OnScoreKillMonster;
        DataChangeBroadcast.Instance.RaiseEvent(kill);
        if (NewScoreManager.Instance.LimitTurnNum >= CurrentRoundNum)
        {
            DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnScoreLimitTurnNumWin);
        }

        if (NewScoreManager.Instance.LimitDecreaseHp >= hero.hp - BattleDataPlayer.heroData.hp)
        {
            DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnScoreLimitHpDecreaseWin);
        }
    }

    private void TakeSkillsBack(HeroData hero)
    {
        HeroExtern.UseAllBuffCount(hero);
        SkillData[] kept = [.. BattleDataPlayer.heroData.skills];
        hero.skills.Clear();
        hero.skills.AddRange(kept);
    }

    // A floor is cleared with its last boss; the last floor's boss leaves meteors.
    private void CountBoss(HeroData hero)
    {
        if (!IsMonsterBoss || Run.currentDung is not { } floor)
        {
            return;
        }

        floor.killBossNum++;
        if (floor.killBossNum == 1 && floor.boss2 != 0)
        {
            return;
        }

        if (Run.CurrentMap is { } map)
        {
            map.isBossDead = 1;
        }

        AnalyticsManager.Instance.RaiseCustomEvent(new AnalyticsParamsCompleteFloor());

        if (ChapterDataExtern.IsLastLevel(Run.currentChapter))
        {
            HeroExtern.AddMeteor(hero, Result.isDropMeteor == 1 ? monCfg!.MeteorProNum : 0);
        }
    }
}
