namespace Dusmere.Engine;

using System;
using System.Threading;

/// <summary>Does work on background threads. Each item runs with the game current in which it was started.</summary>
public sealed class WorkerPool : IDisposable
{
    private readonly Lock gate = new();
    private readonly ManualResetEventSlim idle = new(initialState: true);
    private int count;
    private volatile bool isClosed;

    internal bool IsClosed => isClosed;

    /// <summary>Queues an item. A failure is logged and stands in <see cref="WorkItem.Failure"/>.</summary>
    public WorkItem Start(Action work)
    {
        var item = new WorkItem(this, GameContext.Current, work);
        Count(1);
        ThreadPool.UnsafeQueueUserWorkItem(item, preferLocal: false);
        return item;
    }

    /// <summary>
    /// Waits until nothing is left to do, but not for ever. A host whose clock does not follow the real time calls it before each
    /// frame: its game would otherwise run ahead of the work that it waits for.
    /// </summary>
    public void WaitUntilIdle() => idle.Wait(TimeSpan.FromSeconds(20));

    /// <summary>Items that wait are dropped; those that run go on to their end.</summary>
    public void Dispose() => isClosed = true;

    internal void Count(int change)
    {
        lock (gate)
        {
            count += change;
            if (count == 0)
            {
                idle.Set();
            }
            else
            {
                idle.Reset();
            }
        }
    }
}
