namespace Dusmere.Game;

using System.Collections;
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;

/// <summary>
/// Everything of one kind that a battle ever made, by id. It only grows until the battle ends; ids rise, so the list is
/// always sorted and what a preview added can be cut off again.
/// </summary>
public sealed class BattleRegistry<T> : IEnumerable<T> where T : class
{
    private readonly List<ulong> ids = [];
    private readonly List<T> items = [];

    public int Count => items.Count;

    internal T this[int place] => items[place];

    public void Add(ulong id, T item)
    {
        int place = ids.Count;
        while (place > 0 && ids[place - 1] > id)
        {
            place--;
        }

        ids.Insert(place, id);
        items.Insert(place, item);
    }

    public bool TryGet(ulong id, [NotNullWhen(true)] out T? item)
    {
        int place = ids.BinarySearch(id);
        item = place < 0 ? null : items[place];
        return item is not null;
    }

    public void Clear() => CutTo(0);

    public IEnumerator<T> GetEnumerator() => items.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    internal void CutTo(int count)
    {
        ids.RemoveRange(count, ids.Count - count);
        items.RemoveRange(count, items.Count - count);
    }
}
