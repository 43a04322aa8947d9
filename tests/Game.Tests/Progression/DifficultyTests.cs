/*
 * Covers how a difficulty is read from its table row and how it shapes the start of a hero.
 * Effects are written as text, split by "|" into effects and by ";" into name and arguments, and
 * DiffCultyManager turns them into one result per level. JobDataExtern.CreateHeroData then
 * combines such a level with the job's row and its runes. Faulty cells are meant to be reported
 * and passed over, so several tests name the messages they provoke.
 */
namespace Dusmere.Game.Tests;

using Dusmere.Data;
using Dusmere.Difficulty;
using Dusmere.ProtoConfig;
using Xunit;

public sealed class DifficultyTests
{
    [Fact]
    public void Each_level_adds_its_effects_to_the_row_before()
    {
        using var game = new AccountGame();
        game.Expect("ChangeCardLimit error", "NoSuchEffect");
        // Level 1 raises the boss to 2, and level 3 builds on it and reaches 3. The hand limit 7
        // survives, as level 3 gives ChangeCardLimit no number and is only reported. In the drop
        // limit for key 1 the later pair wins: 3 at level 1, then 9.
        Put(1, "StrengthenBoss|ChangeCardLimit;7|OpenTwoBoss;5|DropCardLimit;1-2;1-3");
        Put(3, "StrengthenBoss|NoSuchEffect;1|ChangeCardLimit|WithoutLvupCard|BirthLife;0.5|DropCardLimit;1-9");
        DiffCultyManager.Instance.Init();

        var first = DiffCultyManager.Instance.GetGameDifficulty(1)!;
        var third = DiffCultyManager.Instance.GetGameDifficulty(3)!;
        Assert.Equal(
            (2, 7, 1, 1f, true, 3),
            (first.BossDiffCulty, first.HandCardLimit, first.OpenTwoBoss,
                first.InithpPercent, first.IsCanDropLvupCard, first.MonDropCardLimit[1]));
        Assert.Equal(
            (3, 7, 1, 0.5f, false, 9),
            (third.BossDiffCulty, third.HandCardLimit, third.OpenTwoBoss,
                third.InithpPercent, third.IsCanDropLvupCard, third.MonDropCardLimit[1]));
        Assert.Equal(["Error: not found the game difficulty effect [NoSuchEffect]", "Error: ChangeCardLimit error!"], game.Lines);
        // Level 2 has no row and yields null, yet level 3 still inherits from level 1.
        Assert.Null(DiffCultyManager.Instance.GetGameDifficulty(2));

        // In flip mode the same request for level 3 answers with difficulty 0.
        DataCenter.Instance.ChangeGameMode(GameMode.FlipMode);
        Assert.Equal(0, DiffCultyManager.Instance.GetGameDifficulty(3)!.Diff);
    }

    [Theory]
    [InlineData("1-5;3-7;3-8", 3, 8, 7)]
    [InlineData("3-7-1;1-5", 3, 0, 0)]
    [InlineData("", 1, 0, 0)]
    public void A_reward_cell_names_the_item_of_a_job(string cell, int job, int last, int first)
    {
        using var game = new AccountGame();
        game.Expect("首通奖励信息配置有误");
        // When a job is named twice, the two readers differ: for job 3 in "1-5;3-7;3-8"
        // GetRewardId gives the last item, 8, and GetDiffRewardId the first, 7. A part with three
        // numbers, such as "3-7-1", gives 0 in both.
        AccountGame.Tables.defaultConfig.Diff0PassReward = cell;
        Assert.Equal(last, DiffCultyManager.Instance.GetRewardId(cell, job));
        Assert.Equal(first, JobDataExtern.GetDiffRewardId(new QellData.JobData { jobType = job }, 0));
    }

    [Fact]
    public void A_start_is_built_from_table_runes_and_difficulty()
    {
        using var game = new AccountGame();
        game.Expect("int [x]");
        Put(1, "BirthLife;0.5|ChangeCardDraw;3|RemoveOrderRune");
        AccountGame.Tables.runeConfig[11] = new Rune { ID = 11, effect = "maxHp;5|CardDraw;1|addGold;x" };
        AccountGame.Tables.runeConfig[12] = new Rune { ID = 12, effect = "" };
        AccountGame.Tables.playerConfig[1].startRune = "11|12|13";
        AccountGame.Tables.playerConfig[1].diffRemoveRune = "2;12|3;11";
        game.Start();
        var job = AccountGame.Account.GetJob(Job_Type.Warrior)!;

        JobDataExtern.CreateHeroData(job, 1);

        // Rune 11 brings maximum life to 45, and half of that becomes 22. The 4 cards agree with 3
        // from the difficulty and 1 from the rune. "addGold;x" holds no number, so it is reported
        // and the coins stay at 10.
        var hero = job._hero!;
        Assert.Equal((45, 22, 4, 10), (hero.maxhp, hero.hp, hero.cardNum, hero.coin));
        Assert.Equal([11], job.startRune);
    }

    [Fact]
    public void A_flip_mode_start_ends_when_the_cards_run_out()
    {
        using var game = new AccountGame();
        // The start wants ten cards from a pool that names only 77, for which no card is set up
        // here. It must end with an empty deck and a logged message instead of searching for ever.
        AccountGame.Tables.dropClassConfig[1] = new DropClass { FlipModeIntialCardFunc = "77", FlipModeInitialCardWeigh = "1|1|1|1" };
        AccountGame.Tables.defaultConfig.FlipModeInitialCardNum = 10;
        game.Start();
        DataCenter.Instance.ChangeGameMode(GameMode.FlipMode);
        var job = AccountGame.Account.GetJob(Job_Type.Warrior)!;

        JobDataExtern.CreateHeroData(job, 0);

        Assert.Empty(job._hero!.cards);
        Assert.Contains(game.Lines, line => line.Contains("数据补正", System.StringComparison.Ordinal));
    }

    private static void Put(int level, string effect) =>
        AccountGame.Tables._allDifficulties[level] = new GameDifficulty { level = level, effect = effect };
}
