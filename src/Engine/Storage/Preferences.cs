namespace Dusmere.Engine;

/// <summary>The preference store of the current game.</summary>
public static class Preferences
{
    /// <summary>The store that the host has set; without one a store in memory, which ends with the game.</summary>
    public static IPreferenceStore Current
    {
        get
        {
            var game = GameContext.Current;
            if (game.Find<IPreferenceStore>() is { } store)
            {
                return store;
            }

            store = new MemoryPreferenceStore();
            game.Set(store);
            return store;
        }
    }

    /// <summary>Leaves the store as it is: from now on the game works on a copy, which ends with it.</summary>
    public static void Detach()
    {
        var copy = new MemoryPreferenceStore();
        copy.ReplaceAll(Current);
        GameContext.Current.Set<IPreferenceStore>(copy);
    }
}
