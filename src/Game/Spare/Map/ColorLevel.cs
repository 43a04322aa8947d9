/*
 * Reads ranges of monster levels from one settings cell, chosen by challenge mode first and
 * otherwise by the current floor.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>The monster levels whose names would share a colour.</summary>
public readonly record struct ColorLevel(int LvDown, int LvUp)
{
    /// <summary>The ranges that the tables give for the floor in play.</summary>
    public static List<ColorLevel> ExcuteCurDungeonMonColorInfo()
    {
        var settings = ConfigureManager.Instance.defaultConfig;
        string? cell = DataCenter.Instance.IsChanllengeMode() ? settings.ChallengeMonsterNameTextColor : OfFloor();
        // "3|5;8" gives (3, 3) and (5, 8). An entry without exactly one or two numbers becomes (0,
        // 0) and is not dropped, so results stay in step with the entries.
        return cell.ToParaList('|').ConvertAll(static entry => entry.ToIntList(';') switch
        {
            [var only] => new ColorLevel(only, only),
            [var lowest, var highest] => new ColorLevel(lowest, highest),
            _ => default,
        });

        // Floors other than 1 to 4 have no cell and pass null on to ToParaList.
        string? OfFloor() => PlayerData.Instance.Floor.level switch
        {
            1 => settings.F1MonsterNameTextColor,
            2 => settings.F2MonsterNameTextColor,
            3 => settings.F3MonsterNameTextColor,
            4 => settings.F4MonsterNameTextColor,
            _ => null,
        };
    }
}
