/*
 * Plays runs in a game without a screen and checks the roads in and out of them: going back before
 * a fight or to a floor's start, revival, giving up, closing the game and changing the mode. A
 * test usually gets its game from OnMap, sets up the hero, and calls Headless.Step so that a
 * waiting map or battle is entered. Prompts are then read through Asked and answered by their own
 * methods or by AnswerAll. Restart builds a new context over the same preference store, so Run and
 * Hero have to be read afresh after it.
 */
namespace Dusmere.Game.Tests.Run;

using System.Linq;
using Dusmere.Game.Tests.Events;
using Dusmere.QellData;
using Xunit;
using static RunGame;

public sealed class RoadsTests
{
    [Fact]
    public void Going_back_before_a_lost_fight_uses_one_return_and_leaves_the_monster()
    {
        using var game = OnMap();
        // One return is left, so the first BackBeforeBattle takes the count to 0 and the second is
        // refused with a tip.
        Hero.BackBeforeBattleNum = 1;
        Hero.hp = 17;
        var cell = game.Fight(isWon: false);
        // The life is read from the checkpoint of the fight's beginning, so it is still 17
        // although the fight was lost.
        Assert.Equal(17, RunRoads.LifeBefore(isFight: true));

        game.Asked<DefeatPrompt>().BackBeforeBattle();
        // Closing the game directly after the return shows that both the spent return and the
        // restored life were stored.
        game.Restart();

        Assert.Equal((MapEntry.Continued, 0, 17), (game.Headless.Stage.NextMap, Hero.BackBeforeBattleNum, Hero.hp));
        // The cell is looked up by its coordinates, because the map was loaded again and the old
        // GridData no longer belongs to it.
        Assert.Equal(GridType.Enemy, Run.CurrentMap!.At(cell.x, cell.y)!.gridType);

        game.Headless.Step();
        game.Fight(isWon: false);
        game.Asked<DefeatPrompt>().BackBeforeBattle();

        Assert.Equal("UINoChangeBackBeforeBattle", game.Tips[^1]);
        // The refusal must leave the defeat prompt on top, otherwise the player would have no
        // answer left to give.
        game.Asked<DefeatPrompt>();
    }

    [Fact]
    public void A_checkpoint_that_cannot_be_read_is_set_aside_when_the_defeat_window_asks_for_it()
    {
        using var game = OnMap();
        game.Expect("cannot be read and was set aside");
        game.Fight(isWon: false);
        // Overwrites the checkpoint after the fight has begun, for it is written on the way into
        // the fight and would replace anything put there earlier.
        Engine.Preferences.Current.SetString(JobDataIO.GetJobRoleBeforeBattleKey(ProtoConfig.Job_Type.Warrior), "?");

        // An unreadable checkpoint yields null instead of an exception, and a notice for the
        // player is queued in SaveNotices.
        Assert.Null(RunRoads.LifeBefore(isFight: true));
        Assert.Equal([SaveNotice.Checkpoint], SaveNotices.Instance.Take());
    }

    [Theory]
    [InlineData(GameMode.NormalMode, true)]
    [InlineData(GameMode.ChallengeMode, false)]
    public void Revivals_run_out_and_only_a_tale_gives_them_back_with_an_unfinished_fight(GameMode mode, bool isGivenBack)
    {
        using var game = OnMap(mode: mode);
        game.GoToLastFloor();
        LoseToBoss(game);
        // With a MaxResurgence of 2, for example, the prompt has to show 2 and then 1. The request
        // after the loop meets 0 and gets only a tip.
        for (int left = Tables.defaultConfig.MaxResurgence; left > 0; left--)
        {
            Assert.Equal(left, game.Asked<DefeatPrompt>().RevivalsLeft);
            game.Asked<DefeatPrompt>().WatchAdToResurgence();
            // A revival goes on in the same battle, so its stage is run here and no new fight is
            // entered before EndFight loses it again.
            game.Headless.Battle!.Stage.Run();
            game.EndFight(isWon: false);
        }

        game.Asked<DefeatPrompt>().WatchAdToResurgence();
        Assert.Equal("UITipNoChanceResurgence", game.Tips[^1]);

        game.Restart();
        // The modes part here: either the restart asks for an answer to the defeat at once, or
        // nothing is asked and the unfinished fight has to be entered and lost again before the
        // prompt can be read.
        if (game.Top is null)
        {
            game.Headless.Step();
            game.EndFight(isWon: false);
        }

        Assert.Equal(isGivenBack ? Tables.defaultConfig.MaxResurgence : 0, game.Asked<DefeatPrompt>().RevivalsLeft);
    }

    [Fact]
    public void A_revival_gives_the_life_that_it_promises()
    {
        using var game = OnMap();
        MapFights.Fight(Run.Floor.monsters[0], null);
        game.Headless.Step();
        // This is the hero as the battle holds him. The same object is read again after the
        // revival, so it must not be fetched from a new battle.
        var fighter = game.Headless.Battle!.Center.BattleDataPlayer.heroData;
        (fighter.maxhp, fighter.hp) = (83, 0);
        game.EndFight(isWon: false);
        int promised = game.Asked<DefeatPrompt>().LifeOnRevival;

        game.Asked<DefeatPrompt>().WatchAdToResurgence();
        game.Headless.Battle.Stage.Run();

        // Equality alone would also hold if both numbers were 0 or the full 83, so the second
        // element demands a promise that is neither.
        Assert.Equal((promised, false), (fighter.hp, promised is 0 or 83));
    }

    /// <summary>
    /// Life starts at 10 of 100. A full heal gives 100 and half of the maximum gives 10 + 50 = 60,
    /// whereas half of the missing 90 would give 55, so the numbers tell the rules apart.
    /// </summary>
    [Theory]
    [InlineData(0, 100)]
    [InlineData(1, 100)]
    [InlineData(2, 60)]
    [InlineData(3, 60)]
    public void A_new_floor_heals_fully_but_from_the_third_telling_on_only_by_half(int difficulty, int life)
    {
        using var game = OnMap(difficulty: difficulty);
        (Hero.hp, Hero.maxhp) = (10, 100);

        Data.DungeonExtern.NextLevel(Run.Floor);
        game.Headless.Step();

        Assert.Equal(life, Hero.hp);
    }

    [Fact]
    public void A_fight_won_after_a_revival_takes_its_monster_off_the_map()
    {
        using var game = OnMap();
        var cell = game.Fight(isWon: false);
        game.Asked<DefeatPrompt>().WatchAdToResurgence();
        game.Headless.Battle!.Stage.Run();

        game.EndFight(isWon: true);
        game.AnswerAll();

        // Winning doesn't wipe out the revival: it stays counted as 1 while the cell turns to
        // ground.
        Assert.Equal((GridType.Ground, 1), (Run.CurrentMap!.At(cell.x, cell.y)!.gridType, Hero.resurgenceNum));
    }

    [Fact]
    public void Going_back_to_the_floors_start_undoes_the_floor_but_not_the_returns_used()
    {
        using var game = OnMap();
        // Both values are taken before the first victory, since each round must come back to this
        // gold while the returns go on falling. With 2 returns the rounds expect 1 and then 0, and
        // the call after the loop is refused.
        var (gold, returns) = (Hero.coin, Hero.BackThisFloorNum);
        for (int left = returns; left > 0; left--)
        {
            game.Fight(isWon: true);
            game.AnswerAll();
            game.Headless.Step();

            Assert.True(RunRoads.BackToThisFloor());
            game.Headless.Step();

            Assert.Equal((gold, 0, left - 1), (Hero.coin, Run.Floor.DungkillMonsterNum, Hero.BackThisFloorNum));
        }

        Assert.False(RunRoads.BackToThisFloor());
    }

    [Fact]
    public void Going_back_to_the_floors_start_brings_a_pawned_start_rune_back()
    {
        using var game = OnMap();
        int rune = Run.Job.startRune[0];
        HouseTests.Build(GridType.EquipShop);
        game.Asked<EquipShopPrompt>().Sell(Tables.GetRune(rune)!);
        Assert.DoesNotContain(rune, Run.Job.startRune);

        // The start runes belong to the job and not to the hero, so restoring the hero alone would
        // leave the pawned rune missing.
        Assert.True(RunRoads.BackToThisFloor());

        Assert.Contains(rune, Run.Job.startRune);
    }

    [Theory]
    [InlineData("Yes", GameMode.NormalMode)]
    [InlineData("No", GameMode.NormalMode)]
    [InlineData("Yes", GameMode.ChallengeMode)]
    [InlineData("Yes", GameMode.FlipMode)]
    public void Going_back_to_the_first_floors_start_pays_back_a_start_rune_and_nothing_more(string answer, GameMode mode)
    {
        using var game = OnMap();
        (Run.Job.increment!.OpenStartRandomRune, Run.Job.HoldMeteorNum) = (1, 30);
        RunRoads.Begin(ProtoConfig.Job_Type.Warrior, 0, mode);
        game.Headless.Step();
        // Prompts that don't know the verb are answered with their first answer, so that the start
        // goes on past them.
        game.AnswerAll(prompt => prompt.Answers.FirstOrDefault(one => one.Verb == answer, prompt.Answers.First()));
        // Only accepting costs meteors. The case with \"No\" makes sure that nothing is paid back
        // where nothing was paid.
        Assert.Equal(answer == "Yes", StoredMeteors() < 30);

        Assert.True(RunRoads.BackToThisFloor(isFree: true));
        // The second return would pay the price out twice if the refund were not bound to the
        // purchase. The sum must be 30 again, not more.
        Assert.True(RunRoads.BackToThisFloor(isFree: true));

        Assert.Equal((30, 0), (StoredMeteors(), Hero.EquipRunes.Count));

        // Reads the warrior's job from the store by its key, so it sees what was saved, whichever
        // mode the run is played in.
        static int StoredMeteors() =>
            DataCenter.Instance.ReadData<JobData>(PrefKeyCenter.KeyRolePre + ProtoConfig.Job_Type.Warrior)!.HoldMeteorNum;
    }

    [Theory]
    [InlineData(GameMode.NormalMode, "ScoreNotice", 7)]
    [InlineData(GameMode.FlipMode, "", 0)]
    public void Giving_up_ends_the_run_and_a_tale_keeps_its_meteors(GameMode mode, string shown, int banked)
    {
        using var game = OnMap(mode: mode);
        Hero.MeteorNum = 7;
        // The prompt is raised without a fight, as giving up doesn't need a defeat.
        new DefeatPrompt(isGiveUp: true).Ask();

        game.Asked<DefeatPrompt>().Abandon();

        // AnswerAll joins the class names of the prompts it met, so an empty string means that
        // none was shown.
        Assert.Equal(shown, game.AnswerAll());
        Assert.Equal(
            (true, false, banked),
            (game.Headless.Stage.IsHome, RunRoads.CanContinue(Run.Job), AccountDataManager.Instance.CurrentJob!.HoldMeteorNum));
    }

    [Fact]
    public void A_challenge_that_is_closed_over_its_defeat_asks_again()
    {
        using var game = OnMap(mode: GameMode.ChallengeMode);
        game.GoToLastFloor();
        Hero.hp = 17;
        LoseToBoss(game);
        int life = game.Asked<DefeatPrompt>().LifeOnRevival;

        // Two closings show that a restart neither uses up the revival nor changes the life
        // promised at the first defeat.
        for (int closings = 0; closings < 2; closings++)
        {
            game.Restart();
            Assert.Equal((1, life), (game.Asked<DefeatPrompt>().RevivalsLeft, game.Asked<DefeatPrompt>().LifeOnRevival));
        }

        game.Asked<DefeatPrompt>().WatchAdToResurgence();
        game.Restart();
        game.Headless.Step();
        // Once accepted, the revival survives the restart: the same boss is fought with the
        // promised life, and the revival is counted as used.
        Assert.Equal((Run.Floor.boss, life, 1), (game.Headless.Battle!.Center.Fight.MonsterId, Hero.hp, Hero.resurgenceNum));

        // Neither of the ways out of a fight gives the revival back.
        Hero.BackBeforeBattleNum = 1;
        RunRoads.ReadBeforeBattle();
        game.Headless.Step();
        LoseToBoss(game);
        Assert.Equal(0, game.Asked<DefeatPrompt>().RevivalsLeft);

        game.Asked<DefeatPrompt>().Abandon();
        // A challenge is kept in a job of its own, so that one is asked here and not the
        // warrior's.
        Assert.False(RunRoads.CanContinue(AccountDataManager.Instance.ChallengeJob));
    }

    [Fact]
    public void A_challenge_that_is_closed_over_its_victory_is_still_won()
    {
        using var game = OnMap(mode: GameMode.ChallengeMode);
        game.GoToLastFloor();
        game.BeatBoss();
        game.AnswerUntil<ChapterClearPrompt>();

        game.Restart();
        // The restart by itself asks nothing. The victory prompt comes back only with the next
        // step.
        Assert.Null(game.Top);
        game.Headless.Step();

        game.Asked<ChapterClearPrompt>();
    }

    [Fact]
    public void A_run_in_another_mode_leaves_the_heros_tale_where_it_stood()
    {
        using var game = OnMap();
        Hero.coin = 777;
        // The coins were changed only in memory, so the tale has to be put aside before another
        // run takes its place.
        RunRoads.PutAside(isInBattle: false);
        RunRoads.Begin(ProtoConfig.Job_Type.Warrior, 0, GameMode.ChallengeMode);
        game.Headless.Step();
        RunRoads.GiveUp();

        game.Restart();

        Assert.Equal((777, true), (Hero.coin, RunRoads.CanContinue(Run.Job)));
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 1)]
    public void Dark_tales_give_one_curse_a_floor_however_often_it_is_opened(int difficulty, int curses)
    {
        using var game = OnMap(difficulty: difficulty);
        int cards = Hero.cards.Count;
        Hero.hp = 5;

        game.GoToLastFloor();
        game.Restart();
        game.Headless.Step();
        Assert.Equal(cards + curses, Hero.cards.Count);

        (Hero.BackThisFloorNum, int? life, Hero.hp) = (1, RunRoads.LifeBefore(isFight: false), 1);
        // The assignment above evaluates its right side first, so life is read from the floor's
        // checkpoint before the hero is set to 1. Going back must then restore that life and add
        // no second curse.
        Assert.True(RunRoads.BackToThisFloor());
        game.Headless.Step();
        Assert.Equal((cards + curses, life), (Hero.cards.Count, Hero.hp));
    }

    [Fact]
    public void A_mimic_is_not_shaken_off_by_closing_the_game()
    {
        using var game = OnMap();
        MapDataExtern.SummonMimic(Run.CurrentMap, 1);
        Houses.TriggerBuild(MapDataExtern.GetAllMimicChest(Run.CurrentMap)[0]);
        // The battle is chosen but not yet entered, because no step follows the trigger. Closing
        // the game at this moment must not lose it.
        int mimic = game.Headless.Stage.NextBattle!.MonsterId;

        game.Restart();

        Assert.Equal(mimic, game.Headless.Stage.NextBattle?.MonsterId);
    }

    [Fact]
    public void A_house_gives_the_same_again_but_decides_no_chance_at_home()
    {
        using var game = OnMap();
        GlobalRandom.Current.Seed(1);
        float free = GlobalRandom.Current.Value;
        // Seeding again rewinds chance, so the next free value is once more the one kept in free.
        GlobalRandom.Current.Seed(1);

        float[] gifts = [Gift(), Gift()];
        RunRoads.PutAside(isInBattle: false);

        Assert.Equal(gifts[0], gifts[1]);
        // Leaving the run must bring back the free sequence exactly where it stood, without the
        // house's seed and without the two values drawn for the gifts.
        Assert.Equal(free, GlobalRandom.Current.Value);

        static float Gift()
        {
            RandManager.Instance.RefreshSeedWithGift(MapDataExtern.GetPlayerGrid(Run.CurrentMap!));
            return GlobalRandom.Current.Value;
        }
    }

    /// <summary>
    /// Ends with the defeat prompt asked. The map must already be entered and have a boss, and the
    /// fight is bound to the boss's cell, unlike in BeatBoss, which passes none.
    /// </summary>
    private static void LoseToBoss(RunGame game)
    {
        MapFights.Fight(Run.Floor.boss, Run.CurrentMap!.bossGrid);
        game.Headless.Step();
        game.EndFight(isWon: false);
    }
}
