namespace Dusmere.Game;

/// <summary>A notice on a <see cref="Showcase"/>.</summary>
public abstract class ShowcaseWindow<T> : PromptWindow<T> where T : Notice
{
    public Showcase View { get; set; } = null!;

    /// <summary>Seconds in which the button takes no click: it stands where that of the notice before stood.</summary>
    protected virtual float Patience => 0;

    protected override void OnStarted()
    {
        View.BtnOK.Click.Add(OnBack);
        if (Patience > 0)
        {
            View.BtnOK.Interactable = false;
            TimerManager.Instance.addDelayTimerf(Patience, _ => View.BtnOK.Interactable = true, this);
        }

        if (Prompt.IsPicked)
        {
            View.ConfirmEasily(OnBack);
        }

        base.OnStarted();
    }
}
