namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>One running timer of the <see cref="TimerManager"/>.</summary>
public sealed partial class Timer : Component
{
    private const float SecondsPerMillisecond = 0.001f;

    private TimerManager.OnTimer? callback;
    private int repeatDuration;
    private float delayTimeForTween;
    private Tween? pending;

    internal bool isStoped { get; set; }

    /// <summary>Milliseconds from the current call to the next one; a negative value makes this call the last.</summary>
    public void SetRepeatDuration(int repeatDuration) => this.repeatDuration = repeatDuration;

    /// <summary>Waits for the first delay once more; for a timer that waits for nothing.</summary>
    public void DoTimer() => Wait(delayTimeForTween);

    protected override void OnDestroyed() => Cancel();

    internal void Start(TimerManager.OnTimer? callback, float delaySeconds, int repeatDuration)
    {
        this.callback = callback;
        this.repeatDuration = repeatDuration;
        delayTimeForTween = delaySeconds;
        DoTimer();
    }

    private void Wait(float seconds)
    {
        // A negative delay never ends.
        if (seconds >= 0)
        {
            // Filed under the timer: one made on a hidden object gets no destroy hook.
            pending = Tweens.Delay(seconds, Fire).SetTarget(this);
        }
    }

    private void Fire()
    {
        pending = null;
        if (callback is { Target: { } owner } && owner is not IDestroyable { IsDestroyed: true })
        {
            try
            {
                callback(this);
            }
            catch (Exception failure)
            {
                Debug.LogError(failure);
            }
        }

        if (IsDestroyed || isStoped)
        {
            return;
        }

        if (repeatDuration < 0)
        {
            Object.Destroy();
        }
        else
        {
            Wait(repeatDuration * SecondsPerMillisecond);
        }
    }

    private void Cancel()
    {
        pending?.Stop();
        pending = null;
    }
}
