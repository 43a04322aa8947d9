namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.IO;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;

/// <summary>The form of a preference file: a mark, a checksum of all that follows, then every key with its value.</summary>
internal static class PreferenceFile
{
    /// <summary>Mark and checksum: as good as the whole file when two are compared.</summary>
    public const int HeadLength = DataStart;

    private const int SumStart = 8;
    private const int VersionStart = 6;
    private const int DataStart = SumStart + sizeof(uint);

    private static ReadOnlySpan<byte> Mark => "PREFS-01"u8;

    public static byte[] Write(IReadOnlyCollection<KeyValuePair<string, object>> values)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write(Mark);
        writer.Write(0u);
        writer.Write(values.Count);
        foreach ((string key, object value) in values)
        {
            WriteText(writer, key);
            writer.Write(value is string);
            if (value is string text)
            {
                WriteText(writer, text);
            }
            else
            {
                writer.Write((int)value);
            }
        }

        byte[] file = stream.ToArray();
        BitConverter.TryWriteBytes(file.AsSpan(SumStart), Checksum(file.AsSpan(DataStart)));
        return file;
    }

    /// <summary>Fills in the file's values; false, and nothing filled in, when the file is not whole.</summary>
    public static bool Read(byte[] file, Dictionary<string, object> values) => file.AsSpan().StartsWith(Mark) && ReadPastMark(file, values);

    /// <summary>
    /// Whether a later version of this form begins like that. What can be read all the same is of this form, with a damaged mark.
    /// </summary>
    public static bool IsLater(byte[] file) => file.Length >= SumStart && file.AsSpan().StartsWith(Mark[..VersionStart])
        && !file.AsSpan(VersionStart..SumStart).ContainsAnyExceptInRange((byte)'0', (byte)'9')
        && file.AsSpan(VersionStart..SumStart).SequenceCompareTo(Mark[VersionStart..]) > 0
        && !ReadPastMark(file, []);

    private static bool ReadPastMark(byte[] file, Dictionary<string, object> values)
    {
        if (file.Length < DataStart || BitConverter.ToUInt32(file, SumStart) != Checksum(file.AsSpan(DataStart)))
        {
            return false;
        }

        var data = file.AsSpan(DataStart);
        try
        {
            for (int left = ReadNumber(ref data); left > 0; left--)
            {
                string key = ReadText(ref data);
                bool isText = data[..1][0] != 0;
                data = data[1..];
                values[key] = isText ? ReadText(ref data) : ReadNumber(ref data);
            }

            if (data.IsEmpty)
            {
                return true;
            }
        }
        catch (ArgumentException)
        {
            // A count or a length reaches beyond the end: the checksum only says that the file is as it was written.
        }

        values.Clear();
        return false;
    }

    private static void WriteText(BinaryWriter writer, string text)
    {
        byte[] bytes = Encoding.UTF8.GetBytes(text);
        writer.Write(bytes.Length);
        writer.Write(bytes);
    }

    private static int ReadNumber(ref Span<byte> data)
    {
        int number = BitConverter.ToInt32(data);
        data = data[sizeof(int)..];
        return number;
    }

    private static string ReadText(ref Span<byte> data)
    {
        int length = ReadNumber(ref data);
        string text = Encoding.UTF8.GetString(data[..length]);
        data = data[length..];
        return text;
    }

    private static uint Checksum(ReadOnlySpan<byte> data)
    {
        uint sum = uint.MaxValue;
        foreach (ulong word in MemoryMarshal.Cast<byte, ulong>(data))
        {
            sum = BitOperations.Crc32C(sum, word);
        }

        foreach (byte rest in data[(data.Length & ~7)..])
        {
            sum = BitOperations.Crc32C(sum, rest);
        }

        return sum;
    }
}
