namespace Dusmere.Game;

using Dusmere.Analytics;
using Dusmere.Data;
using Dusmere.QellData;

/// <summary>
/// What a battle leaves to the run at its end: the hero as he comes out of it, and the rewards that <see cref="Settlement"/>
/// hands out later.
/// </summary>
public sealed partial class Spoils(BattleDataCenter battle)
{
    private const float ResultDelay = 3;
    private const float BribeDelay = 0.1f;

    private static PlayerData Run => PlayerData.Instance;

    private BattleResult Result => battle.Result;

    /// <summary>The hero as he leaves the battle. It has played with a copy of the run's.</summary>
    private HeroData Fought => battle.BattleDataPlayer.heroData;

    /// <summary>A role has died.</summary>
    public void EndFight(bool isWin)
    {
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.BattleEnd, isWin, Fought.hp);
        if (isWin)
        {
            int lostHp = int.Max(0, Run.Hero.hp - Fought.hp);
            AnalyticsManager.Instance.RaiseCustomEvent(new AnalyticsParamsBattleCostHp(battle.monCfg!.ID, lostHp));
        }

        LogBattle.LogStep("处理战斗结果");
        LogBattle.LogStep("战斗结束Timing");
        battle.Events.Raise(new BattleEventBeforeBattleEnd());
        FillResult(isWin);
        GiveHeroBack(isWin);
        if (isWin)
        {
            battle.Events.Raise(new StatEventKillMonster(battle.monCfg!.ID));
        }

        RaiseBattleEnd(ResultDelay);
    }

    public void EndByEscape()
    {
        var hero = Run.Hero;
        Result.isEscape = 1;
        hero.hp = int.Min(Fought.hp, hero.maxhp);

        // The monster stays, and the same fight could pay again and again.
        hero.coin = int.Min(Fought.coin, hero.coin);
        hero.exp = Fought.exp;
        hero.psionicNum = Fought.psionicNum;
        hero.resurgenceNum = Fought.resurgenceNum;
        TakeSkillsBack(hero);
        MapFights.SetFinghtMonsterHp(battle.Fight.Grid, battle.BattleDataMonster.heroData.hp, battle.IsMonsterBoss);
        MapFights.ExcuteInvisibleAndChestMonster(battle.monCfg!, battle.Fight.Grid);
        hero.LastBattleMonPos = null;
        hero.AutoTriggerMonster = 0;
        Run.SaveData();
        battle.Fight.Over?.Invoke();
        RaiseBattleEnd(ResultDelay);
    }

    /// <summary>The monster is bought off: it leaves its experience, but nothing else.</summary>
    public void EndByBribe()
    {
        FillCommon();
        Result.isHaveCardToGet = 0;
        Fought.coin = int.Max(0, Fought.coin - battle.Tables.Default.BribeCost);
        GiveHeroBack(isWin: true);
        RaiseBattleEnd(BribeDelay);
    }

    /// <summary>
    /// For a revival. The battle counts it, and gives the count back with the hero: who leaves a tale's fight undecided has it
    /// again. A challenge keeps it spent.
    /// </summary>
    public void Forget()
    {
        int used = ++Fought.resurgenceNum;
        if (DataCenter.Instance.IsChanllengeMode())
        {
            RunSave.Note(hero => (hero.HasCalculate, hero.resurgenceNum) = (0, used));
        }
    }

    /// <summary>The run's hero becomes the one who has won. A defeat leaves him as he was.</summary>
    public void GiveHeroBack(bool isWin)
    {
        var hero = Run.Hero;
        if (!isWin)
        {
            // Who closes a challenge now is asked again how it goes on; any other run is saved as it was before the battle.
            if (DataCenter.Instance.IsChanllengeMode())
            {
                Run.CalculateChallengeMode(isWin: false);
            }

            return;
        }

        RaiseScores(hero);
        HeroExtern.StepFixedCardDrop(hero);
        hero.hp = Fought.hp;
        hero.maxhp = Fought.maxhp;
        hero.mp = Fought.mp;
        hero.psionicNum = Fought.psionicNum;
        Run.SetCoin(Fought.coin);
        TakeSkillsBack(hero);
        hero.battleResult = Result;
        hero.resurgenceNum = Fought.resurgenceNum;
        CountBoss(hero);
        Run.SaveData();
        battle.Fight.Over?.Invoke();
    }

    private void RaiseBattleEnd(float delay) => battle.Events.Raise(
        new BattleEventBattleEnd(Result, battle.BattleInfo.PlayerBattleDataBattleIn, Fought, battle.BattleInfo.monsterID, delay));

    private void RaiseScores(HeroData hero)
    {
        if (!DataCenter.Instance.IsNorMalMode())
        {
            return;
        }

        var kill = battle.IsMonsterBoss
            ? Run.currentDung?.level == ChapterDataExtern.LastPage ? DataChangeType.OnScoreKillBrokenBoss : DataChangeType.OnScoreKillBoss
            : battle.IsMonsterS ? DataChangeType.OnScoreKillEliteMonster : DataChangeType.OnScoreKillMonster;
        DataChangeBroadcast.Instance.RaiseEvent(kill);
        if (NewScoreManager.Instance.LimitTurnNum >= battle.CurrentRoundNum)
        {
            DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnScoreLimitTurnNumWin);
        }

        if (NewScoreManager.Instance.LimitDecreaseHp >= hero.hp - Fought.hp)
        {
            DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnScoreLimitHpDecreaseWin);
        }
    }

    private void TakeSkillsBack(HeroData hero)
    {
        HeroExtern.UseAllBuffCount(hero);
        SkillData[] kept = [.. Fought.skills];
        hero.skills.Clear();
        hero.skills.AddRange(kept);
    }

    // A floor is cleared with its last boss.
    private void CountBoss(HeroData hero)
    {
        if (!battle.IsMonsterBoss || Run.currentDung is not { } floor)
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

        // Where the tale ends, no settlement follows that would pay the meteors. On the way to the last page it does.
        if (ChapterDataExtern.IsLastLevel(Run.currentChapter) && !HeroExtern.IsNeedOpenDungeon4(hero))
        {
            HeroExtern.AddMeteor(hero, Result.isDropMeteor == 1 ? battle.monCfg!.MeteorProNum : 0);
        }
    }
}
