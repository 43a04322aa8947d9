namespace Dusmere.Data.MapCreate;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;
using Dusmere.QellData;

/// <summary>
/// Lays out an ordinary floor: buildings far apart, walls between them, ways through the walls, monsters on the ways.
/// The seeded draws come in a fixed order, so that a seed always gives the same floor. One object makes one map.
/// </summary>
public sealed partial class MapCreator2(Dungeon floor) : IMapCreator
{
    private readonly List<Node> _allNodes = [];

    /// <summary>The cells that are still free for the hero and for walls.</summary>
    private readonly List<Node> _emptyNodes = [];

    private Node _playerSpawnNode = null!;

    public Dungeon Dun { get; } = floor;

    public Mapdata GenerateMap()
    {
        Init();
        CreateAllBuilds();
        _playerSpawnNode = _emptyNodes.RandMgrPop(popout: true, isUseSeed: true)!;
        BuildWall();
        var ways = SortNodes();
        SpawnCreeps(ways);
        GenerateRandoms([.. ways.Union(_allNodes.Where(IsGround))]);

        var run = PlayerData.Instance;
        var map = new Mapdata();
        run.CurrentMap = map;
        MapDataExtern.Init(map);
        MapDataExtern.InitFromGrids(map, _allNodes.Select(node => node.Data), _playerSpawnNode.Data);
        JobDataIO.SaveMapStart(run.Job);
        run.SaveData();
        return map;
    }

    private static bool IsGround(Node node) => node.Data.gridType == GridType.Ground;

    private static bool IsWall(Node node) => node.Data.gridType == GridType.Wall;

    private void Init()
    {
        for (int x = 0; x < Dun.gridWidth; x++)
        {
            for (int y = 0; y < Dun.gridHeight; y++)
            {
                var node = new Node(x, y);
                if (x > 0)
                {
                    Join(_allNodes[^Dun.gridHeight], node);
                }

                if (y > 0)
                {
                    Join(_allNodes[^1], node);
                }

                _allNodes.Add(node);
            }
        }

        _emptyNodes.AddRange(_allNodes);

        static void Join(Node earlier, Node later)
        {
            earlier.Neibours.Add(later);
            later.Neibours.Add(earlier);
        }
    }

    private void CreateAllBuilds()
    {
        var places = GetBuildNodes();
        foreach (var house in Houses.All)
        {
            CreateBuild(house.Kind, DungeonExtern.GetHouseNum(Dun, house.Kind), places);
        }

        if (ConfigureManager.Instance.GetExploreSecene(Dun.secene) is { exclusiveBuild: not -1 } scene)
        {
            CreateBuild((GridType)scene.exclusiveBuild, DungeonExtern.GetExclusiveBuildNum(Dun), places);
        }
    }

    /// <summary>All cells, in series of which no two lie near each other.</summary>
    private Queue<Node> GetBuildNodes()
    {
        var queue = new Queue<Node>();
        while (queue.Count < _allNodes.Count)
        {
            var candidates = _allNodes.Except(queue).ToList();
            while (candidates.RandMgrPop(popout: true, isUseSeed: true) is { } pick)
            {
                queue.Enqueue(pick);
                candidates.RemoveAll(pick.ISQuardNeibour);
            }
        }

        return queue;
    }

    private void CreateBuild(GridType buildType, int num, Queue<Node> queue)
    {
        // The last free cell is the hero's.
        for (int i = 0; i < num && queue.Count > 1; i++)
        {
            var node = queue.Dequeue();
            node.Data.gridType = buildType;
            _emptyNodes.Remove(node);
        }
    }

    private List<Node> WayTo(Node building, PathCreator.CanPassFunc canPass, Func<Node, float> weight) => PathCreator.FindingPath(
        _playerSpawnNode, building, canPass, (from, to) => weight(to) * MapPaths.GetDistanceNodes(from.Data, to.Data));

    private IEnumerable<Node> Buildings() => _allNodes.Where(node => MapDataExtern.IsBuild(node.Data));
}
