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

    public static int GetBlackSmithNum(Dungeon data) => GetHouseNum(data, GridType.Anvil);

    public static int GetCardShopNum(Dungeon data) => GetHouseNum(data, GridType.CardShop);

    public static int GetAttributeNum(Dungeon data) => GetHouseNum(data, GridType.AttributeShop);

    public static int GetMonasteryNum(Dungeon data) => GetHouseNum(data, GridType.Monastery);

    public static int GetHealthPoolNum(Dungeon data) => GetHouseNum(data, GridType.HealthPool);

    public static int GetBandageNum(Dungeon data) => GetHouseNum(data, GridType.Bandage);

    public static int GetRandomBuildNum(Dungeon data) => GetHouseNum(data, GridType.RamdomBuild);
}
