/*
 * Shows a question's title and text and passes yes or no to the prompt, whose closing closes the
 * window.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

[TemplatePath("Run/Question")]
public sealed class UIQuestion : PromptWindow<Question>
{
    public Label Title { get; set; } = null!;

    public Label Content { get; set; } = null!;

    public void Yes() => Prompt.Yes();

    public void No() => Prompt.No();

    protected override void Show()
    {
        ConfirmBox.Show(Title, RunAsking.Text(Prompt.TitleKey, Prompt.Arguments));
        ConfirmBox.Show(Content, RunAsking.Text(Prompt.TextKey, Prompt.Arguments));
    }

    /// <summary>
    /// Going back counts as a no.
    /// </summary>
    protected override void OnBack() => No();
}
