namespace Dusmere.Game;

public static partial class QellExternsion
{
    public static void LockScreen(this PopupWindowManager mgr) => mgr.showPopupWindow<UILockScreen>();
}
