/*
 * Walks the bytes of one message with a cursor. NextField reads a tag and sets Field and Type;
 * then one read, skip or keep call has to consume the value before NextField runs again, or value
 * bytes would be taken for a tag. Sub-records get a reader of their own over just their slice, one
 * level deeper, so they cannot run into the fields behind them. The struct is mutable and passed
 * by value: a copy moves its own position and leaves the caller's where it was.
 */
namespace Dusmere.Game;

using System;
using System.Buffers.Binary;
using System.Collections.Generic;
using System.Text;

/// <summary>Reads the fields of one message. Every length is checked against the rest before anything is made of it.</summary>
public ref struct WireReader
{
    /// <summary>
    /// Bounds the recursion, and with it the stack, for nested records and skipped groups alike.
    /// Depth 64 is still accepted, 65 throws.
    /// </summary>
    private const int MaxDepth = 64;

    private readonly ReadOnlySpan<byte> data;
    private readonly int depth;
    private int position;
    /// <summary>
    /// Where the current field's tag begins. KeepField copies from here, and SkipGroup uses it to
    /// tell where an end mark starts.
    /// </summary>
    private int fieldStart;

    public WireReader(ReadOnlySpan<byte> data)
        : this(data, 0)
    {
    }

    private WireReader(ReadOnlySpan<byte> data, int depth)
    {
        if (depth > MaxDepth)
        {
            throw new WireException("records lie too deep in one another");
        }

        this.data = data;
        this.depth = depth;
    }

    /// <summary>Number of the field that <see cref="NextField"/> found.</summary>
    public int Field { get; private set; }

    public WireType Type { get; private set; }

    /// <summary>
    /// A tag is the field number shifted left by three, plus the wire type. Byte 0x12 is 18: 18
    /// &gt;&gt; 3 gives field 2, and 18 &amp; 7 gives 2, LengthDelimited.
    /// </summary>
    public bool NextField()
    {
        if (position == data.Length)
        {
            return false;
        }

        fieldStart = position;
        ulong tag = ReadVarint();
        // The 32-bit limit keeps the number within an int. Wire types 6 and 7 pass here and throw
        // only when the value is read or skipped.
        if (tag > uint.MaxValue || tag >> 3 == 0)
        {
            throw new WireException("a field has no valid number");
        }

        Field = (int)(tag >> 3);
        Type = (WireType)(tag & 7);
        return true;
    }

    /// <summary>
    /// Takes the fixed-width forms too; a 64-bit value has to fit an int, or Narrow throws.
    /// </summary>
    public int ReadInt32() => Type switch
    {
        WireType.Varint => ReadVarint32(),
        WireType.Fixed32 => BinaryPrimitives.ReadInt32LittleEndian(Take(4)),
        WireType.Fixed64 => Narrow(BinaryPrimitives.ReadInt64LittleEndian(Take(8))),
        _ => throw Unfit(),
    };

    public long ReadInt64() => Type switch
    {
        WireType.Varint => (long)ReadVarint(),
        WireType.Fixed32 => BinaryPrimitives.ReadInt32LittleEndian(Take(4)),
        WireType.Fixed64 => BinaryPrimitives.ReadInt64LittleEndian(Take(8)),
        _ => throw Unfit(),
    };

    public float ReadFloat()
    {
        if (Type == WireType.Fixed32)
        {
            return BinaryPrimitives.ReadSingleLittleEndian(Take(4));
        }

        if (Type != WireType.Fixed64)
        {
            throw Unfit();
        }

        double wide = BinaryPrimitives.ReadDoubleLittleEndian(Take(8));
        float narrow = (float)wide;
        // A finite double beyond float's range throws, while a stored infinity passes through as
        // it is.
        return float.IsInfinity(narrow) && !double.IsInfinity(wide) ? throw new WireException("a number is too large") : narrow;
    }

    /// <summary>Half of all table cells hold one of three texts: these are shared.</summary>
    public string ReadString() => TakePayload() switch
    {
        [] => "",
        [(byte)'-', (byte)'1'] => "-1",
        [(byte)'N', (byte)'U', (byte)'L', (byte)'L'] => StringExtend.EmptyCell,
        var bytes => Encoding.UTF8.GetString(bytes),
    };

    /// <summary>Adds one value, or all values of a packed field.</summary>
    public void ReadInt32(List<int> list)
    {
        if (Type != WireType.LengthDelimited)
        {
            list.Add(ReadInt32());
            return;
        }

        // Packed values lie back to back without tags, so the loop reads plain varints and never
        // calls NextField. An empty payload adds nothing.
        var packed = new WireReader(TakePayload(), depth);
        while (packed.position < packed.data.Length)
        {
            list.Add(packed.ReadVarint32());
        }
    }

    public void ReadString(List<string> list) => list.Add(ReadString());

    public T ReadMessage<T>(T message)
        where T : class, IMessage
    {
        // The slice of a group ends before its end mark, so the record sees only its own fields,
        // just as with a length-delimited payload.
        message.Read(new WireReader(Type == WireType.StartGroup ? TakeGroup(Field) : TakePayload(), depth + 1));
        return message;
    }

    /// <summary>Keeps the current field, header and all, as it stands in the data.</summary>
    public void KeepField(List<byte> store)
    {
        // Saved before the skip, because skipping a group calls NextField, which moves fieldStart
        // to each inner field.
        int start = fieldStart;
        Skip(depth);
        store.AddRange(data[start..position]);
    }

    public void SkipField() => Skip(depth);

    private void Skip(int level)
    {
        switch (Type)
        {
            case WireType.Varint:
                ReadVarint();
                break;
            case WireType.Fixed32:
                Take(4);
                break;
            case WireType.Fixed64:
                Take(8);
                break;
            case WireType.LengthDelimited:
                TakePayload();
                break;
            // A group at the depth limit falls through to the default and throws, as does an end
            // mark without a group.
            case WireType.StartGroup when level < MaxDepth:
                SkipGroup(Field, level + 1);
                break;
            default:
                throw Unfit();
        }
    }

    /// <summary>Goes behind the group's end mark and gives the place where that mark begins.</summary>
    private int SkipGroup(int group, int level)
    {
        // Skip consumes inner groups whole, so the first end mark met here must carry this group's
        // number. That number comes in as an argument because NextField overwrites Field.
        while (NextField())
        {
            if (Type == WireType.EndGroup)
            {
                return Field == group ? fieldStart : throw new WireException("a group ends that never began");
            }

            Skip(level);
        }

        throw Truncated();
    }

    private ReadOnlySpan<byte> TakeGroup(int group)
    {
        int start = position;
        // SkipGroup moves the position behind the end mark but returns where the mark begins, so
        // the slice leaves it out.
        return data[start..SkipGroup(group, depth + 1)];
    }

    private ReadOnlySpan<byte> TakePayload()
    {
        if (Type != WireType.LengthDelimited)
        {
            throw Unfit();
        }

        ulong length = ReadVarint();
        // Compared as ulong before the cast; a huge length would otherwise wrap to a small or
        // negative int.
        return length <= (ulong)(data.Length - position) ? Take((int)length) : throw Truncated();
    }

    private ReadOnlySpan<byte> Take(int count)
    {
        if (count > data.Length - position)
        {
            throw Truncated();
        }

        position += count;
        return data.Slice(position - count, count);
    }

    private int ReadVarint32()
    {
        int start = position;
        ulong value = ReadVarint();
        // Five bytes hold 35 bits, enough for any int; the cast keeps the low 32.
        if (position - start <= 5)
        {
            return (int)value;
        }

        // Longer forms are accepted only for negative ints, which WriteInt32 extends to 64 bits:
        // -1 arrives as ten bytes.
        return (long)value is < 0 and >= int.MinValue ? (int)value : throw new WireException("a whole number is too long");
    }

    private ulong ReadVarint()
    {
        if (position < data.Length && data[position] < 0x80)
        {
            return data[position++];
        }

        ulong value = 0;
        // Seven bits per byte, lowest first, ten bytes at most. 0xAC 0x02 gives 44 + (2 << 7) =
        // 300.
        for (int shift = 0; shift < 70; shift += 7)
        {
            if (position == data.Length)
            {
                throw Truncated();
            }

            byte next = data[position++];
            value |= (ulong)(next & 0x7F) << shift;
            if (next < 0x80)
            {
                return value;
            }
        }

        throw new WireException("a whole number never ends");
    }

    private static int Narrow(long value) =>
        value == (int)value ? (int)value : throw new WireException("a number is too large");

    private readonly WireException Unfit() => new($"field {Field} cannot hold wire type {(int)Type}");

    private static WireException Truncated() => new("the data ends within a field");
}
