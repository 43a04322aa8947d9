/*
 * Turns an object graph into the binary form that RecordReader reads. Write handles one place,
 * choosing by declared type and value between a bare value, a null tag, a back reference and a new
 * object; WriteNew writes the last of these and sends items and fields through Write again. Field
 * names and item types aren't stored, so a change of order or width here needs its mirror in the
 * reader.
 */
namespace Dusmere.Game;

using System;
using System.Collections;
using System.Collections.Generic;
using System.IO;
using System.Runtime.CompilerServices;

/// <summary>
/// Writes a graph of stored records. Each object is written once, with its class and its fields in order; where it is met
/// again, its number stands.
/// </summary>
internal sealed class RecordWriter(Stream target)
{
    private readonly BinaryWriter writer = new(target);
    /// <summary>
    /// Compares by reference, so two equal records that are separate objects get separate numbers.
    /// </summary>
    private readonly Dictionary<object, int> numbers = new(ReferenceEqualityComparer.Instance);

    /// <param name="value">What to write.</param>
    /// <param name="declared">The class of the place it stands in.</param>
    public void Write(object? value, Type declared)
    {
        RuntimeHelpers.EnsureSufficientExecutionStack();
        if (declared.IsValueType && Nullable.GetUnderlyingType(declared) is null)
        {
            WriteValue(value!, declared);
        }
        else if (value is null)
        {
            writer.Write((byte)RecordTag.None);
        }
        else if (numbers.TryGetValue(value, out int number))
        {
            // In a list that holds one record twice, the list is 0 and the record 1; the second
            // place takes five bytes, the tag and the number 1.
            writer.Write((byte)RecordTag.Known);
            writer.Write(number);
        }
        else
        {
            writer.Write((byte)RecordTag.New);
            WriteNew(value, declared);
        }
    }

    private void WriteNew(object value, Type declared)
    {
        var type = value.GetType();
        // An int or a string in an object field ends here, for example; a derived record passes,
        // since its own class name is written.
        if (type != (Nullable.GetUnderlyingType(declared) ?? declared) && (type.IsValueType || value is string))
        {
            // Only records are written with their class: nobody could read this back.
            throw new InvalidDataException($"A {type.Name} can't stand in a place for any {declared.Name}.");
        }

        if (type.IsValueType)
        {
            WriteValue(value, type);
            return;
        }

        // Numbered before its contents are written, so a cycle ends in a back reference and the
        // reader's numbering is matched.
        numbers.Add(value, numbers.Count);
        if (value is string text)
        {
            writer.Write(text);
        }
        else if (value is IDictionary pairs && type == declared)
        {
            var kinds = type.GetGenericArguments();
            writer.Write(pairs.Count);
            foreach (DictionaryEntry pair in pairs)
            {
                Write(pair.Key, kinds[0]);
                Write(pair.Value, kinds[1]);
            }
        }
        else if (value is IList items && type == declared)
        {
            var kind = type.GetElementType() ?? type.GetGenericArguments()[0];
            writer.Write(items.Count);
            foreach (object? item in items)
            {
                Write(item, kind);
            }
        }
        else
        {
            // A List in a place declared as an interface comes here too and fails, as it isn't a
            // marked class.
            writer.Write(RecordClass.Of(type).Name);
            WriteFields(value, type);
        }
    }

    private void WriteValue(object value, Type type)
    {
        if (type.IsEnum)
        {
            // One width for all enums, so the reader needn't look at the underlying type.
            writer.Write(Convert.ToInt64(value, null));
            return;
        }

        switch (value)
        {
            case bool flag: writer.Write(flag); break;
            case byte number: writer.Write(number); break;
            case int number: writer.Write(number); break;
            case uint number: writer.Write(number); break;
            case long number: writer.Write(number); break;
            case ulong number: writer.Write(number); break;
            case float number: writer.Write(number); break;
            case double number: writer.Write(number); break;
            default: WriteFields(value, type); break;
        }
    }

    private void WriteFields(object value, Type type)
    {
        foreach (var field in RecordClass.Of(type).Fields)
        {
            Write(field.GetValue(value), field.FieldType);
        }
    }
}
