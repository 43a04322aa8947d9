namespace Dusmere.Game;

using System;
using System.Buffers.Binary;
using System.Collections.Generic;

/// <summary>Bit fields and small conversions of numbers; the plane geometry stands in MathUtil.Plane.cs.</summary>
public static partial class MathUtil
{
    private const float Tolerance = 0.00015f;

    /// <summary>Some bits of a number, from a place upward.</summary>
    public static long bits(long num, int start, int count) => (num >> start) & Mask(count);

    /// <summary>Packs pairs of bit count and value, the last pair into the lowest bits; 0 when a value does not fit.</summary>
    public static long makeBits(params ReadOnlySpan<int> values)
    {
        long result = 0;
        int offset = 0;
        for (int i = values.Length - 2; i >= 0; i -= 2)
        {
            long value = values[i + 1];
            if ((value & ~Mask(values[i])) != 0)
            {
                Debug.LogError("makebits value out of bit range : " + value);
                return 0;
            }

            result += value << offset;
            offset += values[i];
        }

        return result;
    }

    /// <summary>Takes a packed number apart into fields of the given bit counts.</summary>
    public static List<long> splitbits(int value, params ReadOnlySpan<int> values)
    {
        var fields = new List<long>();
        int offset = 0;
        for (int i = values.Length - 1; i >= 0; i--)
        {
            fields.Add(bits(value, offset, values[i]));
            offset += values[i];
        }

        fields.Reverse();
        return fields;
    }

    /// <summary>Greater by more than rounding.</summary>
    public static bool FGreat(float numA, float numB) => numA > numB && MathF.Abs(numA - numB) >= Tolerance;

    public static long Sqr(long scalar) => unchecked(scalar * scalar);

    public static int Sqr(int scalar) => unchecked(scalar * scalar);

    /// <summary>The whole numbers in a block of bytes, four bytes each, lowest first.</summary>
    public static List<int> BitConverterToInt(byte[] dataBytes)
    {
        if (dataBytes.Length % sizeof(int) != 0)
        {
            throw new ArgumentException("The last number is incomplete.", nameof(dataBytes));
        }

        var numbers = new List<int>(dataBytes.Length / sizeof(int));
        for (int i = 0; i < dataBytes.Length; i += sizeof(int))
        {
            numbers.Add(BinaryPrimitives.ReadInt32LittleEndian(dataBytes.AsSpan(i)));
        }

        return numbers;
    }

    /// <summary>1 to 5 as Roman numerals; all else is empty.</summary>
    public static string ChangeRomanNumerals(int num) => num switch
    {
        1 => "I",
        2 => "II",
        3 => "III",
        4 => "IV",
        5 => "V",
        _ => string.Empty,
    };

    /// <summary>The local time so many seconds after 1970, by the zone's offset of that day.</summary>
    public static DateTime TransToDateTime(int t) => DateTime.UnixEpoch.ToLocalTime().AddSeconds(t);

    private static long Mask(int count) => (1L << count) - 1;
}
