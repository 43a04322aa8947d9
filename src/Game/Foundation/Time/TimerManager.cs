namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Calls back after a delay, once or again and again. A timer ends with the object it lives with.</summary>
public sealed partial class TimerManager : BehaviourSingleton<TimerManager>
{
    private const int OneShot = -1;
    private const float MillisecondsPerSecond = 1000;

    public delegate void OnTimer(Timer timer);

    /// <summary>One call after some seconds.</summary>
    public Timer addDelayTimerf(float delaySeconds, OnTimer callback, Component? liveWith = null) =>
        addTimer(delaySeconds, OneShot, callback, liveWith);

    /// <summary>A first call after some seconds, the next ones every so many seconds (kept as whole milliseconds).</summary>
    public Timer addDelayTimerf(float delaySeconds, float repeat, OnTimer callBack, Component? liveWith = null) =>
        addTimer(delaySeconds, (int)(repeat * MillisecondsPerSecond), callBack, liveWith);

    /// <summary>Stops and destroys a timer; none or a timer that has ended is left alone.</summary>
    public void removeTimer(Timer? timer)
    {
        if (timer.IsAlive() && !timer.isStoped)
        {
            timer.isStoped = true;
            timer.Object.Destroy();
        }
    }

    private Timer addTimer(float delaySeconds, int repeatDuration, OnTimer callback, Component? liveWith)
    {
        var owner = liveWith.IsAlive() ? liveWith.Object : Object;
        var timer = new SceneObject("Timer", owner).Add<Timer>();
        timer.Start(callback, delaySeconds, repeatDuration);
        return timer;
    }
}
