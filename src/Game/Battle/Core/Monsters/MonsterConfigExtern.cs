/*
 * Grades monsters from their config row: bosses by type alone, the others by which level list of
 * the battle table holds their level.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.ProtoConfig;

/// <summary>
/// C to S must stay consecutive, since GetMonLvType adds a list index to C.
/// </summary>
public enum MonLvType
{
    None = 0,
    C = 1,
    B = 2,
    A = 3,
    S = 4,
    SS = 5,
    SSS = 6,
}

/// <summary>What a monster's row says about it.</summary>
public static partial class MonsterConfigExtern
{
    public static bool IsBoss(MonsterConfig row) => row.type is 1 or 2;

    public static bool IsFinalBoss(MonsterConfig row) => row.type == 2;

    public static bool IsInvisible(MonsterConfig row) => row.type == 3;

    public static bool IsMimic(MonsterConfig row) => row.type == 4;

    public static bool IsMonLvS(MonsterConfig? row) => row is not null && GetMonLvType(row) == MonLvType.S;

    public static MonLvType GetMonLvType(MonsterConfig row)
    {
        if (IsBoss(row))
        {
            return IsFinalBoss(row) ? MonLvType.SSS : MonLvType.SS;
        }

        var table = BattleTables.Instance.Default;
        IReadOnlyList<string> classes = [table.MonLvC, table.MonLvB, table.MonLvA, table.MonLvS];
        for (int i = 0; i < classes.Count; i++)
        {
            if (classes[i].ToIntList(';').Contains(row.level))
            {
                // A level first found in the third list (i = 2) gives 1 + 2 = 3, A; one in two
                // lists gets the lower grade.
                return MonLvType.C + i;
            }
        }

        return MonLvType.None;
    }
}
