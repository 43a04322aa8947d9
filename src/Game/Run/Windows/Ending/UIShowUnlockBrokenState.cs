namespace Dusmere.Game;

/// <summary>The last page of a tale, which its next telling can open.</summary>
[TemplatePath("PopWindow/UIShowUnlockBrokenState")]
public sealed class UIShowUnlockBrokenState : ShowcaseWindow<LastPageOpenedNotice>
{
    protected override float Patience => 0.5f;

    protected override void Show()
    {
        int level = Prompt.Level;
        AudioManager.Shot("Unlock");
        View.Show(
            RunIcons.Find("Difficulty", $"nandu{level + 1}Boss"),
            RunAsking.Text(DifficultyItem.NameKey(level)),
            RunAsking.Text($"difficultyLv{level}_brokenDesc"));
    }
}
