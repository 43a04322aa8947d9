/*
 * Plays the run in the real scenes with short scripts of taps, keys and waits, and compares the
 * game's data with what the windows show. Begin starts a seeded warrior's run and waits for the
 * map, EnterFight leads into a battle, and Fight also decides it. Play runs a script and can take
 * a picture, while TapUntil taps its way to a prompt whose distance isn't fixed. The waits are
 * part of the scripts, because a tap reaches only what is on the screen at that moment.
 */
namespace Dusmere.Game.Tests.Run;

using System;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game.Tests.App;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

/// <summary>The run's windows and roads in the real scenes, by taps. DUSMERE_PICTURES names a folder for a picture of each.</summary>
public sealed class RunOnScreenTests : IDisposable
{
    /// <summary>
    /// xUnit builds the class anew for each test case, so each has its own game, which Dispose
    /// closes.
    /// </summary>
    private readonly PlayedGame game = new("EmptyScene");

    private static PlayerData Run => PlayerData.Instance;

    [Fact]
    public void Every_prompt_has_a_window()
    {
        var stage = Assert.IsType<ScreenRunStage>(RunStage.Current);

        // Prompt classes are found by reflection, so a new concrete one without a window in
        // ScreenRunStage fails here without being listed.
        var unshown = typeof(Prompt).Assembly.GetTypes()
            .Where(type => !type.IsAbstract && type.IsAssignableTo(typeof(Prompt)) && stage.WindowOf(type) is null);

        Assert.Empty(unshown);
    }

    [Fact]
    public void A_victory_is_paid_out_by_taps_also_after_the_run_was_put_aside_in_the_middle()
    {
        Begin();
        int cards = Run.Hero.cards.Count;
        // One point short of level 2, so the experience of a single victory is enough to bring up
        // the level award.
        Run.Hero.exp = ConfigureManager.Instance.GetLevelUp(2)!.exp - 1;
        Fight(isWon: true);
        TapUntil<LevelAwardPrompt>("BtnClose");
        Play("wait 1", "level");

        // Leaves while the level award is unanswered, so the rest of the payout has to come from
        // the save.
        LevelManager.Instance.LoadMainMenu(false);
        Play("until UIMainMenu\nwait 3\ntap UIMainMenu/BtnStart\nwait 3\ntap Altar\nuntil UIPickCharactorsNew\nwait 2", "continue");
        Play("tap BtnContinue\nuntil UIPlayerUpdateAward\nwait 3\ntap BtnPass\nwait 0.5\n"
            + "tap BtnOK\nuntil UISelectCardNew\nwait 1", "cards");
        // The offer has to outlast the three presses of Escape, since the card is taken only after
        // them.
        Play("tap Buttons/BtnDeck\nwait 1\nkey Escape\nwait 0.5\nkey Escape\nwait 0.5\n"
            + "key Escape\nwait 0.5\ntap Offer1/BtnTake\nwait 1", "card");
        Play("tap BtnOK\nuntil Hud/Esc\nwait 3", "map");

        // One card, one level and one kill show that the interrupted payout was neither lost nor
        // given twice.
        Assert.Equal((cards + 1, 2, 1, 0), (Run.Hero.cards.Count, Run.Hero.level, Run.Floor.DungkillMonsterNum, PlayedGame.Windows.Count));
        Assert.Equal(
            ($"{Run.Hero.coin}", $"{cards + 1}"),
            (PlayedGame.TextOf("Player/Gold/Count"), PlayedGame.TextOf("BtnDeck/Count/Text")));
    }

    [Theory]
    [InlineData(0, "ButtonGreen")]
    [InlineData(-1, "ButtonOff")]
    public void A_souls_button_is_green_and_grey_for_who_cannot_pay(int spare, string look)
    {
        Begin();
        // A price above 0 keeps the hero's points from going negative in the case that is one
        // point short.
        var soul = ConfigureManager.Instance.newCardConfig.Values.First(static card => card.psionicPrice > 0);
        Run.Hero.psionicNum = soul.psionicPrice + spare;
        new SoulCardPrompt(soul).Ask();
        Play("wait 1", "soul");

        Assert.Equal(look, PlayedGame.Windows.Find<UISoulCard>()!.BtnMake.Face.Sprite!.Name);
    }

    [Fact]
    public void The_pause_leads_back_before_the_fight_back_to_the_floors_start_and_out_of_the_run()
    {
        Begin();
        var (returns, restarts) = (Run.Hero.BackBeforeBattleNum, Run.Hero.BackThisFloorNum);
        EnterFight();

        Play("key Escape\nwait 0.5", "pause");
        Play("tap BtnGoBack\nuntil Hud/Esc\nwait 3");
        Assert.Equal(returns - 1, Run.Hero.BackBeforeBattleNum);

        Play("tap Hud/Esc\nwait 0.5\ntap BtnGoBack\nwait 0.5\ntap BtnOK\nwait 6");
        // The first count is back at its full value although one was used above, because the
        // floor's start restores it. The count of restarts itself isn't restored, or it would
        // never run out.
        Assert.Equal((returns, restarts - 1), (Run.Hero.BackBeforeBattleNum, Run.Hero.BackThisFloorNum));

        Play("tap Hud/Esc\nwait 0.5\ntap BtnGiveUp\nwait 1.5", "give-up");
        Play("tap AbandonBtn\nuntil UIScorePanel\nwait 2", "lost");
        Assert.False(Assert.IsType<ScoreNotice>(ScreenRunStage.Top).IsBossMet);
        Play("tap UIScorePanel/BtnClose\nuntil Altar\nwait 3");
        Assert.False(RunRoads.CanContinue(Run.Job) || AudioManager.Instance.BgmPause);
    }

    [Fact]
    public void The_pause_has_one_slider_for_the_music_and_one_for_all_other_sounds()
    {
        Begin();

        // The sliders are dragged in opposite directions, so a slider that moved both volumes
        // couldn't give 1 and 0.
        Play("tap Hud/Esc\nwait 0.5\ndrag Music/Volume 400 0\ndrag Sound/Volume -400 0\nkey Escape\nwait 0.5");

        Assert.Equal((1, 0), (AccountDataManager.Instance.AccountData.music, AccountDataManager.Instance.AccountData.audio));
    }

    [Fact]
    public void Who_saves_and_leaves_in_a_storys_fight_is_told_where_it_goes_on_and_finds_the_choice_again()
    {
        const int Hedge = 20;
        Begin();
        var here = MapDataManager.Instance.Visit!.Here;
        (here.gridType, here.ramdomBuild) = (GridType.RandomEvent, new() { randomId = Hedge, page = 2001 });
        // Saved before the story's choice, so this page and a hero without a rune are what
        // Continue has to find.
        Run.SaveData();
        MapDataManager.Instance.Visit.SetPlayerGrid(here);
        Play("wait 1\ntap Choice0\nuntil BtnOK\nwait 0.6\ntap BtnOK\n"
            + "until BtnEndTurn\nwait 5\nkey Escape\nwait 0.5\ntap BtnToMenu\nwait 1", "leave-story");
        // The choice has already given its rune. If it were kept over the restart, the same choice
        // could be made again for another.
        Assert.Single(Run.Hero.EquipRunes);

        Play("tap BtnOK\nuntil UIMainMenu\nwait 3\ntap UIMainMenu/BtnStart\nwait 3\ntap Altar\nuntil UIPickCharactorsNew\nwait 2");
        bool couldWalk = false;
        // Looks at each frame and keeps a single true, since a moment in which the map could be
        // walked would be missed by a check at the end.
        GameLoop.Current.BeforeDraw += () => couldWalk |= MapGenerator.Instance is { Visit: not null } map && map.Get<FindPath>()!.IsOpen;
        Play("tap BtnContinue\nuntil Hud/Esc\nwait 3", "story-again");
        Assert.False(couldWalk, "the map was the player's before the story went on");

        here = MapDataManager.Instance.Visit!.Here;
        Assert.Equal((0, GridType.RandomEvent, 2001), (Run.Hero.EquipRunes.Count, here.gridType, here.ramdomBuild!.page));
        Assert.IsAssignableFrom<RandomEventBaseUIManager>(ScreenRunStage.Top);
    }

    [Fact]
    public void The_last_boss_leads_through_film_score_and_gifts_to_the_camp()
    {
        Begin();
        Run.currentChapter!.level = Run.currentChapter.dungeons.Count;
        Run.SetNormalData();
        RunStage.Current.EnterMap(MapEntry.NextFloor);
        Play("wait 10");
        // The boss is given by its number, so no cell of the map is bound to this fight.
        Fight(isWon: true, Run.Floor.boss);

        Play("until UIBadEndGameMovie 30\nwait 1", "film");
        TapUntil<ScoreNotice>("UIBadEndGameMovie");
        Play("wait 4\ntap UIScorePanel/BtnClose\nwait 1", "clear");
        Play("tap BtnConfirm\nwait 1\ntap BtnOK\nwait 1\ntap BtnOpen\nwait 1", "gift");
        Assert.False(PlayedGame.Shows("BtnOK"), "A gift is looked at before it is put away.");
        Play("until BtnOK 5\ntap BtnOK\nwait 1\ntap BtnOK\nwait 1\ntap BtnOK\nuntil Altar\nwait 3", "home");

        // Clearing difficulty 0 records it as passed and opens difficulty 1.
        Assert.Equal([0], Run.Job.PassDiffuculty);
        Assert.Equal((1, false), (Run.Job.curCouldChoseMaxDifficultyLv, RunRoads.CanContinue(Run.Job)));
    }

    [Fact]
    public void A_card_that_is_torn_up_has_left_the_deck_while_it_is_still_seen_to_go()
    {
        Begin();
        var (cards, ends) = (Run.Hero.cards.Count, 0);
        // The callback counts how often the prompt ends, so both an early and a double end are
        // noticed.
        new CardRemovalPrompt(Run.GetRandomCardFromPlayer(3)).Ask(() => ends++);

        Play("until UISelectCardNew\nwait 1\ntap Offer1/BtnTake\nkey Escape\nwait 0.5", "tear");
        // Half a second after the tap the card is out of the deck, but its window still stands and
        // the callback hasn't run. Escape must not cut this short. Two seconds later the window is
        // gone and the end has come once.
        Assert.Equal((cards - 1, 0, 1), (Run.Hero.cards.Count, ends, PlayedGame.Windows.Count));
        Play("wait 2");
        Assert.Equal((cards - 1, 1, 0), (Run.Hero.cards.Count, ends, PlayedGame.Windows.Count));
    }

    public void Dispose() => game.Dispose();

    private void Begin()
    {
        Guide.GuideManager.Instance.PassOverEverything();
        LevelManager.IsJumpStartMovieForever = true;
        AntiAddictionManager.Instance.ResumeCount();
        // Chance is seeded before the run begins, so that its map and cards are drawn alike each
        // time. The guides and the start film are switched off before that too, as the scripts
        // have no taps for them.
        GlobalRandom.Current.Seed(1);
        RunRoads.Begin(Job_Type.Warrior, 0);
        Play("until Hud/Esc\nwait 4");
    }

    /// <summary>
    /// Without a boss the first enemy on the map is fought and its cell goes along. With one, the
    /// cell stays null.
    /// </summary>
    private void EnterFight(int? boss = null)
    {
        var cell = boss is null ? Run.CurrentMap.GetAll(GridType.Enemy)[0] : null;
        MapFights.Fight(boss ?? cell!.enermy!.monsterID, cell);
        Play("until BtnEndTurn\nwait 5");
    }

    /// <summary>
    /// Returns as soon as the result is given. The windows that follow need further play by the
    /// caller.
    /// </summary>
    private void Fight(bool isWon, int? boss = null)
    {
        EnterFight(boss);
        BattleDataCenter.Instance.ProcessBattleResult(isWon);
    }

    private void TapUntil<T>(string button) where T : Prompt
    {
        // Gives up after 80 rounds of 0.6 seconds, about 48 seconds of play, and the assertion
        // then fails. While the button isn't shown it only waits.
        for (int i = 0; i < 80 && ScreenRunStage.Top is not T; i++)
        {
            game.Play(PlayedGame.Shows(button) ? $"tap {button}\nwait 0.6" : "wait 0.6");
        }

        Assert.IsAssignableFrom<T>(ScreenRunStage.Top);
    }

    private void Play(string script, string? picture = null)
    {
        game.Play(script);
        // The script runs in either case. An unset or empty variable only leaves out the picture.
        if (picture is not null && Environment.GetEnvironmentVariable("DUSMERE_PICTURES") is { Length: > 0 } folder)
        {
            game.Host.Shoot($"{folder}/run-{picture}.png");
        }
    }
}
