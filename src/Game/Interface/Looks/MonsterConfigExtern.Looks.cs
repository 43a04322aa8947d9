/*
 * Builds sprite names from a monster's configuration row and loads them from fixed sets.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.SpritesUtils;

public static partial class MonsterConfigExtern
{
    public static Sprite? GetSprite(this MonsterConfig row) => SpritesLoader.Instance.GetSprite("MonstersImage", row.name);

    public static Sprite? GetIcon(this MonsterConfig row) => SpritesLoader.Instance.GetSprite("MonsterIcon", row.name + "t");

    /// <summary>
    /// The type's number completes the name, so a value of 2 asks for "Mon2"; None gives null
    /// without a lookup.
    /// </summary>
    public static Sprite? GetMonLvTypeIcon(this MonsterConfig row) =>
        GetMonLvType(row) is not MonLvType.None and var type ? SpritesLoader.Instance.GetSprite("icon", $"Mon{(int)type}") : null;
}
