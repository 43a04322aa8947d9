namespace Dusmere.Game.Tests.Map;

using System.Linq;
using Dusmere.QellData;

/// <summary>
/// Small maps for tests, a line for each x: @ the hero, . ground, # wall, M monster, B bandage, C chest; ~ ground,
/// w wall and m monster under fog.
/// </summary>
internal static class Drawn
{
    public const int Monster = 1101;

    public static Mapdata Map(string drawing)
    {
        string[] lines = drawing.Split('|');
        var map = new Mapdata { level = 1, width = lines.Length, height = lines[0].Length, LevelRunes = 1 };
        foreach (var (x, line) in lines.Index())
        {
            map.allGrids.Add(new row());
            foreach (var (y, sign) in line.Index())
            {
                var cell = new GridData { x = x, y = y, isSearched = sign is '~' or 'w' or 'm' ? 0 : 1 };
                cell.gridType = sign switch
                {
                    '#' or 'w' => GridType.Wall,
                    'B' => GridType.Bandage,
                    'C' => GridType.Chest,
                    _ => GridType.Ground,
                };
                if (sign is 'M' or 'm')
                {
                    MapDataExtern.PutMonster(cell, Monster);
                }

                (map.playerGridx, map.playerGridy) = sign == '@' ? (x, y) : (map.playerGridx, map.playerGridy);
                map.allGrids[x].datas.Add(cell);
            }
        }

        return map;
    }

    /// <summary>Puts a drawn map in the place of the run's.</summary>
    public static Exploration Open(string drawing)
    {
        var run = PlayerData.Instance;
        run.CurrentMap = Map(drawing);
        return Exploration.Open(MapEntry.Continued);
    }
}
