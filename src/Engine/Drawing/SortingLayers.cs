namespace Dusmere.Engine;

using System;
using System.Collections.Generic;

/// <summary>Names for sorting layers: a later name lies in front of an earlier one, "Default" is 0.</summary>
public sealed class SortingLayers
{
    private readonly List<string> names = ["Default"];

    public static SortingLayers Current => GameContext.Current.Get<SortingLayers>();

    /// <summary>The number of a layer; an unknown name becomes the new front one.</summary>
    public int this[string name]
    {
        get
        {
            int index = names.IndexOf(name);
            if (index < 0)
            {
                index = names.Count;
                names.Add(name);
            }

            return index;
        }
    }

    /// <summary>Names layers from back to front, before whatever happens to be shown first decides it.</summary>
    public void Order(params ReadOnlySpan<string> layers)
    {
        foreach (string layer in layers)
        {
            _ = this[layer];
        }
    }

    public string NameOf(int layer) => layer >= 0 && layer < names.Count ? names[layer] : "Default";
}
