namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.QellData;

// Small conversions, and blocks of free places in a list.
public static partial class QellExternsion
{
    private const int BeijingHours = 8;

    private static readonly string[] Months = ["Jan", "Feb", "Mar", "Apr", "May", "Jun", "Jul", "Aug", "Sep", "Oct", "Nov", "Dec"];

    public static bool True(this int value) => value != 0;

    public static bool IsTrue(this int value) => value != 0;

    public static int ToInt(this bool value) => value ? 1 : 0;

    /// <summary>Whether the number stands for "no upper limit".</summary>
    public static bool IsMax(this int value) => value == int.MaxValue;

    /// <summary>Whether the number stands for "no lower limit".</summary>
    public static bool IsMin(this int value) => value == int.MinValue;

    public static bool IsHasNaN(this Vector3 v) => float.IsNaN(v.X) || float.IsNaN(v.Y) || float.IsNaN(v.Z);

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
        if (words.Count <= 5 || words[4].ToIntList(':') is not [int hour, int minute, int second, ..])
        {
            Debug.LogError("获取网络时间异常");
            return str;
        }

        int day = words[1].ToInt();
        int year = words[3].ToInt();
        int month = Array.IndexOf(Months, words[2]) + 1;
        if (month == 0)
        {
            month = DateTime.Now.Month;
        }

        hour += BeijingHours;
        if (hour >= 24)
        {
            hour -= 24;
            day++;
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

    public static LinkedListNode<int> GetAt(this LinkedList<int> t, int index)
    {
        var node = t.First!;
        for (int i = 0; i < index; i++)
        {
            node = node.Next!;
        }

        return node;
    }

    /// <summary>How many free places (0) follow one another from here; -1 when this one is taken.</summary>
    public static int GetEmptyBlockLength(this LinkedList<int> t, int startingIndex)
    {
        int length = CountFrom(t.GetAt(startingIndex), free: true);
        return length == 0 ? -1 : length;
    }

    /// <summary>How many taken places lie between here and the next free one.</summary>
    public static int FindNextOpen(this LinkedList<int> t, int startingIndex) => CountFrom(t.GetAt(startingIndex), free: false);

    /// <summary>Writes a value into a block of places, at least into the first.</summary>
    public static void SetAt(this LinkedList<int> t, int start, int length, int value)
    {
        var node = t.GetAt(start);
        do
        {
            node.Value = value;
            node = node.Next;
            length--;
        }
        while (length > 0 && node is not null);
    }

    /// <summary>The height of the first picture on an object or below it, in the object's own scale; 0 without one.</summary>
    public static float FindModelHeight(this SceneObject go) => (go.GetBelow<Visual>()?.Bounds.Height ?? 0) * go.LocalScale.Y;

    /// <summary>Hides a floating text and takes it from its parent.</summary>
    public static void SetBackFalse(this Component tmp)
    {
        tmp.Object.SetActive(false);
        tmp.Object.SetParent(null);
    }

    private static int CountFrom(LinkedListNode<int>? node, bool free)
    {
        int count = 0;
        for (; node is not null && node.Value == 0 == free; node = node.Next)
        {
            count++;
        }

        return count;
    }
}
