/*
 * Holds the list Houses.All against the enums, tables, assets and drawn maps. Run first reports
 * the enum values that no house covers, then asks for each house's Building row, its picture,
 * texts and sound, and a way onto some floor. At the end it goes the other way, from the
 * exploreSecene rows back to the houses.
 */
namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>Has every house of the map its row, a floor to stand on, and all that the player sees and hears of it?</summary>
internal sealed class HouseRows : ICheck
{
    /// <summary>It stands up beside a hero who needs it.</summary>
    private const GridType ComesByItself = GridType.BuildRecoverHp;

    /// <summary>
    /// A new GridType must be added here or to Houses.All, or Unlisted reports it.
    /// </summary>
    private static readonly GridType[] NoHouses =
        [GridType.Ground, GridType.Wall, GridType.Enemy, GridType.BigEnemy, GridType.Boss, GridType.RandomEvent, GridType.InvisibleMonster];

    public void Run(ContentTables tables, BuildContext context)
    {
        var list = new Place(Path.Combine(context.Content, "..", "src", "Game", "Events", "Houses", "Houses.cs"), 1);
        context.Report.Errors(list, "no house has the ", Unlisted());
        // exclusiveBuild holds GridType numbers, while UnsureBuildingPool holds BuildingType
        // numbers as text. That is why a house is looked up by its Kind in pages and by key in
        // pools.
        var pages = tables.Rows<exploreSecene>().Select(entry => entry.Row.exclusiveBuild).ToHashSet();
        var pools = tables[nameof(ChapterConfig)].Concat(tables[nameof(GameDifficulty)])
            .SelectMany(row => row["UnsureBuildingPool"].Split('|', ';'))
            .ToHashSet();
        var drawings = context.Files("Maps", "*.txt").SelectMany(File.ReadLines).Where(line => !line.StartsWith('#')).ToList();
        foreach (var house in Houses.All)
        {
            string key = ((int)house.Building).ToString(CultureInfo.InvariantCulture);
            // When the row itself is missing, the errors point to the table instead.
            var place = tables[nameof(Building)].FirstOrDefault(row => row.Key == key)?.Place ?? tables.PlaceOf(nameof(Building));
            string lead = $"the house {house.Kind} needs it, but ";
            context.Report.Errors(place, lead, tables.Need(nameof(Building), key));
            // A house without a Sound is asked for no picture or texts either.
            if (house.Sound is { } sound)
            {
                (string Kind, string Name)[] faces =
                [
                    ("picture", $"Building/{house.Kind}"),
                    ("text", $"{house.Kind}"),
                    ("text", $"{house.Kind}_Talk"),
                    ("sound", "FX/" + sound),
                ];
                context.Report.Errors(place, lead, faces.SelectMany(face => context.Assets.Need(face.Kind, face.Name)));
            }

            // Only a house with a Prompt or an Enter must be reachable, and any one of these ways
            // is enough. Columns without a Count, or a Count without Columns, is not one of them.
            if ((house.Prompt ?? (object?)house.Enter) is not null
                && house is not { Columns: not null, Count: not null }
                && house.Kind != ComesByItself
                && !pages.Contains((int)house.Kind) && !pools.Contains(key) && !drawings.Exists(line => line.Contains(house.Letter ?? '#')))
            {
                context.Report.Error(
                    place,
                    $"the house {house.Kind} stands on no floor: give it Columns and a Count, or a place in an exclusiveBuild, "
                    + "an UnsureBuildingPool or a drawn map");
            }
        }

        // A page with -1 names no house and is left out; any other number must belong to one.
        foreach (var (page, source) in tables.Rows<exploreSecene>()
            .Where(entry => entry.Row.exclusiveBuild != -1 && Houses.Of((GridType)entry.Row.exclusiveBuild) is null))
        {
            context.Report.Error(
                source.PlaceOf(nameof(page.exclusiveBuild)),
                $"{nameof(page.exclusiveBuild)}: the GridType {page.exclusiveBuild} is no house");
        }
    }

    private static IEnumerable<string> Unlisted() =>
    [
        .. Enum.GetValues<GridType>().Except(NoHouses).Except(Houses.All.Select(house => house.Kind)).Select(kind => $"GridType {kind}"),
        .. Enum.GetValues<BuildingType>().Except([BuildingType.Wall])
            .Except(Houses.All.Select(house => house.Building)).Select(kind => $"BuildingType {kind}"),
    ];
}
