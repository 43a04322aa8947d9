namespace Dusmere.Game;

/// <summary>The gate, with a <see cref="ModeDoor"/> for each of the two modes.</summary>
[TemplatePath("PopWindow/UIEnterChalleneModePanel")]
public sealed class UIEnterChallengeModePanel : PopupWindow
{
    public UIEnterChallengeModePanel() => isOpaque = false;
}
