/*
 * Switches the window's object off without going through Close.
 */
namespace Dusmere.Game;

public sealed partial class UITipWndPro
{
    public void HideWindow() => Object.SetActive(false);
}
