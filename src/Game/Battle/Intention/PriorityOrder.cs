namespace Dusmere.Game;

using System;
using System.Collections.Generic;

internal static class PriorityOrder
{
    /// <summary>Puts higher priorities first. Equal ones keep their order, which a plain sort doesn't promise.</summary>
    public static void Sort<T>(List<T> entries, Func<T, int> getPriority)
    {
        for (int i = 1; i < entries.Count; i++)
        {
            var entry = entries[i];
            int priority = getPriority(entry);
            int place = i;
            for (; place > 0 && getPriority(entries[place - 1]) < priority; place--)
            {
                entries[place] = entries[place - 1];
            }

            entries[place] = entry;
        }
    }
}
