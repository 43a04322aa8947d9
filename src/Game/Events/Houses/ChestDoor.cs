namespace Dusmere.Game;

using Dusmere.Data;
using Dusmere.QellData;

/// <summary>A chest may be a monster. Which one is drawn when the hero opens it.</summary>
internal static class ChestDoor
{
    public static void Open(GridData cell)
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
            cell.chest.contents.AddRange(BuildingsShowMgr.Instance.RandomBaoXiangData(1)
                .FindAll(content => content.type != (int)ChestContentType.Monster));
            PlayerData.Instance.SaveData();
        }

        Houses.Keeper(cell)!.Ask();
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
