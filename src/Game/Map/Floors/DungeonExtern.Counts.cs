namespace Dusmere.Data;

using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

// How much of everything the map of a floor gets: what its record says, and what the hero brings along.
public static partial class DungeonExtern
{
    private const int TreasureHunterSkill = 10007;

    public static int GetChestNum(Dungeon data) =>
        data.chestNum + Brought(data, BuildingType.Chest) + (SkillManager.Instance.GetSkill(TreasureHunterSkill) is null ? 0 : 1);

    public static int GetBlackSmithNum(Dungeon data) => data.blackSmithNum + Brought(data, BuildingType.Anvil);

    public static int GetCardShopNum(Dungeon data) => data.cardShopNum + Brought(data, BuildingType.CardShop);

    public static int GetArtifactShopNum(Dungeon data) => data.artifactShopNum + Brought(data, BuildingType.ArtifactShop);

    public static int GetAttributeNum(Dungeon data) => data.attributeNum + Brought(data, BuildingType.AttributeShop);

    public static int GetMonasteryNum(Dungeon data) => data.MonasteryNum + Brought(data, BuildingType.Monastery);

    public static int GetHealthPoolNum(Dungeon data) => data.healthPoolNum + Brought(data, BuildingType.HealthPool);

    public static int GetBandageNum(Dungeon data) => data.bandageNum + Brought(data, BuildingType.Bandage);

    public static int GetRandomBuildNum(Dungeon data) => data.randomBuildingNum + Brought(data, BuildingType.RandomEventBuilding);

    public static int GetWishingWellNum(Dungeon data) => data.wishingWellNum + Brought(data, BuildingType.WishingWell);

    public static int GetExclusiveBuildNum(Dungeon data) => data.exclisiveBuildingNum;

    public static int GetRandomItemNum(Dungeon? data) => data?.randItemNum ?? 0;

    public static int GetInvisibleMonsterNum(Dungeon data) => data.invisbleMonsterNum;

    public static int GetMonsterNum(Dungeon data) => data.monsters.Count;

    private static int Brought(Dungeon floor, BuildingType kind) =>
        AccountDataManager.Instance.CurrentJob is { } job ? JobDataExtern.GetBuildAddNum(job, kind, floor.level) : 0;
}
