namespace Dusmere.Simulator;

using System;
using System.Collections.Generic;
using Dusmere.Data;
using Dusmere.Game;
using Dusmere.QellData;

/// <summary>
/// A game of its own on the calling thread, for battle after battle. A battle depends on its seed only, not on those before it.
/// </summary>
public sealed class Arena : IDisposable
{
    private const int MaxRounds = 100;

    private readonly QuietGame game;
    private readonly Options options;
    private readonly JobData beginner;

    public Arena(Options options)
    {
        this.options = options;
        game = new QuietGame(Report.AddError, diary: options.Diary);
        AccountDataManager.Instance.AccountData = new AccountData();
        beginner = new JobData { jobType = options.Job };
        JobDataExtern.CreateHeroData(beginner, 0);
        EventCenter.instance.AddListener<BattleEventPlayerPlayCard>(OnPlay);
        EventCenter.instance.AddListener<BattleEventMonsterPlayCard>(_ => Report.MonsterPlays++);
        EventCenter.instance.AddListener<BattleEventCardSimulationOver>(_ => Report.Previews++);
    }

    /// <summary>All battles so far.</summary>
    public Report Report { get; } = new();

    /// <param name="monster">Whom the hero fights.</param>
    /// <param name="seed">Decides all chance, the player's too.</param>
    /// <param name="moreCards">Join the deck for this battle only.</param>
    /// <param name="player">In place of the one that the options name.</param>
    /// <param name="prepare">May change the run's record for this battle.</param>
    /// <returns>None when an error broke it off.</returns>
    public BattleOutcome? Play(
        int monster, int seed, IEnumerable<int>? moreCards = null, IBattlePlayer? player = null, Action<JobData>? prepare = null)
    {
        var run = PlayerData.Instance;
        run.JobData = options.Heroes?.Meeting(ConfigureManager.Instance.GetAllMonster()[monster], seed);
        if (prepare is not null)
        {
            run.JobData = (run.JobData ?? beginner).Clone();
            prepare(run.JobData);
        }

        run.heroData = (run.JobData ?? beginner)._hero!.Clone();
        run.heroData.cards.AddRange([.. options.First, .. options.Added, .. moreCards ?? []]);
        RandManager.Instance.replaceSysRandom(new SeededRandom(seed));
        GlobalRandom.Current.Seed(seed);
        Report.Battles++;
        long plays = Report.Plays;
        try
        {
            player ??= options.IsSensible ? new SensibleFighter(seed) : new RandomRunPlayer(seed);
            using var battle = new HeadlessBattle(new BattleFight(monster));
            battle.Start();
            while (!battle.IsOver && battle.Center.CurrentRoundNum <= MaxRounds)
            {
                battle.PlayTurn(player);
            }

            Report.Count(battle);
            return BattleOutcome.Of(battle, Report.Plays - plays);
        }
        catch (Exception failure)
        {
            Report.AddError($"monster {monster}, seed {seed}: {failure}");
            return null;
        }
    }

    public void Dispose() => game.Dispose();

    private void OnPlay(BattleEventPlayerPlayCard e)
    {
        Report.Plays++;
        Report.AddedPlays += options.IsAdded(e.Card) ? 1 : 0;
    }
}
