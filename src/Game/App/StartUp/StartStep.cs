namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>One step of the start-up: a frame's worth of work, and what the log calls it.</summary>
public readonly record struct StartStep(string Name, Action Work)
{
    /// <summary>A failure is logged and the start goes on: a bar that stands still for ever helps nobody.</summary>
    public void Run()
    {
        try
        {
            Work();
        }
        catch (Exception failure)
        {
            EngineLog.Exception(failure, Name);
        }
    }
}
