namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>The one rule of weighted draws: every entry's chance is its weight over the total, with one draw a pick.</summary>
public static class WeightedPick
{
    /// <summary>The entry that the draw <paramref name="r"/> in [0, total) falls on, or -1 when all weights are 0.</summary>
    public static int IndexOf(IReadOnlyList<int> weights, int r)
    {
        int sum = 0;
        for (int i = 0; i < weights.Count; i++)
        {
            sum += weights[i];
            if (weights[i] != 0 && sum > r)
            {
                return i;
            }
        }

        return -1;
    }

    internal static T? Pop<T>(List<T>? list, List<int>? weights, bool popout, Func<int, int> draw)
    {
        if (list is not { Count: > 0 } || weights?.Count != list.Count)
        {
            return default;
        }

        int total = 0;
        foreach (int weight in weights)
        {
            total += weight;
        }

        int index = IndexOf(weights, draw(total));
        if (index < 0)
        {
            return default;
        }

        var item = list[index];
        if (popout)
        {
            list.RemoveAt(index);
        }

        return item;
    }
}
