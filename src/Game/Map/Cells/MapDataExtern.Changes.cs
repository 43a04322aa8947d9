namespace Dusmere.Game;

using System;
using System.Linq;
using Dusmere.Data;
using Dusmere.QellData;

// What becomes of cells that are beaten, used up or called out.
public static partial class MapDataExtern
{
    private const float ChestInWallChance = 0.2f;

    /// <summary>The cell becomes ground, and the run is saved.</summary>
    public static void SetEmpty(GridData cell)
    {
        cell.gridType = GridType.Ground;
        if (Run.JobData is not null)
        {
            Run.SaveData();
        }

        Changed(cell);
    }

    public static void BribeMonster(GridData cell, int cost) => RunSave.AsOne(done =>
    {
        SetEmpty(cell);
        Run.AddCoin(-cost);
        done();
    });

    /// <summary>
    /// Gives one of a chest's gifts. A true chest goes with its last one; a reward in the form of a chest has no cell to leave.
    /// </summary>
    public static void TakeChestGift(GridData cell, int index, bool isTrueChest, Action? after)
    {
        if (cell.chest?.contents.ElementAtOrDefault(index) is not { } gift)
        {
            after?.Invoke();
            return;
        }

        // Out of the chest first: whatever saves while the gift is given must not store it twice.
        cell.chest.contents.RemoveAt(index);
        RunSave.AsOne(Give, after);

        void Give(Action done)
        {
            if (isTrueChest && cell.chest.contents.Count == 0)
            {
                SetEmpty(cell);
            }

            switch ((ChestContentType)gift.type)
            {
                case ChestContentType.Card:
                    CardManager.Instance.AddPickedCard(gift.id, done);
                    break;
                case ChestContentType.DropStaff when Tables.GetDropStaffConfig(gift.id) is { } staff:
                    DropStaffExtern.Apply(staff, done);
                    break;
                case ChestContentType.DropStaff:
                    done();
                    break;
                default:
                    JobDataRune.EnSockPicked(Run.Job, gift.id, done);
                    break;
            }
        }
    }

    /// <summary>Notes the monster that comes out of a cell which had none to show.</summary>
    public static void RecordFightMonster(GridData? cell, int monsterId)
    {
        if (cell?.gridType is GridType.Chest or GridType.RandomEvent or GridType.InvisibleMonster
            && Tables.GetAllMonster().ContainsKey(monsterId))
        {
            Init(cell.enermy = new GridData.Enermy(), monsterId);
        }
    }

    /// <summary>Breaks a wall that the hero has seen; a chest or a monster of his own level lies behind it.</summary>
    public static bool DestroyWall(Mapdata map, GridData cell)
    {
        if (cell is not { gridType: GridType.Wall, isSearched: 1 })
        {
            return false;
        }

        if (GlobalRandom.Current.Value < ChestInWallChance)
        {
            cell.gridType = GridType.Chest;
            Stock(cell);
        }
        else
        {
            var monster = Tables.GetAllMonster().Values.Where(row => row.level == Run.Hero.level).ToList().RandomPop();
            PutMonster(cell, monster?.ID ?? PopMonster(map));
        }

        Changed(cell);
        return true;
    }

    /// <summary>The houses of a story go when it has been told.</summary>
    public static void DestroyRandomEventBuild(Mapdata? map, int randomId)
    {
        foreach (var cell in map.GetAll(GridType.RamdomBuild).Where(cell => cell.ramdomBuild?.randomId == randomId))
        {
            cell.gridType = GridType.Ground;
            Changed(cell);
        }
    }

    public static void KillAllMonsters(Mapdata? map) => RunSave.AsOne(done =>
    {
        map.GetAll(GridType.Enemy).ForEach(SetEmpty);
        done();
    });

    /// <summary>All hidden monsters step into the open.</summary>
    public static void CallAllInvisibilityMonster(Mapdata? map)
    {
        var hidden = map.GetAll(GridType.InvisibleMonster);
        foreach (var cell in hidden)
        {
            PutMonster(cell, SpecialMonsterManager.Instance.GetAInvisibleMon());
            cell.isSearched = 1;
            cell.isRandomNode = 0;
            Changed(cell);
        }

        Debug.Log("弹出了本层所有的隐藏怪物，弹出的数量为：" + hidden.Count);
    }

    /// <summary>Draws the floor's monsters and its boss anew. The monster with the key stays.</summary>
    public static void RefreshMonster(Mapdata? map)
    {
        var ids = DungeonExtern.ResetDungMonster(Run.Floor, JobDataExtern.GetCurrentChapterId(Run.Job), Run.Hero.difficulty);
        foreach (var cell in map.GetAll(GridType.Enemy).Where(cell => !IsKeyMonster(cell)).TakeWhile(_ => ids.Count > 0))
        {
            PutMonster(cell, ids.RandMgrPop(popout: true, isUseSeed: true));

            // The 1 tells the scene to leave the fog where it is.
            Announce(DataChangeType.mapContentChanged, cell, 1);
        }

        MapDataManager.Instance.Visit?.Boss.DrawAnew();
        Run.SaveData();
    }

    private static void Changed(GridData cell) => Announce(DataChangeType.mapContentChanged, cell);
}
