/*
 * Removes a listener by building a new array, leaving the one passed in unchanged.
 */
namespace Dusmere.Engine;

using System;

internal static class Listeners
{
    public static T[] Without<T>(T[] listeners, T listener) where T : Delegate
    {
        // Of duplicates, only the last goes.
        int index = Array.LastIndexOf(listeners, listener);
        return index < 0 ? listeners : [.. listeners[..index], .. listeners[(index + 1)..]];
    }
}
