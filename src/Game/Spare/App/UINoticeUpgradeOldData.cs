/*
 * Shows two texts, one below the other: the amounts before a conversion and those after it.
 * OnStarted reads Converted once, so a value set later doesn't reach the label.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Tells what the currencies of an earlier build became.</summary>
[TemplatePath("PopWindow/UINoticePanelForOldDataUpgrade")]
public sealed class UINoticeUpgradeOldData : PopupWindow
{
    public UINoticeUpgradeOldData() => isOpaque = false;

    public Label NoticeDescText { get; set; } = null!;

    /// <summary>Set by the opener, before the first frame.</summary>
    public UIEventOldDataConverted Converted { get; set; } = new(0, 0, [0, 0, 0, 0], 0, 0);

    protected override void OnStarted()
    {
        var texts = LocalizationManager.Instance;
        // Converted carries the new count of stamps; dividing by the rate gives the old one.
        string before = TextForm.Fill(
            texts.GetString("UIiosstardustchange1_des"), Converted.StarDust, Converted.SkinStamps / OldIOSDataUpgrade.SkinStampsChangeCoe);
        // The job amounts are spread into the list, so four of them make seven values, in the
        // order the text numbers them.
        string after = TextForm.Fill(
            texts.GetString("UIiosstardustchange2_des"),
            [Converted.Meteors, .. Converted.JobMeteors, Converted.SkinStamps, Converted.DarkMeteors]);
        NoticeDescText.Text = before + "\n" + after;
    }
}
