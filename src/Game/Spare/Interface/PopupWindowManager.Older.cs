/*
 * Opens a notice panel, gives it texts and button actions, and adds onClose to its close listener;
 * if no window comes back, all the callbacks are dropped unused.
 */
namespace Dusmere.Game;

using System;

public sealed partial class PopupWindowManager
{
    public void ShowTipOnlyChinese(
        string title, string desc, string strBtnLeft, string strBtnRight, bool isOnlyOneButton,
        Action? onClickLeftBtn, Action? onClickRightBtn, Action? onClose)
    {
        if (showPopupWindow<UINoticePanelOnlyChinese>() is { } window)
        {
            window.SetInfo(title, desc, strBtnLeft, strBtnRight, isOnlyOneButton, onClickLeftBtn, onClickRightBtn);
            window.windowCloseListener += onClose;
        }
    }
}
