/*
 * Writes a table time as text and compares such times by way of DateTime, where an impossible date
 * surfaces as a FormatException.
 */
namespace Dusmere.Game;

using System;
using System.Globalization;

public static partial class CustomTimeExtern
{
    /// <summary>
    /// Numbers are not padded: 5 March 2024, 07:04:00 becomes "2024-3-5 7:4:0".
    /// </summary>
    public static string ToDateTimeStr(this CustomTimeInfo time) => string.Create(
        CultureInfo.InvariantCulture,
        $"{time.Year}-{time.Month}-{time.Day} {time.Hours}:{time.Minutes}:{time.Seconds}");

    /// <summary>Whether the time lies between the two others, both left out.</summary>
    public static bool IsInRange(this CustomTimeInfo time, CustomTimeInfo start, CustomTimeInfo end)
    {
        // All three are converted before the comparison, so one impossible date throws even if the
        // other two would settle the answer.
        var (at, from, to) = (ToDateTime(time), ToDateTime(start), ToDateTime(end));
        return at > from && at < to;
    }

    private static DateTime ToDateTime(CustomTimeInfo time)
    {
        try
        {
            return new DateTime(time.Year, time.Month, time.Day, time.Hours, time.Minutes, time.Seconds);
        }
        catch (ArgumentOutOfRangeException)
        {
            throw new FormatException("There is no such date and time: " + time.ToDateTimeStr());
        }
    }
}
