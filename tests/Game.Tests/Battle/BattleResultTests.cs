/*
 * Ends battles by victory, defeat or escape and checks what reaches the hero, the floor and the
 * subscribers of DataChangeBroadcast. Each test sets the monster's type, the floor or the game
 * mode before Start, then plays one card whose effects decide the battle. StandOn places the hero
 * on a floor and returns its map, on which a cleared floor is marked.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using Dusmere.QellData;
using Xunit;

/// <summary>What the run gets of a battle.</summary>
public sealed class BattleResultTests
{
    /// <summary>
    /// A boss2 of 0 means a single boss, so one victory clears the floor. With boss2 set, the first
    /// victory (killBossNum 0) leaves it open and the second clears it but offers no card.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 1, 1)]
    [InlineData(7, 0, 1, 0)]
    [InlineData(7, 1, 0, 1)]
    public void A_floor_is_cleared_with_its_last_boss_and_a_second_one_leaves_no_card(int boss2, int killedBefore, int card, int isCleared)
    {
        using var game = new BattleFixture();
        game.Monster.type = 1;
        var map = StandOn(new Dungeon { boss2 = boss2, killBossNum = killedBefore });

        game.Start().Do("Damage;50@Enemy");

        Assert.Equal((card, 1, isCleared), (game.Center.Result.isHaveCardToGet, game.Center.Result.isHaveGoldToGet, map.isBossDead));
    }

    [Theory]
    [InlineData(1, "Damage;50@Enemy", "OnDailyTaskUseCardType OnDailyTaskCauseDamage BattleEnd OnDailyTaskKillBoss OnScoreKillBrokenBoss "
        + "OnScoreLimitTurnNumWin OnScoreLimitHpDecreaseWin OnCoinChangeed")]
    [InlineData(0, "AddHp;-30|Damage;50@Enemy", "OnDailyTaskUseCardType Herodamaged OnDailyTaskCauseDamage BattleEnd OnScoreKillMonster "
        + "OnScoreLimitTurnNumWin OnCoinChangeed")]
    [InlineData(0, "Suicide", "OnDailyTaskUseCardType Herodamaged BattleEnd")]
    [InlineData(0, "Escape", "OnDailyTaskUseCardType")]
    public void The_end_is_announced_in_order(int monsterType, string effects, string notices)
    {
        using var game = new BattleFixture();
        game.Monster.type = monsterType;
        StandOn(new Dungeon { level = 4 });
        var heard = new List<DataChangeType>();
        foreach (var type in Enum.GetValues<DataChangeType>())
        {
            // One list hears every type, so it keeps the order across types. Subscribing before
            // Start also catches notices from the opening.
            DataChangeBroadcast.Instance.Subscribe(type, (raised, _) => heard.Add(raised));
        }

        game.Start().Do(effects.Split('|'));

        // The whole sequence is compared, so an extra, missing or swapped notice fails. An escape
        // raises no BattleEnd, and the 30 HP lost in the second case cost the hero
        // OnScoreLimitHpDecreaseWin.
        Assert.Equal(notices, string.Join(' ', heard));
    }

    [Theory]
    [InlineData(GameMode.NormalMode, 0)]
    [InlineData(GameMode.ChallengeMode, 1)]
    public void A_defeat_leaves_the_run_as_it_was_but_ends_a_challenge(GameMode mode, int isCalculated)
    {
        using var game = new BattleFixture();
        DataCenter.Instance.ChangeGameMode(mode);

        game.Start().Do("AddGold;5", "Suicide");

        // The 5 coins won in the battle are lost with it, and the hero keeps his 40 HP; only
        // HasCalculate differs between the modes.
        Assert.Equal((40, 0, isCalculated), (game.Hero.hp, game.Hero.coin, game.Hero.HasCalculate));
    }

    [Fact]
    public void Who_falls_with_the_monster_has_lost_and_wins_for_good_by_a_revival()
    {
        using var game = new BattleFixture();
        game.Start().Do("Suicide@Enemy", "Suicide");
        Assert.Equal((true, false), (game.Battle.IsOver, game.Battle.IsWon));

        game.Center.Events.Raise(new BattleEventPlayerReliveOpera(0.25f));
        game.Battle.Stage.Run();

        // The monster stays dead, so once the hero is back the battle is over again, this time
        // won. 0.25 of 40 HP makes the 10 that the run receives.
        Assert.Equal((true, true), (game.Battle.IsOver, game.Battle.IsWon));
        Assert.Equal((10, 1), (game.Hero.hp, game.Hero.resurgenceNum));
    }

    // Without a job no rewards are drawn, for which there are no tables here.
    private static Mapdata StandOn(Dungeon floor)
    {
        // Returned so that a test can read isBossDead after the battle. The job below serves only
        // to point at the floor, so JobData is cleared after PointAt and not before.
        var map = new Mapdata { level = 1 };
        var chapter = new Chapter { id = 1, level = 1, mapData = map, dungeons = { floor, new Dungeon() } };
        PlayerData.Instance.PointAt(new JobData { _currentChapter = 1, _chapters = { chapter } });
        PlayerData.Instance.JobData = null;
        return map;
    }
}
