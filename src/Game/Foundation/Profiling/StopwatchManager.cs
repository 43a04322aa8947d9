namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Named stopwatches that time the phases of a battle. Everything here does nothing until switched on.</summary>
public sealed partial class StopwatchManager : Singleton<StopwatchManager>
{
    private readonly Dictionary<string, StopWatchControler> stopWatchDictionary = [];
    private bool isLogged;

    public static bool isEnable
    {
        get => Instance.Enabled;
        set => Instance.Enabled = value;
    }

    // Read on every raised event, by a holder of the instance.
    internal bool Enabled { get; private set; }

    /// <summary>Whether the watches tell their times.</summary>
    internal ref bool IsLogged => ref isLogged;

    /// <summary>
    /// What is being timed now; the watches of the event bus begin with it, so that previews are counted apart from plays.
    /// </summary>
    internal string Subject { get; set; } = "打牌";

    public static void Log(string info)
    {
        if (Instance.isLogged)
        {
            Debug.LogFormat("#Perform#{0}", info);
        }
    }

    public void InitAndStart(string tag)
    {
        if (Enabled)
        {
            GetOrCreate(tag).InitAndStart(tag);
        }
    }

    /// <summary>Arms the watch without starting it.</summary>
    public void InitAndActive(string tag)
    {
        if (Enabled)
        {
            var watch = GetOrCreate(tag);
            watch.Init();
            watch.Active(true);
        }
    }

    public void Active(string tag, bool active) => Find(tag)?.Active(active);

    public void PauseWatch(string tag) => Find(tag)?.Pause();

    public void RestartWatch(string tag) => Find(tag)?.ReStart();

    public void StopWatch(string tag) => Find(tag)?.Stop(tag);

    public void ClearAllWatch()
    {
        if (Enabled)
        {
            foreach (var watch in stopWatchDictionary.Values)
            {
                watch.Clear();
            }
        }
    }

    internal StopWatchControler? Find(string tag) => Enabled ? stopWatchDictionary.GetValueOrDefault(tag) : null;

    private StopWatchControler GetOrCreate(string tag)
    {
        if (!stopWatchDictionary.TryGetValue(tag, out var watch))
        {
            stopWatchDictionary[tag] = watch = new StopWatchControler();
        }

        return watch;
    }
}
