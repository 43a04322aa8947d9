namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.IO;
using System.Text;
using Dusmere.Game;
using Dusmere.QellData;

/// <summary>Turns the floors that are drawn by hand, a letter a cell, into stored maps.</summary>
internal sealed class MapsStep : BuildStep
{
    private static readonly Dictionary<char, GridType> Letters = new()
    {
        [MapDrawing.Hero] = GridType.Ground,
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
            try
            {
                var map = MapDrawing.Read(File.ReadLines(file), string.Concat(Letters.Keys), letter => MakeCell(Letters[letter]));
                context.Write($"Config/{Path.GetFileName(file)}", Encoding.ASCII.GetBytes(DataCenter.Serialize(map)));
            }
            catch (FormatException mistake)
            {
                context.Report.Error(new Place(file, 1), mistake.Message);
            }
        }
    }

    private static GridData MakeCell(GridType kind) => new()
    {
        gridType = kind,
        isSearched = 1,
        upgradeShop = kind == GridType.Anvil ? new() : null,
        deleteShop = kind == GridType.Monastery ? new() : null,
        healthPool = kind == GridType.HealthPool ? new() : null,
    };
}
