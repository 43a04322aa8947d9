namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Random picks that leave the run's seeded sequence alone, and repeated adds.</summary>
public static class CoreExtern
{
    /// <summary>A random item; taken out of the list when <paramref name="popout"/> is set. The default of an empty list.</summary>
    public static T? RandomPop<T>(this List<T>? list, bool popout = false)
    {
        if (list is not { Count: > 0 })
        {
            return default;
        }

        var item = list[GlobalRandom.Current.Range(0, list.Count)];
        if (popout)
        {
            list.Remove(item);
        }

        return item;
    }

    /// <summary>A random item, each with a chance of its weight over all weights.</summary>
    public static T? RandomPop<T>(this List<T>? list, List<int>? weights, bool popout = false) =>
        WeightedPick.Pop(list, weights, popout, total => GlobalRandom.Current.Range(0, total));

    public static void Add<T>(this List<T> list, T element, int num)
    {
        for (int i = 0; i < num; i++)
        {
            list.Add(element);
        }
    }
}
