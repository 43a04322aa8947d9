/*
 * Shows the opened-difficulty window for level 1, which takes the nandu2 picture.
 */
namespace Dusmere.Game;

internal sealed class UIShowPassDiffSample : PromptSample<UIShowPassDiff>
{
    protected override Prompt MakePrompt() => new DifficultyOpenedNotice(1);
}
