namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Data;
using Dusmere.QellData;

/// <summary>A floor drawn by hand, a letter a cell. It lies as on the screen: the far edge on top, the boss to the right.</summary>
internal static class MapDrawing
{
    public const char Hero = '@';

    /// <exception cref="FormatException">The drawing has another size, or other letters.</exception>
    public static Mapdata Read(IEnumerable<string> drawing, string known, Func<char, GridData> makeCell, int level = 0)
    {
        List<string> lines = [.. drawing.Where(line => line.Length > 0 && line[0] != '#').Select(line => line.Replace(" ", "")).Reverse()];
        string letters = string.Concat(lines);
        if (lines.Count != DungeonExtern.GridWidth || lines.Exists(line => line.Length != DungeonExtern.GridHeight)
            || letters.Count(Hero.Equals) != 1 || !letters.All(known.Contains))
        {
            throw new FormatException(
                $"a map is {DungeonExtern.GridWidth} lines of {DungeonExtern.GridHeight} of the letters {known}, with one {Hero}");
        }

        var map = new Mapdata { level = level, width = DungeonExtern.GridWidth, height = DungeonExtern.GridHeight };
        foreach (var (x, line) in lines.Index())
        {
            map.allGrids.Add(new row());
            foreach (var (y, letter) in line.Reverse().Index())
            {
                var cell = makeCell(letter);
                (cell.x, cell.y) = (x, y);
                map.allGrids[x].datas.Add(cell);
                if (letter == Hero)
                {
                    (map.playerGridx, map.playerGridy) = (x, y);
                }
            }
        }

        return map;
    }
}
