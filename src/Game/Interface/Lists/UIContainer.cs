namespace Dusmere.Game;

using System;
using System.Collections;
using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>Fills a parent with copies of a template, one a step, so that long lists do not hold up a frame.</summary>
public sealed class UIContainer : Component, IInterfaceElement
{
    private Routine? fill;

    public SceneObject? container { get; set; }

    public SceneObject? itemTemplate { get; set; }

    public List<SceneObject> items { get; } = [];

    /// <summary>Makes one item an element; the first within this call.</summary>
    public void Fresh<T>(IEnumerable<T> cl, Action<SceneObject, T, int>? forEach = null)
    {
        ClearItems();
        fill = StartRoutine(Fill(cl, forEach));
    }

    public void Fresh(int num, Action<SceneObject, int>? forEach = null) =>
        Fresh(Count(num), (item, _, index) => forEach?.Invoke(item, index));

    public void ClearItems()
    {
        fill?.Stop();
        foreach (var item in items)
        {
            if (item.IsAlive())
            {
                item.Destroy();
            }
        }

        items.Clear();
    }

    private static IEnumerable<int> Count(int num)
    {
        for (int i = 0; i < num; i++)
        {
            yield return i;
        }
    }

    private IEnumerator<Wait> Fill<T>(IEnumerable<T> elements, Action<SceneObject, T, int>? forEach)
    {
        int position = 0;
        foreach (var element in elements)
        {
            if (position > 0)
            {
                yield return Wait.Frame;
            }

            var item = UIExtern.AddPrefabChild(container!, itemTemplate!, needRestScale: true);
            items.Add(item);
            forEach?.Invoke(item, element, position++);
        }
    }
}
