namespace Dusmere.ContentBuilder;

using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using Dusmere.Data;
using Dusmere.Game;
using Dusmere.QellData;

/// <summary>Turns the floors that are drawn by hand, a letter a cell, into stored maps.</summary>
internal sealed class MapsStep : BuildStep
{
    private const char Hero = '@';

    private static readonly Dictionary<char, GridType> Letters = new()
    {
        [Hero] = GridType.Ground,
        ['.'] = GridType.Ground,
        ['X'] = GridType.Wall,
        ['A'] = GridType.Anvil,
        ['C'] = GridType.CardShop,
        ['R'] = GridType.ArtifactShop,
        ['E'] = GridType.EquipShop,
        ['M'] = GridType.Monastery,
        ['P'] = GridType.HealthPool,
        ['L'] = GridType.Chancel,
        ['W'] = GridType.WishingWell,
    };

    public override IEnumerable<string> Inputs(BuildContext context) => context.Files("Maps", "*.txt");

    public override void Run(BuildContext context)
    {
        foreach (string file in Inputs(context))
        {
            // The drawing lies as on the screen: the far edge on top, the boss to the right.
            List<string> lines = [.. File.ReadLines(file).Where(line => line.Length > 0 && line[0] != '#').Select(line => line.Replace(" ", "")).Reverse()];
            string letters = string.Concat(lines);
            if (lines.Count != DungeonExtern.GridWidth || lines.Exists(line => line.Length != DungeonExtern.GridHeight)
                || letters.Count(Hero.Equals) != 1 || !letters.All(Letters.ContainsKey))
            {
                context.Report.Error($"{Place.NameOf(file)}:1: error: a map is {DungeonExtern.GridWidth} lines of {DungeonExtern.GridHeight} of the letters {string.Concat(Letters.Keys)}, with one {Hero}");
                continue;
            }

            context.Write($"Config/{Path.GetFileName(file)}", Encoding.ASCII.GetBytes(DataCenter.Serialize(Read(lines))));
        }
    }

    private static Mapdata Read(List<string> lines)
    {
        var map = new Mapdata { width = DungeonExtern.GridWidth, height = DungeonExtern.GridHeight };
        foreach (var (x, line) in lines.Index())
        {
            map.allGrids.Add(new row());
            foreach (var (y, letter) in line.Reverse().Index())
            {
                GridType kind = Letters[letter];
                map.allGrids[x].datas.Add(new GridData
                {
                    x = x,
                    y = y,
                    gridType = kind,
                    isSearched = 1,
                    upgradeShop = kind == GridType.Anvil ? new() : null,
                    deleteShop = kind == GridType.Monastery ? new() : null,
                    healthPool = kind == GridType.HealthPool ? new() : null,
                });
                if (letter == Hero)
                {
                    (map.playerGridx, map.playerGridy) = (x, y);
                }
            }
        }

        return map;
    }
}
