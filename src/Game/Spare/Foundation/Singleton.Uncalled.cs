/*
 * Tears singletons down in two groups, split by their delayDestroy flag, working on the registry's
 * own list.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Text;

public static partial class Singleton
{
    public static IReadOnlyList<ISingleton> singletons => Registry.Entries;

    /// <summary>Tears down the singletons whose <see cref="ISingleton.delayDestroy"/> equals the flag, newest first.</summary>
    public static void Destroy(bool delay)
    {
        var entries = Registry.Entries;
        var names = new StringBuilder();
        // Runs backward, so removing an entry doesn't shift those still to be visited.
        for (int i = entries.Count - 1; i >= 0; i--)
        {
            var singleton = entries[i];
            // Added before the flag is tested, so the log also names singletons that stay.
            names.Append(singleton).Append(", ");
            if (singleton.delayDestroy == delay)
            {
                singleton.Destroy();
                entries.Remove(singleton);
            }
        }

        Debug.Log("Destory Singleton list is: " + names);
    }
}
