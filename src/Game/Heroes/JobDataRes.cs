namespace Dusmere.Game;

using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>How a job is shown.</summary>
public static partial class JobDataRes
{
    public static string GetName(JobData? job) => job is null
        ? ""
        : LocalizationManager.Instance.GetString(ConfigureManager.Instance.GetJob((Job_Type)job.jobType)?.name);
}
