namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A text that is shown once to an account.</summary>
[TemplatePath("PopWindow/UITipPanel")]
public sealed class UITipPanel : PopupWindow
{
    public UITipPanel() => isOpaque = false;

    public Button BtnConfitm { get; set; } = null!;

    protected override void OnStarted() => BtnConfitm.Click.Add(Close);
}
