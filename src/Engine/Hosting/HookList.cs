namespace Dusmere.Engine;

using System;
using System.Collections.Generic;

/// <summary>The components that want one kind of call; they may come and go while it runs.</summary>
internal sealed class HookList<THook>(HookList<THook>.IndexOf indexOf) where THook : class
{
    private readonly List<Component?> components = [];
    private bool hasGaps;

    public delegate ref int IndexOf(Component component);

    public void Add(Component component)
    {
        if (component is THook)
        {
            indexOf(component) = components.Count;
            components.Add(component);
        }
    }

    public void Remove(Component component)
    {
        ref int index = ref indexOf(component);
        if (index >= 0)
        {
            components[index] = null;
            index = -1;
            hasGaps = true;
        }
    }

    public void Run(Action<THook> call)
    {
        int count = components.Count;
        for (int i = 0; i < count; i++)
        {
            // One that goes at the end of the frame in which it came is never started, and not called either.
            if (components[i] is not { IsStarted: true } component)
            {
                continue;
            }

            try
            {
                call((THook)(object)component);
            }
            catch (Exception failure)
            {
                // What fails in every frame stands in the log once.
                if (component.LastFailure != failure.Message)
                {
                    component.LastFailure = failure.Message;
                    EngineLog.Exception(failure, component);
                }
            }
        }

        if (hasGaps)
        {
            Close();
        }
    }

    private void Close()
    {
        int kept = 0;
        for (int i = 0; i < components.Count; i++)
        {
            if (components[i] is { } component)
            {
                indexOf(component) = kept;
                components[kept++] = component;
            }
        }

        components.RemoveRange(kept, components.Count - kept);
        hasGaps = false;
    }
}
