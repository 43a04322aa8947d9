namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;

/// <summary>The samples of all windows. New ones join by themselves, and a window that has none is shown as it opens.</summary>
public static class WindowSamples
{
    /// <summary>In order of their names.</summary>
    public static IReadOnlyList<WindowSample> All() =>
        [.. Written().Concat(Unfilled().Select(static type => Make(typeof(Plain<>).MakeGenericType(type))))
            .OrderBy(static sample => sample.Name, StringComparer.Ordinal)];

    /// <summary>The windows for which no sample is written: they are shown as they open.</summary>
    public static IEnumerable<Type> Unfilled() => Classes()
        .Where(static type => type.IsAssignableTo(typeof(Window)) && UIExtern.getPrefabPath(type) is not null)
        .Except(Written().Select(static sample => sample.WindowType));

    /// <summary>The sample of that name, else the first one of the window of that name.</summary>
    public static WindowSample? Find(string name)
    {
        var all = All();
        return all.FirstOrDefault(sample => sample.Name == name) ?? all.FirstOrDefault(sample => sample.WindowType.Name == name);
    }

    private static IEnumerable<WindowSample> Written() =>
        Classes().Where(static type => type.IsAssignableTo(typeof(WindowSample))).Select(Make);

    private static Type[] Classes() =>
        Array.FindAll(typeof(Window).Assembly.GetTypes(), static type => !type.IsAbstract && !type.IsGenericTypeDefinition);

    private static WindowSample Make(Type type) => (WindowSample)Activator.CreateInstance(type)!;

    private sealed class Plain<T> : WindowSample<T> where T : Window
    {
        public override string Name => typeof(T).Name;
    }
}
