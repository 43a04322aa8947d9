/*
 * Does its work in SetInfo, which sets the text, starts the rise and both fades, and has the
 * window hidden after the same HideNeedTime.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A line that rises and fades away.</summary>
[TemplatePath("PopWindow/StrQueneWindowOutside")]
public sealed class UIStrWindowOutside : UIPopupTipsWindow
{
    public Image img_back { get; set; } = null!;

    public Label txt_content { get; set; } = null!;

    public float HideNeedTime { get; set; } = 0.8f;

    public void SetInfo(string str)
    {
        txt_content.Text = str;
        var rect = img_back.Object.GetOrAddRect();
        // Y 200 is a fixed goal, not a distance; X stays unchanged.
        img_back.Object.AnchoredMoveTo(rect.AnchoredPosition with { Y = 200 }, HideNeedTime);
        img_back.FadeTo(0, HideNeedTime);

        txt_content.FadeTo(0, HideNeedTime);
        HideAfter(HideNeedTime);
    }
}
