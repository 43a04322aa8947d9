namespace Dusmere.Game;

using Dusmere.QellData;

/// <summary>Shows what a task has just paid.</summary>
[TemplatePath("StarShop/UIShowDailyTaskReward")]
public sealed class UIShowDailyTaskReward : CampShowcase
{
    public void Init(TaskData dataTask)
    {
        if (ConfigureManager.Instance.GetDailyTaskById(dataTask.TaskId) is { } row)
        {
            AudioManager.Shot("huodeliuxing");
            View.Show(row.GetIcon(), $"×{row.rewardNum}", row.GetName());
        }
    }
}
