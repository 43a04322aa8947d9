namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>Something that fails while it is shown costs only itself: the battle must go on.</summary>
internal static class Guarded
{
    public static void Run(Action? action)
    {
        try
        {
            action?.Invoke();
        }
        catch (Exception failure)
        {
            EngineLog.Exception(failure, null);
        }
    }
}
