/*
 * Checks the message classes against protobuf-net, which is taught only the field list in the
 * embedded Messages.tsv. ReadFields and TypeOf turn that list into types, and Make fills a record
 * of each type with random values by reflection. One test compares the bytes of both serialisers
 * and lets protobuf-net read what Wire wrote. The other leaves protobuf-net out and sends the
 * bytes through Read and Wire.Encode again, with an unlisted field at the end.
 */
namespace Dusmere.Game.Tests.Config;

using System;
using System.Collections;
using System.IO;
using System.Linq;
using Dusmere.Game;
using ProtoBuf.Meta;
using Xunit;

/// <summary>Compares the generated code with an independent serialiser that only knows the list of fields.</summary>
public sealed class WireModelTests
{
    /// <summary>
    /// A model of its own, so types added here don't reach protobuf-net's shared default model.
    /// </summary>
    private readonly RuntimeTypeModel other = RuntimeTypeModel.Create();
    /// <summary>
    /// The fixed seed makes a failure repeatable. Values are drawn in the order Make visits types
    /// and properties, so a new property shifts the values after it.
    /// </summary>
    private readonly Random random = new(11);

    [Fact]
    public void All_messages_take_the_bytes_of_an_independent_serialiser()
    {
        // The first cell is the message name, so each group holds the fields of one message.
        var messages = ReadFields().GroupBy(cells => cells[0]).ToList();
        Assert.Equal(103, messages.Count);
        foreach (var message in messages)
        {
            // Without the default behaviour protobuf-net ignores what it could learn from the
            // class itself. All types are added before the second loop serialises, because a
            // record can hold records of other types.
            var type = other.Add(TypeOf(message.Key), applyDefaultBehaviour: false);
            foreach (string[] cells in message)
            {
                // The cells after the name are the field number, the member name and a label that
                // may start with "repeated".
                var field = type.AddField(int.Parse(cells[1]), cells[2]);
                // A required field is written even when it is zero, as Wire does; otherwise
                // protobuf-net would leave zeros out.
                field.IsRequired = !cells[3].StartsWith("repeated", StringComparison.Ordinal);
                // Each element of a list then gets its own tag instead of one block for the whole
                // list.
                field.IsPacked = false;
            }
        }

        foreach (var type in messages.Select(message => TypeOf(message.Key)))
        {
            var record = (IMessage)Make(type, depth: 0);
            byte[] bytes = Wire.Encode(record);
            using var theirs = new MemoryStream();
            other.Serialize(theirs, record);
            Assert.True(bytes.AsSpan().SequenceEqual(theirs.ToArray()), type.FullName);

            // The way back: protobuf-net reads the bytes of Wire, and encoding its result must
            // give them again.
            var back = (IMessage)other.Deserialize(new MemoryStream(bytes), null, type);
            Assert.True(bytes.AsSpan().SequenceEqual(Wire.Encode(back)), type.FullName);
        }
    }

    [Fact]
    public void Every_record_read_and_written_again_is_the_same_bytes()
    {
        foreach (var type in ReadFields().Select(cells => cells[0]).Distinct().Select(TypeOf))
        {
            // Behind the known fields stands field 999 with the number 7.
            byte[] bytes = [.. Wire.Encode((IMessage)Make(type, depth: 0)), 0xB8, 0x3E, 0x07];
            // The tag is 999 * 8 + 0 = 7992, as a varint B8 3E (0x38 + 0x3E * 128). A reader that
            // dropped the field would make the result three bytes shorter.
            var read = (IMessage)Activator.CreateInstance(type)!;
            read.Read(new WireReader(bytes));
            Assert.True(bytes.AsSpan().SequenceEqual(Wire.Encode(read)), type.FullName);
        }
    }

    private static string[][] ReadFields()
    {
        using var text = new StreamReader(typeof(WireModelTests).Assembly.GetManifestResourceStream("Messages.tsv")!);
        // Skip(1) drops the heading line, and empty lines are removed before it counts.
        return [.. text.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries).Skip(1).Select(line => line.Split('\t'))];
    }

    private static Type TypeOf(string name)
    {
        // Reflection joins nested types with '+', so "Space.Outer.Inner" becomes
        // "Dusmere.Space.Outer+Inner". A name that doesn't exist throws here.
        string[] parts = name.Split('.', 3);
        return typeof(IMessage).Assembly.GetType($"Dusmere.{parts[0]}.{string.Join('+', parts[1..])}", throwOnError: true)!;
    }

    /// <summary>
    /// Fills a new record and calls itself through Value for nested ones. From depth 3 on, lists
    /// stay empty and references stay as the constructor left them, which ends the recursion for
    /// types that contain themselves.
    /// </summary>
    private object Make(Type type, int depth)
    {
        object record = Activator.CreateInstance(type)!;
        foreach (var property in type.GetProperties().Where(property => property.Name != "UnknownFields"))
        {
            // A list is known by its value, not its declared type, so the constructor must have
            // created it. It gets 0 to 2 elements in place.
            if (property.GetValue(record) is IList list)
            {
                for (int i = depth < 3 ? random.Next(3) : 0; i > 0; i--)
                {
                    list.Add(Value(property.PropertyType.GetGenericArguments()[0], depth));
                }
            }
            else if (depth < 3 || property.PropertyType.IsValueType)
            {
                property.SetValue(record, Value(property.PropertyType, depth));
            }
        }

        return record;
    }

    /// <summary>
    /// The ranges reach the awkward encodings: negative ints, numbers of several bytes, and texts
    /// of up to 59 characters with three UTF-8 bytes each, whose length of up to 177 needs a second
    /// byte. Floats are quarters, which are exact. An enum needs at least five values, since the
    /// index runs from 0 to 4.
    /// </summary>
    private object Value(Type type, int depth) =>
        type == typeof(int) ? random.Next(-300, 70000)
        : type == typeof(long) ? random.NextInt64()
        : type == typeof(float) ? random.Next(-5, 5) / 4f
        : type == typeof(string) ? new string('纸', random.Next(60))
        : type.IsEnum ? Enum.GetValues(type).GetValue(random.Next(5))!
        : Make(type, depth + 1);
}
