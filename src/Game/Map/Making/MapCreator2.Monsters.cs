/*
 * Fills the ground with monsters, stories and hidden monsters once buildings and walls stand.
 * SortNodes ranks ground cells by how many ways to buildings cross them. SpawnCreeps shortens that
 * same list as it places monsters, so GenerateRandoms afterwards works on the cells left over,
 * followed by the other ground.
 */
namespace Dusmere.Data.MapCreate;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;
using Dusmere.QellData;

public sealed partial class MapCreator2
{
    /// <summary>The ground on the ways to the buildings, the most walked first.</summary>
    private List<Node> SortNodes() =>
    [
        .. Buildings()
            .SelectMany(building => WayTo(building, node => !IsWall(node), _ => 1))
            .Where(IsGround)
            .CountBy(node => node)
            .OrderByDescending(use => use.Value)
            .Select(use => use.Key),
    ];

    /// <summary>Spreads the monsters along the ways, the weakest where the hero comes first.</summary>
    private void SpawnCreeps(List<Node> nodes)
    {
        var tables = ConfigureManager.Instance;
        if (!Dun.monsters.TrueForAll(tables.GetAllMonster().ContainsKey))
        {
            Debug.LogError("部分怪物id无法找到,可能表上数据被误删,进入特殊处理模式,重新随机本层的怪物");
            DungeonExtern.ResetDungMonster(Dun, 1, PlayerData.Instance.Hero.difficulty);
        }

        // This changes the caller's list. Ground next to the hero comes back only at the end of
        // the list that GenerateRandoms gets.
        nodes.RemoveAll(IsAtSpawn);

        // Where the ways are too short for all, the others stand beside them: the boss waits for their number.
        var places = Spread(nodes, Dun.monsters.Count).Union(nodes)
            .Union(_allNodes.Where(node => IsGround(node) && !IsAtSpawn(node))).ToList();
        // Take comes before the sort: the spread decides which cells are used, the length of the
        // way only which monster stands on which.
        var byWay = places.Take(Dun.monsters.Count).OrderBy(node => WayTo(node, passed => !IsWall(passed), _ => 1).Count).ToList();
        foreach (var (node, id) in byWay.Zip(Dun.monsters.OrderBy(id => tables.GetMonster(id)!.level)))
        {
            nodes.Remove(node);
            MapDataExtern.PutMonster(node.Data, id);
        }
    }

    /// <summary>
    /// Gives the first cell, then every step-th one, then the cells between, then the last. For 10
    /// cells and 4 monsters the step is 8 / 3 = 2, so the order is 0, 2, 4, 6, 8, 3, 5, 7, 9 and
    /// the monsters take 0, 2, 4 and 6. With step 0 only the two ends remain.
    /// </summary>
    private static IEnumerable<Node> Spread(List<Node> nodes, int count)
    {
        int step = count > 1 ? (nodes.Count - 2) / (count - 1) : 0;
        var middle = Enumerable.Range(0, nodes.Count).Skip(step).SkipLast(1).Where(_ => step > 0).OrderBy(index => index % step);
        return [.. nodes.Take(1), .. middle.Select(index => nodes[index]), .. nodes.TakeLast(1)];
    }

    private bool IsAtSpawn(Node node) => node == _playerSpawnNode || _playerSpawnNode.Neibours.Contains(node);

    /// <summary>Covers a stretch of the cells, and hides stories and monsters under some of them.</summary>
    private void GenerateRandoms(List<Node> nodes)
    {
        int first = Place(Dun.minIndexPara);
        int end = Place(Dun.maxIndexPara);
        // A stretch that rounds to nothing still covers one cell, unless it lies at 0: with 20
        // cells, 0.24 and 0.26 both give 5, so cell 5 is covered.
        var covered = nodes.Skip(first).Take(first == end && first != 0 ? 1 : end - first).Where(node => node != _playerSpawnNode).ToList();
        covered.ForEach(node => node.Data.isRandomNode = 1);
        Hide(GridType.RandomEvent, DungeonExtern.GetRandomItemNum(Dun), "not enough empty nodes to GetRandomEvent!");
        Hide(GridType.InvisibleMonster, DungeonExtern.GetInvisibleMonsterNum(Dun), "not enough empty nodes to GetInvisivleMonster!");

        int Place(float fraction) => (int)MathF.Round(fraction * nodes.Count);

        void Hide(GridType kind, int count, string complaint)
        {
            // Popping takes the cell out of the covered ones, so a story and a monster never share
            // one; stories choose first.
            for (; count > 0 && covered.RandomPop(popout: true) is { } node; count--)
            {
                node.Data.gridType = kind;
            }

            if (count > 0)
            {
                Debug.LogError(complaint);
            }
        }
    }
}
