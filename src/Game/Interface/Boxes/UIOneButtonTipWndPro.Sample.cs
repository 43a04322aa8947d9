/*
 * Fills both one-button boxes without a callback, so their button only closes them; the second
 * leaves the title label's text as it is.
 */
namespace Dusmere.Game;

internal sealed class UIOneButtonTipWndProSample : WindowSample<UIOneButtonTipWndPro>
{
    protected override void Fill(UIOneButtonTipWndPro window) =>
        window.ShowMessage(Text("UIClosebuilding"), Text("UITipMergeKey"), Text("OK"), null);
}

internal sealed class UIPopupOneButtonDialogSample : WindowSample<UIPopupOneButtonDialog>
{
    protected override void Fill(UIPopupOneButtonDialog window) => window.ShowMessage(Text("UITipMergeKey"), Text("Confirm"), null);
}
