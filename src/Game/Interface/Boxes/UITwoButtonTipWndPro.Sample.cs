/*
 * Fills each two-button question box with sample texts through the box's own method. The first two
 * boxes take title and message into separate labels with showMessage; the other three derive from
 * UITwoButtonInsideNew and use SetInfo, which joins both into the title label before calling
 * showMessage. No callbacks are passed.
 */
namespace Dusmere.Game;

internal sealed class UITwoButtonTipWndProSample : WindowSample<UITwoButtonTipWndPro>
{
    protected override void Fill(UITwoButtonTipWndPro window) =>
        window.showMessage(Text("UIClosebuilding"), Text("UITipMergeKey"), Text("OK"), Text("No"), null, null);
}

internal sealed class UITwoButtonTipWndProTransparentSample : WindowSample<UITwoButtonTipWndProTransparent>
{
    protected override void Fill(UITwoButtonTipWndProTransparent window) =>
        window.showMessage(Text("UIClosebuilding"), Text("UITipMergeKey"), Text("OK"), Text("No"), null, null);
}

internal sealed class UITwoButtonInsideNewSample : WindowSample<UITwoButtonInsideNew>
{
    /// <summary>
    /// SetInfo passes the content label's present text back to showMessage, so the empty message
    /// here doesn't clear that label.
    /// </summary>
    protected override void Fill(UITwoButtonInsideNew window) =>
        window.SetInfo(Text("UIConfirmUnlockPaladinByMeteor"), "", Text("OK"), Text("No"), null, null);
}

internal sealed class UITwoButtonInsideWithGoldSample : WindowSample<UITwoButtonInsideWithGold>
{
    protected override void Fill(UITwoButtonInsideWithGold window) =>
        window.SetInfo(Text("UIConfirmUnlockPaladinByMeteor"), "", Text("OK"), Text("No"), null, null);
}

internal sealed class UITwoButtonDialogProOutsideWithShowMeteorSample : WindowSample<UITwoButtonDialogProOutsideWithShowMeteor>
{
    protected override void Fill(UITwoButtonDialogProOutsideWithShowMeteor window) =>
        window.SetInfo(Text("UIConfirmUnlockPaladinByMeteor"), "", Text("OK"), Text("No"), null, null);
}
