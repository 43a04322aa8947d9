namespace Dusmere.Game.Tests;

using System;
using System.Linq;

internal static class AllEvents
{
    private static readonly Type[] Types = [.. typeof(BaseEvent).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(BaseEvent)))];

    /// <summary>Hears whatever is raised in this game from now on.</summary>
    public static void Listen(Action<BaseEvent> listener)
    {
        foreach (var type in Types)
        {
            // The bus takes each handler only once.
            EventCenter.instance.AddListener(type, new Action<BaseEvent>(listener).Invoke);
        }
    }
}
