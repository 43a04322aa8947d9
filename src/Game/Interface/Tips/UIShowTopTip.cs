namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>A short notice that goes by itself.</summary>
[TemplatePath("PopWindow/UITipTop")]
public partial class UIShowTopTip : UIPopupTipsWindow
{
    public Label text { get; set; } = null!;

    public Button? btn_close { get; set; }

    public float DelayTime { get; set; } = 1.5f;

    /// <summary>Keeps the text in the simplified-Chinese look whatever the language.</summary>
    public bool CloseLanguageAdapt { get; set; }

    public void SetInfoKey(string str_Kry) => Show(LocalizationManager.Instance.GetString(str_Kry));

    public void SetString(string str) => Show(str);

    protected override void OnStarted()
    {
        isOnPopToRoot = true;
        isAutoDisappear = true;
        HideAfter(DelayTime);
    }

    private void Show(string content)
    {
        if (CloseLanguageAdapt && text is LocalizedText localized)
        {
            localized.CloseFontChange();
        }

        text.Text = content;

        // A text that takes the place of another gets its own time.
        if (isAutoDisappear)
        {
            HideAfter(DelayTime);
        }
    }
}

/// <summary>The notice that most screens use; it can stand in the middle.</summary>
[TemplatePath("PopWindow/UITipTopOutside")]
public sealed class UIShowTopTipOutside : UIShowTopTip
{
    public bool isShowMiddle { get; set; }

    public SceneObject bg { get; set; } = null!;

    protected override void OnStarted()
    {
        base.OnStarted();
        if (isShowMiddle && bg.Rect is { } rect)
        {
            rect.AnchorMin = rect.AnchorMax = rect.Pivot = new Vector2(0.5f);
            rect.AnchoredPosition = rect.AnchoredPosition with { Y = 0 };
        }
    }
}
