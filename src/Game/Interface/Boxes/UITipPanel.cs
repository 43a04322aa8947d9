namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A text that is shown once to an account.</summary>
[TemplatePath("PopWindow/UITipPanel")]
public sealed class UITipPanel : PopupWindow
{
    public Button? BtnConfitm { get; set; }

    public SceneObject? Content { get; set; }

    public LocalizedText? DescText { get; set; }

    protected override void OnStarted()
    {
        BtnConfitm?.Click.Add(Close);
        TimerManager.Instance.addDelayTimerf(0.01f, _ =>
        {
            // The scrolled sheet is exactly as large as the text on it.
            if (Content?.Rect is { } sheet && DescText is not null)
            {
                sheet.Size = DescText.Object.GetOrAddRect().Size;
            }
        }, this);
    }
}
