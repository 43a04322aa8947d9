namespace Dusmere.Engine;

using System;
using System.Threading;

/// <summary>Does work on background threads. Each item runs with the game current in which it was started.</summary>
public sealed class WorkerPool : IDisposable
{
    private volatile bool isClosed;

    internal bool IsClosed => isClosed;

    /// <summary>Queues an item. A failure is logged and stands in <see cref="WorkItem.Failure"/>.</summary>
    public WorkItem Start(Action work)
    {
        var item = new WorkItem(this, GameContext.Current, work);
        ThreadPool.UnsafeQueueUserWorkItem(item, preferLocal: false);
        return item;
    }

    /// <summary>Items that wait are dropped; those that run go on to their end.</summary>
    public void Dispose() => isClosed = true;
}
