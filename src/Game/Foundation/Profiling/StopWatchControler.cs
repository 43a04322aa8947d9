/*
 * Times one named activity in runs, each made of laps, and keeps minimum, maximum, total and
 * average over the runs. InitAndStart begins a run at once, while Init with Active(true) arms it
 * and leaves the first lap to ReStart. Pause ends a lap, ReStart begins the next, and Stop closes
 * the run, adds it to the history and logs it. Pause, ReStart and Stop do nothing unless the watch
 * is active.
 */
namespace Dusmere.Game;

using System;
using System.Diagnostics;

public sealed partial class StopwatchManager
{
    /// <summary>One named watch: laps add up to a run, runs to a history.</summary>
    public sealed class StopWatchControler
    {
        private const long NoRunYet = -1;

        private readonly Stopwatch stopwatch = new();

        public long historyMinTime { get; private set; } = NoRunYet;

        public long histroyMaxTime { get; private set; }

        public long historyTotalTime { get; private set; }

        public long histroyAvgeTime { get; private set; }

        public int histroyNum { get; private set; }

        /// <summary>Laps of the current run.</summary>
        public int localNum { get; private set; }

        public long currentTimeMs { get; private set; }

        /// <summary>
        /// Raw Stopwatch ticks, whose length depends on Stopwatch.Frequency; they are not the 100
        /// ns ticks of TimeSpan.
        /// </summary>
        public long currentTicks { get; private set; }

        public bool isPause { get; private set; }

        public bool active { get; private set; }

        public void Init()
        {
            isPause = true;
            localNum = 0;
            currentTimeMs = 0;
            currentTicks = 0;
            stopwatch.Reset();
        }

        public void InitAndStart(string tag)
        {
            Init();
            isPause = false;
            active = true;
            // Logged before the stopwatch starts, so that writing the line is not timed.
            Log(EngineFormat("{0}_{1}", tag, histroyNum));
            stopwatch.Start();
        }

        public void Active(bool active) => this.active = active;

        public void Pause()
        {
            if (active)
            {
                stopwatch.Stop();
                isPause = true;
                // Starting again does not reset the stopwatch, so this is the sum of all laps so
                // far, not the last lap.
                currentTimeMs = stopwatch.ElapsedMilliseconds;
                currentTicks = stopwatch.ElapsedTicks;
                localNum++;
            }
        }

        public void ReStart()
        {
            if (active)
            {
                isPause = false;
                stopwatch.Start();
            }
        }

        public void Stop(string info)
        {
            if (!active)
            {
                return;
            }

            // Ends the lap still running; a paused watch has already counted its last one.
            if (!isPause)
            {
                Pause();
            }

            active = false;
            // The first run replaces the marker, because Math.Min against -1 would stay at -1.
            historyMinTime = historyMinTime == NoRunYet ? currentTimeMs : Math.Min(historyMinTime, currentTimeMs);
            histroyMaxTime = Math.Max(histroyMaxTime, currentTimeMs);
            historyTotalTime += currentTimeMs;
            // The line shows the number from before the increase, matching the one InitAndStart
            // logged. After runs of 30 and 50 ms, the second is logged as run 1 with average 80 /
            // 2 = 40.
            int run = histroyNum++;
            histroyAvgeTime = historyTotalTime / histroyNum;
            // A run that was armed but never started has no laps; -1 avoids dividing by zero below
            // and gives 0 / -1 = 0.
            if (localNum == 0)
            {
                localNum = -1;
            }

            Log(EngineFormat(
                "{0}_{1} ms:{2}_{3}_{4}_{5}  tk:{6}|{7} {8}",
                info,
                run,
                currentTimeMs,
                histroyAvgeTime,
                histroyMaxTime,
                historyMinTime,
                currentTicks,
                localNum,
                currentTicks / localNum));
        }

        /// <summary>
        /// Forgets the history but leaves the stopwatch, localNum and active as they are.
        /// </summary>
        public void Clear()
        {
            historyMinTime = NoRunYet;
            histroyMaxTime = 0;
            historyTotalTime = 0;
            histroyAvgeTime = 0;
            histroyNum = 0;
            currentTimeMs = 0;
            currentTicks = 0;
            isPause = false;
        }

        private static string EngineFormat(string format, params ReadOnlySpan<object?> args) => Engine.EngineConsole.Format(format, args);
    }
}
