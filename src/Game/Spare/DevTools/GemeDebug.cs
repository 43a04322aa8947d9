namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Lets a button open the achievement tool.</summary>
public sealed class GemeDebug : Component
{
    public Button btn_archive { get; set; } = null!;

    protected override void OnStarted() => btn_archive.Click.Add(static () => PopupWindowManager.Instance.showPopupWindow<ArchiveTools>());
}
