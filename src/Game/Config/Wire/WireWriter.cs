/*
 * Appends tagged fields to one growing buffer. Every write reserves its room through Append, which
 * also moves the length. Sub-records are written in place by the same writer, and their length
 * prefix is filled in afterwards.
 */
namespace Dusmere.Game;

using System;
using System.Buffers.Binary;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;

/// <summary>Collects the bytes of a message. Can be cleared and used again.</summary>
public sealed class WireWriter
{
    private byte[] buffer = new byte[256];
    private int length;

    /// <summary>
    /// A view, not a copy: read or copy it before the next write or Clear.
    /// </summary>
    public ReadOnlySpan<byte> Written => buffer.AsSpan(0, length);

    public void Clear() => length = 0;

    public void WriteInt32(int field, int value)
    {
        WriteTag(field, WireType.Varint);
        // Widening through long keeps the sign, so a negative value takes ten bytes.
        WriteVarint((ulong)(long)value);
    }

    public void WriteInt64(int field, long value)
    {
        WriteTag(field, WireType.Varint);
        WriteVarint((ulong)value);
    }

    public void WriteFloat(int field, float value)
    {
        WriteTag(field, WireType.Fixed32);
        BinaryPrimitives.WriteSingleLittleEndian(Append(4), value);
    }

    public void WriteString(int field, string value)
    {
        ArgumentNullException.ThrowIfNull(value);
        WriteTag(field, WireType.LengthDelimited);
        int count = Encoding.UTF8.GetByteCount(value);
        WriteVarint((ulong)count);
        Encoding.UTF8.GetBytes(value, Append(count));
    }

    public void WriteMessage(int field, IMessage message)
    {
        ArgumentNullException.ThrowIfNull(message);
        WriteTag(field, WireType.LengthDelimited);

        // Most messages are short: keep one byte for the length, and make room when it takes more.
        int start = length + 1;
        Append(1);
        message.Write(this);
        int count = length - start;
        // With 300 bytes of content the prefix takes two bytes, so extra is 1 and the content
        // moves up by one.
        int extra = VarintLength((ulong)count) - 1;
        if (extra > 0)
        {
            Append(extra);
            // The spans are taken after Append, which may have replaced the buffer; CopyTo copes
            // with the overlap.
            buffer.AsSpan(start, count).CopyTo(buffer.AsSpan(start + extra));
        }

        // Steps back to the reserved byte so that the prefix fills the gap exactly, then jumps
        // over the content already in place.
        length = start - 1;
        WriteVarint((ulong)count);
        length += count;
    }

    public void WriteRaw(List<byte> bytes) => CollectionsMarshal.AsSpan(bytes).CopyTo(Append(bytes.Count));

    private void WriteTag(int field, WireType type) => WriteVarint(((ulong)field << 3) | (ulong)type);

    private void WriteVarint(ulong value)
    {
        var target = Append(VarintLength(value));
        for (int i = 0; i < target.Length - 1; i++, value >>= 7)
        {
            target[i] = (byte)(value | 0x80);
        }

        target[^1] = (byte)value;
    }

    /// <summary>
    /// The "| 1" lets zero count as one bit and so take one byte; 127 takes one byte, 128 takes
    /// two.
    /// </summary>
    private static int VarintLength(ulong value) => (BitOperations.Log2(value | 1) / 7) + 1;

    private Span<byte> Append(int count)
    {
        if (buffer.Length - length < count)
        {
            // Doubling keeps repeated appends cheap; the second operand covers a single piece
            // larger than that.
            Array.Resize(ref buffer, Math.Max(buffer.Length * 2, length + count));
        }

        length += count;
        return buffer.AsSpan(length - count, count);
    }
}
