/*
 * Takes the event type as a Type object and hands the removal to Remove.
 */
namespace Dusmere.Game;

using System;

public sealed partial class EventCenter
{
    public void RemoveListener(Type type, EventDelegate<BaseEvent> del) => Remove(type, del);
}
