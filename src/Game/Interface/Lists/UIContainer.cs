namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>Fills a parent with copies of a template, frame by frame, so that long lists do not hold one up.</summary>
public sealed class UIContainer : Component, IInterfaceElement
{
    /// <summary>One item a frame, until a list would take more of them than this.</summary>
    private const int MostFrames = 8;

    private Routine? fill;

    public SceneObject? container { get; set; }

    public SceneObject? itemTemplate { get; set; }

    public List<SceneObject> items { get; } = [];

    /// <summary>Makes one item an element; the first within this call.</summary>
    public void Fresh<T>(IEnumerable<T> cl, Action<SceneObject, T, int>? forEach = null)
    {
        ClearItems();
        fill = StartRoutine(Fill([.. cl], forEach));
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

    private IEnumerator<Wait> Fill<T>(List<T> elements, Action<SceneObject, T, int>? forEach)
    {
        int position = 0;
        int atOnce = int.Max(1, (elements.Count + MostFrames - 1) / MostFrames);
        foreach (var element in elements)
        {
            if (position > 0 && position % atOnce == 0)
            {
                yield return Wait.Frame;
            }

            var item = UIExtern.AddPrefabChild(container!, itemTemplate!, needRestScale: true);
            items.Add(item);
            forEach?.Invoke(item, element, position++);
        }
    }
}
