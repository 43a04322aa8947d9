namespace Dusmere.Engine;

using System.Collections.Generic;

/// <summary>Says what stands for what in a copy: references inside a copied tree point into the copy, others stay.</summary>
internal sealed class CopyMap
{
    private readonly Dictionary<object, object> copies = new(ReferenceEqualityComparer.Instance);

    public void Add(object source, object copy) => copies[source] = copy;

    public T? Of<T>(T? source) where T : class => source is not null && copies.TryGetValue(source, out object? copy) ? (T)copy : source;
}
