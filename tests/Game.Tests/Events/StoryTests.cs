/*
 * Tests stories from the single button up to whole runs: which outcome a button picks, whether
 * each page can be played to its end, how stories are drawn, and what is stored when the game
 * closes midway. StoriesByFloor and OnFloor bring a game to the floor where a story is told, and
 * Choose plays one answer from a copied save and describes its course as text. Restart stands for
 * closing and reopening the game, so what is asserted after it comes from the store. Page ids are
 * the story id times 100 plus a page number, as in 2001 for story 20.
 */
namespace Dusmere.Game.Tests.Events;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game.Tests.Run;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;
using static Dusmere.Game.Tests.Run.RunGame;

public sealed class StoryTests
{
    private static RandomEventsManager Stories => RandomEventsManager.Instance;

    /// <summary>The hero has 40 gold and the deck chop, chop, stain; a chop is offered.</summary>
    [Theory]
    [InlineData("LOSSGOLD:10;IFGOLD:MOREREQUAL:40;ADDGOLD:1|ADDGOLD:2", 31, "")]
    [InlineData("IFGOLD:MORETHAN:40;ADDGOLD:1|IFGOLD:lessequal:40;ADDGOLD:2|ADDGOLD:3", 42, "")]
    [InlineData("IFGOLD:MOREEQUAL:1;ADDGOLD:1", 40, "")]
    [InlineData("IFCARDCOUNT:2;ADDGOLD:1|IFCARDCOUNT:3;ADDGOLD:2", 42, "")]
    [InlineData("IFCARDTYPE:Curse;ADDGOLD:1|IFCARDTYPE:magic;IFCARDVALUE:EQUAL:40;ADDGOLD:2", 42, "")]
    [InlineData("IFHERO:3;ADDGOLD:1|IFHERO:1;ADDGOLD:2|ADDGOLD:3", 42, "")]
    [InlineData("IFRANDOM:0;ADDGOLD:1|IFRANDOM:1;ADDGOLD:2", 42, "")]
    [InlineData("NEED:gold:40;NEED:CARD:curse:1;NEED:CARD:UP:2;NEED:CARD:ALL:3;"
        + "NEED:HP:1;NEED:MAXHP:1;NEED:BASEACTION:1;NEED:BASEMANA:0;ADDGOLD:1", 41, "")]
    [InlineData("ADDGOLD:1|NEED:GOLD:41", 40, "")]
    [InlineData("NEED:CARD:UP:3;ADDGOLD:1", 40, "")]
    [InlineData("NEED:LOSTHP:1;ADDGOLD:1", 40, "")]
    [InlineData("NEED:GOLD:25;NEED:LOSTHP:1;LOSSGOLD:25;ADDHP:30", 15, "", true)]
    [InlineData("-1", 40, "")]
    [InlineData("ADDGOLD:1;DANCE;ADDGOLD:2", 43, "random effect [DANCE]")]
    [InlineData("NEED:LUCK:1;ADDGOLD:1", 41, "Unknown Need Type:LUCK")]
    [InlineData("IFSUNNY;ADDGOLD:1", 41, "Condition Type: IFSUNNY")]
    [InlineData("GETCARD:101;ADDGOLD:1", 41, "StoryBoard 7: [GETCARD:101]")]
    public void A_button_runs_the_first_outcome_whose_conditions_hold(string cell, int gold, string complaint, bool isWounded = false)
    {
        using var game = OnMap();
        // Unknown words are complained about but do not stop the outcome: DANCE is passed over and
        // gives 40 + 1 + 2 = 43, and an unknown need or condition counts as met.
        game.Expect(complaint.Length > 0 ? [complaint] : []);
        StoryEffectTests.SetDeck(101, 101, 951);
        Hero.coin = 40;
        // Only a lost point of life meets NEED:LOSTHP:1; the same need without the wound leaves
        // the gold at 40.
        Hero.hp -= isWounded ? 1 : 0;

        // Outcomes are parted by | and their commands by a semicolon. Conditions are judged before
        // any command runs: in the first row 40 gold still meets MOREREQUAL:40 although
        // LOSSGOLD:10 stands before it, giving 40 - 10 + 1 = 31. A NEED that fails in one outcome
        // blocks the whole button, as ADDGOLD:1|NEED:GOLD:41 shows by leaving 40.
        new RandomEventStoryBoardChoiceGroup(7, "", "", cell, readsPreChecks: true)
            .RunContinueGroup(new RandomEventMessageWorshipCard(1, 101));

        Assert.Equal(gold, Hero.coin);
    }

    [Theory]
    [InlineData(0, "")]
    [InlineData(1, "story_too_many_levels")]
    [InlineData(2, "UIReachMaxLevel")]
    public void Levels_that_the_hero_cannot_reach_are_not_for_sale_and_the_button_says_why(int levelsPromisedTooMany, string reason)
    {
        using var game = OnMap();
        // The highest level is counted up from 1 to the last one with a table entry before the
        // first gap, so the test follows the table.
        int top = Enumerable.Range(1, 99).TakeWhile(static level => Tables.GetLevelUp(level) is not null).Last();
        // The button promises two levels. From top - 2 they just fit, from top - 1 one is too
        // many, and at top none can be gained, which has a reason of its own.
        Hero.level = top - 2 + levelsPromisedTooMany;

        // The button is only built and never run, so the refusal has to come before LOSSMAXHP
        // takes its price.
        var button = new RandomEventStoryBoardChoiceGroup(7, "", "", "LOSSMAXHP:12;PLAYERLEVELUP:2", readsPreChecks: true);

        Assert.Equal((reason.Length == 0, reason), (button.allPreCheckPass(), button.Remark));
    }

    [Fact]
    public void Every_outcome_of_every_story_is_played_to_its_end_on_a_floor_where_it_is_told()
    {
        var unvisited = new HashSet<int>();
        foreach (var floor in StoriesByFloor(unvisited))
        {
            foreach (var story in floor)
            {
                using var game = OnFloor(floor.Key);
                // Dividing by 100 gives the story of a page. ToList is needed because the loop
                // removes ids from the set that it filters.
                foreach (int id in unvisited.Where(id => id / 100 == story.ID).ToList())
                {
                    unvisited.Remove(id);
                    // Runs each outcome directly and not through the button, which would pick just
                    // one of them.
                    foreach (var outcome in RandomEventStoryBoardManager.Instance.GetPage(id)!.GetChoiceGroups()
                        .SelectMany(button => button.Choices))
                    {
                        (Hero.hp, Hero.maxhp, Hero.coin) = (80, 100, 200);
                        // Life and gold are set anew for each outcome and a card is added, so the
                        // costs of earlier outcomes do not pile up and one that takes a card finds
                        // one.
                        Hero.cards.Add(951);
                        outcome.Run();
                        game.AnswerAll();
                        Assert.True(Hero is { hp: > 0, coin: >= 0 }, $"page {id}");
                    }
                }
            }
        }

        // Whatever remains is a page whose story is on no floor's list.
        Assert.Empty(unvisited);
    }

    [Fact]
    public void No_family_is_told_twice_and_no_pool_runs_dry()
    {
        using var game = OnMap();
        var (cells, houses) = (new List<int>(), new List<int>());
        for (int floor = 1; floor <= 4; floor++)
        {
            // House stories must differ within a floor only, so the list of those already drawn
            // starts afresh here, while cells gathers over all four floors.
            houses.Clear();
            for (int i = 0; i < 5; i++)
            {
                houses.Add(Stories.RandomOneID(floor, houses, RandomEventsManager.HousePool));
                Stories.RandomOne(floor, new GridData());
                cells.Add(Stories.GetCurrentRunTime()!.Id);
                game.Asked<RandomEventBaseUIManager>().Drop();
            }

            // Five different ids, each from the house pool, where isRandomEventBuilding is 0; a
            // repeat or a story from the other pool lowers the count.
            Assert.Equal(5, houses.Distinct().Count(id => Tables.GetRandomEvent(id)!.isRandomEventBuilding == 0));
        }

        // Four floors with five stories each make 20, and the saved run must remember as many
        // finished ones.
        Assert.Equal(20, cells.Distinct().Count(id => Tables.GetRandomEvent(id)!.isRandomEventBuilding == 1));
        Assert.Equal(20, JobDataIO.ReadJobData(Job_Type.Warrior)!._finishRandom.Count);
    }

    /// <summary>
    /// Closed at any moment of an outcome, the game goes on with the choice before it or with all of it. So while the outcome
    /// still asks something, nothing of it may be stored; and the same choice must bring the same again.
    /// </summary>
    [Fact]
    public void Every_outcome_is_stored_as_one_and_closing_the_game_draws_nothing_new()
    {
        var faults = new List<string>();
        foreach (var floor in StoriesByFloor([]))
        {
            using var game = OnFloor(floor.Key);
            (Hero.hp, Hero.maxhp, Hero.coin) = (80, 100, 200);
            Hero.cards.Add(951);
            Run.SaveData();
            // Keeps the store as it was just saved. Choose copies it for each play, so every
            // choice starts from the same run.
            var start = Preferences.Current;
            foreach (int page in Tables.GetAllStoryBoard().Keys.Where(page => floor.Any(story => story.ID == page / 100)))
            {
                // The number of choices is known only after a page has been opened, so it starts
                // at 1 and the first play corrects it. Each choice is played with two different
                // seeds: if the courses differ, something was drawn from the global random numbers
                // and reopening the game could change the result.
                for (int choice = 0, choices = 1; choice < choices; choice++)
                {
                    (string first, choices) = Choose(game, start, page, choice, chance: 1);
                    (string second, _) = Choose(game, start, page, choice, chance: 2);
                    // The exclamation mark is how Choose flags an outcome that was stored too
                    // early.
                    if (first != second || first.Contains('!'))
                    {
                        faults.Add($"page {page}, choice {choice}:\n{first}\n{second}");
                    }
                }
            }
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Fact]
    public void A_story_house_stays_until_an_outcome_has_ended_and_goes_on_with_its_page()
    {
        const int Ferry = 3, Tailor = 46;
        using var game = OnMap();
        var house = HouseTests.Build(GridType.RamdomBuild, cell => cell.ramdomBuild = new() { randomId = Tailor });
        game.Asked<RandomEventBaseUIManager>().Choose(2);
        // This answer leaves the story without using up the house, so it can be entered again.
        Assert.Equal((GridType.RamdomBuild, null), (house.gridType, game.Top));

        Houses.TriggerBuild(house);
        game.Asked<RandomEventBaseUIManager>().Choose(1);
        game.Asked<UpgradePickPrompt>().Pick(101);
        // Closes the game after the card is picked but before the outcome has ended, so neither
        // the upgrade to 102 nor the use of the house may have been stored.
        game.Restart();
        Assert.DoesNotContain(102, Hero.cards);
        // The cell is fetched again by its place, because the restart loads the map anew and the
        // old object no longer belongs to it.
        Assert.Equal(GridType.RamdomBuild, (house = Run.CurrentMap!.At(house.x, house.y)!).gridType);

        house.ramdomBuild = new() { randomId = Ferry };
        Houses.TriggerBuild(house);
        game.Asked<RandomEventBaseUIManager>().Choose(1);
        // The key of the page reached by the answer; after the restart the house must open on this
        // page and not on the story's first.
        string coin = game.Asked<RandomEventBaseUIManager>().StoryKey;
        game.Restart();
        Houses.TriggerBuild(Run.CurrentMap!.At(house.x, house.y)!);
        Assert.Equal(coin, game.Asked<RandomEventBaseUIManager>().StoryKey);
    }

    [Theory]
    [InlineData("closed", false)]
    [InlineData("put aside", false)]
    [InlineData("gone back from", false)]
    [InlineData("won after a revival", true)]
    [InlineData("fled from", true)]
    [InlineData("closed over the defeat", false, GameMode.ChallengeMode)]
    [InlineData("closed after a revival", false, GameMode.ChallengeMode)]
    public void A_storys_fight_and_its_prize_belong_together(string end, bool isPrizeKept, GameMode mode = GameMode.NormalMode)
    {
        const int Hedge = 20;
        using var game = OnMap(mode: mode);
        Hero.BackBeforeBattleNum = 1;
        var here = MapDataManager.Instance.Visit!.Here;
        (here.gridType, here.ramdomBuild) = (GridType.RandomEvent, new() { randomId = Hedge, page = 2001 });
        // Stores the run with the story's page open and nothing chosen, which is the state that an
        // unfinished fight must fall back to.
        Run.SaveData();
        MapDataManager.Instance.Visit.SetPlayerGrid(here);
        game.Asked<RandomEventBaseUIManager>().Choose(0);
        game.AnswerAll();
        game.Headless.Step();
        // During the fight the hero already holds the prize, but only in memory; the cases below
        // decide whether it reaches the store.
        Assert.Single(Hero.EquipRunes);

        switch (end)
        {
            case "put aside":
                RunRoads.PutAside(isInBattle: true);
                // The run that was put aside must lack the rune, although the hero in the fight
                // had it.
                Assert.Empty(AccountDataManager.Instance.CurrentJob!._hero!.EquipRunes);
                break;
            case "gone back from":
                RunRoads.ReadBeforeBattle();
                break;
            case "won after a revival":
                game.EndFight(isWon: false);
                game.Asked<DefeatPrompt>().WatchAdToResurgence();
                // Lets the revived hero's battle start up again before it is ended a second time.
                game.Headless.Battle!.Stage.Run();
                game.EndFight(isWon: true);
                break;
            case "closed over the defeat":
                game.EndFight(isWon: false);
                break;
            case "closed after a revival":
                game.EndFight(isWon: false);
                game.Asked<DefeatPrompt>().WatchAdToResurgence();
                game.Headless.Battle!.Stage.Run();
                break;
            case "fled from":
                game.Headless.Battle!.Center.ProcessBattleEscape();
                break;
        }

        // Drops whatever was only in memory, so the asserts below judge the stored run.
        game.Restart();
        (game.Top as DefeatPrompt)?.WatchAdToResurgence();

        // Only the challenge mode fixes the number of revivals, at 1; for the normal mode both
        // sides are the same value.
        Assert.Equal(mode == GameMode.ChallengeMode ? 1 : Hero.resurgenceNum, Hero.resurgenceNum);
        Assert.Equal(isPrizeKept, Hero.EquipRunes.Count == 1);
        // Prize and cell go together: with the rune kept the cell is plain ground, and without it
        // the story is still there and opens again on the next step.
        Assert.Equal(isPrizeKept ? GridType.Ground : GridType.RandomEvent, MapDataExtern.GetPlayerGrid(Run.CurrentMap!)!.gridType);
        game.Headless.Step();
        Assert.Equal(!isPrizeKept, game.Top is RandomEventBaseUIManager);
    }

    /// <summary>On the screen an arrival takes a while, in which the hero may walk on.</summary>
    [Fact]
    public void A_story_that_he_meets_while_he_arrives_is_told_once()
    {
        const int Cups = 6;
        using var game = OnMap();
        var visit = MapDataManager.Instance.Visit!;
        (visit.Here.gridType, visit.Here.ramdomBuild) = (GridType.RandomEvent, new() { randomId = Cups, page = 601 });
        Hero.coin = 30;
        // Both calls can bring up the story of this cell, the second while the first has already
        // done so. Told twice, it would leave more than the single answer of the last page.
        visit.SetPlayerGrid(visit.Here);
        visit.FinishArrival();
        game.Asked<RandomEventBaseUIManager>().Choose(0);

        // The bet is placed, and how it went is the last page.
        Assert.Single(game.Asked<RandomEventBaseUIManager>().Answers);
    }

    /// <summary>
    /// Starts the game before a page, and answers it and all that it asks then; tells what that was, and with what it leaves the run.
    /// </summary>
    private static (string Course, int Choices) Choose(RunGame game, IPreferenceStore start, int page, int choice, int chance)
    {
        // Works on a copy, so that nothing written here reaches the start that later plays share.
        var store = new MemoryPreferenceStore();
        store.ReplaceAll(start);
        game.Restart(store);
        game.Headless.Step();
        game.AnswerAll();
        // Seeded only after the restart and its prompts, so that the page is played from exactly
        // this seed.
        GlobalRandom.Current.Seed(chance);
        var visit = MapDataManager.Instance.Visit!;
        (visit.Here.gridType, visit.Here.ramdomBuild) = (GridType.RandomEvent, new() { randomId = page / 100, page = page });
        Run.SaveData();
        visit.SetPlayerGrid(visit.Here);
        var answers = game.Asked<RandomEventBaseUIManager>().Answers.ToList();
        // The stored run with the page still unanswered, against which each later step is
        // compared.
        string before = Stored();
        var course = new List<string>();
        answers[choice].Give();
        // Follows the prompts of this one answer and stops when none is left or the next story
        // page comes up. The first answer is always given, so the course depends on the page and
        // the draws alone.
        while (game.Top is { } prompt and not RandomEventBaseUIManager)
        {
            // While a prompt is open the store must still equal the text from before. Notice and
            // LevelUpPrompt are exempt, so they may come after the outcome is stored.
            string half = prompt is Notice or LevelUpPrompt || Stored() == before ? "" : " half of it is stored!";
            course.Add($"{prompt.GetType().Name} {string.Join(',', prompt.Answers)}{half}");
            prompt.Answers.First().Give();
        }

        // A fight belongs to its outcome: nothing may be stored until it is decided, so it is won
        // here before the run is compared.
        if (game.Headless.Stage.NextBattle is not null)
        {
            course.Add(Stored() == before ? "a fight" : "a fight that can be shaken off!");
            game.Headless.Step();
            game.Headless.Battle!.Center.ProcessBattleResult(isWin: true);
        }

        // Once the answer is done, memory and store must agree, or closing the game now would lose
        // part of it.
        Assert.Equal(DataCenter.Serialize(Run.Job), Stored());
        // The stored run is part of the course, so two plays count as equal only if they also
        // leave the same run.
        return (string.Join("; ", course.Append(Stored())), answers.Count);

        static string Stored() => Preferences.Current.GetString(JobDataIO.GetSaveKey(Run.Job, GameMode.NormalMode));
    }

    /// <summary>
    /// Fills the given set with all page ids as a side effect; a caller that needs only the groups
    /// passes an empty one. A story told on several floors is filed under the first: "2|3" goes to
    /// 2. A game is opened just for reading the tables and closed before the result is used.
    /// </summary>
    private static List<IGrouping<int, RandomEvent>> StoriesByFloor(HashSet<int> pages)
    {
        using var game = new RunGame();
        pages.UnionWith(Tables.GetAllStoryBoard().Keys);
        return [.. Tables.GetAllRandomEvents().Values.GroupBy(story => story.floor.ToIntList('|')[0])];
    }

    /// <summary>
    /// Goes down floor by floor, since each new one has to be stepped into and its prompts answered
    /// before the next. If the run is already at the floor or below it, nothing is done. The caller
    /// disposes of the game.
    /// </summary>
    private static RunGame OnFloor(int floor)
    {
        var game = OnMap();
        while (Run.Floor.level < floor)
        {
            Data.DungeonExtern.NextLevel(Run.Floor);
            game.Headless.Step();
            game.AnswerAll();
        }

        return game;
    }
}
