namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>The registry of every singleton handed out, in the order of first use.</summary>
public static partial class Singleton
{
    private static SingletonRegistry Registry => GameContext.Current.Get<SingletonRegistry>();

    public static void AddSingleton(ISingleton singleton)
    {
        // Table workers may be the first to ask for a manager.
        var entries = Registry.Entries;
        lock (entries)
        {
            if (!entries.Exists(entry => ReferenceEquals(entry, singleton)))
            {
                entries.Add(singleton);
            }
        }
    }

    /// <summary>Strikes off the managers that have ended with their scene.</summary>
    public static void ForgetEnded()
    {
        var entries = Registry.Entries;
        lock (entries)
        {
            entries.RemoveAll(static entry => entry is Component { IsDestroyed: true });
        }
    }

    private sealed class SingletonRegistry
    {
        public List<ISingleton> Entries { get; } = [];
    }
}
