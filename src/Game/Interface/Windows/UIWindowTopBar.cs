namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A bar with a way back.</summary>
public class UIWindowTopBar : Component, IInterfaceElement
{
    public Button goBackButton { get; set; } = null!;

    public Button? actionButton { get; set; }

    protected override void OnStarted() => goBackButton.Click.Add(GoBack);

    private void GoBack()
    {
        if (Object.GetAbove<Window>() is { } window)
        {
            window.Close();
        }
        else
        {
            PopupWindowManager.Instance.HidePopupWindow(false);
        }
    }
}

/// <summary>A bar that also shows the window's title.</summary>
public sealed class UIWindowTopBarTitle : UIWindowTopBar
{
    public Label text { get; set; } = null!;
}
