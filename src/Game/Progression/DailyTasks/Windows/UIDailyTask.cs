namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>The notice board: one slip for each of the day's tasks.</summary>
[TemplatePath("PopWindow/UIDailyTask")]
public sealed class UIDailyTask : PopupWindow
{
    public UIDailyTask() => isOpaque = false;

    /// <summary>The slips, in the order of the tasks.</summary>
    public List<ShowTaskItem> Container { get; set; } = [];

    protected override void OnStarted()
    {
        var datas = DailyTaskManager.Instance.ReadTasks();
        for (int i = 0; i < Container.Count; i++)
        {
            Container[i].Show(i < datas.Count ? datas[i] : null);
        }
    }
}
