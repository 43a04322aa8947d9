/*
 * Opens the window on a notice made from SampleCards.Ids(2).
 */
namespace Dusmere.Game;

internal sealed class UIGetCardsShowSample : PromptSample<UIGetCardsShow>
{
    protected override Prompt MakePrompt() => new CardsGainNotice(SampleCards.Ids(2));
}
