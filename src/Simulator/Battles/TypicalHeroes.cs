namespace Dusmere.Simulator;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>
/// The heroes who typically meet a monster. They are taken from some runs in which the sensible player is given every fight,
/// so their decks, runes and levels follow the content by themselves. Each comes rested and without potions.
/// </summary>
public sealed class TypicalHeroes
{
    private const int Runs = 12;
    private const int LevelsOfFloor = 4;
    private const int Floors = 3;

    private readonly Lazy<List<(int Floor, JobData Job)>>[] runs;

    public TypicalHeroes(Options options) =>
        runs =
        [
            .. Enumerable.Range(0, Runs)
                .Select(number => new Lazy<List<(int, JobData)>>(() => Grow(options with { Mode = GameMode.NormalMode }, number))),
        ];

    /// <summary>The floors' monsters have the levels 1 to 12, four to a floor, and their bosses 13 to 15.</summary>
    public static int FloorOf(MonsterConfig monster) =>
        int.Clamp(
            monster.level > Floors * LevelsOfFloor ? monster.level - (Floors * LevelsOfFloor) : ((monster.level - 1) / LevelsOfFloor) + 1,
            1,
            Floors);

    /// <summary>Grows them all now, so that the time isn't counted for the battles.</summary>
    public TypicalHeroes Grown()
    {
        Array.ForEach(runs, run => _ = run.Value);
        return this;
    }

    /// <summary>A record that is shared and must not be changed. The weak monsters of a floor are met early, its boss last.</summary>
    public JobData Meeting(MonsterConfig monster, int seed)
    {
        var run = runs[(uint)seed % Runs].Value;
        int floor = int.Min(FloorOf(monster), run[^1].Floor);
        var fights = run.FindAll(fight => fight.Floor == floor);
        int place = MonsterConfigExtern.IsBoss(monster) ? fights.Count : (2 * ((monster.level - 1) % LevelsOfFloor)) + (seed / Runs % 2);
        return fights[int.Clamp(place, 0, fights.Count - 1)].Job;
    }

    private static List<(int, JobData)> Grow(Options options, int number)
    {
        using var game = new QuietGame();
        var player = new Spared(number, options.Plan);
        using var run = new HeadlessRun(player);
        Accounts.BeginRun(options, number);
        run.Play();
        return player.Fights;
    }

    private sealed class Spared(int seed, CardColorType? plan) : SensibleRunPlayer(seed, plan)
    {
        public List<(int, JobData)> Fights { get; } = [];

        public override void PlayTurn(HeadlessBattle battle)
        {
            var job = PlayerData.Instance.Job.Clone();
            var hero = job._hero!;
            hero.hp = hero.maxhp;
            hero.buffCounts.Clear();
            hero.skills.RemoveAll(SkillDataExtern.IsOnceSkill);
            Fights.Add((PlayerData.Instance.Floor.level, job));
            battle.Center.ProcessBattleResult(isWin: true);
        }
    }
}
