namespace Dusmere.Game.Tests.Events;

using System.Collections.Generic;
using System.Linq;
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
    [InlineData("NEED:gold:40;NEED:CARD:curse:1;NEED:CARD:UP:2;NEED:CARD:ALL:3;NEED:HP:1;NEED:MAXHP:1;NEED:BASEACTION:1;NEED:BASEMANA:0;ADDGOLD:1", 41, "")]
    [InlineData("ADDGOLD:1|NEED:GOLD:41", 40, "")]
    [InlineData("NEED:CARD:UP:3;ADDGOLD:1", 40, "")]
    [InlineData("-1", 40, "")]
    [InlineData("ADDGOLD:1;DANCE;ADDGOLD:2", 43, "random effect [DANCE]")]
    [InlineData("NEED:LUCK:1;ADDGOLD:1", 41, "Unknown Need Type:LUCK")]
    [InlineData("IFSUNNY;ADDGOLD:1", 41, "Condition Type: IFSUNNY")]
    [InlineData("GETCARD:101;ADDGOLD:1", 41, "StoryBoard 7: [GETCARD:101]")]
    public void A_button_runs_the_first_outcome_whose_conditions_hold(string cell, int gold, string complaint)
    {
        using var game = OnMap();
        game.Expect(complaint.Length > 0 ? [complaint] : []);
        StoryEffectTests.SetDeck(101, 101, 951);
        Hero.coin = 40;

        new RandomEventStoryBoardChoiceGroup(7, "", "", cell, readsPreChecks: true).RunContinueGroup(new RandomEventMessageWorshipCard(1, 101));

        Assert.Equal(gold, Hero.coin);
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
                foreach (int id in unvisited.Where(id => id / 100 == story.ID).ToList())
                {
                    unvisited.Remove(id);
                    foreach (var outcome in RandomEventStoryBoardManager.Instance.GetPage(id)!.GetChoiceGroups().SelectMany(button => button.Choices))
                    {
                        (Hero.hp, Hero.maxhp, Hero.coin) = (80, 100, 200);
                        Hero.cards.Add(951);
                        outcome.Run();
                        game.AnswerAll();
                        Assert.True(Hero is { hp: > 0, coin: >= 0 }, $"page {id}");
                    }
                }
            }
        }

        Assert.Empty(unvisited);
    }

    [Fact]
    public void No_family_is_told_twice_and_no_pool_runs_dry()
    {
        using var game = OnMap();
        var (cells, houses) = (new List<int>(), new List<int>());
        for (int floor = 1; floor <= 4; floor++)
        {
            houses.Clear();
            for (int i = 0; i < 5; i++)
            {
                houses.Add(Stories.RandomOneID(floor, houses, RandomEventsManager.HousePool));
                Stories.RandomOne(floor, new GridData());
                cells.Add(Stories.GetCurrentRunTime()!.Id);
                game.Asked<RandomEventBaseUIManager>().Drop();
            }

            Assert.Equal(5, houses.Distinct().Count(id => Tables.GetRandomEvent(id)!.isRandomEventBuilding == 0));
        }

        Assert.Equal(20, cells.Distinct().Count(id => Tables.GetRandomEvent(id)!.isRandomEventBuilding == 1));
        Assert.Equal(20, JobDataIO.ReadJobData(Job_Type.Warrior)!._finishRandom.Count);
    }

    [Fact]
    public void A_story_house_stays_when_it_is_left_and_is_gone_before_its_reward_is_chosen()
    {
        const int Tailor = 46;
        using var game = OnMap();
        var house = HouseTests.Build(GridType.RamdomBuild, cell => cell.ramdomBuild = new() { randomId = Tailor });
        game.Asked<RandomEventBaseUIManager>().Choose(2);
        Assert.Equal((GridType.RamdomBuild, null), (house.gridType, game.Top));

        // The first of two upgrades saves the run.
        Houses.TriggerBuild(house);
        game.Asked<RandomEventBaseUIManager>().Choose(1);
        game.Asked<UpgradePickPrompt>().Pick(101);
        game.Restart();

        Assert.Contains(102, Hero.cards);
        Assert.Equal(GridType.Ground, Run.currentChapter!.mapData!.allGrids[house.x].datas[house.y].gridType);
    }

    private static List<IGrouping<int, RandomEvent>> StoriesByFloor(HashSet<int> pages)
    {
        using var game = new RunGame();
        pages.UnionWith(Tables.GetAllStoryBoard().Keys);
        return [.. Tables.GetAllRandomEvents().Values.GroupBy(story => story.floor.ToIntList('|')[0])];
    }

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
