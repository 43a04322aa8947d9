namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>A notice of the tip queue: it hides after a while or on its button, fades, and lets the next one follow.</summary>
public abstract class QueneTipWindow : UIPopupTipsWindow
{
    /// <summary>Longest time that a fade may take before the notice is removed all the same.</summary>
    private const float LongestFade = 3;

    private Timer? hideTimer;

    public Button? backButton { get; set; }

    public float autoHideTime { get; set; } = 1;

    /// <summary>Time between the start of the fade and the removal.</summary>
    public float hideNeedTime { get; set; }

    /// <summary>Called when the notice is gone.</summary>
    public Action? OnHide { get; set; }

    public TipWndData? data { get; set; }

    public bool isHiding { get; private set; }

    public void Hide()
    {
        if (isHiding)
        {
            return;
        }

        isHiding = true;
        bool isFaded = false;
        TimerManager.Instance.addDelayTimerf(LongestFade, _ => TrueHide(), this);
        Fade(() =>
        {
            if (!isFaded)
            {
                isFaded = true;
                TimerManager.Instance.addDelayTimerf(hideNeedTime, _ => TrueHide(), this);
            }
        });
    }

    /// <summary>Removes the notice.</summary>
    public void TrueHide() => Close();

    public override void OnClosed()
    {
        base.OnClosed();
        Finish();
    }

    public override void OnReplaced()
    {
        base.OnReplaced();
        Finish();
    }

    /// <summary>Plays the way out and calls back when it may be removed.</summary>
    protected virtual void Fade(Action afterAni) => afterAni();

    protected override void OnCreated()
    {
        base.OnCreated();
        backButton?.Click.Add(Hide);
        HideIn(autoHideTime);
    }

    protected void HideIn(float seconds)
    {
        TimerManager.Instance.removeTimer(hideTimer);
        hideTimer = TimerManager.Instance.addDelayTimerf(seconds, _ => Hide(), this);
    }

    // A queued notice keeps its own time: what a plain tip begins here is left out.
    protected override void OnStarted()
    {
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Finish();
    }

    private void Finish()
    {
        data?.Release();
        var listeners = OnHide;
        OnHide = null;
        listeners?.Invoke();
    }
}
