namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Picks, ranged draws and the deck shuffle on the run's random source.</summary>
public static partial class RandManagerExtern
{
    /// <summary>A random item; taken out of the list when <paramref name="popout"/> is set. The default of an empty list.</summary>
    public static T? RandMgrPop<T>(this List<T>? list, bool popout, bool isUseSeed)
    {
        if (list is not { Count: > 0 })
        {
            return default;
        }

        var item = list[RandManager.Instance.Range(0, list.Count, isUseSeed)];
        if (popout)
        {
            list.Remove(item);
        }

        return item;
    }

    /// <summary>A random item, each with a chance of its weight over all weights; one draw.</summary>
    public static T? RandMgrPop<T>(this List<T>? list, List<int>? weights, bool popout, bool isUseSeed) =>
        WeightedPick.Pop(list, weights, popout, total => RandManager.Instance.Range(0, total, isUseSeed));

    /// <summary>One number for each range of "a;b|c;d", moved so that their sum lies within the total "a;b".</summary>
    public static List<int> RandMgrRange(this string itemRanges, string totalRange, bool isUseSeed)
    {
        var ranges = new List<IntRange>();
        var values = new List<int>();
        foreach (string piece in itemRanges.ToParaList('|'))
        {
            var range = piece.ToRange();
            ranges.Add(range);
            values.Add(RandManager.Instance.Range(range.start, range.end + 1, isUseSeed));
        }

        values.Limit(ranges, totalRange.ToRange());
        return values;
    }

    /// <summary>Shuffles with the run's seed: one draw an item.</summary>
    public static void ShuffleInPlace<T>(this IList<T>? arr)
    {
        for (int count = arr?.Count ?? 0; count > 0; count--)
        {
            int i = count - 1;
            int j = RandManager.Instance.Range(0, count, true);
            (arr![i], arr[j]) = (arr[j], arr[i]);
        }
    }
}
