namespace Dusmere.Engine;

using System;
using System.Collections.Concurrent;

/// <summary>
/// Brings the answers of background work to the main thread: they run at the start of the next frame, in the order posted.
/// </summary>
public sealed class MainThread
{
    private readonly ConcurrentQueue<Action> calls = new();

    /// <summary>Asks for a call on the main thread; may be used from any thread.</summary>
    public void Post(Action call) => calls.Enqueue(call);

    /// <summary>Runs what was posted so far. Calls posted meanwhile wait for the next frame.</summary>
    public void Run()
    {
        for (int count = calls.Count; count > 0 && calls.TryDequeue(out var call); count--)
        {
            EngineLog.Guard(call);
        }
    }
}
