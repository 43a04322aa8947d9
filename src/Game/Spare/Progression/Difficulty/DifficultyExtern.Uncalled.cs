/*
 * Reads the switches of a difficulty row as booleans, where only the value 1 counts as on. A null
 * row compares null with 1, which is false, so callers may pass a missing difficulty, and a true
 * answer tells the compiler that the row is not null.
 */
namespace Dusmere.Data;

using System.Diagnostics.CodeAnalysis;
using Dusmere.Difficulty;

public static partial class DifficultyExtern
{
    public static bool IsChangeCardLimit([NotNullWhen(true)] GameDiffCulty? diff) => diff?.OpenChangeHandCardLimit == 1;

    public static bool IsBribeMonsterOpen([NotNullWhen(true)] GameDiffCulty? diff) => diff?.OpenBribeMonster == 1;

    public static bool IsChangeDungeonNeedKillMonsterOpen([NotNullWhen(true)] GameDiffCulty? diff) =>
        diff?.OpenChangeDungeonNeedKillMonster == 1;

    public static bool IsMapEffectOpen([NotNullWhen(true)] GameDiffCulty? diff) => diff?.OpenMapEffect == 1;

    public static bool IsRandomSeedOpen([NotNullWhen(true)] GameDiffCulty? diff) => diff?.OpenRandomSeed == 1;

    public static bool IsInitialRewardOpen([NotNullWhen(true)] GameDiffCulty? diff) => diff?.OpenInitialReward == 1;
}
