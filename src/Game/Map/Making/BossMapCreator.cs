/*
 * Reads a boss map from the layout chosen by game mode, falls back to the normal layout, and last
 * to a floor from MapCreator2. The map becomes the run's current map, then its building cells are
 * stocked, and saving comes last so that the stock is saved too.
 */
namespace Dusmere.Data.MapCreate;

using System;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.QellData;

/// <summary>A boss floor is laid out by hand, once for each mode; only its houses are stocked by chance.</summary>
public sealed class BossMapCreator : IMapCreator
{
    private const string NormalLayout = "Config/bossLevel";

    public Mapdata GenerateMap()
    {
        string layout = DataCenter.Instance.NowGameMode switch
        {
            GameMode.ChallengeMode => "Config/challenge",
            GameMode.FlipMode => "Config/FlipModeBossLevel",
            _ => NormalLayout,
        };
        var run = PlayerData.Instance;
        if ((Read(layout) ?? Read(NormalLayout)) is not { } map)
        {
            // MapCreator2 sets the current map and saves the run itself, so the steps below are
            // not needed here.
            return new MapCreator2(run.Floor).GenerateMap();
        }

        map.level = run.Floor.level;
        run.CurrentMap = map;
        foreach (var cell in map.Cells().Where(MapDataExtern.IsBuild))
        {
            MapDataExtern.Stock(cell);
        }

        JobDataIO.SaveMapStart(run.Job);
        run.SaveData();
        return map;
    }

    /// <summary>
    /// Text that cannot be decoded, or a map without cells, gives null so that the caller can try
    /// the next layout.
    /// </summary>
    private static Mapdata? Read(string layout)
    {
        try
        {
            if (DataCenter.Deserize<Mapdata>(Resources.Current.Text(layout) ?? "") is { allGrids.Count: > 0 } map)
            {
                return map;
            }
        }
        catch (Exception error) when (error is FormatException or WireException)
        {
            Debug.LogError(error);
        }

        Debug.LogError($"The layout {layout} cannot be read.");
        return null;
    }
}
