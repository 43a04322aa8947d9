/*
 * Reads a task's config row for display: its kind, its localized texts and its progress line.
 */
namespace Dusmere.Game;

using Dusmere.ProtoConfig;

/// <summary>How a daily task reads.</summary>
public static partial class TaskExtern
{
    public static TaskType GetTaskType(this DailyTask row) => (TaskType)row.taskType;

    public static bool IsRandomTask(this DailyTask row) => row.isRandomTask == 1;

    public static string GetName(this DailyTask row) => LocalizationManager.Instance.GetString(row.name);

    public static string GetDesc(this DailyTask row) => LocalizationManager.Instance.GetString(row.description);

    /// <summary>
    /// An exact-match task has a boss id or a level as its target, which would make no sense as a
    /// count, so it reads "0/1"; others read like "30/100".
    /// </summary>
    public static string GetProgress(this DailyTask row, int progress) => TextForm.Fill(
        LocalizationManager.Instance.GetString("UIBtnProgress"),
        row.GetTaskType() is TaskType.KillBossOrderId or TaskType.PassDiff ? "0/1" : $"{progress}/{row.taskValue}");
}
