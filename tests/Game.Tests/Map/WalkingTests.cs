/*
 * Checks how the hero moves over small drawn maps and what interrupts him: fog, walls, stories,
 * hidden monsters, bleeding and bribes. Drawn turns a string into a map, where "|" starts the next
 * x and the place within a part is y, so "@.|M#" has its monster at (1, 0). Most tests open such a
 * map inside a RunGame, act through WalkTo, Bribe or a summon, and read the cells afterwards.
 * Those about saved progress call Restart in between and then take the map from RunGame.Run again,
 * since objects fetched earlier belong to the game before the restart.
 */
namespace Dusmere.Game.Tests.Map;

using System.Linq;
using Dusmere.Game.Tests.Run;
using Dusmere.QellData;
using Xunit;

public sealed class WalkingTests
{
    /// <summary>
    /// Steps are written as x and y, so "10 11 12 02" leaves the first part, passes along the
    /// second and comes back. A "B" is avoided while a way round exists and crossed when there is
    /// none, as the third and fourth cases show. Fog ends the way at the last known cell: "@.~."
    /// gives only "01".
    /// </summary>
    [Theory]
    [InlineData("@...", 0, 3, "01 02 03")]
    [InlineData("@#.|...", 0, 2, "10 11 12 02")]
    [InlineData("@B.|...", 0, 2, "10 11 12 02")]
    [InlineData("@B.|###", 0, 2, "01 02")]
    [InlineData("@.~.", 0, 3, "01")]
    [InlineData("@.w.|....", 0, 3, "01")]
    [InlineData("@~", 0, 1, "")]
    [InlineData("@..M", 0, 3, "01 02 at the monster")]
    [InlineData("@.M.|####", 0, 3, "01 blocked")]
    [InlineData("@..#", 0, 3, "01 02 blocked")]
    public void A_way_goes_round_what_is_known_to_block_and_ends_at_the_fog(string drawing, int x, int y, string expected)
    {
        using var game = new RunGame();
        var map = Drawn.Map(drawing);

        var route = MapPaths.FindingPath(map, map.At(0, 0)!, map.At(x, y)!);

        // The path begins with the hero's own cell, which is no step and is skipped.
        string steps = string.Join(' ', route.path.Skip(1).Select(cell => $"{cell.x}{cell.y}"));
        Assert.Equal(expected, steps + (route.clickNode is not null ? " at the monster" : route.IsBlocked ? " blocked" : ""));
    }

    /// <summary>
    /// The view counts steps, not diagonals, and cells opened from the start stay open. With view 1
    /// the hero at (0, 1) sees (0, 0), (0, 2) and (1, 1), while (1, 0) was already open from (0,
    /// 0).
    /// </summary>
    [Theory]
    [InlineData(1, "...~~|..~~~|~~~~~")]
    [InlineData(2, "....~|...~~|..~~~")]
    public void A_step_opens_what_lies_within_the_heros_view(int view, string expected)
    {
        using var game = RunGame.OnMap();
        RunGame.Hero.view = view;
        var visit = Drawn.Open("@~~~~|~~~~~|~~~~~");

        visit.WalkTo(visit.Map.At(0, 1)!);

        var columns = visit.Map.allGrids.Select(column => string.Concat(column.datas.Select(cell => cell.isSearched == 1 ? '.' : '~')));
        Assert.Equal(expected, string.Join('|', columns));
    }

    [Fact]
    public void Bleeding_counts_the_cells_walked_and_not_the_one_left()
    {
        using var game = RunGame.OnMap();
        var visit = Drawn.Open("@...");
        (RunGame.Hero.hp, RunGame.Hero.bleedSteps, RunGame.Hero.bleedInterval) = (50, 10, 1);

        visit.WalkTo(visit.Map.At(0, 3)!);

        // Three cells entered at one point each: 50 - 3 = 47. Counting the cell he left as well
        // would give 46.
        Assert.Equal(47, RunGame.Hero.hp);
    }

    [Fact]
    public void A_story_stops_the_walk_waits_on_its_page_through_a_restart_and_is_told_once()
    {
        const int Story = 38, FirstPage = 3801, NextPage = 3802;
        using var game = RunGame.OnMap();
        var visit = Drawn.Open("@...M");
        var cell = visit.Map.At(0, 1)!;
        (cell.gridType, cell.ramdomBuild) = (GridType.RandomEvent, new() { randomId = Story, page = FirstPage });

        // False means that the walk was cut short, here on the story's cell at (0, 1).
        Assert.False(visit.WalkTo(visit.Map.At(0, 3)!));
        game.Asked<RandomEventBaseUIManager>().Choose(0);
        game.Restart();
        // After the restart the story must hold him again, and on the page that his first answer
        // led to, not on its first page.
        Assert.False(Exploration.Open(MapEntry.Continued).WalkTo(RunGame.Run.CurrentMap!.At(0, 3)!));
        Assert.Equal(NextPage, game.Asked<RandomEventBaseUIManager>().GetRuntime()!.storyBoardPtt.ID);
        game.AnswerAll();
        RunGame.Run.SaveData();
        game.Restart();

        // Once told, the story leaves plain ground, and the hero stands on its cell and not at the
        // goal of the broken walk.
        Assert.Equal((1, GridType.Ground), (RunGame.Run.CurrentMap!.playerGridy, RunGame.Run.CurrentMap.At(0, 1)!.gridType));
    }

    [Fact]
    public void A_hidden_monster_is_not_shaken_off_by_closing_the_game()
    {
        using var game = RunGame.OnMap();
        var visit = Drawn.Open("@...M");
        visit.Map.At(0, 2)!.gridType = GridType.InvisibleMonster;
        visit.WalkTo(visit.Map.At(0, 3)!);
        int monster = game.Asked<InvisibleMonsterPrompt>().Monster.ID;

        game.Restart();
        game.Headless.Step();
        // He tries to walk back to the start, but the prompt still pending after the restart holds
        // him.
        Assert.False(game.Headless.Visit!.WalkTo(RunGame.Run.CurrentMap!.At(0, 0)!));
        game.AnswerAll();
        Assert.Equal(monster, game.Headless.Stage.NextBattle!.MonsterId);

        // The second restart comes after the prompt was answered, so now the coming battle itself
        // has to survive with the same monster.
        game.Restart();
        Assert.Equal(monster, game.Headless.Stage.NextBattle!.MonsterId);
    }

    /// <summary>
    /// Two kills are needed. Of three monsters one can be spared, since 3 - 1 = 2, but of two none
    /// can. The remaining cases lack the talent or the gold.
    /// </summary>
    [Theory]
    [InlineData("@MMM", true, 100, true)]
    [InlineData("@MMM", false, 100, false)]
    [InlineData("@MMM", true, 1, false)]
    [InlineData("@MM.", true, 100, false)]
    public void A_bribe_needs_the_talent_the_gold_and_a_monster_that_the_boss_can_spare(
        string drawing, bool hasTalent, int gold, bool isTaken)
    {
        using var game = RunGame.OnMap();
        var visit = Drawn.Open(drawing);
        (visit.Floor.needKillNum, RunGame.Hero.coin, RunGame.Run.Job.increment!.OpenBribe) = (2, gold, hasTalent ? 1 : 0);
        RunGame.Run.SaveData();

        visit.Bribe(visit.Map.At(0, 1)!);
        game.Restart();

        // A refused bribe must cost nothing and leave the enemy in place; a taken one turns the
        // cell to ground and costs BribeCost. Both are read after the restart, so the outcome has
        // to be saved.
        Assert.Equal(
            isTaken ? (GridType.Ground, gold - Exploration.BribeCost) : (GridType.Enemy, gold),
            (RunGame.Run.CurrentMap!.At(0, 1)!.gridType, RunGame.Hero.coin));
    }

    [Fact]
    public void Summons_take_all_free_ground_but_the_heros_and_a_healing_house_spares_a_needed_monster()
    {
        using var game = RunGame.OnMap();
        // Besides the hero's cell only (0, 1) and the fogged (0, 2) are free ground, fewer than
        // the 9 passed below.
        var visit = Drawn.Open("@.~|M#M");

        MapDataExtern.SummonOrderChest(visit.Map, (int)ChestContentType.Card, 101, 9);
        MapDataExtern.SummonBuildRecoverHp(visit.Map, 9);

        Assert.Equal("Ground BuildRecoverHp Chest Enemy Wall Enemy", string.Join(' ', visit.Map.Cells().Select(cell => cell.gridType)));
    }

    [Fact]
    public void Neither_a_story_nor_a_healing_house_takes_the_monster_with_the_key_away()
    {
        using var game = RunGame.OnMap();
        // With no kills needed, the house could take either monster, so only the key id 1109
        // protects the one at (0, 1). The other gets id 0, which makes it plain whether
        // RefreshMonster has drawn a new one.
        var visit = Drawn.Open("@M|M#");
        (visit.Floor.needKillNum, visit.Floor.keyMonsterId) = (0, 1109);
        var (key, other) = (visit.Map.At(0, 1)!, visit.Map.At(1, 0)!);
        (key.enermy!.monsterID, other.enermy!.monsterID) = (1109, 0);

        MapDataExtern.RefreshMonster(visit.Map);
        Assert.NotEqual(0, other.enermy.monsterID);

        MapDataExtern.SummonBuildRecoverHp(visit.Map, 9);
        Assert.Equal((GridType.Enemy, 1109, GridType.BuildRecoverHp), (key.gridType, key.enermy.monsterID, other.gridType));
    }

    [Fact]
    public void No_story_brings_a_second_monster_with_the_key()
    {
        using var game = RunGame.OnMap();
        // Monsters are drawn by chance, so a single round could miss the key monster by luck; each
        // round starts from a newly drawn map without it.
        for (int i = 0; i < 40; i++)
        {
            var visit = Drawn.Open("@..|M..");
            visit.Floor.keyMonsterId = 1109;

            MapDataExtern.RefreshMonster(visit.Map);
            MapDataExtern.SummonMonsters(visit.Map, 3);

            Assert.DoesNotContain(visit.Map.Cells(), MapDataExtern.IsKeyMonster);
        }
    }
}
