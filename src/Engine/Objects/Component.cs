namespace Dusmere.Engine;

using System;
using System.Collections.Generic;

/// <summary>
/// A piece of behaviour on a <see cref="SceneObject"/>. Hooks, in order: created (inside the call that makes or
/// first shows the object), enabled, started (once, before its first frame call and never inside the creating call),
/// then <see cref="IFrameHook"/>, <see cref="ILateFrameHook"/> and <see cref="IFixedStepHook"/> where implemented,
/// disabled, destroyed. A hook that throws is logged and the game goes on.
/// </summary>
public abstract class Component : IDestroyable
{
    internal int FrameIndex = -1;
    internal int LateFrameIndex = -1;
    internal int FixedStepIndex = -1;
    internal bool IsCreated;
    internal bool IsStarted;
    internal bool IsDying;
    internal string? LastFailure;
    private bool enabled = true;
    private Action? atEnd;

    /// <summary>The object that carries this component.</summary>
    public SceneObject Object { get; internal set; } = null!;

    public bool IsDestroyed { get; internal set; }

    /// <summary>Whether the hooks run: switched on itself, on an object that is active in the scene.</summary>
    public bool IsOn { get; internal set; }

    /// <summary>The component's own switch, apart from the object's visibility.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled != value)
            {
                enabled = value;
                Object?.RefreshComponent(this);
            }
        }
    }

    public string Name => Object.Name;

    /// <summary>Another component of the same object, or none.</summary>
    public T? Get<T>() where T : class => Object.Get<T>();

    /// <summary>Starts a routine on this component; it runs to its first wait before the call returns.</summary>
    public Routine StartRoutine(IEnumerator<Wait> steps, string? name = null) => Object.Loop.Routines.Start(this, steps, name);

    public void StopRoutine(string name) => Object.Loop.Routines.Stop(this, name);

    public void StopRoutines() => Object.Loop.Routines.StopAll(this);

    /// <summary>Has something undone when this component is destroyed, after its own hook; at once if it is gone already.</summary>
    public void AtEnd(Action undo)
    {
        atEnd += undo;
        if (IsDestroyed)
        {
            RunAtEnd();
        }
    }

    /// <summary>Removes this component alone at the end of the frame.</summary>
    public void Destroy()
    {
        IsDying = true;
        Object.Loop.DestroyLater(this);
    }

    public void DestroyNow()
    {
        if (!IsDestroyed)
        {
            Object.Remove(this);
        }
    }

    public override string ToString() => IsDestroyed ? "null" : $"{Object?.Name} ({GetType().DisplayName()})";

    protected internal virtual void OnCreated()
    {
    }

    protected internal virtual void OnEnabled()
    {
    }

    protected internal virtual void OnStarted()
    {
    }

    protected internal virtual void OnDisabled()
    {
    }

    protected internal virtual void OnDestroyed()
    {
    }

    internal void RunAtEnd()
    {
        var undo = atEnd;
        atEnd = null;
        EngineLog.TellAll(undo);
    }

    internal void Guard(Action<Component> hook) => EngineLog.Guard(hook, this, this);
}
