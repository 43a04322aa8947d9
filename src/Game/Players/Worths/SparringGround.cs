namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;

/// <summary>A game beside the game, where the run's hero can try things in a fight that the run never hears of.</summary>
internal sealed class SparringGround : IDisposable
{
    private readonly GameContext ground = new();

    public SparringGround()
    {
        ground.Set(ConfigureManager.Instance);
        ground.Set(BattleTables.Instance);
        using var scope = ground.Enter();
        EngineConsole.Current.OutputEnabled = false;
        Logger.LogLevel = LogLevel.Error;
    }

    /// <summary>Opens a fight against the monster, stripped of its nature, and lets it be rehearsed from the hero's first turn.</summary>
    public void Spar(int monster, IReadOnlyList<int> company, IBattlePlayer chooser, int seed, Action<Rehearsal> use)
    {
        var run = PlayerData.Instance;
        var (job, hero) = (run.JobData, run.Hero.Clone());
        hero.hp = hero.maxhp * 2 / 3;
        hero.buffCounts.Clear();
        hero.cards.AddRange(company);

        using var scope = ground.Enter();
        (PlayerData.Instance.JobData, PlayerData.Instance.heroData) = (job, hero);
        RandManager.Instance.replaceSysRandom(new SeededRandom(seed));
        GlobalRandom.Current.Seed(seed);
        using var battle = new HeadlessBattle(new BattleFight(monster));
        battle.Center.BattleDataMonster.ClearAllBuff();
        battle.Start();
        using var rehearsal = new Rehearsal(battle.Center, chooser, seed);
        use(rehearsal);
    }

    /// <summary>An ordinary monster of the floor's strength.</summary>
    public static int PartnerFor(int floor)
    {
        const int LevelsOfFloor = 4;
        int level = (floor * LevelsOfFloor) - 1;
        return ConfigureManager.Instance.GetAllMonster().Values
            .Where(row => row.type == 0)
            .MinBy(row => (Math.Abs(row.level - level), row.ID))!.ID;
    }

    public void Dispose() => ground.Dispose();
}
