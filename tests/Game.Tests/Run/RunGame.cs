namespace Dusmere.Game.Tests.Run;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

/// <summary>A game without a screen, with the shipped tables, in which runs are played.</summary>
internal sealed class RunGame : WatchedGame
{
    private const int MostPrompts = 200;

    private readonly IRunPlayer player;
    private readonly Action<ConfigureManager>? change;
    private GameContext context = null!;
    private GameContext.Scope scope;

    /// <param name="seed">Of chance, and of the player when there is none given.</param>
    /// <param name="player">Who plays when the run is stepped through.</param>
    /// <param name="change">Writes rows into tables that belong to this game alone.</param>
    public RunGame(int seed = 1, IRunPlayer? player = null, Action<ConfigureManager>? change = null)
    {
        (this.player, this.change) = (player ?? new RandomRunPlayer(seed), change);
        Start(store: null, seed);
    }

    public static PlayerData Run => PlayerData.Instance;

    public static HeroData Hero => Run.Hero;

    public static ConfigureManager Tables => ConfigureManager.Instance;

    public HeadlessRun Headless { get; private set; } = null!;

    /// <summary>The keys of the tips shown.</summary>
    public List<string> Tips { get; } = [];

    public Prompt? Top => Headless.Stage.Top;

    /// <summary>A run that stands on its first map, with nothing asked.</summary>
    public static RunGame OnMap(
        Job_Type job = Job_Type.Warrior, int difficulty = 0, GameMode mode = GameMode.NormalMode, Action<ConfigureManager>? change = null)
    {
        var game = new RunGame(change: change);
        RunRoads.Begin(job, difficulty, mode);
        game.Headless.Step();
        game.AnswerAll();
        return game;
    }

    public T Asked<T>() where T : Prompt => Assert.IsAssignableFrom<T>(Top);

    /// <summary>Answers each prompt, by default with its first answer, until none is left; tells their classes.</summary>
    public string AnswerAll(Func<Prompt, Answer>? choose = null)
    {
        var asked = new List<string>();
        while (Top is { } prompt)
        {
            asked.Add(prompt.GetType().Name);
            Assert.True(asked.Count < MostPrompts, $"{asked[^1]} is asked for ever.");
            (choose?.Invoke(prompt) ?? prompt.Answers.First()).Give();
        }

        return string.Join(' ', asked);
    }

    /// <summary>Goes on, by the last answer of each prompt, until one of this class is asked.</summary>
    public void AnswerUntil<T>() where T : Prompt
    {
        for (int i = 0; i < 50 && Top is not T; i++)
        {
            if (Top is { } prompt)
            {
                prompt.Answers.Last().Give();
            }
            else
            {
                Headless.Step();
            }
        }
    }

    public void GoToLastFloor()
    {
        Run.currentChapter!.level = Run.currentChapter.dungeons.Count;
        Run.currentChapter.mapData = null;
        Run.SetNormalData();
        RunStage.Current.EnterMap(MapEntry.NextFloor);
        Headless.Step();
        AnswerAll();
    }

    /// <summary>Wins against the floor's last boss.</summary>
    public void BeatBoss()
    {
        Run.Floor.killBossNum = Run.Floor.boss2 == 0 ? 0 : 1;
        MapFights.Fight(Run.Floor.boss, null);
        Headless.Step();
        EndFight(isWon: true);
    }

    /// <summary>Starts a fight against the first monster of the map, or the given one, and ends it at once.</summary>
    public GridData Fight(bool isWon, GridData? cell = null)
    {
        cell ??= Run.CurrentMap.GetAll(GridType.Enemy)[0];
        MapFights.Fight(cell.enermy!.monsterID, cell);
        Headless.Step();
        EndFight(isWon);
        return cell;
    }

    public void EndFight(bool isWon)
    {
        Headless.Battle!.Center.ProcessBattleResult(isWon);
        Headless.Step();
    }

    /// <summary>Closes the game and starts it again on what it has stored.</summary>
    public void Restart(IPreferenceStore? stored = null)
    {
        var (store, mode) = (stored ?? Preferences.Current, DataCenter.Instance.NowGameMode);
        End();
        Start(store, seed: 1);
        DataCenter.Instance.ChangeGameMode(mode);
        RunRoads.ContinueGame();
    }

    protected override void End()
    {
        Headless.Dispose();
        scope.Dispose();
        context.Dispose();
    }

    private void Start(IPreferenceStore? store, int seed)
    {
        context = new GameContext();
        scope = context.Enter();
        EngineConsole.Current.OutputEnabled = false;
        Logger.LogLevel = LogLevel.Error;
        Watch(warnings: false);
        ConfigureManager.ShareTables();
        if (change is not null)
        {
            change(OwnTables.Take());
        }

        GlobalRandom.Current.Seed(seed);
        context.Set(store ?? new MemoryPreferenceStore());
        HeadlessRun.StartGame();
        EventCenter.instance.AddListener<UIEventShowTip>(tip => Tips.Add(tip.Key));
        Headless = new HeadlessRun(player);
    }
}
