namespace Dusmere.Game;

using Dusmere.QellData;

/// <summary>Shows what a task has just paid.</summary>
[TemplatePath("StarShop/UIShowDailyTaskReward")]
public sealed class UIShowDailyTaskReward : CampShowcase
{
    private const float CloseDelay = 0.5f;

    public void Init(TaskData dataTask)
    {
        // It opens under the pointer: a hasty click on the next task must not shut it unread.
        View.BtnOK.Object.SetActive(false);
        TimerManager.Instance.addDelayTimerf(CloseDelay, _ => View.BtnOK.Object.SetActive(true), this);
        if (ConfigureManager.Instance.GetDailyTaskById(dataTask.TaskId) is { } row)
        {
            AudioManager.Shot("huodeliuxing");
            View.Show(row.GetIcon(), $"×{row.rewardNum}", row.GetName());
        }
    }

    public override void Dismiss()
    {
        if (View.BtnOK.Object.ActiveSelf)
        {
            Close();
        }
    }
}
