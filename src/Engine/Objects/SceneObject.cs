namespace Dusmere.Engine;

using System;
using System.Collections.Generic;

/// <summary>
/// A named node of a scene: it has a place, a parent and ordered children, and carries components.
/// Placement stands in SceneObject.Placement.cs, the tree in SceneObject.Hierarchy.cs.
/// </summary>
public sealed partial class SceneObject : IDestroyable
{
    private readonly List<Component> components = [];
    private bool activeSelf = true;
    private int layer;

    /// <summary>Makes an object in the active scene or under a parent.</summary>
    public SceneObject(string name, SceneObject? parent = null, bool active = true)
    {
        Name = name;
        activeSelf = active;
        Loop = GameLoop.Current;
        if (parent is not null)
        {
            Scene = parent.Scene;
            this.parent = parent;
            parent.children.Add(this);
        }
        else
        {
            Scene = Loop.Scenes.Active;
            Scene.Roots.Add(this);
        }

        IsActive = activeSelf && (parent is null || parent.IsActive);
        Loop.NoteOrderChange();
    }

    public string Name { get; set; }

    public string Tag { get; set; } = "";

    /// <summary>Drawing and picking layer, 0 to 31; children do not follow.</summary>
    public int Layer
    {
        get => layer;
        set => layer = Math.Clamp(value, 0, 31);
    }

    public GameLoop Loop { get; }

    public Scene Scene { get; private set; }

    public bool IsDestroyed { get; private set; }

    /// <summary>The object's own switch.</summary>
    public bool ActiveSelf => activeSelf;

    /// <summary>Active in the scene: its own switch and those of all parents are on.</summary>
    public bool IsActive { get; private set; }

    public IReadOnlyList<Component> Components => components;

    public void SetActive(bool active)
    {
        if (activeSelf != active && !IsDestroyed)
        {
            activeSelf = active;
            RefreshActive();
        }
    }

    public T Add<T>() where T : Component, new() => (T)Add(new T());

    public Component Add(Component component)
    {
        component.Object = this;
        components.Add(component);
        if (Loop.IsBuilding)
        {
            Loop.NoteBuilt(component);
        }
        else if (IsActive)
        {
            Awaken(component);
            RefreshComponent(component);
        }

        return component;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>The first component of a class or interface, or none.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
        {
            if (component is T found && !component.IsDestroyed)
            {
                return found;
            }
        }

        return null;
    }

    /// <summary>Marks the object for the end of the frame; it stops counting as a sibling at once.</summary>
    public void Destroy()
    {
        if (!IsDestroyed && !isDying)
        {
            isDying = true;
            Detach();
            Loop.DestroyLater(this);
        }
    }

    /// <summary>Destroys the object after some game time.</summary>
    public void Destroy(float afterSeconds) => Loop.DestroyAfter(this, afterSeconds);

    /// <summary>Destroys the object with all children before the call returns.</summary>
    public void DestroyNow()
    {
        if (IsDestroyed)
        {
            return;
        }

        Detach();
        var all = Loop.RentList();
        CollectComponents(all, activeOnly: false);
        foreach (var component in all)
        {
            TurnOff(component);
        }

        foreach (var component in all)
        {
            Bury(component);
        }

        MarkDestroyed();
        Loop.ReturnList(all);
    }

    public override string ToString() => IsDestroyed ? "null" : Name;

    internal static void Awaken(Component component)
    {
        if (!component.IsCreated && !component.IsDestroyed)
        {
            component.IsCreated = true;
            component.Guard(static c => c.OnCreated());
        }
    }

    internal void Remove(Component component)
    {
        TurnOff(component);
        Bury(component);
        components.Remove(component);
    }

    /// <summary>Brings a component's hooks in line with its own switch and the object's.</summary>
    internal void RefreshComponent(Component component)
    {
        if (component.IsDestroyed || Loop.IsBuilding)
        {
            return;
        }

        if (!(IsActive && component.Enabled && component.IsCreated))
        {
            TurnOff(component);
        }
        else if (!component.IsOn)
        {
            component.IsOn = true;
            Loop.Register(component);
            component.Guard(static c => c.OnEnabled());
        }
    }

    private static void Bury(Component component)
    {
        if (component.IsDestroyed)
        {
            return;
        }

        if (component.IsCreated)
        {
            // Cleared first: the hook may itself destroy the component or its object once more.
            component.IsCreated = false;
            component.Guard(static c => c.OnDestroyed());
        }

        component.IsDestroyed = true;
        component.RunAtEnd();
        component.Object.Loop.Routines.StopAll(component);
    }

    private void TurnOff(Component component)
    {
        if (component.IsOn)
        {
            component.IsOn = false;
            Loop.Unregister(component);
            component.Guard(static c => c.OnDisabled());
        }

        if (!IsActive)
        {
            Loop.Routines.StopAll(component);
        }
    }

    private void MarkDestroyed()
    {
        // What the destroy hooks have added to the tree goes with it.
        for (int i = 0; i < components.Count; i++)
        {
            if (!components[i].IsDestroyed)
            {
                TurnOff(components[i]);
                Bury(components[i]);
            }
        }

        IsDestroyed = true;
        IsActive = false;
        for (int i = 0; i < children.Count; i++)
        {
            children[i].MarkDestroyed();
        }
    }

    private void RefreshActive()
    {
        bool active = activeSelf && (parent is null || parent.IsActive);
        if (active == IsActive)
        {
            return;
        }

        MarkActive(parent is null || parent.IsActive);
        Loop.NoteOrderChange();
        if (Loop.IsBuilding)
        {
            return;
        }

        var changed = Loop.RentList();
        CollectComponents(changed, activeOnly: active);
        if (active)
        {
            foreach (var component in changed)
            {
                Awaken(component);
            }
        }

        foreach (var component in changed)
        {
            component.Object.RefreshComponent(component);
        }

        Loop.ReturnList(changed);
    }

    private void MarkActive(bool parentActive)
    {
        bool active = activeSelf && parentActive;
        if (active == IsActive)
        {
            return;
        }

        IsActive = active;
        foreach (var child in children)
        {
            child.MarkActive(active);
        }
    }

    private void CollectComponents(List<Component> into, bool activeOnly)
    {
        if (activeOnly && !IsActive)
        {
            return;
        }

        into.AddRange(components);
        foreach (var child in children)
        {
            child.CollectComponents(into, activeOnly);
        }
    }
}
