namespace Dusmere.Game;

using System.Collections.Generic;
using System.Text;
using Dusmere.Engine;

/// <summary>The registry of every singleton handed out, in the order of first use.</summary>
public static partial class Singleton
{
    public static IReadOnlyList<ISingleton> singletons => Registry.Entries;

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

    /// <summary>Tears down the singletons whose <see cref="ISingleton.delayDestroy"/> equals the flag, newest first.</summary>
    public static void Destroy(bool delay)
    {
        var entries = Registry.Entries;
        var names = new StringBuilder();
        for (int i = entries.Count - 1; i >= 0; i--)
        {
            var singleton = entries[i];
            names.Append(singleton).Append(", ");
            if (singleton.delayDestroy == delay)
            {
                singleton.Destroy();
                entries.Remove(singleton);
            }
        }

        Debug.Log("Destory Singleton list is: " + names);
    }

    private sealed class SingletonRegistry
    {
        public List<ISingleton> Entries { get; } = [];
    }
}
