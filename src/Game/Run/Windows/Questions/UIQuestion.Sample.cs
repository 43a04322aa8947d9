/*
 * Samples the question window with an action that does nothing.
 */
namespace Dusmere.Game;

internal sealed class UIQuestionSample : PromptSample<UIQuestion>
{
    protected override Prompt MakePrompt() => new Question("UI05FloorSaveBtn", "UIBackToFloorHint", static () => { });
}
