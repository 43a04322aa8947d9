/*
 * Opens the window on a notice of one card, SampleCards.Wordy.
 */
namespace Dusmere.Game;

internal sealed class UIGetNewCardSample : PromptSample<UIGetNewCard>
{
    protected override Prompt MakePrompt() => new CardGainNotice(SampleCards.Wordy.id);
}
