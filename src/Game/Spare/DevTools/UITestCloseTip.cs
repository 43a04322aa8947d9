namespace Dusmere.Game;

/// <summary>The least that a window can be: for trying out the stack.</summary>
[TemplatePath("Debug/UITestCloseTip")]
public sealed class UITestCloseTip : PopupWindow, IDeveloperWindow
{
    public UITestCloseTip() => isOpaque = false;
}
