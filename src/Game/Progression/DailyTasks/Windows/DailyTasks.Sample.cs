/*
 * Prepares the day's tasks and a reward for the sample windows.
 */
namespace Dusmere.Game;

using Dusmere.QellData;

/// <summary>One task is under way, one done and one paid.</summary>
internal sealed class UIDailyTaskSample : WindowSample<UIDailyTask>
{
    public override SampleStage Stage => SampleStage.Camp;

    protected override void Prepare()
    {
        var tasks = DailyTaskManager.Instance;
        // Draws first, because the calls below change only tasks that are in the day's list.
        tasks.RefreshDailyTask();
        tasks.CheckProgress(130, ProtoConfig.TaskType.TotalCauseDamage);
        tasks.CompleteTask(1);
        // Must come before the claim: TryClaim refuses a task that is not complete.
        tasks.CompleteTask(3);
        tasks.TryClaim(3);
    }
}

internal sealed class UIShowDailyTaskRewardSample : WindowSample<UIShowDailyTaskReward>
{
    protected override void Fill(UIShowDailyTaskReward window) => window.Init(new TaskData { TaskId = 1 });
}
