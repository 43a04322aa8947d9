namespace Dusmere.Simulator;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>One whole run through the real screens, compared decision by decision with the same run without them.</summary>
public sealed class ScreenRun(Options options, int seed)
{
    private const int MostSteps = 50_000;
    private const int OneClosingIn = 15;

    private readonly SeededRandom whim = new(seed);
    private readonly HashSet<string> held = [];
    private ScreenGame game = null!;
    private Witness witness = null!;

    /// <summary>Changes the run when it has begun, with and without the screen.</summary>
    public Action? Prepare { get; init; }

    /// <summary>Whether the program is closed now, by the number of closings so far; left out, chance decides.</summary>
    public Func<int, bool>? Closes { get; init; }

    /// <summary>What went wrong, and the errors that were logged.</summary>
    public List<string> Faults { get; } = [];

    public bool IsCleared { get; private set; }

    public int Floor { get; private set; }

    public int Decisions { get; private set; }

    public int Closings { get; private set; }

    /// <summary>How often what a card or bar had shown was compared with what came.</summary>
    public int Promises { get; private set; }

    /// <summary>Of the game's own time.</summary>
    public double Seconds { get; private set; }

    public void Play()
    {
        var account = new MemoryPreferenceStore();
        witness = new Witness(NewPlayer()) { Expected = PlayWithoutScreen(account) };
        Start(account);
        try
        {
            game.EnterCamp();
            Begin();
            for (int steps = 0; Step(); steps++)
            {
                if (steps == MostSteps)
                {
                    throw new ScreenFault("the run never ends");
                }
            }

            ScreenFault.Compare("decisions", $"{witness.Expected?.Count ?? witness.Lines.Count}", $"{witness.Lines.Count}");
        }
        catch (Exception failure)
        {
            Faults.Add($"{game.Whereabouts}: {(failure is ScreenFault ? failure.Message : failure)}"
                + string.Concat(witness.Lines.TakeLast(3).Select(static line => "\n  after  " + line)));
            game.Album.Keep($"fault-{seed}", 0);
        }
        finally
        {
            End();
            Decisions = witness.Lines.Count;

            // The figures of a run are kept until all are played: whole games and players would fill the memory.
            (game, witness) = (null!, null!);
            held.Clear();
        }
    }

    private IRunPlayer NewPlayer() => options.IsSensible ? new SensibleRunPlayer(seed) : new RandomRunPlayer(seed);

    private List<string> PlayWithoutScreen(MemoryPreferenceStore account)
    {
        using var quiet = new QuietGame();
        Accounts.Open(options, seed);
        AccountDataManager.Instance.ReFreshDayFirstReward();
        AccountDataManager.Instance.SaveAccountData();
        account.ReplaceAll(Preferences.Current);
        var twin = new Witness(NewPlayer());
        using var run = new HeadlessRun(twin);
        Begin();
        run.Play();
        return twin.Lines;
    }

    private void Begin()
    {
        GlobalRandom.Current.Seed(seed);
        RunRoads.Begin((Job_Type)options.Job, options.Difficulty, options.Mode);
        Prepare?.Invoke();
    }

    private bool Step()
    {
        bool goesOn = game.Step();
        Floor = int.Max(Floor, PlayerData.Instance.currentDung?.level ?? 0);
        if (goesOn && options.Haste == Haste.Closing && ScreenGame.IsInEnding)
        {
            return whim.Next(0, 4) != 0 || CloseInEnding();
        }

        if (goesOn && options.Haste == Haste.Closing)
        {
            held.Add(Witness.Holdings());
            if (Closes?.Invoke(Closings) ?? whim.Next(0, FightHand.IsInFight ? OneClosingIn * 10 : OneClosingIn) == 0)
            {
                CloseAndGoOn();
            }
        }

        return goesOn;
    }

    /// <summary>
    /// What is stored at some moment must lead to a state that the run has been in, or would have come to by itself:
    /// goods without their price would be none of these.
    /// </summary>
    private void CloseAndGoOn()
    {
        game.Mouse.Wait(whim.Next(0, 30) / 10.0 * whim.Next(0, 2));
        var (stored, mode) = (new MemoryPreferenceStore(), DataCenter.Instance.NowGameMode);
        stored.ReplaceAll(Preferences.Current);
        string closedAt = game.Whereabouts;
        held.Add(Witness.Holdings());
        if (!game.GoOnToADecision(() => held.Add(Witness.Holdings())))
        {
            return;
        }

        Restart(stored);
        game.Continue(mode);
        if (game.GoOnToADecision(static () => { }) && !held.Contains(Witness.Holdings()))
        {
            throw new ScreenFault($"closed in {closedAt}, the run goes on with what it never had: {Witness.Holdings()}");
        }
    }

    /// <summary>
    /// Film, score and gifts may be missed, but what they tell of must be paid, and only once. Gives false: the run is over.
    /// </summary>
    private bool CloseInEnding()
    {
        var (stored, mode, closedAt) = (new MemoryPreferenceStore(), DataCenter.Instance.NowGameMode, game.Whereabouts);
        stored.ReplaceAll(Preferences.Current);
        string earned = GoHome();
        Restart(stored);
        var reopened = AccountDataManager.Instance;
        var unfinished = mode switch
        {
            GameMode.ChallengeMode => reopened.ChallengeJob,
            GameMode.FlipMode => reopened.FlipModeJob,
            _ => reopened.GetJob(options.Job),
        };
        if (RunRoads.CanContinue(unfinished))
        {
            game.Continue(mode);
        }

        ScreenFault.Compare($"closed in {closedAt}, the account differs", earned, GoHome());
        return false;

        string GoHome()
        {
            while (game.Step())
            {
            }

            var accounts = AccountDataManager.Instance;
            var job = accounts.GetJob(options.Job)!;
            return $"clears {accounts.AccountData.passAllChapterNum} of {string.Join(',', job.PassDiffuculty)}"
                + $" open {job.curCouldChoseMaxDifficultyLv} meteors {job.HoldMeteorNum}"
                + $"+{AccountDataExtern.GetCommonMeteor(accounts.AccountData)}"
                + $" stamps {accounts.GetSkinStamps()} opened {accounts.AccountData.LootByItemId.Count}";
        }
    }

    private void Restart(IPreferenceStore stored)
    {
        End();
        (witness.Expected, Closings) = (null, Closings + 1);
        Start(stored);
        game.EnterCamp();
        GlobalRandom.Current.Seed(seed + Closings);
    }

    private void Start(IPreferenceStore stored) =>
        game = new ScreenGame(witness, stored, options.Pictures, times => options.Haste != Haste.Calm && whim.Next(0, times) == 0);

    private void End()
    {
        Faults.AddRange([.. ScreenGame.Errors.Distinct(), .. game.Promises.Broken]);
        (IsCleared, Seconds, Promises) = (IsCleared || game.IsCleared, Seconds + game.Seconds, Promises + game.Promises.Count);
        game.Dispose();
    }
}
