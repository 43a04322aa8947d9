namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>
/// Keeps a half-given reward out of the store. While a grant waits for the player, saves of the run are held back; a game
/// that is closed then goes on from before the grant, so that nothing is paid without its goods, or given twice.
/// </summary>
public sealed class RunSave
{
    private readonly HashSet<object> holds = [];
    private readonly Dictionary<string, JobData> heldBack = [];

    /// <summary>A grant has begun and not ended: the store holds the run as it was before.</summary>
    public static bool IsHolding => Instance.holds.Count > 0;

    private static RunSave Instance => GameContext.Current.Get<RunSave>();

    /// <summary>Runs a grant, saves the run once when it reports its end, and goes on. Grants may lie inside one another.</summary>
    public static void AsOne(Action<Action> grant, Action? then = null)
    {
        object hold = new();
        Instance.holds.Add(hold);
        grant(() =>
        {
            PlayerData.Instance.SaveData();
            if (Instance.holds.Remove(hold) && Instance.holds.Count == 0)
            {
                Release();
            }

            then?.Invoke();
        });
    }

    /// <summary>Notes what stands whatever becomes of a grant under way: in the run, and in the stored one from before it.</summary>
    public static void Note(Action<HeroData> change)
    {
        var run = PlayerData.Instance;
        change(run.Hero);
        run.SaveData();
        if (IsHolding && JobDataIO.ReadJobData((Job_Type)run.Job.jobType) is { _hero: { } hero } stored)
        {
            change(hero);
            DataCenter.Instance.SaveData(JobDataIO.GetSaveKey(stored, GameMode.NormalMode), stored);
        }
    }

    /// <summary>The scene is left, and no grant that waited in it will report: stores what was held back.</summary>
    public static void Release()
    {
        var saves = Instance;
        saves.holds.Clear();
        foreach (var (key, run) in saves.heldBack)
        {
            DataCenter.Instance.SaveData(key, run);
        }

        saves.heldBack.Clear();
    }

    /// <summary>
    /// The player leaves the run in the middle of a grant: it goes back to what is stored. False when there is nothing to undo.
    /// </summary>
    public static bool Undo()
    {
        if (!IsHolding)
        {
            return false;
        }

        Instance.holds.Clear();
        Instance.heldBack.Clear();
        AccountDataManager.Instance.BackToStored();
        PlayerData.Instance.SetNormalData();
        return true;
    }

    internal static void Store(string key, JobData run)
    {
        if (IsHolding)
        {
            Instance.heldBack[key] = run;
        }
        else
        {
            DataCenter.Instance.SaveData(key, run);
        }
    }
}
