namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>Runs routines one at a time, by the order of their kinds.</summary>
public sealed class RoutineQueue(Component host)
{
    private readonly List<QueueSetting> waiting = [];
    private bool isRunning;

    /// <summary>Holds the running routine before its next wait. New ones still start.</summary>
    public bool IsPaused { get; set; }

    /// <summary>
    /// Starts a routine, or lets it wait: behind those of its own kind when counted from the head, otherwise before them.
    /// </summary>
    public void Add(QueueSetting entry, bool fromHead)
    {
        if (!isRunning)
        {
            host.StartRoutine(Run(entry));
            return;
        }

        int ahead = waiting.FindLastIndex(other => fromHead ? other.typeOrder <= entry.typeOrder : other.typeOrder < entry.typeOrder);
        waiting.Insert(ahead + 1, entry);
    }

    public bool Contains(ActionType kind) => waiting.Exists(entry => entry.typeOrder == kind);

    /// <summary>What waits and is meant will not run.</summary>
    public void Clear(Predicate<QueueSetting> isMeant) => waiting.FindAll(isMeant).ForEach(entry => entry.active = false);

    private IEnumerator<Wait> Run(QueueSetting first)
    {
        isRunning = true;
        for (var entry = first; entry is not null; entry = TakeNext())
        {
            LogTime.LogStepTime($"CO:run---{entry.typeOrder}");
            while (entry.behavior.MoveNext())
            {
                if (IsPaused)
                {
                    yield return Wait.Until(() => !IsPaused);
                }

                yield return entry.behavior.Current;
            }
        }

        isRunning = false;
    }

    private QueueSetting? TakeNext()
    {
        int place = waiting.FindIndex(entry => entry.active);
        var next = place < 0 ? null : waiting[place];
        waiting.RemoveRange(0, place < 0 ? waiting.Count : place + 1);
        return next;
    }
}
