/*
 * Shows the last-page window for level 0, the lowest picture, nandu1Boss.
 */
namespace Dusmere.Game;

internal sealed class UIShowUnlockBrokenStateSample : PromptSample<UIShowUnlockBrokenState>
{
    protected override Prompt MakePrompt() => new LastPageOpenedNotice(0);
}
