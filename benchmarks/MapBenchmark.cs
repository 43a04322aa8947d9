/*
 * Measures six floors of the map one after the other, each in a freshly loaded scene. For each,
 * Run times the opening until all pictures are there, then the processor cost of standing, of
 * walking in the fog and of walking on the uncovered page. ClearLane prepares a free column, and
 * Pace sends the player up and down it while Measure runs the frames. Standing comes first and fog
 * before uncovering, as each step changes the map for good.
 */
namespace Dusmere.Benchmarks;

using System;
using System.Diagnostics;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.QellData;

/// <summary>What each page of the map costs in a real window: to open, to stand on, and to walk across with the camera following.</summary>
internal static class MapBenchmark
{
    private const int Frames = 150;
    private const int Lane = 3;

    public static int Run(string[] options) => GameWindow.Run("map", ["--scene", "Campsite_new", .. options], static host =>
    {
        // Players come from the camp, which has used what all scenes share.
        host.Play("wait 3");
        Console.WriteLine("          ms to open (limit 100)   of it at work   "
            + "processor ms a frame (limit 22): standing   walking in fog   on the open page   MB");
        foreach (var floor in (SingleFloor[])[new(1), new(1, Seed: 2), new(2), new(3), new(3, Difficulty: 1), new(4)])
        {
            // As behind the clouds, which take this long to close.
            floor.Begin();
            BookPage.Prepare(PlayerData.Instance.Floor);
            host.Play("wait 0.6");
            var start = FrameTime.Now();
            GameLoop.Current.Scenes.LoadNow(LevelManager.ExploreScene);
            var opening = FrameTime.LongestUntilComplete(host, start);
            host.Play("wait 5");

            var scene = MapGenerator.Instance!;
            double standing = Measure(host, static () => { });
            ClearLane(scene.Visit.Map);
            double inFog = Measure(host, () => Pace(scene));
            MapDataExtern.SetAllSearched(scene.Visit.Map);
            host.Play("wait 2");
            double inTheOpen = Measure(host, () => Pace(scene));
            // Leaves the page before the next floor, so that each opening starts from the same
            // empty scene. The map's data is still held here and can be read afterwards.
            GameLoop.Current.Scenes.LoadNow("EmptyScene");
            string? page = ConfigureManager.Instance.GetExploreSecene(scene.Visit.Floor.secene)?.sceneLevel;
            Console.WriteLine($"{page,-9} {opening.Whole,22:0} {opening.Work,15:0} "
                + $"{standing,43:0.0} {inFog,16:0.0} {inTheOpen,18:0.0} {Environment.WorkingSet >> 20,4}");
        }
    });

    /// <summary>
    /// Empties the whole column, so that nothing on a cell interrupts the walk, and sets the player
    /// at its row 0, from where Pace starts. Each map must have this column.
    /// </summary>
    private static void ClearLane(Mapdata map)
    {
        foreach (var cell in map.Cells().Where(static cell => cell.x == Lane))
        {
            cell.isSearched = 1;
            MapDataExtern.SetEmpty(cell);
        }

        MapDataExtern.SetPlayerPos(map, map.At(Lane, 0)!, needSound: false);
    }

    /// <summary>Up and down the lane, without a rest.</summary>
    private static void Pace(MapGenerator scene)
    {
        // Called before each frame, but gives a new goal only on arrival: from row 0 to the last
        // one, from any other back to 0. On a map 9 high that is 0, 8, 0 and so on.
        if (!scene.playerAgent.IsWalking)
        {
            var map = scene.Visit.Map;
            scene.playerAgent.MovePlayerToDest(map.At(Lane, map.playerGridy == 0 ? map.height - 1 : 0)!);
        }
    }

    private static double Measure(Host host, Action act)
    {
        var busy = Environment.CpuUsage.TotalTime;
        for (int frame = 0; frame < Frames; frame++)
        {
            act();
            host.Frame();
        }

        // Processor time of all threads, not time by the clock: 1.5 s of work over the 150 frames
        // give 10 ms.
        return (Environment.CpuUsage.TotalTime - busy).TotalMilliseconds / Frames;
    }
}
