namespace Dusmere.Game;

using Dusmere.Data;
using Dusmere.QellData;

/// <summary>What lies behind the doors of the map.</summary>
public static class Houses
{
    private static PlayerData Run => PlayerData.Instance;

    /// <summary>Enters the house of a cell; nothing for a cell that holds none.</summary>
    public static void TriggerBuild(GridData cell)
    {
        switch (cell.gridType)
        {
            case GridType.Chest:
                OpenChest(cell);
                break;
            case GridType.RamdomBuild:
                RandomEventsManager.Instance.RandomBuildRun(cell.ramdomBuild?.randomId ?? RandomEventsManager.NoEvent);
                break;
            case GridType.Bandage:
                FreeHouses.Bandage(cell);
                break;
            case GridType.BuildRecoverHp:
                FreeHouses.Heal(cell);
                break;
            default:
                Keeper(cell)?.Ask();
                break;
        }
    }

    /// <summary>What the house of a cell asks; none for those that ask nothing.</summary>
    internal static Prompt? Keeper(GridData cell) => cell.gridType switch
    {
        GridType.Chest => new ChestPrompt(cell, isTrueGrid: true),
        GridType.Anvil => new AnvilPrompt(cell),
        GridType.Monastery => new MonasteryPrompt(cell),
        GridType.CardShop or GridType.ArtifactShop => new ShopPrompt(cell),
        GridType.AttributeShop => new MedicineShopPrompt(cell),
        GridType.EquipShop => new EquipShopPrompt(cell),
        GridType.RuneShop => new RuneShopPrompt(cell),
        GridType.WatchTower => new WatchTowerPrompt(cell),
        GridType.Chancel => new ChancelPrompt(cell),
        GridType.WishingWell => new WishingWellPrompt(cell),
        GridType.HealthPool => new HealthPoolPrompt(cell),
        _ => null,
    };

    private static void OpenChest(GridData cell)
    {
        var mimic = cell.chest?.contents.Find(content => content.type == (int)ChestContentType.Monster);
        if (mimic is not null && (mimic.id != BuildingsShowMgr.MimicToBeDrawn || DrawMimic(mimic)))
        {
            MapFights.Fight(mimic.id, cell);
            DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.mapContentChanged, cell);
            return;
        }

        if (mimic is not null)
        {
            // The floor has no mimic left, so it was an honest chest after all.
            cell.chest = new GridData.Chest();
            cell.chest.contents.AddRange(BuildingsShowMgr.Instance.RandomBaoXiangData(1).FindAll(content => content.type != (int)ChestContentType.Monster));
            Run.SaveData();
        }

        Keeper(cell)!.Ask();
    }

    private static bool DrawMimic(GridData.ChestContent mimic)
    {
        int monster = SpecialMonsterManager.Instance.GetAChestMonByLevel();
        if (monster == -1)
        {
            return false;
        }

        mimic.id = monster;
        DungeonExtern.RemoveChestMonFromPool(PlayerData.Instance.Floor);
        return true;
    }
}
