namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.QellData;

/// <summary>
/// The stored map of a floor. This file asks; the others reveal, fill and change it. Every change of a cell is announced on
/// <see cref="DataChangeBroadcast"/>, and the scene draws from that.
/// </summary>
public static partial class MapDataExtern
{
    private static ConfigureManager Tables => ConfigureManager.Instance;

    private static PlayerData Run => PlayerData.Instance;

    /// <summary>All cells, column by column.</summary>
    public static IEnumerable<GridData> Cells(this Mapdata? map) => map?.allGrids.SelectMany(column => column.datas) ?? [];

    /// <summary>The cell, or none beyond the edge.</summary>
    public static GridData? At(this Mapdata map, int x, int y) =>
        x >= 0 && x < map.allGrids.Count && y >= 0 && y < map.allGrids[x].datas.Count ? map.allGrids[x].datas[y] : null;

    /// <summary>A cell that has to be there.</summary>
    public static GridData? GetGrid(Mapdata? map, int x, int y)
    {
        var cell = map?.At(x, y);
        if (cell is null)
        {
            Debug.LogError(map is null ? "data is null!" : "beyond the range!");
        }

        return cell;
    }

    public static GridData? GetPlayerGrid(Mapdata? map) => GetGrid(map, map?.playerGridx ?? 0, map?.playerGridy ?? 0);

    public static bool IsthisGridCanPut(Mapdata map, GridData cell) => cell != GetPlayerGrid(map);

    public static bool IsBuild(GridData? cell) => cell is not null && Houses.Of(cell.gridType) is not null;

    /// <summary>The hero goes into every building that he stands on.</summary>
    public static bool IsHidePlayer(GridData? cell) => IsBuild(cell);

    /// <summary>Whether a sealed note stands on the cell: something waits there, and the hero cannot tell what.</summary>
    public static bool IsCovered(GridData cell) => cell is { isRandomNode: 1, gridType: GridType.RandomEvent or GridType.InvisibleMonster };

    /// <summary>Whether the monster stands there that carries a key card. No house and no story takes its place.</summary>
    public static bool IsKeyMonster(GridData cell) =>
        cell.gridType == GridType.Enemy && Run.Floor.keyMonsterId != 0 && cell.enermy?.monsterID == Run.Floor.keyMonsterId;

    public static bool IsBossDead(Mapdata? map) => map?.isBossDead == 1;

    public static List<GridData> GetAll(this Mapdata? map, GridType kind) => [.. map.Cells().Where(cell => cell.gridType == kind)];

    public static List<GridData> GetAllGround(Mapdata? map) => map.GetAll(GridType.Ground);

    public static List<GridData> GetAllChest(Mapdata? map) => map.GetAll(GridType.Chest);

    public static List<GridData> GetAllCardShop(Mapdata? map) => map.GetAll(GridType.CardShop);

    public static List<GridData> GetAllArtifactShop(Mapdata? map) => map.GetAll(GridType.ArtifactShop);

    public static List<GridData> GetAllRuneShop(Mapdata? map) => map.GetAll(GridType.RuneShop);

    public static int GetAliveMonsterNum(Mapdata? map) => map.GetAll(GridType.Enemy).Count;

    /// <summary>Every chest, once for each monster in it.</summary>
    public static List<GridData> GetAllMimicChest(Mapdata? map) =>
        [.. GetAllChest(map).SelectMany(cell =>
            cell.chest?.contents.Where(content => content.type == (int)ChestContentType.Monster).Select(_ => cell) ?? [])];

    /// <summary>The cells that the hero sees from a cell. Those on its row and column are listed twice, itself four times.</summary>
    public static List<GridData> GetCrossNeibours(Mapdata? map, GridData target)
    {
        var cells = new List<GridData>();
        int view = map is null ? -1 : Run.Hero.view;
        for (int i = 0; i <= view; i++)
        {
            for (int j = 0; i + j <= view; j++)
            {
                cells.AddRange(map!.Around(target, (i, j), (-i, j), (i, -j), (-i, -j)));
            }
        }

        return cells;
    }

    /// <summary>The cells that are one step away.</summary>
    public static List<GridData> Beside(this Mapdata map, GridData cell) => map.Around(cell, (-1, 0), (1, 0), (0, -1), (0, 1));

    private static List<GridData> Around(this Mapdata map, GridData cell, params ReadOnlySpan<(int X, int Y)> offsets)
    {
        var cells = new List<GridData>(offsets.Length);
        foreach (var (x, y) in offsets)
        {
            if (map.At(cell.x + x, cell.y + y) is { } found)
            {
                cells.Add(found);
            }
        }

        return cells;
    }

    private static void Announce(DataChangeType change, params object[] arguments) =>
        DataChangeBroadcast.Instance.RaiseEvent(change, arguments);
}
