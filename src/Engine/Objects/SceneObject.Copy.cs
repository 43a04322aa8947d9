namespace Dusmere.Engine;

using System.Numerics;

// A live object can serve as a template: what a template could write of it, a copy takes over.
public sealed partial class SceneObject : ICopySource
{
    /// <summary>
    /// Copies the whole tree with the values of its components; references inside the tree point into the copy.
    /// What code added at run time (listeners, private state) stays with the source.
    /// </summary>
    public SceneObject Copy(SceneObject? parent = null)
    {
        SceneObject? copy = null;
        Loop.Build(() =>
        {
            var map = new CopyMap();
            copy = CopyTree(Name + "(Clone)", parent, map);
            CopyMembers(copy, map);
        });
        return copy!;
    }

    /// <summary>Copies the tree as a root of the scene, at a place in the world.</summary>
    public SceneObject Copy(Vector3 position, Quaternion rotation)
    {
        var copy = Copy();
        copy.Position = position;
        copy.Rotation = rotation;
        return copy;
    }

    /// <param name="first">The outermost copy: it may already stand inside the tree that is being copied.</param>
    private SceneObject CopyTree(string name, SceneObject? under, CopyMap map, SceneObject? first = null)
    {
        var copy = new SceneObject(name, under, activeSelf) { Tag = Tag, Layer = Layer };
        first ??= copy;
        map.Add(this, copy);
        if (Rect is not null)
        {
            Rect.CopyTo(copy.GetOrAddRect());
        }

        copy.localPosition = localPosition;
        copy.localRotation = localRotation;
        copy.localScale = localScale;
        copy.MarkMoved();
        foreach (var component in components)
        {
            if (!component.IsDestroyed)
            {
                map.Add(component, copy.Add(ComponentMaker.Of(component.GetType())()));
            }
        }

        foreach (var child in children)
        {
            if (child != first)
            {
                child.CopyTree(child.Name, copy, map, first);
            }
        }

        return copy;
    }

    private void CopyMembers(SceneObject copy, CopyMap map)
    {
        foreach (var component in components)
        {
            if (!component.IsDestroyed)
            {
                MemberSet.Of(component.GetType()).Copy(component, map.Of(component)!, map);
            }
        }

        foreach (var child in children)
        {
            if (map.Of(child) is { } below && below != child)
            {
                child.CopyMembers(below, map);
            }
        }
    }
}
