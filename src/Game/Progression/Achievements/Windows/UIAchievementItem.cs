/*
 * Fills one achievement's tablet from its data. Two flags, complete and paid, decide between the
 * looks: still in progress, reward waiting to be taken, and paid. Texts, fill and picture name
 * come from AchiveExtern. The tablet doesn't follow later changes, so ShowItem has to be called
 * again after a claim or when the cell gets another entry.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>One achievement's tablet on the monument.</summary>
public sealed class UIAchievementItem : Component, IInterfaceElement
{
    public Label NameText { get; set; } = null!;

    public Label DescText { get; set; } = null!;

    public Label ProgressText { get; set; } = null!;

    public Label RewardText { get; set; } = null!;

    public Slider Fill { get; set; } = null!;

    public SceneObject CanGet { get; set; } = null!;

    public SceneObject HasGet { get; set; } = null!;

    public Button OnChose { get; set; } = null!;

    public Image AchieveIcon { get; set; } = null!;

    public void ShowItem(AchiveData data)
    {
        bool isComplete = AchiveExtern.IsComplete(data);
        bool isPaid = data.isGetStarDust != 0;
        NameText.Text = AchiveExtern.GetName(data);
        DescText.Text = AchiveExtern.GetDesc(data);
        RewardText.Text = isPaid ? "" : AchiveExtern.GetRewardText(data);
        // Has to be set before the bar is switched: a missing row leaves this text empty, and the
        // length check then stops before GetConfig(data)! is read.
        ProgressText.Text = AchiveExtern.GetProgressText(data);
        Fill.Value = AchiveExtern.GetProgressFill(data);

        // Where fewer is better there is nothing to fill up.
        Fill.Object.SetActive(!isComplete && ProgressText.Text.Length > 0 && AchiveExtern.GetConfig(data)!.contrast == 0);
        CanGet.SetActive(isComplete && !isPaid);
        HasGet.SetActive(isPaid);
        // Only a reward that waits can be clicked; paid and unfinished tablets are both inert.
        OnChose.Interactable = isComplete && !isPaid;
        AchieveIcon.ShowInBook(RunIcons.Find("CardPicture", AchiveExtern.GetAchieveIconName(data)), isUnlock: true);
        // Set in both cases, because a reused cell may still carry the lock material of its last
        // entry.
        AchieveIcon.Material = isComplete ? null : MatExtern.GetLockMat();
    }
}
