namespace Dusmere.Game;

using Dusmere.QellData;

// For maps whose cells were laid without their goods.
public static partial class MapDataExtern
{
    public static void ExcuteShopGrid(Mapdata? map) =>
        GetAllCardShop(map).FindAll(static cell => cell.shop is null).ForEach(static cell => Stock(cell));

    public static void ExcuteChestGridwhichHasRune(Mapdata? map) =>
        GetAllChest(map).FindAll(static cell => cell.chest is null).ForEach(static cell => Stock(cell));

    public static void SetBossDead(Mapdata? map, bool isDead) => map?.isBossDead = isDead.ToInt();
}
