namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>Subscriptions that end with their component: one line where it is created or started, and none where it goes.</summary>
public static class Listening
{
    public static void Listen<T>(this Component owner, EventCenter.EventDelegate<T> handler) where T : BaseEvent =>
        owner.Listen(EventCenter.instance, handler);

    public static void Listen<T>(this Component owner, Action handler) where T : BaseEvent =>
        owner.Listen<T>(EventCenter.instance, handler);

    /// <summary>Listens on a given bus, such as that of a battle.</summary>
    public static void Listen<T>(this Component owner, EventCenter events, EventCenter.EventDelegate<T> handler) where T : BaseEvent
    {
        events.AddListener(handler);
        owner.AtEnd(() => events.RemoveListener(handler));
    }

    public static void Listen<T>(this Component owner, EventCenter events, Action handler) where T : BaseEvent
    {
        owner.Listen<T>(events, _ =>
        {
            // An earlier handler of the same event may have changed the scene.
            if (!owner.IsDestroyed)
            {
                handler();
            }
        });
    }

    public static void Listen(this Component owner, DataChangeType change, DataChangeBroadcast.OnDataChanged handler)
    {
        var changes = DataChangeBroadcast.Instance;
        changes.Subscribe(change, handler);
        owner.AtEnd(() => changes.Unsubscribe(change, handler));
    }

    public static void Listen(this Component owner, DataChangeType change, Action handler) => owner.Listen(change, (_, _) =>
    {
        if (!owner.IsDestroyed)
        {
            handler();
        }
    });
}
