namespace Dusmere.Game;

/// <summary>A notice on a <see cref="Showcase"/>.</summary>
public abstract class ShowcaseWindow<T> : PromptWindow<T> where T : Notice
{
    public Showcase View { get; set; } = null!;

    protected override void OnStarted()
    {
        View.BtnOK.Click.Add(OnBack);
        base.OnStarted();
    }
}
