/*
 * Keeps a game's routines in one list and moves each on when its wait is over. Start runs the
 * first stretch at once; after that RunFrame handles waits for frames, seconds and conditions,
 * while RunEndOfFrame and RunFixedStep handle their own kinds. Stopping only clears a flag, and
 * stopped routines leave the list at the end of RunFrame. That lets steps start and stop routines
 * while the list is being walked.
 */
namespace Dusmere.Engine;

using System;
using System.Collections.Generic;

/// <summary>Advances all routines of a game.</summary>
public sealed class RoutineRunner
{
    private readonly GameClock clock;
    private readonly List<Routine> routines = [];

    internal RoutineRunner(GameClock clock) => this.clock = clock;

    /// <summary>
    /// A host that is dead or inactive gets a routine that is already stopped, and none of its
    /// steps run.
    /// </summary>
    public Routine Start(Component host, IEnumerator<Wait> steps, string? name = null)
    {
        var routine = new Routine(host, name);
        if (!host.IsAlive() || !host.Object.IsActive)
        {
            routine.Stop();
            return routine;
        }

        // Listed before its first stretch: that may already hide or destroy the host, which ends the routine.
        routine.Steps.Push(steps);
        routines.Add(routine);
        Advance(routine);
        return routine;
    }

    public void Stop(Component host, string name)
    {
        foreach (var routine in routines)
        {
            if (routine.Host == host && routine.Name == name)
            {
                routine.Stop();
            }
        }
    }

    public void StopAll(Component host)
    {
        foreach (var routine in routines)
        {
            if (routine.Host == host)
            {
                routine.Stop();
            }
        }
    }

    internal void RunFrame()
    {
        // The count is taken first, so routines started during this pass, which have had their
        // first stretch, wait for a later one.
        int count = routines.Count;
        for (int i = 0; i < count; i++)
        {
            var routine = routines[i];
            if (routine.IsRunning && IsDue(routine))
            {
                Advance(routine);
            }
        }

        routines.RemoveAll(static routine => !routine.IsRunning);
    }

    internal void RunEndOfFrame()
    {
        // Whoever fills a list one item a frame counts steady steps, whatever the screen does.
        if (clock.IsStep)
        {
            RunKind(Wait.WaitKind.EndOfFrame);
        }
    }

    internal void RunFixedStep() => RunKind(Wait.WaitKind.FixedStep);

    /// <summary>
    /// Each routine is visited once, so one that asks for the same kind again waits for the next
    /// call.
    /// </summary>
    private void RunKind(Wait.WaitKind kind)
    {
        int count = routines.Count;
        for (int i = 0; i < count; i++)
        {
            var routine = routines[i];
            if (routine.IsRunning && routine.Wait.Kind == kind)
            {
                Advance(routine);
            }
        }
    }

    /// <summary>
    /// A wait begun in frame 10 has Since 10 and can end in frame 11 at the earliest, even for zero
    /// seconds. Until is asked without that test. The kinds that RunKind serves are never due here.
    /// </summary>
    private bool IsDue(Routine routine) => routine.Wait.Kind switch
    {
        Wait.WaitKind.Frame => clock.IsStep && routine.Since < clock.FrameCount,
        Wait.WaitKind.Seconds => clock.Now >= routine.Due && routine.Since < clock.FrameCount,
        Wait.WaitKind.Until => IsMet(routine),
        _ => false,
    };

    /// <summary>
    /// A condition that throws ends its own routine, and the others go on.
    /// </summary>
    private static bool IsMet(Routine routine)
    {
        try
        {
            return ((Func<bool>)routine.Wait.Target!)();
        }
        catch (Exception failure)
        {
            EngineLog.Exception(failure, routine.Host);
            routine.Stop();
            return false;
        }
    }

    /// <summary>
    /// Runs until a step asks for a real wait. A nested sequence is pushed and begun at once; when
    /// it ends, the outer one continues in the same call. If the inner one asks for 2 seconds, the
    /// whole routine is due at Now + 2.
    /// </summary>
    private void Advance(Routine routine)
    {
        try
        {
            while (routine.Steps.TryPeek(out var steps))
            {
                if (!steps.MoveNext())
                {
                    routine.Steps.Pop().Dispose();
                    continue;
                }

                var wait = steps.Current;
                if (wait.Kind == Wait.WaitKind.Routine && routine.IsRunning)
                {
                    routine.Steps.Push((IEnumerator<Wait>)wait.Target!);
                    continue;
                }

                routine.Wait = wait;
                routine.Due = clock.Now + wait.Time;
                routine.Since = clock.FrameCount;
                return;
            }
        }
        catch (Exception failure)
        {
            EngineLog.Exception(failure, routine.Host);
        }

        // Reached when the last sequence has ended or a step has thrown; an exception in a nested
        // sequence thus ends the outer ones too.
        routine.Stop();
    }
}
