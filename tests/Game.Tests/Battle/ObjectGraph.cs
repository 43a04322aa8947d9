/*
 * Turns the state behind some root objects into a flat list of numbers, so that two moments can be
 * compared. Reading.Take walks the roots; for an object met for the first time Visit fetches the
 * reader of its class, which Compile builds from the fields as an expression tree. That reader
 * calls back into Note, Visit and the collection methods of the same Reading, which is how the
 * walk goes deeper. Each number is stored with an index into names, the list shared by the whole
 * graph, from which FindChange tells what changed.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Collections;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq;
using System.Linq.Expressions;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

/// <summary>
/// Notes every value that can be reached from some objects, private fields included: two readings are equal when nothing
/// has changed. The reader of each class is compiled once, so that a million readings take seconds.
/// </summary>
internal sealed class ObjectGraph(Func<FieldInfo, bool> isIgnored)
{
    private const BindingFlags OwnFields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private readonly ConcurrentDictionary<Type, Action<object, Reading>> readers = new();
    private readonly List<string> names = [];

    private Action<object, Reading> Compile(Type type)
    {
        var owner = Expression.Parameter(typeof(object));
        var reading = Expression.Parameter(typeof(Reading));
        var body = ReadFields(type.Name, Expression.Convert(owner, type), reading);
        return Expression.Lambda<Action<object, Reading>>(body, owner, reading).Compile();
    }

    private BlockExpression ReadFields(string name, Expression owner, Expression reading)
    {
        var fields = new List<FieldInfo>();
        // Reflection does not return the private fields of base classes, so each level is asked
        // for its own. Readonly primitives are skipped because they stay the same once the object
        // is built.
        for (var type = owner.Type; type is not null; type = type.BaseType)
        {
            fields.AddRange(type.GetFields(OwnFields)
                .Where(field => !isIgnored(field) && !(field.IsInitOnly && field.FieldType.IsPrimitive)));
        }

        return Expression.Block(
        [
            .. fields.Select(field => Read($"{name}.{field.Name}", Expression.Field(owner, field), reading)),
            Expression.Empty(),
        ]);
    }

    private Expression Read(string name, Expression value, Expression reading)
    {
        var type = value.Type;
        // A conversion to long does not exist for bool and would cut off fractions, 1.2 and 1.4
        // both giving 1. The hash is an int, so it comes back through Read and is noted as a
        // number.
        if (type == typeof(bool) || type == typeof(float) || type == typeof(double))
        {
            return Read(name, Expression.Call(value, nameof(GetHashCode), null), reading);
        }

        // The order of the cases matters: lists and arrays of primitives are collections too and
        // would otherwise be boxed item by item in VisitAll. Structs are read in place, field by
        // field. The choice goes by the declared type of the field, not by what it holds at run
        // time.
        return type.IsPrimitive || type.IsEnum ? Call(nameof(Reading.Note), Expression.Convert(value, typeof(long)))
            : type.IsValueType ? ReadFields(name, value, reading)
            : type.Name == typeof(List<>).Name ? Call(nameof(Reading.VisitList), value, type.GenericTypeArguments)
            : type.IsArray && type.GetElementType()!.IsPrimitive ? Call(nameof(Reading.NoteAll), value, [type.GetElementType()!])
            : type.IsAssignableTo(typeof(ICollection)) ? Call(nameof(Reading.VisitAll), value)
            : Call(nameof(Reading.Visit), value);

        Expression Call(string method, Expression argument, Type[]? typeArguments = null)
        {
            // Readers may be compiled on several threads at once, and the index built into the
            // tree must be that of the name just added.
            lock (names)
            {
                names.Add(name);
                return Expression.Call(reading, method, typeArguments, Expression.Constant(names.Count - 1), argument);
            }
        }
    }

    public sealed class Reading(ObjectGraph graph)
    {
        /// <summary>
        /// Holds the objects already entered, by identity, so that cycles end and a shared object
        /// is read once.
        /// </summary>
        private readonly HashSet<object> seen = new(ReferenceEqualityComparer.Instance);
        private readonly List<(int Name, long Value)> values = [];

        public void Take(params object?[] roots)
        {
            seen.Clear();
            values.Clear();
            VisitAll(0, roots);
        }

        /// <summary>The first value that differs, or none.</summary>
        public string? FindChange(Reading later)
        {
            // Counts and identities are noted before contents, so two readings of the same roots
            // by one graph keep in step up to their first difference, and the same index means the
            // same place.
            for (int i = 0; i < values.Count; i++)
            {
                if (values[i] != later.values[i])
                {
                    return $"{graph.names[values[i].Name]}: {values[i].Value} became {later.values[i].Value}";
                }
            }

            return null;
        }

        public void Note(int name, long value) => values.Add((name, value));

        public void NoteAll<T>(int name, T[] numbers) where T : struct
        {
            Note(name, numbers.Length);
            foreach (var number in numbers)
            {
                Note(name, number.GetHashCode());
            }
        }

        // An object counts by which one it is, and by what is in it.
        public void Visit(int name, object? value)
        {
            // Null gives 0. Strings and delegates are noted by identity but not entered.
            Note(name, value is ValueType ? value.GetHashCode() : RuntimeHelpers.GetHashCode(value));
            if (value is not (null or string or Delegate or ValueType) && seen.Add(value))
            {
                // If two threads compile the same class, GetOrAdd hands both the reader that was
                // stored, so the name indexes agree between readings.
                graph.readers.GetOrAdd(value.GetType(), static (type, graph) => graph.Compile(type), graph)(value, this);
            }
        }

        // A collection counts only by what is in it. Most are lists, and this is their quick way.
        public void VisitList<T>(int name, List<T>? items)
        {
            // The -1 tells a missing list from an empty one. The span of a null list is empty, so
            // the loop is then skipped.
            Note(name, items?.Count ?? -1);
            foreach (var item in CollectionsMarshal.AsSpan(items))
            {
                if (typeof(T).IsValueType)
                {
                    Note(name, item!.GetHashCode());
                }
                else
                {
                    Visit(name, item);
                }
            }
        }

        public void VisitAll(int name, ICollection? items)
        {
            Note(name, items?.Count ?? -1);
            if (items is not { Count: > 0 })
            {
                return;
            }

            foreach (object? item in items)
            {
                // Nested collections are taken apart here, since Visit would note their identity
                // and so report one that was rebuilt with equal contents.
                if (item is ICollection inner)
                {
                    VisitAll(name, inner);
                }
                else
                {
                    Visit(name, item);
                }
            }
        }
    }
}
