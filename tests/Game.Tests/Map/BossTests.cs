/*
 * Tests the boss of a floor: when he wakes, what beating him opens, how monsters are drawn anew,
 * and what the next floor brings. The tests work on the rules without a scene, through `RunGame`
 * and its headless stage, which moves on only when it is stepped and its questions are answered.
 * Some use the run's own map, others a small drawn one. `Arrive` and `BeatBoss` carry a visit
 * through waking and fight, and `BeatBoss` returns the new visit that takes the place of the old.
 */
namespace Dusmere.Game.Tests.Map;

using System.Linq;
using Dusmere.Data;
using Dusmere.Game.Tests.Run;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

public sealed class BossTests
{
    /// <summary>
    /// With monsters left on the map the fifth kill decides: 4 is too few and 5 wakes him. The last
    /// drawing has no monster at all, so 3 kills are enough.
    /// </summary>
    [Theory]
    [InlineData("@M~m", 4, false)]
    [InlineData("@M~m", 5, true)]
    [InlineData("@.~~", 3, true)]
    public void The_boss_wakes_at_the_last_needed_kill_or_when_none_is_left_to_make(string drawing, int kills, bool wakes)
    {
        using var game = RunGame.OnMap();
        var visit = Drawn.Open(drawing);
        visit.Floor.DungkillMonsterNum = kills;

        Arrive(game, visit);

        Assert.Equal(wakes, visit.Moves.Any(move => move.Verb == nameof(Exploration.FightBoss)));
        // Waking clears the page: fog, monsters and walls are gone. The door stays shut until the
        // fight is won, so leaving is not among the moves.
        Assert.Equal(wakes, visit.Map.Cells().All(cell => cell is { isSearched: 1, gridType: GridType.Ground }));
        Assert.DoesNotContain(visit.Moves, move => move.Verb == nameof(Exploration.Leave));
    }

    [Fact]
    public void Of_two_bosses_the_second_comes_at_full_life_and_only_he_opens_the_door()
    {
        using var game = RunGame.OnMap(difficulty: 3);
        var floor = RunGame.Run.Floor;
        // Grants the needed kills, so that arriving wakes the first boss.
        floor.DungkillMonsterNum = floor.needKillNum;
        int second = floor.boss2;

        var visit = BeatBoss(game, game.Headless.Visit!);
        Assert.Equal(
            (false, second, RunGame.Tables.GetMonster(second)!.hp),
            (visit.IsDoorOpen, visit.Boss.Id, visit.Boss.Cell.enermy!.health));

        Assert.True(BeatBoss(game, visit).IsDoorOpen);
    }

    [Fact]
    public void New_monsters_reach_every_cell_and_a_new_boss_keeps_his_level()
    {
        using var game = RunGame.OnMap();
        var visit = game.Headless.Visit!;
        int level = RunGame.Tables.GetMonster(visit.Boss.Id)!.level;
        // Wiping the ids first exposes a cell that the refresh passes over: it would still hold 0,
        // which does not match the floor's list. The comparison sorts both sides, so which monster
        // stands where does not matter.
        visit.Map.GetAll(GridType.Enemy).ForEach(cell => cell.enermy!.monsterID = 0);

        MapDataExtern.RefreshMonster(visit.Map);

        Assert.Equal(visit.Floor.monsters.Order(), visit.Map.GetAll(GridType.Enemy).Select(cell => cell.enermy!.monsterID).Order());
        Assert.Equal(level, RunGame.Tables.GetMonster(visit.Boss.Id)!.level);
    }

    [Fact]
    public void The_next_floor_heals_and_gives_souls_once_even_if_the_game_is_closed_meanwhile_and_wakes_the_samurai()
    {
        using var game = RunGame.OnMap(Job_Type.Necromancer);
        game.Expect("宝箱中无法随机到合适的卡牌");
        int souls = RunGame.Hero.psionicNum;
        // With a single point of life left, the healing to the maximum is plain to see.
        RunGame.Hero.hp = 1;
        RunGame.Run.CurrentMap!.isBossDead = 1;
        game.Headless.Visit!.Leave();
        game.Headless.Step();
        game.Asked<PsionicGainNotice>();

        // The first restart comes while the notice about the souls is still unanswered, and the
        // second after it was answered. Neither may add the reward again.
        for (int restarts = 0; restarts < 2; restarts++)
        {
            game.Restart();
            game.Headless.Step();
            game.AnswerAll();
        }

        Assert.Equal((2, RunGame.Hero.maxhp), (RunGame.Run.Floor.level, RunGame.Hero.hp));
        Assert.Equal(souls + RunGame.Run.Floor.rewardPsionicNum, RunGame.Hero.psionicNum);
        Assert.True(JobDataExtern.IsUnLock(AccountDataManager.Instance.GetJob(Job_Type.Samurai)));
    }

    /// <summary>
    /// What was waiting can ask new questions once it runs, so answering and running alternate
    /// until nothing waits.
    /// </summary>
    private static void Arrive(RunGame game, Exploration visit)
    {
        visit.Arrive();
        do
        {
            game.AnswerAll();
        }
        while (game.Headless.Stage.RunWaiting());
    }

    private static Exploration BeatBoss(RunGame game, Exploration visit)
    {
        Arrive(game, visit);
        visit.FightBoss();
        game.Headless.Step();
        game.EndFight(isWon: true);
        // The stage needs several steps to get from the won fight back to the map. A different
        // `Visit` object marks the arrival, and the old one is out of date from then on.
        while (game.Headless.Visit is null || game.Headless.Visit == visit)
        {
            game.Headless.Step();
        }

        return game.Headless.Visit;
    }

    [Theory]
    [InlineData(0, 2)]
    [InlineData(3, 1)]
    public void Before_the_last_door_another_boss_can_come_unless_both_wait_there(int difficulty, int bosses)
    {
        using var game = RunGame.OnMap(difficulty: difficulty);
        game.GoToLastFloor();
        var visit = game.Headless.Visit!;

        // Draws the monsters thirty times and counts the different bosses. At difficulty 0 two
        // turn up, while at 3, where both already wait on this floor, the first stays the same.
        int seen = Enumerable.Range(0, 30).Select(_ =>
        {
            MapDataExtern.RefreshMonster(visit.Map);
            return visit.Boss.Id;
        }).Distinct().Count();

        Assert.Equal(bosses, seen);
    }
}
