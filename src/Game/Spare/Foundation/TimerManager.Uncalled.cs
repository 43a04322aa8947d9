namespace Dusmere.Game;

using Dusmere.Engine;

public sealed partial class TimerManager
{
    /// <summary>One call after whole seconds.</summary>
    public Timer addDelayTimer(int delaySeconds, OnTimer callback, Component? liveWith = null) =>
        addTimer(delaySeconds, OneShot, callback, liveWith);

    /// <summary>A first call after whole seconds, the next ones every so many milliseconds; a negative interval means one call.</summary>
    public Timer addDelayTimer(int delaySeconds, int repeatDuration, OnTimer callback, Component? liveWith = null) =>
        addTimer(delaySeconds, repeatDuration, callback, liveWith);
}
