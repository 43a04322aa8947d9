/*
 * Makes floors from many seeds, modes and altered recipes and checks that the hero can walk and
 * finish them. A test begins a run with RunRoads.Begin, may then change the floor's data, and only
 * after that calls OpenFloor, which builds the map from it. AssertSound checks the whole result
 * and relies on AssertConnected for the walkable part, while Layout turns a map into text so that
 * two floors can be compared. The run is shared through PlayerData.Instance, so changes made
 * through Run reach the floor that is opened next.
 */
namespace Dusmere.Game.Tests.Map;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Data;
using Dusmere.Game.Tests.Run;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

public sealed class FloorMakingTests
{
    private static PlayerData Run => PlayerData.Instance;

    [Theory]
    [InlineData(GameMode.NormalMode, 0, 3)]
    [InlineData(GameMode.NormalMode, 1, 3)]
    [InlineData(GameMode.NormalMode, 2, 3)]
    [InlineData(GameMode.NormalMode, 3, 3)]
    [InlineData(GameMode.ChallengeMode, 0, 2)]
    [InlineData(GameMode.FlipMode, 0, 3)]
    public void Every_floor_can_be_walked_whole_and_has_monsters_enough_to_wake_its_boss(GameMode mode, int difficulty, int floors)
    {
        using var game = new RunGame();
        for (int seed = 0; seed < Repeats.Of(100); seed++)
        {
            // Every other run of a tale hunts key cards.
            var passed = AccountDataManager.Instance.GetJob(Job_Type.Warrior)!.PassDiffuculty;
            passed.Clear();
            // Even seeds count the difficulty as already passed, odd seeds leave the list empty.
            // It has to be set before Begin, which starts the run.
            passed.AddRange(seed % 2 == 0 ? [difficulty] : []);
            RunRoads.Begin(Job_Type.Warrior, difficulty, mode);
            Assert.Equal(floors, Run.currentChapter!.dungeons.Count);
            for (int level = 1; level <= floors; level++)
            {
                var visit = OpenFloor(level);
                AssertSound(visit);
                // A keyMonsterId of 0 means that the floor has no key to hunt; otherwise the
                // monster that carries it must be on the map and already uncovered from the start.
                Assert.True(visit.Floor.keyMonsterId == 0
                    || visit.Map.Cells().Any(cell => MapDataExtern.IsKeyMonster(cell) && cell.isSearched == 1));
                // A boss floor holds no ordinary monsters, and other floors hold exactly seven.
                Assert.Equal(visit.Floor.isBoss == 1 ? 0 : 7, MapDataExtern.GetAliveMonsterNum(visit.Map));
                // Only difficulty 3 may bring a second boss, and it must then differ from the
                // first.
                Assert.Equal(difficulty == 3, visit.Floor.boss2 != 0 && visit.Floor.boss2 != visit.Floor.boss);
            }
        }
    }

    /// <summary>The forest has two elites, and the key monster is one of them.</summary>
    [Theory]
    [InlineData("1:2;2:1", "1 1 2")]
    [InlineData("1:1;4:1;2:1", "1 key 2")]
    [InlineData("4:2;2:1", "4 2 key")]
    public void The_monster_with_the_key_takes_an_elites_place_or_the_gap_that_its_likeness_leaves(string quotas, string expected)
    {
        using var game = new RunGame();
        var recipe = new DungGenerateConfig { Level = 1, SeceneId = 1, MonsterNum = 3 };
        // Each quota is read by position, so both numbers must be single digits: "4:2" becomes
        // MonLimit(4, 2), two monsters of level 4.
        recipe.MonsterLimitInfo.AddRange(quotas.Split(';').Select(static quota => new MonLimit(quota[0] - '0', quota[2] - '0')));

        var ids = recipe.GenerateMonsterIds(1, isBrokenState: true);

        // The key monster is written as "key" in place of its level, which makes its position
        // visible. For "1:1;4:1;2:1" it stands where the level 4 monster would be, while "4:2;2:1"
        // yields one level 4 monster, then level 2, and the key monster last.
        var levels = ids.Select(id => id == recipe.KeyMonsterId ? "key" : $"{RunGame.Tables.GetMonster(id)!.level}");
        Assert.Equal(expected, string.Join(' ', levels));
    }

    [Theory]
    [InlineData(1.2f, 2, 7)]
    [InlineData(0f, 1, 7)]
    [InlineData(0.2f, 0, 7)]
    [InlineData(0.2f, 3, 1)]
    public void Mazes_bare_floors_and_lone_monsters_make_sound_maps_too(float walls, int chests, int monsters)
    {
        using var game = new RunGame();
        for (int seed = 0; seed < Repeats.Of(60); seed++)
        {
            RunRoads.Begin(Job_Type.Warrior, 0);
            var floor = Run.Floor;
            (floor.wallDen, floor.chestNum, floor.needKillNum) = (walls, chests, monsters);
            // Cuts the list to the wanted number, so that it agrees with needKillNum. A list
            // shorter than that would make RemoveRange throw.
            floor.monsters.RemoveRange(monsters, floor.monsters.Count - monsters);
            // Only the cases with few walls lose their shops and buildings; the maze at 1.2 keeps
            // them and so has to fit them into little room.
            if (walls < 1)
            {
                floor.cardShopNum = floor.artifactShopNum = floor.blackSmithNum = floor.attributeNum = floor.MonasteryNum = 0;
                floor.healthPoolNum = floor.bandageNum = floor.randomBuildingNum = 0;
            }

            game.Expect("not enough empty nodes");
            var visit = OpenFloor(1);
            // Fewer monsters than asked are accepted only when no ground cell is left outside the
            // hero's reach, that is, when there was no place to put another.
            Assert.True(MapDataExtern.GetAliveMonsterNum(visit.Map) == monsters
                || !visit.Map.GetAll(GridType.Ground).Exists(cell => !visit.IsWithinReach(cell)));
            AssertConnected(visit);
        }
    }

    [Fact]
    public void A_seed_gives_the_same_floor_whatever_was_drawn_in_between_and_another_seed_another()
    {
        using var game = new RunGame();
        RunRoads.Begin(Job_Type.Warrior, 0);
        string first = Layout(OpenFloor(2));

        // These two draws disturb both sources of chance; a floor that depended on either one's
        // current state would now come out different.
        RandManager.Instance.Range(0, 100, isUseSeed: true);
        GlobalRandom.Current.Seed(99);
        Assert.Equal(first, Layout(OpenFloor(2)));

        // Starts the chapter's chance afresh, which must change the floor even though the level
        // stays 2.
        RandManager.Instance.InitWithNewChapter();
        Assert.NotEqual(first, Layout(OpenFloor(2)));
    }

    [Fact]
    public void A_floor_whose_monsters_the_tables_have_lost_draws_new_ones()
    {
        using var game = new RunGame();
        game.Expect("部分怪物id无法找到", "Can not found the monster");
        RunRoads.Begin(Job_Type.Warrior, 0);
        // One ordinary monster and the boss get an id that is in no table. AssertSound then looks
        // the boss up again, so a leftover 99999 would not pass.
        Run.Floor.monsters[0] = Run.Floor.boss = 99999;

        AssertSound(OpenFloor(1));
    }

    [Fact]
    public void The_fair_of_a_challenge_has_stocked_shops_and_an_open_door()
    {
        using var game = RunGame.OnMap(mode: GameMode.ChallengeMode);
        var visit = game.Headless.Visit!;

        Assert.True(visit.IsDoorOpen);
        Assert.All(MapDataExtern.GetAllCardShop(visit.Map), shop => Assert.NotEmpty(shop.shop!.cards));
        Assert.Equal(2, MapDataExtern.GetAllCardShop(visit.Map).Count);
    }

    /// <summary>
    /// Sets the level and drops the chapter's map before opening, so that a second call for the
    /// same level makes the floor anew instead of meeting the earlier map.
    /// </summary>
    private static Exploration OpenFloor(int level)
    {
        Run.currentChapter!.level = level;
        Run.currentChapter.mapData = null;
        Run.SetNormalData();
        return Exploration.Open(MapEntry.NextFloor);
    }

    private static void AssertSound(Exploration visit)
    {
        AssertConnected(visit);
        // There must be at least as many living monsters as kills needed, or the boss could never
        // be woken.
        Assert.True(MapDataExtern.GetAliveMonsterNum(visit.Map) >= visit.Floor.needKillNum, DungeonExtern.ToStr(visit.Floor));
        Assert.True(visit.IsDoorOpen || MonsterConfigExtern.IsBoss(RunGame.Tables.GetMonster(visit.Boss.Id)!));
        // Covered cells must match the sum of hidden items and hidden monsters, so none was lost
        // for want of room.
        Assert.Equal(visit.Floor.randItemNum + visit.Floor.invisbleMonsterNum, visit.Map.Cells().Count(MapDataExtern.IsCovered));
    }

    private static void AssertConnected(Exploration visit)
    {
        Assert.Equal(GridType.Ground, visit.Here.gridType);
        // The hero must not start right beside an enemy.
        Assert.DoesNotContain(visit.Map.Beside(visit.Here), cell => cell.gridType == GridType.Enemy);
        List<GridData> reached = [visit.Here];
        // The list grows while it is walked: each reached cell adds its neighbours that are
        // neither walls nor listed yet. Every cell therefore enters once, and the loop ends when
        // nothing new is found.
        for (int i = 0; i < reached.Count; i++)
        {
            reached.AddRange(visit.Map.Beside(reached[i]).Where(cell => cell.gridType != GridType.Wall).Except(reached).ToList());
        }

        // Equal counts mean that no open cell is cut off; one walled-in cell would make the
        // reached number smaller.
        Assert.Equal(visit.Map.Cells().Count(cell => cell.gridType != GridType.Wall), reached.Count);
    }

    /// <summary>Without the stories and hidden monsters, which no seed places.</summary>
    private static string Layout(Exploration visit) => $"{visit.Here.x},{visit.Here.y} " + string.Join(' ', visit.Map.Cells().Select(cell =>
        MapDataExtern.IsCovered(cell) ? "Ground" : $"{cell.gridType}{cell.enermy?.monsterID}"));
}
