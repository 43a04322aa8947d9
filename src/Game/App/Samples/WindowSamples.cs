namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;

/// <summary>The samples of all windows. New ones join by themselves, and a window that has none is shown as it opens.</summary>
public static class WindowSamples
{
    /// <summary>In order of their names.</summary>
    public static IReadOnlyList<WindowSample> All()
    {
        var classes = Array.FindAll(typeof(Window).Assembly.GetTypes(), static type => !type.IsAbstract && !type.IsGenericTypeDefinition);
        List<WindowSample> written = [.. classes.Where(static type => type.IsAssignableTo(typeof(WindowSample))).Select(Make)];
        var plain = classes
            .Where(static type => type.IsAssignableTo(typeof(Window)) && UIExtern.getPrefabPath(type) is not null)
            .Except(written.Select(static sample => sample.WindowType))
            .Select(static type => Make(typeof(Unfilled<>).MakeGenericType(type)));
        return [.. written.Concat(plain).OrderBy(static sample => sample.Name, StringComparer.Ordinal)];
    }

    /// <summary>The sample of that name, else the first one of the window of that name.</summary>
    public static WindowSample? Find(string name)
    {
        var all = All();
        return all.FirstOrDefault(sample => sample.Name == name) ?? all.FirstOrDefault(sample => sample.WindowType.Name == name);
    }

    private static WindowSample Make(Type type) => (WindowSample)Activator.CreateInstance(type)!;

    private sealed class Unfilled<T> : WindowSample<T> where T : Window
    {
        public override string Name => typeof(T).Name;
    }
}
