namespace Dusmere.Game;

using System;
using System.Collections.Generic;

public static class TimingManager
{
    private static readonly ETiming[] Timings = Enum.GetValues<ETiming>();

    /// <summary>The keys that the tables may use.</summary>
    public static IEnumerable<string> Keys => Enum.GetNames<ETiming>();

    public static int Count => Timings.Length;

    /// <summary>The moment of a key; an unknown one is logged and never comes.</summary>
    public static ETiming GetTimingEvent(string? key)
    {
        if (!key.IsHasContent())
        {
            return ETiming.NULL;
        }

        foreach (var timing in Timings)
        {
            if (timing.ToString() == key)
            {
                return timing;
            }
        }

        Debug.LogErrorFormat("timingCommond [{0}] not implement!", key);
        return ETiming.NULL;
    }
}
