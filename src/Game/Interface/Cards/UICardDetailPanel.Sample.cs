/*
 * Fills the sample window by showing the wordy sample card.
 */
namespace Dusmere.Game;

internal sealed class UICardDetailPanelSample : WindowSample<UICardDetailPanel>
{
    protected override void Fill(UICardDetailPanel window) => window.Show(SampleCards.Wordy.id);
}
