namespace Dusmere.Data;

using System.Linq;
using Dusmere.QellData;

public static partial class DungeonExtern
{
    public static int GetArtifactShopNum(Dungeon data) => GetHouseNum(data, GridType.ArtifactShop);

    public static int GetMonsterNum(Dungeon data) => data.monsters.Count;

    public static int GetDungMonsterKillNum(Dungeon data) => data.DungkillMonsterNum;

    /// <summary>Whether this is the last page, which only key cards open.</summary>
    public static bool IsSpecialDungeonInBrokenState(Dungeon dung) => dung.level == ChapterDataExtern.LastPage;

    /// <summary>The floor in one line, for the log.</summary>
    public static string ToStr(Dungeon dung)
    {
        var levels = dung.monsters.ConvertAll(id => Tables.GetMonster(id)?.level ?? 0);
        string monsters = string.Concat(dung.monsters.Zip(levels, (id, level) => $"(id[{id}] lv[{level}]) "));
        return $" level[{dung.level}] monsters[{monsters}] chestNum[{GetChestNum(dung)}] cardShopNum[{dung.cardShopNum}]"
            + $" blackSmithNum[{dung.blackSmithNum}] attributeNum[{dung.attributeNum}] MonasteryNum[{dung.MonasteryNum}]"
            + $" healthPoolNum[{dung.healthPoolNum}] bandageNum[{dung.bandageNum}] secene[{dung.secene}] grids[{dung.gridHeight}]"
            + $" boss[{dung.boss}] levelTotal{levels.Sum()} randomNum{dung.randItemNum} InvisibleMonsterNum{dung.invisbleMonsterNum}";
    }

    public static int GetChestNum(Dungeon data) => GetHouseNum(data, GridType.Chest);

    public static int GetBlackSmithNum(Dungeon data) => GetHouseNum(data, GridType.Anvil);

    public static int GetCardShopNum(Dungeon data) => GetHouseNum(data, GridType.CardShop);

    public static int GetAttributeNum(Dungeon data) => GetHouseNum(data, GridType.AttributeShop);

    public static int GetMonasteryNum(Dungeon data) => GetHouseNum(data, GridType.Monastery);

    public static int GetHealthPoolNum(Dungeon data) => GetHouseNum(data, GridType.HealthPool);

    public static int GetBandageNum(Dungeon data) => GetHouseNum(data, GridType.Bandage);

    public static int GetRandomBuildNum(Dungeon data) => GetHouseNum(data, GridType.RamdomBuild);
}
