namespace Dusmere.Data;

using System.Diagnostics.CodeAnalysis;
using Dusmere.Difficulty;
using Dusmere.Game;

/// <summary>Questions about a level's rules. A switch is on only at exactly 1.</summary>
public static partial class DifficultyExtern
{
    public static bool IsTwoBossOpen([NotNullWhen(true)] GameDiffCulty? diff) => diff?.OpenTwoBoss == 1;

    public static bool IsPassCurseCardOpen([NotNullWhen(true)] GameDiffCulty? diff) => diff?.OpenPassCurseCard == 1;

    public static bool IsChangeCardDrawOpen([NotNullWhen(true)] GameDiffCulty? diff) => diff?.OpenChangeCardDraw == 1;

    public static bool IsRandomMapOpen([NotNullWhen(true)] GameDiffCulty? diff) => diff?.OpenRandomMap == 1;

    /// <summary>The price of the meteors that a floor's shop offers; floors count from 1.</summary>
    public static int GetDiffMeteorPrice(GameDiffCulty diff, int level, int chapterId) => OnFloor(level, diff.Diff != 0
        ? ConfigureManager.Instance.GetGameDifficulty(diff.Diff)?.shopMeteorPrice
        : ConfigureManager.Instance.GetChapterConfig(chapterId)?.shopMeteorPrice);

    /// <summary>How many meteors a floor's shop offers; 0 means none.</summary>
    public static int GetDiffMeteorNum(GameDiffCulty diff, int level, int chapterId) => OnFloor(level, diff.Diff != 0
        ? ConfigureManager.Instance.GetGameDifficulty(diff.Diff)?.shopMeteorNum
        : ConfigureManager.Instance.GetChapterConfig(chapterId)?.shopMeteorNum);

    private static int OnFloor(int level, string? cell)
    {
        var floors = cell.ToIntList(';');
        return level >= 1 && level <= floors.Count ? floors[level - 1] : 0;
    }
}
