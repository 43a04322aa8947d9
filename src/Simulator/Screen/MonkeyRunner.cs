/*
 * Plays monkey sessions on several threads and reports their faults. Each worker takes numbers
 * until next gives null, plays a session for each, and adds it to the shared list under a lock.
 * When the workers are done, the windows met and the totals are written, and the result tells
 * whether no session had a fault.
 */
namespace Dusmere.Simulator;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;

/// <summary>Lets monkeys loose, at each of their starts in turn, and tells what they broke.</summary>
internal static class MonkeyRunner
{
    private const int SecondsEach = 300;

    public static bool Run(Options options, TextWriter output)
    {
        var sessions = new List<MonkeySession>();
        var starts = Enum.GetValues<MonkeyStart>();
        double seconds = Workers.Run(options, next =>
        {
            // Adding to a null gives null, so this also ends the loop when next has no more
            // numbers.
            while (options.From + next() is { } number)
            {
                // The start follows from the number alone, so a monkey can be repeated with the
                // same one, whichever thread plays it.
                var start = starts[number % starts.Length];
                var session = new MonkeySession(options.SeedOfRun(number), start, SecondsEach, options.Pictures);
                session.Play();
                // Guards the output as well as the list, so the faults of one monkey stay
                // together.
                lock (sessions)
                {
                    sessions.Add(session);
                    session.Faults.ForEach(fault => output.WriteLine($"monkey {number} ({start}) after {session.Seconds:0} s: {fault}"));
                }
            }
        });

        options.Progress.WriteLine(string.Join(' ', sessions.SelectMany(static session => session.Windows).Distinct().Order()));
        int faulty = sessions.Count(static session => session.Faults.Count > 0);
        // The first time is by the clock, the hours are the sessions' own added up: 12 sessions of
        // 300 seconds make 1.0 hours.
        output.WriteLine($"{sessions.Count} monkeys in {seconds:0} s, {faulty} with faults; "
            + $"{sessions.Sum(static session => session.Seconds) / 3600:0.0} hours of their play;"
            + $" {sessions.SelectMany(static session => session.Windows).Distinct().Count()} kinds of window");
        return faulty == 0;
    }
}
