namespace Dusmere.Simulator;

using System;
using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.QellData;

/// <summary>
/// A game of its own on the calling thread, in which a new hero fights battle after battle. A battle depends on its seed
/// only, not on those before it.
/// </summary>
public sealed class Arena : IDisposable
{
    private const int MaxRounds = 100;
    private const int MaxPlaysInTurn = 50;

    private readonly GameContext game = new();
    private readonly GameContext.Scope scope;
    private readonly Options options;
    private readonly HeroData hero;

    public Arena(Options options)
    {
        this.options = options;
        scope = game.Enter();
        EngineConsole.Current.OutputEnabled = false;
        EngineConsole.Current.MessageLogged += OnLogged;
        Logger.LogLevel = LogLevel.Error;
        ConfigureManager.ShareTables();
        hero = NewHero.Of(options.Job);
        hero.cards.AddRange([.. options.First, .. options.Added]);
        EventCenter.instance.AddListener<BattleEventMonsterPlayCard>(_ => Report.MonsterPlays++);
        EventCenter.instance.AddListener<BattleEventCardSimulationOver>(_ => Report.Previews++);
    }

    /// <summary>All battles so far.</summary>
    public Report Report { get; } = new();

    /// <param name="monster">Whom the hero fights.</param>
    /// <param name="seed">Decides all chance, the player's too.</param>
    /// <param name="moreCards">Join the deck for this battle only.</param>
    public void Play(int monster, int seed, IEnumerable<int>? moreCards = null)
    {
        RandManager.Instance.replaceSysRandom(new SeededRandom(seed));
        GlobalRandom.Current.Seed(seed);
        PlayerData.Instance.heroData = hero.Clone();
        PlayerData.Instance.heroData.cards.AddRange(moreCards ?? []);
        Report.Battles++;
        try
        {
            using var battle = new HeadlessBattle(new BattleFight(monster));
            Fight(battle, new AutoPlayer(options, seed));
            Report.Count(battle);
        }
        catch (Exception failure)
        {
            Report.AddError($"monster {monster}, seed {seed}: {failure}");
        }
    }

    public void Dispose()
    {
        scope.Dispose();
        game.Dispose();
    }

    private void Fight(HeadlessBattle battle, AutoPlayer player)
    {
        battle.Start();
        while (!battle.IsOver && battle.Center.CurrentRoundNum <= MaxRounds)
        {
            for (int i = 0; i < MaxPlaysInTurn && !battle.IsOver && player.Choose(battle) is { } card; i++)
            {
                battle.Play(card);
                Report.Plays++;
                Report.AddedPlays += options.IsAdded(card) ? 1 : 0;
            }

            battle.EndTurn();
        }
    }

    private void OnLogged(string text, string stack, LogKind kind)
    {
        if (kind is LogKind.Error or LogKind.Exception)
        {
            Report.AddError(text);
        }
    }
}
