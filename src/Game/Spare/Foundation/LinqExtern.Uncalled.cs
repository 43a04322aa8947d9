/*
 * Helpers for walking lists and arrays, for using a list as queue or stack, and for joining
 * arrays. A null list or array counts as empty, and adding to a null list does nothing. Index 0 is
 * the front: EnqueueList adds at the end, PushList at the front, and PopFirst takes from the
 * front, so the method used for adding decides whether the oldest or the newest item comes out
 * first.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Globalization;

public static partial class LinqExtern
{
    /// <summary>Calls back for every item until the callback answers false; items added on the way are visited too.</summary>
    public static void ForEachEx<T>(this List<T>? list, Func<T, bool>? onDealItemWithBreak)
    {
        // A null list makes the comparison false, which ends the loop. Count is read anew on each
        // pass; a callback that removes its own item makes the loop skip the next one.
        for (int i = 0; onDealItemWithBreak is not null && i < list?.Count; i++)
        {
            if (!onDealItemWithBreak(list[i]))
            {
                return;
            }
        }
    }

    public static void ForEachEx<T>(this T[]? array, Func<T, bool>? onDealItemWithBreak)
    {
        for (int i = 0; onDealItemWithBreak is not null && i < array?.Length; i++)
        {
            if (!onDealItemWithBreak(array[i]))
            {
                return;
            }
        }
    }

    public static void ForEachIndexEx<T>(this List<T>? list, Func<int, bool>? onDealItemWithBreak)
    {
        for (int i = 0; onDealItemWithBreak is not null && i < list?.Count; i++)
        {
            if (!onDealItemWithBreak(i))
            {
                return;
            }
        }
    }

    public static void ForEachIndexEx<T>(this T[]? array, Func<int, bool>? onDealItemWithBreak)
    {
        for (int i = 0; onDealItemWithBreak is not null && i < array?.Length; i++)
        {
            if (!onDealItemWithBreak(i))
            {
                return;
            }
        }
    }

    public static void EnqueueList<T>(this List<T>? list, T element) => list?.Add(element);

    public static void PushList<T>(this List<T>? list, T element) => list?.Insert(0, element);

    /// <summary>Inserts at the place, or at the end (with an error) when the list is shorter.</summary>
    public static void InsertList<T>(this List<T>? list, T element, int i)
    {
        int count = list?.Count ?? 0;
        if (i > count)
        {
            Debug.LogError(string.Create(CultureInfo.InvariantCulture, $"error insert index {i} to Count {count}"));
        }

        // With 3 items, 5 logs an error and lands at 3, while -1 lands at 0 without one.
        list?.Insert(Math.Clamp(i, 0, count), element);
    }

    public static T? PopFirst<T>(this List<T>? list)
    {
        if (list is not { Count: > 0 })
        {
            // For value types this looks like a stored zero; check Count first where that matters.
            return default;
        }

        var first = list[0];
        list.RemoveAt(0);
        return first;
    }

    public static T? DequeueList<T>(this List<T>? list) => list.PopFirst();

    public static T? PeekList<T>(this List<T>? list) => list is { Count: > 0 } ? list[0] : default;

    public static T[] AddArray<T>(params T[]?[] arrays)
    {
        var all = new List<T>();
        foreach (var array in arrays)
        {
            all.AddRange(array ?? []);
        }

        return [.. all];
    }
}
