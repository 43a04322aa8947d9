namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A screen before the menu that only waits for a tap.</summary>
[TemplatePath("Zhucaidan/TapToStart")]
public sealed class UITapToStart : PopupWindow
{
    public Image panel_title { get; set; } = null!;

    public Button btn_tab { get; set; } = null!;

    protected override void OnStarted()
    {
        panel_title.FadeTo(0, 2);
        btn_tab.Click.AddNewListener(() =>
        {
            Close();
            PopupWindowManager.Instance.showPopupWindow<UIMainMenu>();
        });
    }
}
