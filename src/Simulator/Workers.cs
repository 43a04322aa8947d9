namespace Dusmere.Simulator;

using System;
using System.Diagnostics;
using System.Linq;
using System.Threading;

/// <summary>Shares numbered pieces of work out among threads.</summary>
internal static class Workers
{
    private const int SecondsBetweenNews = 5;

    /// <summary>
    /// Calls <paramref name="work"/> once on each thread; it asks for the next number until there is none. Gives the seconds taken.
    /// </summary>
    public static double Run(Options options, Action<Func<int?>> work)
    {
        int taken = 0;
        var clock = Stopwatch.StartNew();
        var threads = Enumerable.Range(0, options.Threads).Select(_ => new Thread(() => work(Next))).ToList();
        threads.ForEach(thread => thread.Start());
        foreach (var thread in threads)
        {
            while (!thread.Join(TimeSpan.FromSeconds(SecondsBetweenNews)))
            {
                int done = int.Min(Volatile.Read(ref taken), options.Count);
                options.Progress.WriteLine($"{done} of {options.Count} after {clock.Elapsed.TotalSeconds:0} s");
            }
        }

        return clock.Elapsed.TotalSeconds;

        int? Next() => Interlocked.Increment(ref taken) is var count && count <= options.Count ? count - 1 : null;
    }
}
