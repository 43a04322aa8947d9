namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.IO;
using System.Security.Cryptography;
using System.Text;

/// <summary>The form of a preference file: a mark, the SHA-256 of all that follows, then every key with its value.</summary>
internal static class PreferenceFile
{
    private const int HashStart = 8;
    private const int DataStart = HashStart + SHA256.HashSizeInBytes;

    private static ReadOnlySpan<byte> Mark => "PREFS-01"u8;

    public static byte[] Write(IReadOnlyCollection<KeyValuePair<string, object>> values)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream, Encoding.UTF8);
        writer.Write(Mark);
        writer.Write(stackalloc byte[SHA256.HashSizeInBytes]);
        writer.Write(values.Count);
        foreach ((string key, object value) in values)
        {
            writer.Write(key);
            writer.Write(value is string);
            if (value is string text)
            {
                writer.Write(text);
            }
            else
            {
                writer.Write((int)value);
            }
        }

        byte[] file = stream.ToArray();
        SHA256.HashData(file.AsSpan(DataStart), file.AsSpan(HashStart));
        return file;
    }

    /// <summary>Fills in the file's values; false, and nothing filled in, when the file is not whole.</summary>
    public static bool Read(byte[] file, Dictionary<string, object> values)
    {
        if (file.Length < DataStart || !file.AsSpan(0, HashStart).SequenceEqual(Mark)
            || !SHA256.HashData(file.AsSpan(DataStart)).AsSpan().SequenceEqual(file.AsSpan(HashStart, SHA256.HashSizeInBytes)))
        {
            return false;
        }

        using var reader = new BinaryReader(new MemoryStream(file, DataStart, file.Length - DataStart), Encoding.UTF8);
        for (int left = reader.ReadInt32(); left > 0; left--)
        {
            string key = reader.ReadString();
            values[key] = reader.ReadBoolean() ? reader.ReadString() : reader.ReadInt32();
        }

        return true;
    }
}
