namespace Dusmere.Events;

using System;
using Dusmere.Game;

/// <summary>A scene is about to be left.</summary>
public sealed class PAV_SceneChangingEvent : BaseEvent;

/// <summary>The next scene lies ready behind the clouds.</summary>
public sealed class CloudLoadSceneOver : BaseEvent;

/// <summary>Asks the campsite for the daily tasks.</summary>
public sealed class CampsiteEventPopDailyTaskWindow(Action? afterClose) : BaseEvent
{
    public Action? AfterClose { get; } = afterClose;
}
