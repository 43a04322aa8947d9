/*
 * Checks the static helpers of MonsterConfigExtern, which work out a monster's class, drops and
 * talk keys from its row together with global state. Each test opens an AccountGame and then fills
 * the shared tables or PlayerData that the helper reads, so those assignments have to come before
 * the call. Several lists are held as text split by ; and |, and the asserts pin how that text is
 * read.
 */
namespace Dusmere.Game.Tests;

using System;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

/// <summary>What a monster's row decides: its class, what it leaves and what it says.</summary>
public sealed class MonsterRowTests
{
    [Fact]
    public void A_monster_is_classed_by_its_kind_and_then_by_its_level()
    {
        using var game = new AccountGame();
        BattleTables.Instance.Default = new DefaultConfigure { MonLvC = "1;2", MonLvB = "3", MonLvA = "2;4", MonLvS = "5" };

        // Types 2 and 1 win over the level, which alone would give C. Level 2 stands in both the C
        // and the A list and comes out as C; level 6 stands in none.
        Assert.Equal(MonLvType.SSS, MonsterConfigExtern.GetMonLvType(new MonsterConfig { type = 2, level = 1 }));
        Assert.Equal(MonLvType.SS, MonsterConfigExtern.GetMonLvType(new MonsterConfig { type = 1, level = 1 }));
        var byLevel = Array.ConvertAll([2, 3, 4, 5, 6], level => MonsterConfigExtern.GetMonLvType(new MonsterConfig { level = level }));
        Assert.Equal([MonLvType.C, MonLvType.B, MonLvType.A, MonLvType.S, MonLvType.None], byLevel);
    }

    /// <summary>
    /// A chance of 100 leaves the two limits to decide, and either is enough to stop a drop: 3
    /// collected reaches BaseMeterDropNum, and 100 held is refused where 99 still passes.
    /// </summary>
    [Theory]
    [InlineData(100, 0, 0, true)]
    [InlineData(100, 3, 0, false)]
    [InlineData(100, 0, 99, true)]
    [InlineData(100, 0, 100, false)]
    [InlineData(0, 0, 0, false)]
    public void Meteors_fall_while_the_run_and_the_job_may_hold_more(int chance, int collected, int held, bool isDropped)
    {
        using var game = new AccountGame();
        AccountGame.Tables.defaultConfig.BaseMeterDropNum = 3;
        PlayerData.Instance.heroData = new HeroData { MeteorNum = collected };
        PlayerData.Instance.JobData = new JobData { HoldMeteorNum = held };

        Assert.Equal(isDropped, MonsterConfigExtern.IsDropMeteor(new MonsterConfig { MeteorPro = chance }));
    }

    [Fact]
    public void Named_elements_join_those_that_chance_gives()
    {
        using var game = new AccountGame();
        PlayerData.Instance.heroData = new HeroData { ElementsWeighIncrement = new Elements { Ice = 1 } };

        // The fixed part gives Fire 2 and Ice 1. Ice alone has any weight, so the 3 random ones
        // all go there, 1 + 3 = 4, without luck.
        var drop = MonsterConfigExtern.GetKillDropElements(new MonsterConfig { ElementsFixedDrop = "2|1", RandomElementsNum = 3 });

        Assert.Equal((2, 4, 0, 0), (drop.Fire, drop.Ice, drop.Electrical, drop.Dark));
    }

    [Fact]
    public void A_boss_speaks_by_the_floor_first_and_by_the_rank_later()
    {
        using var game = new AccountGame();
        game.Expect("首通对话参数填写有误");
        game.Start();
        PlayerData.Instance.heroData = new HeroData { scoreData = new NewScoreData() };
        var boss = new MonsterConfig { ID = 9, description_1 = "a;b|c", description_2 = "SS-d;e|C-f|S-g" };

        // On a first win the floor picks the group, 3 the one before the bar and 2 the one after
        // it. Later the rank picks it by prefix, and the fresh score ranks as C.
        Assert.Equal(["a", "b"], MonsterConfigExtern.GetScorePanelTalkKey(boss, isFirst: true, dungeonLv: 3));
        Assert.Equal(["c"], MonsterConfigExtern.GetScorePanelTalkKey(boss, isFirst: true, dungeonLv: 2));
        Assert.Equal(["f"], MonsterConfigExtern.GetScorePanelTalkKey(boss, isFirst: false, dungeonLv: 2));

        boss.description_1 = "a|b|c";
        // Cleared so that Assert.Single counts just the complaint about the three groups, where
        // the floor can choose between two.
        game.Lines.Clear();
        Assert.Empty(MonsterConfigExtern.GetScorePanelTalkKey(boss, isFirst: true, dungeonLv: 2));
        Assert.Contains("boss id：9", Assert.Single(game.Lines), StringComparison.Ordinal);
    }
}
