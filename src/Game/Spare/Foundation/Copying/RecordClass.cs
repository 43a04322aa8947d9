namespace Dusmere.Game;

using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Reflection;

/// <summary>What the record format knows of a class. Facts about code, found once.</summary>
internal sealed class RecordClass
{
    private static readonly ConcurrentDictionary<Type, RecordClass> Known = new();
    private static readonly ConcurrentDictionary<Assembly, Dictionary<string, Type>> Names = new();

    private RecordClass(Type type)
    {
        if (!type.IsDefined(typeof(StoredRecordAttribute), inherit: false))
        {
            throw new InvalidDataException(type.FullName + " is no stored record.");
        }

        Name = type.FullName!;
        Fields = [.. FieldsOf(type).Where(field => !typeof(Delegate).IsAssignableFrom(field.FieldType))];
    }

    public string Name { get; }

    public FieldInfo[] Fields { get; }

    public static RecordClass Of(Type type) => Known.GetOrAdd(type, static type => new RecordClass(type));

    /// <summary>The class that a text names; a text can never reach any other class than the marked ones.</summary>
    public static Type Find(string name, Assembly assembly)
    {
        var marked = Names.GetOrAdd(assembly, static assembly => assembly.GetTypes()
            .Where(type => type.IsDefined(typeof(StoredRecordAttribute), inherit: false))
            .ToDictionary(type => type.FullName!));
        return marked.GetValueOrDefault(name) ?? throw new InvalidDataException("\"" + name + "\" is no stored record.");
    }

    /// <summary>All fields of an object, those of its base classes first.</summary>
    public static IEnumerable<FieldInfo> FieldsOf(Type type)
    {
        const BindingFlags Own = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.DeclaredOnly;
        var inherited = type.BaseType is { } above && above != typeof(object) && above != typeof(ValueType) ? FieldsOf(above) : [];
        return inherited.Concat(type.GetFields(Own));
    }
}
