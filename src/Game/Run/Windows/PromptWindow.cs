namespace Dusmere.Game;

/// <summary>
/// The window of the prompts of class <typeparamref name="T"/>; the stage finds it by that alone. It shows the prompt and
/// passes the player's answers on. It never closes itself: it goes when the prompt is closed.
/// </summary>
public abstract class PromptWindow<T> : PopupWindow, IPromptWindow where T : Prompt
{
    protected PromptWindow()
    {
        isOpaque = false;
        isHideSecene = false;
        isHideMainUI = false;
    }

    /// <summary>Set right after the window is made, before its started-hook.</summary>
    public T Prompt { get; private set; } = null!;

    Prompt IPromptWindow.Prompt => Prompt;

    void IPromptWindow.Bind(Prompt prompt)
    {
        Prompt = (T)prompt;
        prompt.Closed += OnPromptClosed;
        AtEnd(() =>
        {
            // Swept away with its scene, unanswered.
            prompt.Closed -= OnPromptClosed;
            prompt.Changed -= Show;
            prompt.Drop();
        });
    }

    /// <summary>The key goes no further, whether or not it is an answer here.</summary>
    public sealed override bool OnBackKey()
    {
        OnBack();
        return true;
    }

    protected override void OnStarted()
    {
        Prompt.Changed += Show;
        Show();
    }

    /// <summary>Draws the prompt: when the window starts, and whenever the prompt has changed.</summary>
    protected abstract void Show();

    /// <summary>What the back key answers: it confirms a notice, and does nothing else unless a window says so.</summary>
    protected virtual void OnBack() => (Prompt as Notice)?.Confirm();

    /// <summary>A window that has still something to show closes later.</summary>
    protected virtual void OnPromptClosed() => Close();
}
