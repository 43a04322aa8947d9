/*
 * Builds the text key from the enum member's name, so KillBoss looks up "KillBoss_ScoreName";
 * renaming a member changes its key.
 */
namespace Dusmere.Game;

public static class NewScoreTypeExtern
{
    public static string GetName(NewScoreType type) => LocalizationManager.Instance.GetString(type + "_ScoreName");
}
