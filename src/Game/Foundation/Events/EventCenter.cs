namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>
/// The game's event bus: raising an event calls, at once, every handler of the event's exact class.
/// </summary>
/// <remarks>
/// A chain is an array that is replaced on every change and never edited. So a raise walks the handlers it started
/// with, whatever they add or remove meanwhile, and needs neither a copy nor a lock.
/// </remarks>
public sealed partial class EventCenter
{
    private readonly Dictionary<Type, EventDelegate[]> delegates = [];
    private readonly Dictionary<Delegate, EventDelegate> delegateLookup = [];
    private readonly StopwatchManager watches = Singleton<StopwatchManager>.Instance;

    public delegate void EventDelegate(BaseEvent e);

    public delegate void EventDelegate<T>(T e) where T : BaseEvent;

    public static EventCenter instance => GameContext.Current.Get<EventCenter>();

    public void AddListener<T>(EventDelegate<T> del) where T : BaseEvent => Add(typeof(T), del, e => del((T)e));

    public void AddListener(Type type, EventDelegate<BaseEvent> del) => Add(type, del, new EventDelegate(del));

    public void RemoveListener<T>(EventDelegate<T> del) where T : BaseEvent => Remove(typeof(T), del);

    /// <summary>Drops every handler of the class, and forgets the given one.</summary>
    public void ClearListener<T>(EventDelegate<T> del) where T : BaseEvent
    {
        delegates.Remove(typeof(T));
        delegateLookup.Remove(del);
    }

    public void Raise(BaseEvent e)
    {
        string? label = Resume("RaiseEvent");
        bool hasHandlers = delegates.TryGetValue(e.GetType(), out var chain);
        Pause(label);
        if (!hasHandlers)
        {
            return;
        }

        foreach (var handler in chain!)
        {
            handler(e);
        }
    }

    /// <summary>Like <see cref="Raise"/>, but a handler that fails is logged, and those after it are still called.</summary>
    public void RaiseGuarded(BaseEvent e)
    {
        foreach (var handler in delegates.GetValueOrDefault(e.GetType(), []))
        {
            try
            {
                handler(e);
            }
            catch (Exception failure)
            {
                EngineLog.Exception(failure, e);
            }
        }
    }

    private void Add(Type type, Delegate del, EventDelegate wrapper)
    {
        string? label = Resume("AddEvent");
        if (delegateLookup.TryAdd(del, wrapper))
        {
            delegates[type] = delegates.TryGetValue(type, out var chain) ? [.. chain, wrapper] : [wrapper];
        }

        Pause(label);
    }

    private void Remove(Type type, Delegate del)
    {
        string? label = Resume("RemoveEvent");
        if (delegateLookup.Remove(del, out var wrapper) && delegates.TryGetValue(type, out var chain))
        {
            int place = Array.IndexOf(chain, wrapper);
            if (place >= 0 && chain.Length == 1)
            {
                delegates.Remove(type);
            }
            else if (place >= 0)
            {
                delegates[type] = [.. chain.AsSpan(0, place), .. chain.AsSpan(place + 1)];
            }
        }

        Pause(label);
    }

    private string? Resume(string operation)
    {
        if (!watches.Enabled)
        {
            return null;
        }

        string label = watches.Subject + operation;
        watches.RestartWatch(label);
        return label;
    }

    private void Pause(string? label)
    {
        if (label is not null)
        {
            watches.PauseWatch(label);
        }
    }
}
