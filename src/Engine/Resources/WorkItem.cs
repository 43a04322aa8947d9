namespace Dusmere.Engine;

using System;
using System.Threading;

/// <summary>A piece of background work.</summary>
public sealed class WorkItem : IThreadPoolWorkItem
{
    private const int Waiting = 0;
    private const int Running = 1;
    private const int Done = 2;
    private const int Cancelled = 3;

    private readonly WorkerPool pool;
    private readonly GameContext game;
    private readonly Action work;
    private readonly Lock gate = new();
    private int state;

    internal WorkItem(WorkerPool pool, GameContext game, Action work)
    {
        this.pool = pool;
        this.game = game;
        this.work = work;
    }

    /// <summary>It has run to its end, well or badly.</summary>
    public bool IsDone => Volatile.Read(ref state) == Done;

    public bool IsCancelled => Volatile.Read(ref state) == Cancelled;

    /// <summary>What went wrong; none while it runs and after a good end.</summary>
    public Exception? Failure { get; private set; }

    /// <summary>Takes the item away from the workers. False when one has begun it: then it can only be waited for.</summary>
    public bool Cancel() => Interlocked.CompareExchange(ref state, Cancelled, Waiting) == Waiting;

    /// <summary>
    /// Sees to it that the work is done when the call returns: does it here if no worker has begun, else waits for the worker.
    /// </summary>
    public void Finish() => Run();

    void IThreadPoolWorkItem.Execute()
    {
        if (pool.IsClosed)
        {
            Cancel();
        }
        else
        {
            using (game.Enter())
            {
                Run();
            }
        }

        pool.Count(-1);
    }

    private void Run()
    {
        // Whoever works holds the gate until the end, so a second caller waits here.
        lock (gate)
        {
            if (Interlocked.CompareExchange(ref state, Running, Waiting) != Waiting)
            {
                return;
            }

            try
            {
                work();
            }
            catch (Exception failure)
            {
                Failure = failure;
                EngineLog.Exception(failure, work.Target);
            }

            Volatile.Write(ref state, Done);
        }
    }
}
