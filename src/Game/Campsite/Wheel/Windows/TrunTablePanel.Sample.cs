/*
 * Opens the wheel in the camp without preparing anything else.
 */
namespace Dusmere.Game;

internal sealed class TrunTablePanelSample : WindowSample<TrunTablePanel>
{
    public override SampleStage Stage => SampleStage.Camp;
}
