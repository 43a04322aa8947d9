/*
 * Shows UIOneButtonTipForGuide as a sample, with the texts Guide73 and Guide09 in it.
 */
namespace Dusmere.Game;

internal sealed class UIOneButtonTipForGuideSample : WindowSample<UIOneButtonTipForGuide>
{
    protected override void Fill(UIOneButtonTipForGuide window) => window.ShowMessage("", Text("Guide73"), Text("Guide09"), null);
}
