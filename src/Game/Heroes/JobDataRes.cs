namespace Dusmere.Game;

using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>How a job is shown.</summary>
public static partial class JobDataRes
{
    public static string GetName(JobData? job) => LocalizationManager.Instance.GetString(Row(job)?.name);

    public static string GetDesc(JobData? job) => LocalizationManager.Instance.GetString(Row(job)?.doc);

    private static Job? Row(JobData? job) => job is null ? null : ConfigureManager.Instance.GetJob((Job_Type)job.jobType);
}
