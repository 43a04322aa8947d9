/*
 * Runs a whole record through WireWriter or WireReader, and can look for one field number in
 * encoded data without building a record.
 */
namespace Dusmere.Game;

using System;

/// <summary>Whole records to bytes and back.</summary>
public static class Wire
{
    public static byte[] Encode(IMessage message)
    {
        var writer = new WireWriter();
        message.Write(writer);
        // Written is only a view of the writer's buffer, hence the copy.
        return writer.Written.ToArray();
    }

    /// <exception cref="WireException">The data is damaged or foreign.</exception>
    public static T Decode<T>(ReadOnlySpan<byte> data)
        where T : IMessage, new()
    {
        var message = new T();
        message.Read(new WireReader(data));
        return message;
    }

    /// <summary>
    /// Sees the top level only: sub-records are skipped whole. A hit returns at once, so whatever
    /// follows that field's header stays unchecked.
    /// </summary>
    public static bool HasField(ReadOnlySpan<byte> data, int number)
    {
        var reader = new WireReader(data);
        while (reader.NextField())
        {
            if (reader.Field == number)
            {
                return true;
            }

            reader.SkipField();
        }

        return false;
    }
}
