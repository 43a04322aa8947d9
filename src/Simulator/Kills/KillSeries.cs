namespace Dusmere.Simulator;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Situation = Dusmere.Game.Ledger.Situation;

/// <summary>
/// Kills the real program again and again on one data folder. What it leaves must be whole, no older than the last moment at
/// which the game was at rest, and must not grow by going on with it. Between two lives the tale is often played on properly,
/// so that the kills reach every floor.
/// </summary>
public sealed class KillSeries(string program, int seed)
{
    private readonly SeededRandom whim = new(seed);
    private readonly string folder = Directory.CreateTempSubdirectory("kills").FullName;

    /// <summary>The holdings that the next start may find.</summary>
    private List<string> allowed = [];

    public List<string> Faults { get; } = [];

    /// <summary>The situation at each kill; none: it was still starting.</summary>
    public List<Situation?> Kills { get; } = [];

    private string Store => Path.Combine(folder, "preferences");

    /// <summary>The folder is kept after a fault.</summary>
    public void Play(int kills)
    {
        try
        {
            // A restored backup takes holdings back with good reason: so the cloud lies where no folder can be made.
            File.WriteAllText(Path.Combine(folder, "services.json"), """{ "CloudFolder": "services.json" }""");
            Reopen(NewAccount(), null, playsOn: true);
            while (Kills.Count < kills)
            {
                Kills.Add(Kill());
                Reopen(Stored(), Kills[^1], playsOn: whim.Next(0, 3) > 0);
            }

            Directory.Delete(folder, recursive: true);
        }
        catch (Exception failure)
        {
            Faults.Add($"after {Kills.Count} kills ({Kills.LastOrDefault()}) in {folder}: "
                + $"{(failure is ScreenFault ? failure.Message : failure)}");
        }
    }

    private MemoryPreferenceStore NewAccount()
    {
        using var quiet = new QuietGame();
        Accounts.Open(new Options(), seed);
        Accounts.Enrich();
        var account = new MemoryPreferenceStore();
        account.ReplaceAll(Preferences.Current);
        return account;
    }

    private Situation? Kill()
    {
        // Half of the kills come right after something has changed, when it is being saved.
        bool isEarly = Kills.Count > 0 && whim.Next(0, 12) == 0;
        var ledger = Victim.Live(
            program,
            folder,
            whim.Next(0, 1_000_000),
            isEarly ? 0 : whim.Next(5, 20),
            whim.Next(0, isEarly ? 2000 : whim.Next(0, 2) == 0 ? 4 : 300));
        if (ledger.Count == 0)
        {
            return null;
        }

        Expect("the program started with", ledger[0].Holdings);
        int rest = ledger.FindLastIndex(static line => line.Situation is Situation.OnMap or Situation.InCamp);
        allowed = [.. ledger.Skip(rest).Select(static line => line.Holdings).Distinct()];
        return ledger[^1].Situation;
    }

    private MemoryPreferenceStore Stored()
    {
        using var file = new FilePreferenceStore(Store, isAlone: true);
        ScreenFault.Compare("the file", $"{StoreObstacle.None} {StoreProblem.None}", $"{file.Obstacle} {file.TakeProblem()}");
        var copy = new MemoryPreferenceStore();
        copy.ReplaceAll(file);
        return copy;
    }

    private void Reopen(MemoryPreferenceStore stored, Situation? killed, bool playsOn)
    {
        using var game = new ScreenGame(new RandomRunPlayer(whim.Next(0, 1_000_000)), stored, null, static _ => false, folder);
        game.EnterCamp();
        if (Kills.Count > 0)
        {
            Expect("the next start found", Ledger.Holdings());
        }

        if (RunRoads.CanContinue(AccountDataManager.Instance.CurrentJob))
        {
            game.Continue(GameMode.NormalMode);
            bool goesOn = game.GoOnToADecision(static () => { });
            if (goesOn && killed is Situation.Asked or Situation.OnMap)
            {
                Expect("the tale went on with", Ledger.Holdings());
            }
        }
        else if (playsOn)
        {
            RunRoads.Begin(GameModes.Heroes[whim.Next(0, GameModes.Heroes.Count)], whim.Next(0, 4));
            PlayerData.Instance.Hero.hp = PlayerData.Instance.Hero.maxhp *= whim.Next(1, 30);
        }

        if (playsOn)
        {
            PlayOn(game);
        }

        ScreenFault.Compare("errors", "", string.Join('\n', ScreenGame.Errors));
    }

    private void PlayOn(ScreenGame game)
    {
        for (int steps = whim.Next(0, 120); steps > 0 && game.Step(); steps--)
        {
        }

        using var file = new FilePreferenceStore(Store, isAlone: true);
        file.ReplaceAll(Preferences.Current);

        // Closing a game within this process is the business of ScreenRun: whatever it has stored is taken as it is.
        allowed.Clear();
    }

    private void Expect(string what, string holdings)
    {
        if (allowed.Count > 0 && !allowed.Contains(holdings))
        {
            throw new ScreenFault($"{what}\n    {holdings}\n  and not with one of\n    {string.Join("\n    ", allowed)}");
        }
    }
}
