/*
 * Lets the main menu open UIAchivement through the popup manager.
 */
namespace Dusmere.Game;

public sealed partial class UIMainMenu
{
    public void Achievement() => PopupWindowManager.Instance.showPopupWindow<UIAchivement>();
}
