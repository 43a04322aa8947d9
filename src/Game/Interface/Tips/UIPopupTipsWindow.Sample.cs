/*
 * Both samples write the text of the same key through SetText, which UITipWndPro inherits from
 * UIPopupTipsWindow.
 */
namespace Dusmere.Game;

internal sealed class UIPopupTipsWindowSample : WindowSample<UIPopupTipsWindow>
{
    protected override void Fill(UIPopupTipsWindow window) => window.SetText(Text("UITipMergeKey"));
}

internal sealed class UITipWndProSample : WindowSample<UITipWndPro>
{
    protected override void Fill(UITipWndPro window) => window.SetText(Text("UITipMergeKey"));
}
