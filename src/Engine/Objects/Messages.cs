namespace Dusmere.Engine;

using System;
using System.Collections.Concurrent;

/// <summary>Calls components by the name of a public method: for moments marked in animations and for answers of the platform.</summary>
public static class Messages
{
    // Facts about code, found with reflection at the first use of a name; plain calls after that.
    private static readonly ConcurrentDictionary<(Type Class, string Method, string? Argument), Action<object>?> Known = new();

    /// <summary>
    /// Calls the method on every component of the object that has it, with the argument read from its text.
    /// False when none has it: the message is lost.
    /// </summary>
    public static bool Send(this SceneObject target, string method, string? argument = null)
    {
        bool isTaken = false;
        for (int i = 0; i < target.Components.Count; i++)
        {
            var component = target.Components[i];
            var call = component.IsDestroyed ? null : Known.GetOrAdd(
                (component.GetType(), method, argument),
                static key => (Action<object>?)TemplateCall.Bind(key.Class, key.Method, key.Argument, null));
            if (call is null)
            {
                continue;
            }

            isTaken = true;
            EngineLog.Guard(call, component, component);
        }

        return isTaken;
    }
}
