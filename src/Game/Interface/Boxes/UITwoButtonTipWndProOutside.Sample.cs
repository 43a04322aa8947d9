/*
 * Fills the outside question box, which joins title and message into its one content label.
 */
namespace Dusmere.Game;

internal sealed class UITwoButtonTipWndProOutsideSample : WindowSample<UITwoButtonTipWndProOutside>
{
    protected override void Fill(UITwoButtonTipWndProOutside window) =>
        window.showMessage(Text("UIClosebuilding"), Text("UITipMergeKey"), Text("OK"), Text("No"), null, null);
}
