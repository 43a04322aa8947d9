namespace Dusmere.Engine;

using System;
using System.Collections.Concurrent;
using System.Reflection;

/// <summary>Makes components of a class known only at run time, without reflection after the first one.</summary>
internal static class ComponentMaker
{
    private static readonly ConcurrentDictionary<Type, Func<Component>> Makers = new();

    public static Func<Component> Of(Type type) => Makers.GetOrAdd(type, static type =>
        typeof(ComponentMaker).GetMethod(nameof(Make), BindingFlags.NonPublic | BindingFlags.Static)!
            .MakeGenericMethod(type)
            .CreateDelegate<Func<Component>>());

    private static Component Make<T>() where T : Component, new() => new T();
}
