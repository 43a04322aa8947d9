namespace Dusmere.Engine;

using System;

/// <summary>
/// The listeners of a control. Those that a template wired and those that code added are two lists: removing all
/// clears only the second. A listener that fails is logged, and the others are called all the same.
/// Listeners may come and go during a call; it goes on with the list as it was.
/// </summary>
public sealed class EventList : IAuthoredEvent
{
    private (object Target, Action<object> Call)[] authored = [];
    private Action[] added = [];

    public int Count => authored.Length + added.Length;

    public void Add(Action listener) => added = [.. added, listener];

    /// <summary>Takes away the last listener equal to this one.</summary>
    public void Remove(Action listener) => added = Listeners.Without(added, listener);

    /// <summary>Takes away everything that code added.</summary>
    public void RemoveAll() => added = [];

    /// <summary>Calls the listeners exactly as the control itself does.</summary>
    public void Invoke()
    {
        var calls = added;
        foreach ((object target, var call) in authored)
        {
            if (target is not IDestroyable { IsDestroyed: true })
            {
                EngineLog.Guard(call, target, target);
            }
        }

        foreach (var call in calls)
        {
            EngineLog.Guard(call);
        }
    }

    void IAuthoredEvent.AddAuthored(object target, Delegate call) => authored = [.. authored, (target, (Action<object>)call)];

    void IAuthoredEvent.CopyAuthored(IAuthoredEvent source, CopyMap map) =>
        authored = Array.ConvertAll(((EventList)source).authored, entry => (map.Of(entry.Target)!, entry.Call));
}
