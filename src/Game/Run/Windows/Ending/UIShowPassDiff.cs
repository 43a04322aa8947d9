/*
 * Plays the unlock sound and fills the showcase view with the picture, name and mood of the
 * prompt's level.
 */
namespace Dusmere.Game;

/// <summary>The lantern of the difficulty that has been opened.</summary>
[TemplatePath("PopWindow/UIShowPassDiff")]
public sealed class UIShowPassDiff : ShowcaseWindow<DifficultyOpenedNotice>
{
    protected override float Patience => 0.5f;

    protected override void Show()
    {
        int level = Prompt.Level;
        AudioManager.Shot("Unlock");
        // Pictures count one ahead of the texts: level 1 takes nandu2 but difficultyLv1_mood.
        View.Show(
            RunIcons.Find("Difficulty", $"nandu{level + 1}"),
            RunAsking.Text(DifficultyItem.NameKey(level)),
            RunAsking.Text($"difficultyLv{level}_mood"));
    }
}
