/*
 * Each input file goes through three stages: MapDrawing.Read turns its lines into a map,
 * DataCenter.Serialize turns that into text, and the context stores it under Config with its file
 * name kept.
 */
namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using Dusmere.Game;
using Dusmere.QellData;

/// <summary>Turns the floors that are drawn by hand, a letter a cell, into stored maps.</summary>
internal sealed class MapsStep : BuildStep
{
    /// <summary>
    /// ToDictionary throws on a repeated key, so a house's letter must differ from the other
    /// houses' letters and from '@', '.' and 'X'.
    /// </summary>
    private static readonly Dictionary<char, GridType> Letters = Houses.All
        .Where(house => house.Letter is not null)
        .Select(house => (house.Letter!.Value, house.Kind))
        .Concat([(MapDrawing.Hero, GridType.Ground), ('.', GridType.Ground), ('X', GridType.Wall)])
        .ToDictionary();

    public override IEnumerable<string> Inputs(BuildContext context) => context.Files("Maps", "*.txt");

    public override void Run(BuildContext context)
    {
        foreach (string file in Inputs(context))
        {
            try
            {
                var map = MapDrawing.Read(
                    File.ReadLines(file),
                    string.Concat(Letters.Keys),
                    letter => new() { gridType = Letters[letter], isSearched = 1 });
                context.Write($"Config/{Path.GetFileName(file)}", Encoding.ASCII.GetBytes(DataCenter.Serialize(map)));
            }
            catch (FormatException mistake)
            {
                context.Report.Error(new Place(file, 1), mistake.Message);
            }
        }
    }
}
