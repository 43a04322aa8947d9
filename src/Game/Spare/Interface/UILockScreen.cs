namespace Dusmere.Game;

/// <summary>Covers the whole screen and keeps every tap from the game until it is closed.</summary>
[TemplatePath("PopWindow/UILockScreen")]
public sealed class UILockScreen : PopupWindow
{
    public UILockScreen()
    {
        isOpaque = false;
        CanCloseByBackKey = false;
    }
}
