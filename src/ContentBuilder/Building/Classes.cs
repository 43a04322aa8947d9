namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.Linq;

internal static class Classes
{
    /// <summary>One object of each class of the builder that is a <typeparamref name="T"/>, by name.</summary>
    public static IReadOnlyList<T> OneOfEach<T>() =>
    [
        .. typeof(Classes).Assembly.GetTypes()
            .Where(type => type.IsAssignableTo(typeof(T)) && !type.IsAbstract)
            .OrderBy(type => type.Name, StringComparer.Ordinal)
            .Select(type => (T)Activator.CreateInstance(type)!),
    ];
}
