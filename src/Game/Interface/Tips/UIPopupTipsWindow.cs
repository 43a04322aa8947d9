namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Base of everything that is shown as the one tips window above the stack; by itself a plain notice.</summary>
[TemplatePath("PopWindow/UIPopupTipsWindow")]
public partial class UIPopupTipsWindow : Dialog
{
    public const int default_time = 3;

    private Timer? timer;

    public Label? tips_text { get; set; }

    public Button? button { get; set; }

    /// <summary>Whether it goes by itself after a while.</summary>
    public bool isAutoDisappear { get; set; }

    public void SetText(string text) => tips_text?.Text = text;

    public override void OnClosed()
    {
        base.OnClosed();
        ClearTimer();
    }

    /// <summary>Another tip has taken the place before this one was over.</summary>
    public virtual void OnReplaced() => ClearTimer();

    public void ClearTimer()
    {
        if (timer is not null)
        {
            TimerManager.Instance.removeTimer(timer);
            timer = null;
        }
    }

    protected override void OnStarted()
    {
        if (isAutoDisappear)
        {
            HideAfter(default_time);
        }

        button?.Click.Add(Close);
    }

    protected override void OnDestroyed() => ClearTimer();

    protected void HideAfter(float seconds)
    {
        ClearTimer();
        timer = TimerManager.Instance.addDelayTimerf(seconds, _ =>
        {
            timer = null;
            Close();
        }, this);
    }
}

/// <summary>The same notice within a run.</summary>
[TemplatePath("base/UIPopupTipsWindowPro")]
public sealed partial class UITipWndPro : UIPopupTipsWindow
{
    public Label content { get; set; } = null!;
}
