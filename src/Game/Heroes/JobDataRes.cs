namespace Dusmere.Game;

using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>How a job is shown.</summary>
public static partial class JobDataRes
{
    public static string GetName(JobData? job) => LocalizationManager.Instance.GetString(Row(job)?.name);

    public static string GetDesc(JobData? job) =>
        LocalizationManager.Instance.GetString(job is null ? null : ConfigureManager.Instance.GetPlayerConfig(job.jobType)?.description);

    /// <summary>The name that the hero's pictures go by: that of his costume, or of the job with its stars.</summary>
    public static string GetRolePrefabName(JobData job)
    {
        var type = (Job_Type)job.jobType;
        if (job.skinId < 1)
        {
            return job.jobStars == 0 ? type.ToString() : $"{type}LV{job.jobStars}";
        }

        if (ConfigureManager.Instance.GetSkinsByJob(type).Find(skin => skin.ID == job.skinId)?.prefab is { } costume
            && !string.IsNullOrWhiteSpace(costume))
        {
            return costume;
        }

        Debug.LogErrorFormat("no skin {0}, use default prefab.", job.skinId);
        return type.ToString();
    }

    /// <summary>The rune that tells what the run's hero is best at; -1 when his row names none.</summary>
    public static int GetCombatPotentialId() =>
        (ConfigureManager.Instance.GetPlayerConfig(PlayerData.Instance.heroData?.job ?? 0)?.TalentDesc).ToParaList(';') is [var first, _]
        && first.ToParaList('_') is [_, var id] ? id.ToInt() : -1;

    private static Job? Row(JobData? job) => job is null ? null : ConfigureManager.Instance.GetJob((Job_Type)job.jobType);
}
