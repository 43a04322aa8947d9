namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.QellData;

// What a cell holds is drawn once, when the cell is made, and stored with it.
public static partial class MapDataExtern
{
    /// <summary>Begins the map of the floor in play.</summary>
    public static void Init(Mapdata map)
    {
        var floor = Run.Floor;
        map.level = floor.level;
        map.width = floor.gridWidth;
        map.height = floor.gridHeight;
        map.monsters.AddRange(floor.monsters.OrderBy(id => Tables.GetMonster(id)?.level));
        map.LevelRunes = 0;
    }

    /// <summary>Takes the cells in and stocks their buildings, in the order given.</summary>
    public static void InitFromGrids(Mapdata map, IEnumerable<GridData> grids, GridData playerGrid)
    {
        RuneManager.Instance.ThisLevelShowedRunes.Clear();
        map.playerGridx = playerGrid.x;
        map.playerGridy = playerGrid.y;
        map.allGrids.Clear();
        List<GridData> cells = [.. grids];
        foreach (var column in cells.OrderBy(cell => cell.x).ThenBy(cell => cell.y).GroupBy(cell => cell.x))
        {
            map.allGrids.Add(new row());
            map.allGrids[^1].datas.AddRange(column);
        }

        List<int> stories = [];
        cells.ForEach(cell => Stock(cell, stories));
    }

    /// <summary>Gives a monster's record its monster, at full life.</summary>
    public static void Init(GridData.Enermy enemy, int id)
    {
        enemy.monsterID = id;
        enemy.health = Tables.GetAllMonster().GetValueOrDefault(id)?.hp ?? enemy.health;
    }

    /// <summary>Takes the next of the monsters that wait for a cell; 0 when none does.</summary>
    public static int PopMonster(Mapdata map)
    {
        if (map.monsters is not [int next, ..])
        {
            return 0;
        }

        map.monsters.RemoveAt(0);
        return next;
    }

    /// <summary>Puts a monster on the cell. Without a monster the cell is ground: an empty blocker could never be beaten.</summary>
    public static void PutMonster(GridData cell, int id)
    {
        cell.gridType = id > 0 ? GridType.Enemy : GridType.Ground;
        if (id > 0)
        {
            Init(cell.enermy = new GridData.Enermy(), id);
        }
    }

    /// <summary>Draws what the cell's house offers. <paramref name="stories"/> are those that other houses have already.</summary>
    public static void Stock(GridData cell, List<int>? stories = null)
    {
        if (cell.gridType == GridType.Enemy)
        {
            cell.enermy ??= new GridData.Enermy();
        }
        else
        {
            Houses.Of(cell.gridType)?.Stock?.Invoke(cell, stories ?? []);
        }
    }
}
