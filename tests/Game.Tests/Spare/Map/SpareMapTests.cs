/*
 * Covers path finding on a plain numbered grid, random map making, and the skills and effects that
 * act on a shown map. The first two work on data alone, while the others enter a map from a sample
 * run and play taps on it. FindPath.IsOpen is the thread through the skill checks: it is false
 * while a skill or a find holds the hero, and must be true again when the work is done. The waits
 * leave room for animations, so shortening them can make a tap come too early.
 */
namespace Dusmere.Game.Tests.Map;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Data.MapCreate;
using Dusmere.Engine;
using Dusmere.Game.Tests.App;
using Dusmere.Game.Tests.Run;
using Dusmere.QellData;
using Xunit;

/// <summary>The map's skills, its first maker and its plain grid.</summary>
public sealed class SpareMapTests
{
    private static PlayerData Run => PlayerData.Instance;

    private static SkillManager Skills => SkillManager.Instance;

    [Fact]
    public void A_way_over_the_grid_goes_round_walls_and_never_over_the_edge()
    {
        using var game = new RunGame();
        var grid = new Grid(3, 3);
        // Cells are numbered row by row, three to a row. With 1 and 4 missing from the open cells,
        // the way from 0 to 2 must go round below; the start is left out of the result.
        Assert.Equal([3, 6, 7, 8, 5, 2], grid.Take([0, 3, 6, 7, 8, 5, 2], 0, 2));
        // 2 and 3 follow each other in number, but one ends the first row and the other begins the
        // second, so no step joins them.
        Assert.Empty(grid.Take([2, 3], 2, 3));
        Assert.Equal((20, 24), (grid.manhattan(0, 5), grid.getDistanceNodes(0, 5)));
        // The route is random, so just its last cell, the goal, can be checked.
        Assert.Equal(35, new Grid(6, 6).RandomTake(0, 35)[^1]);
    }

    [Fact]
    public void The_first_maker_lays_floors_on_which_every_monster_stands_and_every_cell_can_be_reached()
    {
        using var game = RunGame.OnMap();
        // Maps are random, so one good map proves little; many are made, fewer in a quick run.
        for (int i = 0; i < Repeats.Of(200, quick: 5); i++)
        {
            var map = new MapCreator(Run.Floor).GenerateMap();
            List<GridData> reached = [MapDataExtern.GetPlayerGrid(map)!];
            // The list is its own queue: the loop walks on while cells are added behind it, and
            // ends when no new neighbour turns up. Skipping cells already held keeps the loop
            // finite and makes the two counts below comparable.
            for (int next = 0; next < reached.Count; next++)
            {
                reached.AddRange(map.Beside(reached[next]).FindAll(cell => cell.gridType != GridType.Wall && !reached.Contains(cell)));
            }

            Assert.Equal(map.Cells().Count(static cell => cell.gridType != GridType.Wall), reached.Count);
            Assert.Equal(Run.Floor.monsters.Count, MapDataExtern.GetAliveMonsterNum(map));
        }
    }

    [Fact]
    public void A_map_skill_or_a_caught_butterfly_holds_the_hero_until_it_has_done_its_work()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        RunStage.Current.EnterMap(MapEntry.Continued);
        game.Wait(12);
        var walking = GameLoop.Current.Scenes.Find<FindPath>()!;
        Assert.True(walking.IsOpen);

        Skills.UseSkill((int)MapSkill.Teleport);
        // Teleport marks the cells that may be chosen; the nearest one is taken. The hero is held
        // until it is clicked.
        var goal = Skills.markedGrids.MinBy(cell => MapPaths.StepsBetween(cell, walking.Scene.Visit.Here))!;
        Assert.False(walking.IsOpen);
        Click(goal);
        Assert.Equal((goal, true), (walking.Scene.Visit.Here, walking.IsOpen));

        var wall = Run.CurrentMap!.Beside(goal).Find(static cell => cell.gridType is GridType.Ground or GridType.Wall)!;
        // The neighbour is turned into a wall by hand, so that there is something to break
        // whatever the map looks like.
        wall.gridType = GridType.Wall;
        Skills.UseSkill((int)MapSkill.DestroyWall);
        Click(wall);
        // The two kinds form one pattern, which binds tighter than the and: for either kind the
        // hero must also be free and the mark gone.
        Assert.True(wall.gridType is GridType.Enemy or GridType.Chest && walking.IsOpen && !PlayedGame.Shows("BreakMark"));

        int meteors = AccountDataManager.Instance.AccountData.CommonMeteor;
        MapButterfly.Release();
        game.Wait(2);
        game.Play("wait 0.1\ntap Butterfly\nwait 0.5");
        // The catch still holds the hero here; he is let go once the windows that follow are
        // closed, with one meteor more.
        Assert.False(walking.IsOpen);
        game.Play("wait 1.8\ntap BtnOK\nwait 1.5\nkey Escape\nwait 2");
        Assert.Equal((meteors + 1, true), (AccountDataManager.Instance.AccountData.CommonMeteor, walking.IsOpen));

        // Waits before the tap, so that a running animation can settle, and after it, so that the
        // skill can do its work.
        void Click(GridData cell)
        {
            game.Wait(1);
            game.Play($"tap Cell{cell.x}_{cell.y}\nwait 2");
        }
    }

    [Fact]
    public void A_flashing_tile_and_an_acted_level_up_end_by_themselves()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        RunStage.Current.EnterMap(MapEntry.Continued);
        game.Wait(4);
        var cell = LevelManager.TakeEmptyNode();
        var tile = cell.Add<NodeAnim>();
        // The node is put together in code, so its picture has to be assigned before Active is
        // called.
        tile.mesh = cell.Add<Picture>();
        var panel = GameLoop.Current.Scenes.Find<UIPlayerPanel>()!;
        Run.Hero.level = 5;

        tile.Active();
        panel.ExcuteUpgradeExpSlider();
        game.Wait(0.3);
        // The level is already 5, but the panel still shows 4 while the bar fills; it catches up
        // when the animation ends.
        Assert.Equal((true, "4"), (cell.IsActive, panel.PlayLevel.Text));
        game.Wait(1);
        Assert.Equal((false, "5"), (cell.IsActive, panel.PlayLevel.Text));
    }
}
