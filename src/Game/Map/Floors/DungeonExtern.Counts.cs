namespace Dusmere.Data;

using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

// How much of everything the map of a floor gets: what its record says, and what the hero brings along.
public static partial class DungeonExtern
{
    private const int TreasureHunterSkill = 10007;

    /// <summary>How many of a house the map gets by number; 0 for one that no floor counts.</summary>
    public static int GetHouseNum(Dungeon data, GridType kind) =>
        Houses.Of(kind) is { Count: { } count } house ? count(data, 0) + Brought(data, house.Building) : 0;

    public static int GetChestNum(Dungeon data) => GetHouseNum(data, GridType.Chest);

    public static int GetWishingWellNum(Dungeon data) => GetHouseNum(data, GridType.WishingWell);

    public static int GetExclusiveBuildNum(Dungeon data) => data.exclisiveBuildingNum;

    public static int GetRandomItemNum(Dungeon? data) => data?.randItemNum ?? 0;

    public static int GetInvisibleMonsterNum(Dungeon data) => data.invisbleMonsterNum;

    private static int Brought(Dungeon floor, BuildingType kind)
    {
        int found = kind == BuildingType.Chest && SkillManager.Instance.GetSkill(TreasureHunterSkill) is not null ? 1 : 0;
        return AccountDataManager.Instance.CurrentJob is { } job ? found + JobDataExtern.GetBuildAddNum(job, kind, floor.level) : found;
    }
}
