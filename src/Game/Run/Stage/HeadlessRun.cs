namespace Dusmere.Game;

using System;
using Dusmere.Difficulty;

/// <summary>
/// A whole run without a screen, for tests, simulations and measurements: after <see cref="RunRoads.Begin"/> or
/// <see cref="RunRoads.ContinueGame"/>, each <see cref="Step"/> does what a scene would do, or lets the player do one thing.
/// </summary>
public sealed class HeadlessRun : IDisposable
{
    private const int MostSteps = 5_000;
    private const int MostRounds = 200;

    private readonly IRunPlayer player;
    private BattleEventBattleEnd? battleEnd;

    public HeadlessRun(IRunPlayer player)
    {
        this.player = player;
        RunStage.Current = Stage;
        BattleDataCenter.Instance.Events.AddListener<BattleEventBattleEnd>(OnBattleEnd);
    }

    public InstantRunStage Stage { get; } = new();

    /// <summary>The battle being fought, or whose result is being handed out.</summary>
    public HeadlessBattle? Battle { get; private set; }

    /// <summary>The stay on the map; none during a battle.</summary>
    public Exploration? Visit { get; private set; }

    /// <summary>The chapter's last boss was beaten.</summary>
    public bool IsCleared { get; private set; }

    /// <summary>
    /// What a game without a screen needs once, before its first run: the stored account, or a new one, and all that listens.
    /// </summary>
    public static void StartGame()
    {
        DiffCultyManager.Instance.Init();
        AccountDataManager.Instance.Init();
        DataCenter.Instance.Init();
        IllustrateManager.Instance.Init();
        AchievementManager.Instance.Init();
        MapDataManager.Instance.Init();
        ScoreManager.Instance.Init();
        CardManager.Instance.Init();
        DailyTaskManager.Instance.Init();
        NewScoreManager.Instance.Init();
    }

    /// <summary>Plays until the hero is home again.</summary>
    public void Play()
    {
        for (int steps = 0; Step(); steps++)
        {
            if (steps == MostSteps)
            {
                throw new InvalidOperationException("The run never ends.");
            }
        }
    }

    /// <summary>False when the hero is home.</summary>
    public bool Step()
    {
        if (Stage.Top is { } prompt)
        {
            IsCleared |= prompt is ChapterClearPrompt;
            player.Choose(prompt).Give();
        }
        else if (Stage.IsHome)
        {
            LeaveScene();
            return false;
        }
        else if (Stage.NextBattle is { } fight)
        {
            EnterBattle(fight);
        }
        else if (Stage.NextMap is { } entry)
        {
            LeaveScene();
            Visit = Exploration.Open(entry);
            Visit.Arrive();
        }
        else if (!Stage.RunWaiting())
        {
            PlayScene();
        }

        return true;
    }

    public void Dispose()
    {
        LeaveScene();
        BattleDataCenter.Instance.Events.RemoveListener<BattleEventBattleEnd>(OnBattleEnd);
    }

    private void EnterBattle(BattleFight fight)
    {
        LeaveScene();
        if (fight.isJustCheckBattleCalculate)
        {
            AfterBattle.Resume();
            return;
        }

        Battle = new HeadlessBattle(fight);
        Battle.Start();
    }

    private void PlayScene()
    {
        // A revival has left the battle something to do.
        Battle?.Stage.Run();
        if (battleEnd is { } end)
        {
            battleEnd = null;
            AfterBattle.Begin(end);
        }
        else if (Battle is { IsOver: false, Center.CurrentRoundNum: > MostRounds })
        {
            // Neither side can hurt the other.
            RunRoads.GiveUp();
        }
        else if (Battle is { IsOver: false })
        {
            player.PlayTurn(Battle);
        }
        else
        {
            player.Move(Visit ?? throw new InvalidOperationException("A flow has ended without leading anywhere.")).Give();
        }
    }

    private void LeaveScene()
    {
        Battle?.Dispose();
        (Battle, Visit, battleEnd, Stage.NextBattle, Stage.NextMap) = (null, null, null, null, null);
    }

    private void OnBattleEnd(BattleEventBattleEnd end) => battleEnd = end;
}
