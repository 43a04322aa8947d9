/*
 * Calls listeners with a value of type T, first those wired by a template, then those added by
 * code.
 */
namespace Dusmere.Engine;

using System;

/// <summary>Listeners that are told a value; otherwise as <see cref="EventList"/>.</summary>
public sealed class EventList<T> : IAuthoredEvent
{
    private (object Target, Action<object, T> Call)[] authored = [];
    private Action<T>[] added = [];

    public int Count => authored.Length + added.Length;

    public void Add(Action<T> listener) => added = [.. added, listener];

    public void Invoke(T value)
    {
        // Add replaces the array instead of changing it, so a listener added by an authored one
        // during this call is first told at the next Invoke.
        var calls = added;
        foreach ((object target, var call) in authored)
        {
            // The guard sits inside the loop: a failure is logged with its target, and the next
            // listener still runs.
            try
            {
                if (target is not IDestroyable { IsDestroyed: true })
                {
                    call(target, value);
                }
            }
            catch (Exception failure)
            {
                EngineLog.Exception(failure, target);
            }
        }

        foreach (var call in calls)
        {
            EngineLog.Guard(call, value);
        }
    }

    void IAuthoredEvent.AddAuthored(object target, Delegate call) => authored = [.. authored, (target, (Action<object, T>)call)];

    /// <summary>
    /// Code-added listeners are not copied.
    /// </summary>
    void IAuthoredEvent.CopyAuthored(IAuthoredEvent source, CopyMap map) =>
        authored = Array.ConvertAll(((EventList<T>)source).authored, entry => (map.Of(entry.Target)!, entry.Call));
}
