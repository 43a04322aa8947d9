namespace Dusmere.Engine;

using System;
using System.Collections.Generic;

public sealed partial class SceneObject
{
    private readonly List<SceneObject> children = [];
    private SceneObject? parent;
    private bool isDying;

    public SceneObject? Parent => parent;

    public IReadOnlyList<SceneObject> Children => children;

    public int ChildCount => children.Count;

    /// <summary>Place among the siblings: draw order of the interface. Out of range means first or last.</summary>
    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            var siblings = Siblings;
            if (siblings.Remove(this))
            {
                siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
                Loop.NoteOrderChange();
            }
        }
    }

    public string FullPath => parent is null ? "/" + Name : parent.FullPath + "/" + Name;

    /// <summary>Whether the object, or one above it, goes at the end of the frame.</summary>
    internal bool IsDying => isDying || (parent is not null && parent.IsDying);

    private List<SceneObject> Siblings => parent?.children ?? Scene.Roots;

    /// <summary>Last among the siblings: drawn in front of them.</summary>
    public void MoveToFront() => SiblingIndex = int.MaxValue;

    public void MoveToBack() => SiblingIndex = 0;

    /// <summary>
    /// Puts the object under another parent (none: a root of its scene), keeping its place in the world or its local values.
    /// </summary>
    public void SetParent(SceneObject? newParent, bool keepWorldPlace = true)
    {
        if (newParent == parent || isDying || IsDestroyed)
        {
            return;
        }

        for (var above = newParent; above is not null; above = above.parent)
        {
            if (above == this)
            {
                throw new ArgumentException($"{Name} cannot become a child of its own child {newParent!.Name}.");
            }
        }

        (var position, var rotation, var scale) = (Position, Rotation, WorldScale);
        Siblings.Remove(this);
        parent = newParent;
        SetScene(newParent?.Scene ?? Scene);
        Siblings.Add(this);
        MarkMoved();
        if (keepWorldPlace)
        {
            Position = position;
            Rotation = rotation;
            WorldScale = scale;
        }

        Loop.NoteOrderChange();
        RefreshActive();
    }

    /// <summary>Keeps the object and all below it when scenes change.</summary>
    public void KeepAcrossScenes()
    {
        if (IsDestroyed)
        {
            return;
        }

        SetParent(null);
        Scene.Roots.Remove(this);
        SetScene(Loop.Scenes.Kept);
        Scene.Roots.Add(this);
    }

    public SceneObject Child(int index) => children[index];

    /// <summary>
    /// A child by relative path ("Bg/Title"), hidden ones included; none when it is missing. A trailing slash is allowed.
    /// </summary>
    public SceneObject? Find(string path)
    {
        var found = this;
        foreach (var part in path.AsSpan().Split('/'))
        {
            var name = path.AsSpan()[part];
            if (name.Length == 0)
            {
                continue;
            }

            found = found.DirectChild(name);
            if (found is null)
            {
                return null;
            }
        }

        return found == this ? null : found;
    }

    /// <summary>A component on the child at a path, or none.</summary>
    public T? Find<T>(string path) where T : class => Find(path)?.Get<T>();

    /// <summary>A child that must be there: for code whose template promises it.</summary>
    public T Need<T>(string path) where T : class =>
        Find<T>(path) ?? throw new InvalidOperationException($"{FullPath} has no {typeof(T).Name} at \"{path}\".");

    /// <summary>The first component of a class on this object or below, depth first in child order.</summary>
    public T? GetBelow<T>(bool includeHidden = false) where T : class
    {
        if (!includeHidden && !IsActive)
        {
            return null;
        }

        if (Get<T>() is { } own)
        {
            return own;
        }

        foreach (var child in children)
        {
            if (child.GetBelow<T>(includeHidden) is { } found)
            {
                return found;
            }
        }

        return null;
    }

    /// <summary>All components of a class on this object and below, depth first in child order.</summary>
    public List<T> GetAllBelow<T>(bool includeHidden = false) where T : class
    {
        var found = new List<T>();
        AddAllBelow(found, includeHidden);
        return found;
    }

    public void AddAllBelow<T>(List<T> into, bool includeHidden = false) where T : class
    {
        if (!includeHidden && !IsActive)
        {
            return;
        }

        foreach (var component in components)
        {
            if (component is T match && !component.IsDestroyed)
            {
                into.Add(match);
            }
        }

        foreach (var child in children)
        {
            child.AddAllBelow(into, includeHidden);
        }
    }

    /// <summary>The nearest component of a class on this object or a parent.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var at = this; at is not null; at = at.parent)
        {
            if (at.Get<T>() is { } found)
            {
                return found;
            }
        }

        return null;
    }

    /// <summary>The first object below with this name, depth first.</summary>
    public SceneObject? FindBelow(string name, bool includeHidden = false)
    {
        foreach (var child in children)
        {
            if (!includeHidden && !child.IsActive)
            {
                continue;
            }

            if (child.Name == name)
            {
                return child;
            }

            if (child.FindBelow(name, includeHidden) is { } found)
            {
                return found;
            }
        }

        return null;
    }

    internal void SetScene(Scene scene)
    {
        Scene = scene;
        foreach (var child in children)
        {
            child.SetScene(scene);
        }
    }

    private SceneObject? DirectChild(ReadOnlySpan<char> name)
    {
        foreach (var child in children)
        {
            if (name.SequenceEqual(child.Name))
            {
                return child;
            }
        }

        return null;
    }

    private void Detach()
    {
        Siblings.Remove(this);
        Loop.NoteOrderChange();
    }
}
