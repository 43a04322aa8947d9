namespace Dusmere.Simulator;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.Guide;
using Dusmere.ProtoConfig;

/// <summary>
/// Some minutes of the script line <c>monkey</c>, in bouts. After each bout somebody must find his way to the camp, the map or
/// his turn; there he makes a few proper moves, for which the screen must agree with the rules, and so the monkey gets on.
/// </summary>
public sealed class MonkeySession(int seed, MonkeyStart start, double seconds, string? pictures = null)
{
    private const int MostTriesToRest = 400;

    private readonly SeededRandom whim = new(seed);
    private ScreenGame game = null!;

    public List<string> Faults { get; } = [];

    /// <summary>The windows that were met.</summary>
    public HashSet<string> Windows { get; } = [];

    /// <summary>Game time under the monkey's hands.</summary>
    public double Seconds { get; private set; }

    private static Window? Top => PopupWindowManager.Instance.GetTopWindow();

    // The storyteller holds the player's hands on purpose; that he has got on is seen when the tutorial ends.
    private static bool IsAtRest => !PassCloudManager.Instance.IsPassing
        && (GuideManager.Instance.IsGuiding || ScreenGame.IsAsked || ScreenGame.IsCampFree || (MapHand.IsReady && IsFree("Hud/Esc"))
            || (FightHand.IsReady && IsFree(FightHand.IsChoosing ? "Offer0" : "BtnEndTurn")));

    public void Play()
    {
        string folder = Directory.CreateTempSubdirectory("monkey").FullName;
        var options = new Options
        {
            Job = Catalogue.Hero(whim.Next(0, 1000)),
            IsAccountFull = start == MonkeyStart.GrownCamp || whim.Next(0, 2) == 0,
        };
        using (game = new ScreenGame(
            new RandomRunPlayer(seed), Account(options), pictures, static _ => false, folder, isNewcomer: start == MonkeyStart.Tutorial))
        {
            try
            {
                GameLoop.Current.BeforeDraw += () => Windows.Add(Top?.GetType().Name ?? "");
                Enter(options);
                while (Seconds < seconds && ScreenGame.Errors.Count == 0)
                {
                    Bout(whim.Next(3, 40));
                    ComeToRest();
                    PlayProperly(whim.Next(0, 40));
                }
            }
            catch (Exception failure)
            {
                Faults.Add($"{game.Whereabouts}: {(failure is ScreenFault ? failure.Message : failure)}");
                game.Album.Keep($"fault-{seed}", 0);
            }

            Faults.AddRange(ScreenGame.Errors.Distinct());
        }

        game = null!;
        Directory.Delete(folder, recursive: true);
    }

    private static bool IsFree(string path) => Mouse.FreePlaceOf(Mouse.Find(path)) is not null;

    private MemoryPreferenceStore Account(Options options)
    {
        var account = new MemoryPreferenceStore();
        if (start is not (MonkeyStart.Tutorial or MonkeyStart.FreshCamp))
        {
            using var quiet = new QuietGame();
            Accounts.Open(options, seed);
            if (options.IsAccountFull)
            {
                Accounts.Enrich();
            }

            account.ReplaceAll(Preferences.Current);
        }

        return account;
    }

    private void Enter(Options options)
    {
        GlobalRandom.Current.Seed(seed);
        game.EnterCamp();
        if (start == MonkeyStart.Tutorial)
        {
            while (!GuideManager.Instance.IsGuiding)
            {
                game.Mouse.Tap("BtnOK");
                game.Mouse.Wait(2);
            }
        }
        else if (start is MonkeyStart.Map or MonkeyStart.Battle)
        {
            RunRoads.Begin(
                (Job_Type)options.Job,
                whim.Next(0, 4),
                whim.Next(0, 6) switch { 0 => GameMode.ChallengeMode, 1 => GameMode.FlipMode, _ => GameMode.NormalMode });

            // A monkey fights badly, and shall see the later floors too.
            PlayerData.Instance.Hero.hp = PlayerData.Instance.Hero.maxhp *= whim.Next(1, 20);
            while (game.Step() && start == MonkeyStart.Battle && !FightHand.IsReady)
            {
            }
        }
    }

    private void Bout(int length)
    {
        // The tutorial gets no proper moves: its bouts are long enough for the monkey to tell a dead end by itself.
        double begun = game.Seconds;
        game.Mouse.Monkey(GuideManager.Instance.IsGuiding ? double.Min(seconds, 200) : length, whim.Next(0, 1_000_000));
        Seconds += game.Seconds - begun;
    }

    private void ComeToRest()
    {
        game.Mouse.Park();
        for (int tries = 0; !IsAtRest; tries++)
        {
            if (tries == MostTriesToRest)
            {
                throw new ScreenFault("a dead end: nothing leads back to camp, map or turn");
            }

            if (IsFree("BtnWatchCard"))
            {
                game.Mouse.Tap("BtnWatchCard");
            }
            else if (tries % 3 == 2)
            {
                game.Mouse.Monkey(0.5, whim.Next(0, 1_000_000));
            }
            else
            {
                game.Mouse.Escape();
            }

            game.Mouse.Park();
        }
    }

    private void PlayProperly(int moves)
    {
        for (int move = 0; move < moves && IsAtRest && !GuideManager.Instance.IsGuiding && !ScreenGame.IsCampFree; move++)
        {
            // Windows and rows of cards may have been left half used, which the hands don't expect.
            if (move == 0 && (ScreenGame.IsAsked || FightHand.IsChoosing))
            {
                return;
            }

            game.Step();
            for (int waits = 0; waits < 100 && !IsAtRest; waits++)
            {
                game.Mouse.Wait(0.1);
            }
        }
    }
}
