/*
 * Turns an achievement's progress and its config row into what the windows show: texts, bar fill,
 * reward and picture name. GetConfig is the common step: it gives null for null data, and the
 * progress, reward and icon methods then fall back to an empty text or 0. Whether an achievement
 * is complete is read from the manager's completed list, not worked out from value and target.
 * Nothing is kept here, so a window has to ask again after a change.
 */
namespace Dusmere.Game;

using System;
using System.Globalization;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>How an achievement is shown.</summary>
public static class AchiveExtern
{
    private const int FewerIsBetter = 1;

    public static bool IsComplete(AchiveData? data) =>
        data is not null && AchievementManager.Instance.achiveList?.completeArchivelist.Contains(data) == true;

    /// <summary>The row, found by id alone.</summary>
    public static Achievement? GetConfig(AchiveData? data) => data is null ? null : ConfigureManager.Instance.GetAchive(data.id);

    public static string GetName(AchiveData? data) => LocalizationManager.Instance.GetString(GetConfig(data)?.name);

    public static string GetDesc(AchiveData? data) => LocalizationManager.Instance.GetString(GetConfig(data)?.description);

    /// <summary>Such as "7/10"; empty where the target says nothing to the player.</summary>
    public static string GetProgressText(AchiveData? data)
    {
        // A missing row, a target of 0 and the two job pass types give no text. Past this check
        // the row exists, and so data isn't null either, which the data! below relies on.
        if (GetConfig(data) is not { value: not 0 } row
            || (ArchieveType)row.type is ArchieveType.JobPassDiff or ArchieveType.JobPassBrokenState)
        {
            return "";
        }

        // Progress past the target is capped, so 12 of 10 reads "10/10". With contrast 1 the value
        // stays as it is and reads "12/10".
        int shown = row.contrast == FewerIsBetter ? data!.value : Math.Min(data!.value, row.value);
        return string.Create(CultureInfo.InvariantCulture, $"{shown}/{row.value}");
    }

    public static float GetProgressFill(AchiveData? data)
    {
        if (GetConfig(data) is not { } row)
        {
            return 0;
        }

        // Asked before the ratio, so that a completed achievement with contrast 1 or 2 is full as
        // well.
        if (IsComplete(data))
        {
            return 1;
        }

        // A target of 0 can't be divided by, and contrast 1 or 2 has no partial fill. Otherwise 7
        // of 10 gives 0.7; the cast keeps it from being cut to 0.
        return row.value == 0 || row.contrast is 1 or 2 ? 0 : (float)data!.value / row.value;
    }

    /// <summary>The reward as text with pictures: dark meteors, then common ones.</summary>
    public static string GetRewardText(AchiveData? data)
    {
        if (GetConfig(data) is not { } row)
        {
            return "";
        }

        // An amount below 1 leaves its part out, so a row with neither gives an empty text.
        return (row.darkMeteor >= 1 ? QellExternsion.ToDarkMeteorStr(row.darkMeteor) : "")
            + (row.starCoin >= 1 ? QellExternsion.ToMeteorStr(row.starCoin) : "");
    }

    public static string GetAchieveIconName(AchiveData? data) => GetConfig(data)?.prefabParams ?? "";
}
