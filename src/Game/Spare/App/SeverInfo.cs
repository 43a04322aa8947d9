namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Says where to turn with questions about the shop.</summary>
[TemplatePath("StarShop/SeverInfo")]
public sealed class SeverInfo : PopupWindow
{
    public SeverInfo() => isOpaque = false;

    public Button btn_close { get; set; } = null!;

    protected override void OnStarted() => btn_close.Click.Add(Close);
}
