/*
 * Reads the element type straight from a monster's config row.
 */
namespace Dusmere.Game;

using Dusmere.ProtoConfig;

public static partial class MonsterConfigExtern
{
    public static int GetMonsterElementType(MonsterConfig row) => row.ElementType;
}
