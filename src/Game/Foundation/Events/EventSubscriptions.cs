namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>What one object listens to, so that it can stop listening to all of it at once.</summary>
public sealed class EventSubscriptions(EventCenter events)
{
    private readonly List<Action> removals = [];

    public void Add<T>(EventCenter.EventDelegate<T> handler) where T : BaseEvent
    {
        events.AddListener(handler);
        removals.Add(() => events.RemoveListener(handler));
    }

    public void RemoveAll()
    {
        removals.ForEach(remove => remove());
        removals.Clear();
    }
}
