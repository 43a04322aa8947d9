/*
 * Converts small values: flags to numbers, separated text to element counts, and the GMT date of a
 * network answer to Beijing time. The date is taken apart by hand with the helpers of
 * StringExtend, then the hour is moved and any overflow carried into day, month and year.
 */
namespace Dusmere.Game;

using System;
using System.Globalization;
using Dusmere.QellData;

// Small conversions, and blocks of free places in a list.
public static partial class QellExternsion
{
    private const int BeijingHours = 8;

    private static readonly string[] Months = ["Jan", "Feb", "Mar", "Apr", "May", "Jun", "Jul", "Aug", "Sep", "Oct", "Nov", "Dec"];

    public static int ToInt(this bool value) => value ? 1 : 0;

    /// <summary>Counts in the order fire, ice, electrical, dark; missing ones are 0.</summary>
    public static Elements ToElementsInfo(this string? str, char sign)
    {
        var numbers = str.ToIntList(sign);
        return new Elements { Fire = At(0), Ice = At(1), Electrical = At(2), Dark = At(3) };

        int At(int i) => i < numbers.Count ? numbers[i] : 0;
    }

    /// <summary>The date of a network answer ("Wed, 15 Nov 2023 08:12:31 GMT") as Beijing time.</summary>
    public static string ToBjsTime(this string str)
    {
        var words = str.ToParaList(' ');
        // Six words are needed, the zone included; otherwise the text goes back unchanged.
        if (words.Count <= 5 || words[4].ToIntList(':') is not [int hour, int minute, int second, ..])
        {
            Debug.LogError("获取网络时间异常");
            return str;
        }

        int day = words[1].ToInt();
        int year = words[3].ToInt();
        // IndexOf gives -1 for an unknown name, so 0 marks a month that wasn't recognised.
        int month = Array.IndexOf(Months, words[2]) + 1;
        if (month == 0)
        {
            month = DateTime.Now.Month;
        }

        hour += BeijingHours;
        // At 20:15 on 31 Dec the hour becomes 28, then 4; day 32 exceeds 31 and becomes 1, and
        // month 13 becomes January of the next year.
        if (hour >= 24)
        {
            hour -= 24;
            day++;
            // DaysInMonth throws for years outside 1 to 9999, and ToInt gives 0 for an unreadable
            // year.
            int daysInMonth = DateTime.DaysInMonth(Math.Clamp(year, 1, 9999), month);
            if (day > daysInMonth)
            {
                day -= daysInMonth;
                month++;
            }

            if (month > 12)
            {
                month = 1;
                year++;
            }
        }

        return string.Create(CultureInfo.InvariantCulture, $"({year}-{month}-{day}  {hour}:{minute}:{second} BJS)");
    }
}
