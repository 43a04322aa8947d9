/*
 * Checks what follows a fight: rewards, their order, wounds and points carried out of battle, and
 * the payout at the end of a chapter. The tests end fights by force through RunGame, then walk
 * through the prompts that the settlement asks one after the other. The battle works on hero data
 * of its own, which reaches the stored hero when the fight is won or fled from. Where a restart
 * comes in between, the pending reward must be found again as it was.
 */
namespace Dusmere.Game.Tests.Run;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Data;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;
using static RunGame;

public sealed class SettlementTests
{
    [Theory]
    [InlineData(Job_Type.Warrior, GameMode.NormalMode, "BattleClearNotice LevelAwardPrompt CardChoicePrompt")]
    [InlineData(Job_Type.Warrior, GameMode.FlipMode, "BattleClearNotice LevelAwardPrompt CardRemovalPrompt")]
    [InlineData(Job_Type.Elementalist, GameMode.NormalMode, "BattleClearNotice LevelAwardPrompt CardChoicePrompt ElementsGainNotice")]
    public void The_rewards_come_in_their_order_and_the_monster_leaves_the_map(Job_Type job, GameMode mode, string order)
    {
        using var game = OnMap(job, mode: mode);
        // One point below level 2, so that the level award belongs to the expected order.
        Hero.exp = Tables.GetLevelUp(2)!.exp - 1;

        var cell = game.Fight(isWon: true);
        string asked = game.AnswerAll(static prompt => prompt.Answers.Last());

        Assert.Equal(order, asked);
        Assert.Equal(
            (GridType.Ground, 1, MapEntry.AfterBattle),
            (cell.gridType, Run.Floor.DungkillMonsterNum, game.Headless.Stage.NextMap));
        // Nothing may stay pending after the last answer, or the rewards could be taken up again.
        Assert.Null(Settlement.Pending);
    }

    [Fact]
    public void A_monster_pays_once_what_its_row_names()
    {
        using var game = OnMap();
        var cell = Run.CurrentMap.GetAll(GridType.Enemy)[0];
        var range = Tables.GetMonster(cell.enermy!.monsterID)!.goldDrop.ToIntList('|');
        int gold = Hero.coin;

        game.Fight(isWon: true, cell);

        game.Asked<BattleClearNotice>();
        // The row holds a lower and an upper bound, and the upper one is never paid: 10|15 would
        // give 10 to 14.
        Assert.InRange(Hero.coin - gold, range[0], range[1] - 1);
    }

    [Fact]
    public void What_a_hero_has_become_in_a_fight_stays_when_he_wins_it()
    {
        using var game = OnMap(Job_Type.Necromancer);
        int life = Hero.maxhp;
        MapFights.Fight(Run.Floor.monsters[0], null);
        game.Headless.Step();
        var fighter = game.Headless.Battle!.Center.BattleDataPlayer.heroData;

        (fighter.maxhp, fighter.hp, fighter.mp, fighter.psionicNum) = (life + 5, 33, 7, 9);
        game.EndFight(isWon: true);

        // All four values were changed only on the battle's hero, so they can get here only by the
        // victory's settlement.
        Assert.Equal((life + 5, 33, 7, 9), (Hero.maxhp, Hero.hp, Hero.mp, Hero.psionicNum));
    }

    [Fact]
    public void A_monster_keeps_its_wounds_when_the_hero_flees()
    {
        using var game = OnMap();
        var place = Run.CurrentMap.GetAll(GridType.Enemy)[0];
        var monster = Meet();
        int healthy = monster.hp;
        monster.hp -= 3;
        game.Headless.Battle!.Center.ProcessBattleEscape();
        game.Headless.Step();
        game.Headless.Step();

        Assert.Equal(healthy - 3, Meet().hp);

        HeroData Meet()
        {
            // The cell is found by its place at each meeting, so the wounds are read from the map
            // as it is now and not from an object kept since the first fight.
            var cell = Run.CurrentMap!.At(place.x, place.y)!;
            MapFights.Fight(cell.enermy!.monsterID, cell);
            game.Headless.Step();
            return game.Headless.Battle!.Center.BattleDataMonster.heroData;
        }
    }

    [Fact]
    public void A_rune_that_pays_for_every_second_kill_counts_them()
    {
        using var game = OnMap(Job_Type.Elementalist);
        Hero.killDropIncrement.Add(new perKillMonsterDrop { targetNum = 2, elementDrop = new Elements { Dark = 100 } });
        var paid = new List<int>();
        // The four cells are gathered before the first fight, since each victory turns its cell to
        // ground.
        foreach (var cell in Run.CurrentMap.GetAll(GridType.Enemy).Take(4).ToList())
        {
            game.Fight(isWon: true, cell);
            game.AnswerAll();
            game.Headless.Step();
            // Whole payments of 100 are counted, and the division drops smaller gains. Kills 1 to
            // 4 therefore give 0, 1, 1 and 2.
            paid.Add(Hero.ElementsNum!.Dark / 100);
        }

        Assert.Equal([0, 1, 1, 2], paid);
    }

    [Fact]
    public void Who_flees_from_a_mimic_doesnt_find_it_again_nor_the_points_that_he_has_spent()
    {
        using var game = OnMap(Job_Type.Necromancer);
        Hero.psionicNum = 9;
        var cell = Run.CurrentMap.GetAll(GridType.Enemy)[0];
        // Turns an ordinary enemy into a mimic, whose cell is cleared on flight, while other
        // monsters stay with their wounds.
        cell.enermy!.monsterID = Tables.GetAllMonster().Values.First(MonsterConfigExtern.IsMimic).ID;
        MapFights.Fight(cell.enermy.monsterID, cell);
        game.Headless.Step();

        game.Headless.Battle!.Center.BattleDataPlayer.heroData.psionicNum = 4;
        game.Headless.Battle.Center.ProcessBattleEscape();

        // Checked without a further step, so the flight itself must already have carried over the
        // 4 points and cleared the cell.
        Assert.Equal((4, GridType.Ground), (Hero.psionicNum, cell.gridType));
    }

    [Fact]
    public void A_new_offer_is_paid_once_and_is_the_one_shown_after_a_restart()
    {
        using var game = OnMap();
        (Run.Job.increment!.OpenRefreshCard, Hero.RefreshCardNum, Hero.coin) = (1, 2, 100);
        game.Fight(isWon: true);
        game.AnswerUntil<CardChoicePrompt>();
        var choice = game.Asked<CardChoicePrompt>();
        // Copied before the reroll, to compare the offer after the restart with the cards drawn at
        // the victory.
        var drawn = Hero.battleResult!.rewardCards.ToList();
        int gold = Hero.coin - choice.CostCoin;

        Assert.True(choice.Reroll());
        game.Restart();
        game.Headless.Step();

        Assert.Equal(9, drawn.Count);
        // The nine cards are drawn at once and shown in threes. The first offer is 0 to 2 and the
        // reroll shows 3 to 5, so a restart can't be used to draw new ones.
        Assert.Equal(drawn[3..6], game.Asked<CardChoicePrompt>().CardsResult);
        Assert.Equal((gold, 1), (Hero.coin, Hero.RefreshCardNum));

        // One reroll is still left, so this refusal comes from the gold alone.
        Hero.coin = 0;
        Assert.False(game.Asked<CardChoicePrompt>().Reroll());
        Assert.Equal("MoneyNotEnough", game.Tips[^1]);
    }

    [Fact]
    public void A_second_click_on_an_answer_takes_nothing_more()
    {
        using var game = OnMap();
        game.Fight(isWon: true);
        game.AnswerUntil<CardChoicePrompt>();
        var choice = game.Asked<CardChoicePrompt>();
        int cards = Hero.cards.Count;

        choice.Take(choice.CardsResult[0]);
        // The prompt has been answered by now, so neither this nor Skip may have an effect. One
        // card and one notice remain.
        choice.Take(choice.CardsResult[1]);
        choice.Skip();

        Assert.Equal(cards + 1, Hero.cards.Count);
        Assert.Equal("CardGainNotice", game.AnswerAll());
    }

    [Fact]
    public void A_soul_that_was_just_folded_into_a_card_is_shown_in_passing()
    {
        using var game = OnMap(Job_Type.Necromancer);
        Hero.psionicNum = 99;
        game.Fight(isWon: true);
        game.AnswerUntil<SoulCardPrompt>();

        game.Asked<SoulCardPrompt>().Make();

        Assert.True(game.Asked<CardGainNotice>().IsPicked);
    }

    [Fact]
    public void The_bar_of_experience_runs_full_once_for_each_level_gained()
    {
        using var game = OnMap();
        var (second, third) = (Tables.GetLevelUp(2)!.exp, Tables.GetLevelUp(3)!.exp);
        Run.AddExp(second + 2, isCheckLvlUp: false, null);

        var info = Settlement.GetBattleClearUiInfo(new BattleResult { rewardMonId = Run.Floor.boss }, originLv: 1, originExp: 1);

        // Each pair is a position of the bar and its length. It starts at 1, runs full at level
        // 2's amount, begins again at 0 with level 3's and stops at 2, the experience left over.
        Assert.Equal([new(1, second), new(second, second), new(0, third), new(2, third)], info.ExpAni);
    }

    [Fact]
    public void Three_key_cards_open_the_last_page_whose_end_pays_stamps()
    {
        using var game = new RunGame();
        // Difficulty 0 is marked as passed before Begin, so this run is a second tale, in which
        // the last page can be reached.
        AccountDataManager.Instance.GetJob(Job_Type.Warrior)!.PassDiffuculty.Add(0);
        RunRoads.Begin(Job_Type.Warrior, 0);
        game.GoToLastFloor();
        Hero.cards.Add(Hero.keyCardId, 3);

        game.BeatBoss();

        var boss = Tables.GetMonster(Hero.battleResult!.rewardMonId)!;
        Assert.Equal(1, Hero.battleResult.isDropMeteor);
        Assert.StartsWith("KeyCardFusionNotice BattleClearNotice", game.AnswerAll());
        Assert.Equal(boss.MeteorProNum, Hero.MeteorNum);
        // The three key cards are gone from the deck and the advanced one stands in their place.
        Assert.DoesNotContain(Hero.keyCardId, Hero.cards);
        Assert.Contains(Tables.defaultConfig.BrokenHeartModeKeyCardAdvancedId, Hero.cards);

        // The last page is a floor of its own with another boss. Only beating that one pays the
        // stamps and records the difficulty.
        game.GoToLastFloor();
        game.BeatBoss();
        game.Headless.Play();

        Assert.Equal(JobDataExtern.GetBrokenHeartStamps(0), AccountDataExtern.GetSkinStamps(AccountDataManager.Instance.AccountData));
        Assert.Equal([0], Run.Job.PassBrokenState);
    }

    [Fact]
    public void A_second_tale_that_ends_on_the_third_floor_leaves_the_last_page_untold()
    {
        using var game = new RunGame();
        AccountDataManager.Instance.GetJob(Job_Type.Warrior)!.PassDiffuculty.Add(0);
        RunRoads.Begin(Job_Type.Warrior, 0);
        game.GoToLastFloor();
        game.BeatBoss();

        game.Headless.Play();

        // The same second tale without key cards: the run is cleared after this boss and no last
        // page is recorded.
        Assert.True(game.Headless.IsCleared);
        Assert.Empty(Run.Job.PassBrokenState);
    }

    [Fact]
    public void An_easier_tale_told_again_leaves_the_harder_ones_open()
    {
        using var game = OnMap();
        var job = Run.Job;
        // Clearing difficulty 0 would open 1. Written without a comparison, that would lower the 2
        // already reached.
        job.curCouldChoseMaxDifficultyLv = 2;
        game.GoToLastFloor();
        game.BeatBoss();

        game.Headless.Play();

        Assert.Equal((true, 2), (game.Headless.IsCleared, job.curCouldChoseMaxDifficultyLv));
    }

    /// <summary>
    /// The two strings are the notices of the first and second clear, and the numbers are totals
    /// after both. The challenge, for example, ends with 10 stamps, all from the first clear, since
    /// the second shows nothing.
    /// </summary>
    [Theory]
    [InlineData(
        GameMode.NormalMode, 0,
        "MeteorsNotice FirstClearGiftPrompt FirstClearGiftPrompt DifficultyOpenedNotice LastPageOpenedNotice", "MeteorsNotice", 0, 0)]
    [InlineData(
        GameMode.NormalMode, 3,
        "MeteorsNotice DarkMeteorsNotice FirstClearGiftPrompt FirstClearGiftPrompt LastPageOpenedNotice",
        "MeteorsNotice DarkMeteorsNotice", 10, 0)]
    [InlineData(GameMode.ChallengeMode, 0, "SkinStampsNotice", "", 0, 10)]
    [InlineData(GameMode.FlipMode, 0, "DarkMeteorsNotice", "", 3, 0)]
    public void A_clear_pays_what_it_shows_and_its_firsts_only_once(
        GameMode mode, int difficulty, string first, string second, int darkMeteors, int stamps)
    {
        using var game = new RunGame();
        var account = AccountDataManager.Instance.AccountData;
        foreach (string shown in new[] { first, second })
        {
            RunRoads.Begin(Job_Type.Warrior, difficulty, mode);
            game.GoToLastFloor();
            game.BeatBoss();
            game.AnswerUntil<ChapterClearPrompt>();

            game.Asked<ChapterClearPrompt>().Confirm();

            // The whole string is compared, so an extra, missing or misplaced notice fails as
            // well.
            Assert.Equal(shown, game.AnswerAll());
            Assert.True(game.Headless.Stage.IsHome);
        }

        Assert.Equal((darkMeteors, stamps), (AccountDataExtern.GetDarkMeteor(account), AccountDataExtern.GetSkinStamps(account)));
    }
}
