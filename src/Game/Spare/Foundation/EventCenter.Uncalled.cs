namespace Dusmere.Game;

using System;

public sealed partial class EventCenter
{
    public void AddListener(Type type, EventDelegate<BaseEvent> del) => Add(type, del, new EventDelegate(del));

    public void RemoveListener(Type type, EventDelegate<BaseEvent> del) => Remove(type, del);

    /// <summary>Drops every handler of the class, and forgets the given one.</summary>
    public void ClearListener<T>(EventDelegate<T> del) where T : BaseEvent
    {
        delegates.Remove(typeof(T));
        delegateLookup.Remove(del);
    }
}
