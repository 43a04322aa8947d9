namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>
/// Builds the explore scene from the floor's map, and keeps it in step with the notices of the rules. The book lies with its
/// long side along z; the camera looks along x, so that a cell's x leads up the screen and its y to the left.
/// </summary>
public sealed class MapGenerator : RefSingleton<MapGenerator>
{
    private const int Origin = 5;

    private MapNode[,] _nodes = new MapNode[0, 0];

    /// <summary>The parent of all cells.</summary>
    public SceneObject map { get; set; } = null!;

    public PlayerAgent playerAgent { get; set; } = null!;

    public CameraRotateScript View { get; set; } = null!;

    public FloorExit BossNode { get; set; } = null!;

    /// <summary>The rules behind the scene; there before any other component of the scene starts.</summary>
    public Exploration Visit { get; private set; } = null!;

    public static Vector3 GetNodePos(GridData cell) => new(cell.x - Origin, 0, cell.y - Origin);

    public MapNode GetMapNode(int x, int y) => _nodes[x, y];

    /// <summary>None for the boss's cell, and for cells that only carry a reward.</summary>
    public MapNode? NodeOf(GridData cell) => Visit.Map.At(cell.x, cell.y) == cell ? _nodes[cell.x, cell.y] : null;

    public MapNode? FindMapNodeOfPosition(Vector3 position) =>
        Visit.Map.At((int)MathF.Round(position.X + Origin), (int)MathF.Round(position.Z + Origin)) is { } cell ? NodeOf(cell) : null;

    protected override void OnStarted()
    {
        Visit = Exploration.Open(ScreenRunStage.LastEntry);
        CreateSceneFromData();
        this.Listen(DataChangeType.mapContentChanged, OnMapContentChanged);
        this.Listen(DataChangeType.mapPosSearched, OnMapSearched);
        this.Listen(DataChangeType.PlayerPosChanged, OnPlayerPosChanged);
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnExploreLoaded);
    }

    private void CreateSceneFromData()
    {
        var page = BookPage.Open(Visit.Floor, Object);
        _nodes = new MapNode[Visit.Map.width, Visit.Map.height];
        foreach (var cell in Visit.Map.Cells())
        {
            var copy = LevelManager.Instance.TakeMapNode()!;
            copy.Name = $"Cell{cell.x}_{cell.y}";
            copy.SetParent(map, keepWorldPlace: false);
            (_nodes[cell.x, cell.y] = copy.Get<MapNode>()!).Init(Visit, cell, page);
        }

        playerAgent.Enter(this);
        View.SetMainCharacter(playerAgent.Object, BossNode);
        BossNode.Show(Visit, page);
    }

    private void OnMapContentChanged(DataChangeType type, object[] args)
    {
        if (args is [GridData cell, ..] && NodeOf(cell) is { } node)
        {
            // What is summoned shows itself even through the fog, unless the notice asks to leave that as it is.
            bool keepsFog = cell.isSearched == 0 && (cell.gridType == GridType.InvisibleMonster || args is [_, 1, ..]);
            node.FreshContent(isShown: !keepsFog);
            playerAgent.FitToCell();
        }
    }

    private void OnMapSearched(DataChangeType type, object[] args)
    {
        if (args is [GridData cell, ..] && NodeOf(cell) is { } node)
        {
            node.SetReveal(args is [_, float volume, ..] ? volume : 1, MapPaths.StepsBetween(cell, Visit.Here));
        }
    }

    private void OnPlayerPosChanged(DataChangeType type, object[] args) => playerAgent.FreshPlayerPos();
}
