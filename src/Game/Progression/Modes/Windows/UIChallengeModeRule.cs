/*
 * Picks the title and the rule text by Mode when the window starts, and passes the mode's daily
 * reward into the text.
 */
namespace Dusmere.Game;

/// <summary>The rules of one of the gate's modes.</summary>
[TemplatePath("PopWindow/ChallengeModeRulePanel")]
public sealed partial class UIChallengeModeRule : PopupWindow
{
    public UIChallengeModeRule() => isOpaque = false;

    /// <summary>
    /// Read only in OnStarted, so a later change does not redraw the window. Left unset, it shows
    /// the challenge's rules.
    /// </summary>
    public GameMode Mode { get; set; } = GameMode.ChallengeMode;

    public LocalizedText Title { get; set; } = null!;

    public LocalizedText ContentText { get; set; } = null!;

    protected override void OnStarted()
    {
        bool isFlip = Mode == GameMode.FlipMode;
        Title.SetTextByKey(isFlip ? "UIModeFlip" : "UIModeChallenge");
        ContentText.SetTextByKey(isFlip ? "UIoverturnrule" : "UIFallenTaleReward", GameModes.DayReward(Mode));
    }
}
