/*
 * Shows one task of the day as open, claimable or paid, and lets the player claim it. Show keeps
 * the task and fills the slip from its config row; Claim pays through DailyTaskManager, opens the
 * reward window and shows the same task again in its new state.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>One task's slip on the notice board.</summary>
public sealed class ShowTaskItem : Component, IInterfaceElement
{
    private TaskData? task;

    public SceneObject NormalTask { get; set; } = null!;

    public SceneObject RandomTask { get; set; } = null!;

    public Image Icon { get; set; } = null!;

    public Label TextRewardName { get; set; } = null!;

    public Label TextRewardDesc { get; set; } = null!;

    public Label TextRewardNum { get; set; } = null!;

    public Label TextProgress { get; set; } = null!;

    public Slider BtnProgress { get; set; } = null!;

    public SceneObject BtnCanGet { get; set; } = null!;

    public SceneObject BtnHasGet { get; set; } = null!;

    public void Show(TaskData? data)
    {
        task = data;
        // A slip without a task, or whose task has no config row, is hidden and the rest left
        // unfilled.
        if (data is null || ConfigureManager.Instance.GetDailyTaskById(data.TaskId) is not { } row)
        {
            Object.SetActive(false);
            return;
        }

        NormalTask.SetActive(!row.IsRandomTask());
        RandomTask.SetActive(row.IsRandomTask());
        Icon.Sprite = row.GetIcon();
        TextRewardName.Text = row.GetName();
        TextRewardDesc.Text = row.GetDesc();
        TextRewardNum.Text = $"×{row.rewardNum}";
        TextProgress.Text = row.GetProgress(data.Progress);
        // The cast keeps the fraction, so 30 of 100 gives 0.3 and not 0; the floor of 1 avoids
        // dividing by a target of 0.
        BtnProgress.Value = (float)data.Progress / int.Max(1, row.taskValue);
        BtnProgress.Object.SetActive(data.HasComplete == 0);
        BtnCanGet.SetActive(data is { HasComplete: not 0, HasGetReward: 0 });
        BtnHasGet.SetActive(data.HasGetReward != 0);
    }

    public void Claim()
    {
        if (task is not null && DailyTaskManager.Instance.TryClaim(task.TaskId))
        {
            PopupWindowManager.Instance.showPopupWindow<UIShowDailyTaskReward>()?.Init(task);
            // DailyTaskManager has set the paid mark by now, so this swaps the claim button for
            // the paid sign.
            Show(task);
        }
    }
}
