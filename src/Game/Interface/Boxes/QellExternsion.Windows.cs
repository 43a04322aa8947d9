namespace Dusmere.Game;

using System;

// The common boxes in one call.
public static partial class QellExternsion
{
    /// <summary>Asks a question within the current window.</summary>
    public static void ShowTwoButtonTipPro(
        this PopupWindowManager mgr, string? title, string? content, string? ok, string? no,
        Action? onClickYes, Action? onClickNo = null) =>
        mgr.showPopupWindow<UITwoButtonInsideNew>()?.SetInfo(title, content, ok, no, onClickYes, onClickNo);

    /// <summary>The same without a sheet behind the texts.</summary>
    public static void ShowTwoButtonTipProTransparent(
        this PopupWindowManager mgr, string? title, string? content, string? ok, string? no,
        Action? onClickYes, Action? onClickNo = null) =>
        mgr.showPopupWindow<UITwoButtonTipWndProTransparent>()?.showMessage(title, content, ok, no, onClickYes, onClickNo);

    /// <summary>Shows a tip, which can go away by itself.</summary>
    public static UITipWndPro? ShowTipPro(
        this PopupWindowManager mgr, string tip, Action? hideCallback = null, bool autoDisappear = true, bool holdOn = false)
    {
        var window = mgr.showTipsWindow<UITipWndPro>();
        if (window is not null)
        {
            window.SetText(tip);
            window.isAutoDisappear = autoDisappear;
            window.windowCloseListener = hideCallback;
        }

        return window;
    }
}
