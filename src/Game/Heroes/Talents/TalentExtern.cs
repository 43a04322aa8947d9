namespace Dusmere.Game;

using Dusmere.Data;
using Dusmere.ProtoConfig;

/// <summary>How a talent is shown.</summary>
public static partial class TalentExtern
{
    public static string GetName(TalentConfig config) => LocalizationManager.Instance.GetString(config.name);

    public static string GetDesc(TalentConfig config) => LocalizationManager.Instance.GetString(config.desc);

    public static string GetViewNum(TalentConfig config) => config.ViewNum ?? "";

    /// <summary>The sprite set and name of its node; none when the cell doesn't name both.</summary>
    public static (string Set, string Name)? GetIconName(TalentConfig config, bool isUnlock)
    {
        bool hasChanged = !string.IsNullOrEmpty(config.iconAfterUnlock)
            && AccountDataManager.Instance.GetJob(config.jobtype) is { } job && JobDataExtern.IsUnlockThisTalent(job, config.ID);
        return (hasChanged ? config.iconAfterUnlock : config.icon).ToParaList(';') is [var set, var name]
            ? (set, isUnlock ? name : name + "_lock")
            : null;
    }
}
