/*
 * Opens a sample window by asking a prompt as the run does, so that the stage finds and binds the
 * window.
 */
namespace Dusmere.Game;

/// <summary>A sample of a prompt's window, opened as the rules open it.</summary>
public abstract class PromptSample<T> : WindowSample<T> where T : Window
{
    public override SampleStage Stage => SampleStage.Run;

    protected static PlayerData Run => PlayerData.Instance;

    protected static ConfigureManager Tables => ConfigureManager.Instance;

    protected abstract Prompt MakePrompt();

    protected override T? Show()
    {
        // The stage leaves marked twins out of its table, so their type must be named.
        if (OlderTwin.Marks(typeof(T)))
        {
            ((ScreenRunStage)RunStage.Current).AskThrough(typeof(T), MakePrompt());
        }
        else
        {
            MakePrompt().Ask();
        }

        return PopupWindowManager.Instance.GetTopWindow() as T;
    }
}
