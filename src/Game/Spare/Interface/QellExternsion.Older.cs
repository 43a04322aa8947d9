/*
 * Opens windows through the manager by extension methods: LockScreen returns nothing, so its
 * caller gets no window to close, and ShowOneButtonTipPro fills in its texts only when a window
 * was opened.
 */
namespace Dusmere.Game;

using System;

public static partial class QellExternsion
{
    public static void LockScreen(this PopupWindowManager mgr) => mgr.showPopupWindow<UILockScreen>();

    /// <summary>Tells something; without a caption the button says "OK".</summary>
    public static void ShowOneButtonTipPro(this PopupWindowManager mgr, string content, Action? onClick = null, string buttonTxt = "") =>
        mgr.showPopupWindow<UIOneButtonTipWndPro>()?.ShowMessage(
            string.Empty, content, buttonTxt.Length == 0 ? LocalizationManager.Instance.GetString("OK") : buttonTxt, onClick);
}
