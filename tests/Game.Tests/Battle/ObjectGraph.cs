namespace Dusmere.Game.Tests;

using System;
using System.Collections;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq;
using System.Linq.Expressions;
using System.Reflection;
using System.Runtime.CompilerServices;

/// <summary>
/// Notes every value that can be reached from some objects, private fields included: two readings are equal when nothing
/// has changed. The reader of each class is compiled once, so that a million readings take seconds.
/// </summary>
internal sealed class ObjectGraph(Func<FieldInfo, bool> isIgnored)
{
    private const BindingFlags OwnFields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private readonly ConcurrentDictionary<Type, Action<object, Reading>> readers = new();

    public Reading NewReading() => new(this);

    private Action<object, Reading> Compile(Type type)
    {
        var owner = Expression.Parameter(typeof(object));
        var reading = Expression.Parameter(typeof(Reading));
        var body = Read(type.Name, Expression.Convert(owner, type), reading, isOwner: true);
        return Expression.Lambda<Action<object, Reading>>(body, owner, reading).Compile();
    }

    private Expression Read(string name, Expression value, Expression reading, bool isOwner = false)
    {
        var type = value.Type;
        if (type.IsPrimitive || type.IsEnum)
        {
            var number = type == typeof(bool) || type == typeof(float) || type == typeof(double) ? Expression.Call(value, nameof(GetHashCode), null) : value;
            return Expression.Call(reading, nameof(Reading.Note), null, Expression.Constant(name), Expression.Convert(number, typeof(long)));
        }

        if (!type.IsValueType && !isOwner)
        {
            return Expression.Call(reading, nameof(Reading.Visit), null, Expression.Constant(name), value);
        }

        var fields = new List<FieldInfo>();
        for (; type is not null; type = type.BaseType)
        {
            fields.AddRange(type.GetFields(OwnFields).Where(field => !isIgnored(field)));
        }

        return Expression.Block([.. fields.Select(field => Read($"{name}.{field.Name}", Expression.Field(value, field), reading)), Expression.Empty()]);
    }

    public sealed class Reading(ObjectGraph graph)
    {
        private readonly HashSet<object> seen = new(ReferenceEqualityComparer.Instance);
        private readonly List<(string Name, long Value)> values = [];

        public void Take(params ReadOnlySpan<object?> roots)
        {
            seen.Clear();
            values.Clear();
            foreach (object? root in roots)
            {
                Visit("", root);
            }
        }

        /// <summary>The first value that differs, or none.</summary>
        public string? FindChange(Reading later)
        {
            for (int i = 0; i < values.Count; i++)
            {
                if (values[i].Value != later.values[i].Value)
                {
                    return $"{values[i].Name}: {values[i].Value} became {later.values[i].Value}";
                }
            }

            return null;
        }

        public void Note(string name, long value) => values.Add((name, value));

        // A collection counts by what is in it; any other object also by which one it is.
        public void Visit(string name, object? value)
        {
            if (value is ICollection items)
            {
                Note(name, items.Count);
                VisitAll(name, items);
                return;
            }

            Note(name, value is ValueType ? 0 : RuntimeHelpers.GetHashCode(value));
            if (value is not (null or string or Delegate) && (value is ValueType || seen.Add(value)))
            {
                graph.readers.GetOrAdd(value.GetType(), static (type, graph) => graph.Compile(type), graph)(value, this);
            }
        }

        private void VisitAll(string name, ICollection items)
        {
            if (items.Count > 0)
            {
                foreach (object? item in items)
                {
                    Visit(name, item);
                }
            }
        }
    }
}
