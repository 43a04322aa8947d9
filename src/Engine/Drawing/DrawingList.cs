/*
 * Flattens the object trees into one list of visuals, so that sorting and drawing need not walk
 * them. Collect rebuilds it; an entry names its group and its innermost mask by index into two
 * side lists, -1 for none. Groups and masks in turn hold the index of the one above, so a chain is
 * followed outwards. BeginFrame must run after Collect and before GroupAlpha is asked, and indices
 * hold only until the next Collect.
 */
namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Runtime.InteropServices;
using SkiaSharp;

/// <summary>All visuals that are on, in the order of the tree, with the canvas, groups and masks above them.</summary>
internal sealed class DrawingList
{
    private readonly List<Entry> entries = [];
    private readonly List<(IAlphaGroup Group, int Above)> groups = [];
    private readonly List<(IClippingMask Mask, SceneObject Object, int Above)> masks = [];
    private float[] groupAlphas = new float[16];

    public int Count => entries.Count;

    /// <summary>
    /// The reference points into the list's own storage, so it must not be held across Collect.
    /// </summary>
    public ref readonly Entry this[int index] => ref CollectionsMarshal.AsSpan(entries)[index];

    public void Collect(Scenes scenes)
    {
        entries.Clear();
        groups.Clear();
        masks.Clear();
        foreach (var root in scenes.Active.Roots)
        {
            Add(root, null, -1, -1);
        }

        foreach (var root in scenes.Kept.Roots)
        {
            Add(root, null, -1, -1);
        }
    }

    /// <summary>Works out the alpha of every group; those above stand before those below.</summary>
    public void BeginFrame()
    {
        if (groupAlphas.Length < groups.Count)
        {
            groupAlphas = new float[groups.Count * 2];
        }

        // A group is added before those below it, so the alpha above is already worked out: 0.5
        // inside 0.5 gives 0.25.
        for (int i = 0; i < groups.Count; i++)
        {
            (var group, int above) = groups[i];
            groupAlphas[i] = group.GroupAlpha * GroupAlpha(above);
        }
    }

    public float GroupAlpha(int group) => group < 0 ? 1 : groupAlphas[group];

    public void ApplyMask(SKCanvas canvas, int mask, in Lens lens)
    {
        if (mask < 0)
        {
            return;
        }

        (var clipping, var place, int above) = masks[mask];
        // Outer masks clip first. The canvas keeps its clip when the matrix changes, but is left
        // with a mask's matrix, so the caller has to set its own before drawing.
        ApplyMask(canvas, above, lens);
        if (lens.TryPlace(place.World, out var matrix))
        {
            canvas.SetMatrix(matrix);
            clipping.Clip(canvas);
        }
    }

    /// <summary>What a mask, and those around it, leave visible of a part of the window.</summary>
    public SKRect CutWindow(SKRect window, int mask, in Lens lens)
    {
        for (; mask >= 0; mask = masks[mask].Above)
        {
            if (lens.TryPlace(masks[mask].Object.World, out var matrix))
            {
                // MapRect gives the upright box around the mapped area, so for a turned mask more
                // may remain than Clip leaves.
                window = SKRect.Intersect(window, matrix.MapRect(masks[mask].Mask.Area));
            }
        }

        return window;
    }

    /// <summary>A number that changes when the mask, or one around it, does.</summary>
    public int LookOfMask(int mask, in Lens lens)
    {
        if (mask < 0)
        {
            return 0;
        }

        (var clipping, var place, int above) = masks[mask];
        lens.TryPlace(place.World, out var matrix);
        return HashCode.Combine(LookOfMask(above, lens), matrix, clipping.Look);
    }

    private void Add(SceneObject at, IDrawingRoot? root, int group, int mask)
    {
        if (!at.IsActive)
        {
            return;
        }

        // The mask passed in is for this object's visuals, maskBelow for its children: a mask does
        // not cut its own object.
        int maskBelow = mask;
        var components = at.Components;
        // Roots and groups are gathered before the visuals are entered, so they count for visuals
        // on the same object whatever the order of components.
        for (int i = 0; i < components.Count; i++)
        {
            var component = components[i];
            if (!component.IsOn)
            {
                continue;
            }

            if (component is IDrawingRoot ownRoot)
            {
                root = ownRoot;
            }

            if (component is IAlphaGroup ownGroup)
            {
                groups.Add((ownGroup, group));
                group = groups.Count - 1;
            }

            if (component is IClippingMask ownMask)
            {
                masks.Add((ownMask, at, maskBelow));
                maskBelow = masks.Count - 1;
            }
        }

        // Steps outwards past masks that spare this object and stops at the first that cuts; those
        // around that one apply without being asked.
        while (mask >= 0 && !masks[mask].Mask.Cuts(at))
        {
            mask = masks[mask].Above;
        }

        for (int i = 0; i < components.Count; i++)
        {
            if (components[i] is Visual { IsOn: true } visual)
            {
                entries.Add(new Entry(visual, visual.FollowsCanvas ? root : null, group, mask));
            }
        }

        foreach (var child in at.Children)
        {
            Add(child, root, group, maskBelow);
        }
    }

    public readonly record struct Entry(Visual Visual, IDrawingRoot? Root, int Group, int Mask);
}
