/*
 * Shows a single difficulty level and turns to its neighbours. OnStarted and Turn both go through
 * Show, which clamps the level, stores it in curChoseDifficulty and redraws the window, so
 * EnterGame tries the level on display. Levels beyond the job's reach can be looked at, but are
 * drawn as locked.
 */
namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>The levels one at a time, beginning with the highest that the job has reached.</summary>
[TemplatePath("PopWindow/UIDifficulty")]
public sealed class UIDifficultyNew : OlderDifficultyWindow
{
    public Image Picture { get; set; } = null!;

    public Image Icon { get; set; } = null!;

    public LocalizedText NameText { get; set; } = null!;

    public LocalizedText DescText { get; set; } = null!;

    public LocalizedText EnterText { get; set; } = null!;

    public SceneObject BtnLeft { get; set; } = null!;

    public SceneObject BtnRight { get; set; } = null!;

    public int curChoseDifficulty { get; private set; }

    public void Turn(int pages) => Show(curChoseDifficulty + pages);

    public void EnterGame()
    {
        // A level that is not reached begins nothing and closes the window.
        if (!TryBegin(curChoseDifficulty))
        {
            Close();
        }
    }

    protected override void OnStarted() => Show(CurrentJob.curCouldChoseMaxDifficultyLv);

    private void Show(int level)
    {
        // Turning past an end stays there: with 3 levels, 2 + 1 is clamped back to 2. LevelCount
        // must be at least 1, as Math.Clamp throws when the maximum is below the minimum.
        curChoseDifficulty = level = Math.Clamp(level, 0, LevelCount - 1);
        bool isReached = level <= CurrentJob.curCouldChoseMaxDifficultyLv;
        Picture.Sprite = RunIcons.Find("Difficulty", $"nandu{level + 1}_Bg_{(isReached ? "Unlock" : "Lock")}");
        Icon.Sprite = LanternOf(level);
        NameText.SetTextByKey(DifficultyItem.NameKey(level));
        DescText.SetTextByKey(DifficultyItem.DescKey(level));
        EnterText.SetTextByKey(isReached ? "UIStart" : "UILock");
        EnterText.Color = isReached ? ColorClass.colorCanBuy : ColorClass.colorNotBuy;
        BtnLeft.SetActive(level > 0);
        BtnRight.SetActive(level < LevelCount - 1);
    }
}
