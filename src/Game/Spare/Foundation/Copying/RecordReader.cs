/*
 * Rebuilds an object graph from its binary form, led by the declared type of each place. Read
 * handles one place: plain values are read directly, while references and nullables begin with a
 * tag that leads to null, an earlier object or a new one. ReadNew picks string, array, collection
 * or record, whose items and fields come back through Read. Each branch must consume bytes and
 * number objects in the same order as RecordWriter.
 */
namespace Dusmere.Game;

using System;
using System.Collections;
using System.Collections.Generic;
using System.IO;
using System.Reflection;
using System.Runtime.CompilerServices;

/// <summary>Reads what <see cref="RecordWriter"/> wrote. Damaged data ends in a failure, never in a half-read graph.</summary>
internal sealed class RecordReader(Stream source, Assembly records)
{
    private readonly BinaryReader reader = new(source);
    /// <summary>
    /// The position is the object's number; boxed values get none, here as in the writer.
    /// </summary>
    private readonly List<object> known = [];

    public object? Read(Type declared)
    {
        // Records that lie too deep in one another would end the program, which no caller could catch.
        RuntimeHelpers.EnsureSufficientExecutionStack();
        // A plain value can't be null or shared, so no tag stands before it.
        if (declared.IsValueType && Nullable.GetUnderlyingType(declared) is null)
        {
            return ReadValue(declared);
        }

        switch ((RecordTag)reader.ReadByte())
        {
            case RecordTag.None:
                return null;
            case RecordTag.Known:
                int number = reader.ReadInt32();
                return number >= 0 && number < known.Count
                    ? known[number]
                    : throw new InvalidDataException("There is no object " + number + ".");
            case RecordTag.New:
                // A nullable with a value is stored as its underlying type: for int? the tag and
                // four bytes.
                return ReadNew(Nullable.GetUnderlyingType(declared) ?? declared);
            default:
                throw new InvalidDataException("The record is damaged.");
        }
    }

    private object ReadNew(Type declared)
    {
        if (declared.IsValueType)
        {
            return ReadValue(declared);
        }

        if (declared == typeof(string))
        {
            string text = reader.ReadString();
            known.Add(text);
            return text;
        }

        if (declared.IsArray)
        {
            var kind = declared.GetElementType()!;
            var array = Array.CreateInstance(kind, ReadCount());
            // Entered before its items are read, so an item that points back to the array finds
            // it.
            known.Add(array);
            for (int i = 0; i < array.Length; i++)
            {
                array.SetValue(Read(kind), i);
            }

            return array;
        }

        return declared.IsGenericType && typeof(ICollection).IsAssignableFrom(declared) ? ReadCollection(declared) : ReadRecord(declared);
    }

    private object ReadCollection(Type declared)
    {
        int count = ReadCount();
        object collection = Activator.CreateInstance(declared)!;
        known.Add(collection);
        var kinds = declared.GetGenericArguments();
        for (int i = 0; i < count; i++)
        {
            object? first = Read(kinds[0]);
            if (collection is IDictionary pairs)
            {
                pairs.Add(first!, Read(kinds[1]));
            }
            else
            {
                ((IList)collection).Add(first);
            }
        }

        return collection;
    }

    private object ReadRecord(Type declared)
    {
        var type = RecordClass.Find(reader.ReadString(), records);
        // The name comes from the data and may be a marked class that doesn't fit this place.
        if (!declared.IsAssignableFrom(type))
        {
            throw new InvalidCastException(type.FullName + " is no " + declared.FullName + ".");
        }

        // No constructor runs: the stored fields supply the state, and fields of delegate type
        // stay null.
        object made = RuntimeHelpers.GetUninitializedObject(type);
        known.Add(made);
        ReadFields(made, type);
        return made;
    }

    private object ReadValue(Type type)
    {
        if (type.IsEnum)
        {
            return Enum.ToObject(type, reader.ReadInt64());
        }

        switch (Type.GetTypeCode(type))
        {
            case TypeCode.Boolean: return reader.ReadBoolean();
            case TypeCode.Byte: return reader.ReadByte();
            case TypeCode.Int32: return reader.ReadInt32();
            case TypeCode.UInt32: return reader.ReadUInt32();
            case TypeCode.Int64: return reader.ReadInt64();
            case TypeCode.UInt64: return reader.ReadUInt64();
            case TypeCode.Single: return reader.ReadSingle();
            case TypeCode.Double: return reader.ReadDouble();
        }

        // Other types must be marked structs; a short or a decimal, say, fails in RecordClass.Of.
        object made = RuntimeHelpers.GetUninitializedObject(type);
        ReadFields(made, type);
        return made;
    }

    /// <summary>
    /// Names aren't stored, so the field order of RecordClass is part of the format. Structs work
    /// too, because SetValue changes the box itself.
    /// </summary>
    private void ReadFields(object made, Type type)
    {
        foreach (var field in RecordClass.Of(type).Fields)
        {
            field.SetValue(made, Read(field.FieldType));
        }
    }

    // Every item takes at least a byte, so a larger count can only be damage.
    private int ReadCount()
    {
        // With 10 bytes left, a count of 11 fails here, before an array of that size is allocated.
        // The stream must be seekable.
        int count = reader.ReadInt32();
        return count >= 0 && count <= source.Length - source.Position ? count : throw new InvalidDataException("The record is damaged.");
    }
}
