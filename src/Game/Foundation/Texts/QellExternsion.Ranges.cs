/*
 * Parses ranges, adds with wrap-around, and fits a list of numbers to a total. Limit first clamps
 * each value to its own range and sums them; only when that sum misses the total range does it
 * hand over to Approach, which changes the caller's list in place. Approach draws from
 * GlobalRandom and reports through the log when the ranges leave no solution.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Text;

public static partial class QellExternsion
{
    /// <summary>The sum, started again from 0 where it would pass the largest number.</summary>
    public static int AddCircleMax(int value, int dValue) =>
        value < int.MaxValue - dValue ? value + dValue : value - int.MaxValue + dValue;

    /// <summary>Reads a range written a;b.</summary>
    public static IntRange ToRange(this string? content)
    {
        // Pieces that are no whole numbers are skipped before the match, and numbers after the
        // second are ignored.
        if (content.ToIntList(';') is [int start, int end, ..])
        {
            // The record keeps a length, not an end: "2;5" becomes start 2 and length 3, and its
            // end gives 5 again.
            return new IntRange(start, end - start);
        }

        Debug.LogError("range format is error!");
        return default;
    }

    /// <summary>
    /// Holds every value within its own range, then moves random ones until their sum lies in the total range.
    /// These draws never touch the run's seeded sequence.
    /// </summary>
    public static void Limit(this List<int> list, IReadOnlyList<IntRange> rngSingle, IntRange rngTotal, int totalBase = 0)
    {
        if (list.Count != rngSingle.Count)
        {
            Debug.LogError("[error] list count not equal the singleRange cout!");
            return;
        }

        int sum = totalBase;
        for (int i = 0; i < list.Count; i++)
        {
            // Clamping comes before summing, so Approach starts with no negative room.
            list[i] = Math.Max(rngSingle[i].start, Math.Min(rngSingle[i].end, list[i]));
            sum += list[i];
        }

        if (rngTotal.length < 0)
        {
            // A range written high to low has no sum inside.
            Debug.LogError("range format is error!");
        }
        else if (sum < rngTotal.start)
        {
            Approach(list, rngSingle, rngTotal, sum, up: true);
        }
        else if (sum > rngTotal.end)
        {
            Approach(list, rngSingle, rngTotal, sum, up: false);
        }
    }

    private static void Approach(List<int> list, IReadOnlyList<IntRange> rngSingle, IntRange rngTotal, int sum, bool up)
    {
        // Only places that can still move in the wanted direction are candidates, so an empty list
        // means that nothing more can be done.
        var random = GlobalRandom.Current;
        var movable = new List<int>();
        for (int i = 0; i < list.Count; i++)
        {
            if (Room(i) > 0)
            {
                movable.Add(i);
            }
        }

        while (movable.Count > 0)
        {
            int place = movable[random.Range(0, movable.Count)];
            // The second bound stops at the far end of the total, so the sum can't overshoot. With
            // a total of 10 to 12, a sum of 7 and room for 8, the draw is 0 to 8 but the step at
            // most 5. A step of 0 is possible and only costs another round.
            int step = Math.Min(random.Range(0, Room(place) + 1), up ? rngTotal.end - sum : sum - rngTotal.start);
            int signed = up ? step : -step;
            list[place] += signed;
            sum += signed;
            if (Room(place) == 0)
            {
                // Removes by value, not by position; each place is in the list once.
                movable.Remove(place);
            }

            if (up ? sum >= rngTotal.start : sum <= rngTotal.end)
            {
                return;
            }
        }

        // Every place stands at its limit here, and the list keeps the values it was moved to.
        Debug.LogError(Failure(list, rngSingle, rngTotal, up ? "smaller  rangtotal start" : "bigger  rangtotal end"));

        int Room(int i) => up ? rngSingle[i].end - list[i] : list[i] - rngSingle[i].start;
    }

    private static string Failure(List<int> list, IReadOnlyList<IntRange> rngSingle, IntRange rngTotal, string reason)
    {
        var text = new StringBuilder("can not found a result, ").Append(reason).Append("! each item:");
        foreach (int value in list)
        {
            text.Append(value).Append(' ');
        }

        text.Append("rngItems:");
        foreach (var range in rngSingle)
        {
            AppendRange(text, range);
        }

        return AppendRange(text.Append("total Range:"), rngTotal).ToString();
    }

    private static StringBuilder AppendRange(StringBuilder text, IntRange range) =>
        text.Append('[').Append(range.start).Append(',').Append(range.end).Append(']');
}
