namespace Dusmere.Game;

using System;
using Dusmere.Engine;
using Dusmere.Guide;
using Dusmere.QellData;

/// <summary>One cell of the map on the screen: covered by its flap, or open with whatever stands on it.</summary>
public sealed class MapNode : Component, IClickable
{
    /// <summary>Seconds by which the opening of the fog runs outwards, cell by cell.</summary>
    private const float Ripple = 0.045f;

    /// <summary>What is new on a cell stands up when the old has begun to fold.</summary>
    private const float AfterOld = 0.14f;

    private Exploration visit = null!;
    private bool _isShowContent;

    public ExploreNodeModel Model { get; set; } = null!;

    public GridData data { get; private set; } = null!;

    /// <summary>The wall, monster, building or sealed note on it.</summary>
    public SceneObject? gridObj { get => field.OrNone(); private set; }

    public MapMonster? Monster => gridObj?.Get<MapMonster>();

    bool IClickable.CanBeClicked => data.isSearched == 1 && (data.gridType == GridType.Enemy || MapDataExtern.IsBuild(data));

    bool IClickable.Lifts => false;

    public void Init(Exploration exploration, GridData cell, BookPage page)
    {
        (visit, data) = (exploration, cell);
        Object.LocalPosition = MapGenerator.GetNodePos(cell);
        Model.Dress(cell, visit.Map, page);
        if (cell.isSearched == 1)
        {
            Model.ShowTerrain();
            ShowContent();
        }
    }

    public void SetReveal(float volume, int stepsFromHero)
    {
        if (!_isShowContent)
        {
            Model.FogDisappear(volume, Math.Max(0, stepsFromHero - 1) * Ripple, ShowContent());
        }
    }

    /// <summary>The cell holds something else now.</summary>
    public void FreshContent(bool isShown)
    {
        if (gridObj is { } old)
        {
            Model.ThrowScraps();
            old.FoldAway();
        }

        gridObj = null;
        if (!isShown)
        {
            _isShowContent = false;
            Model.ShowFog();
            return;
        }

        if (_isShowContent)
        {
            ShowContent()?.StandUp(AfterOld);
        }
        else
        {
            Model.FogDisappear(1, 0, ShowContent());
        }
    }

    /// <summary>The hero has stepped on it: a building greets him, a sealed note opens.</summary>
    public void PlayerPass()
    {
        if (MapDataExtern.IsBuild(data))
        {
            gridObj?.Get<BuildEffects>()?.ShowBuildingEffect();
        }
        else if (data.gridType != GridType.Enemy && gridObj is not null)
        {
            FreshContent(isShown: true);
        }
    }

    public void PlayerLeave() => gridObj?.Get<BuildEffects>()?.HideBuildingEffect();

    private SceneObject? ShowContent()
    {
        _isShowContent = true;
        return gridObj = data switch
        {
            { gridType: GridType.Wall } => Model.MakeWall(),
            { gridType: GridType.Enemy or GridType.BigEnemy } => MakeMonster(),
            _ when MapDataExtern.IsBuild(data) => BuildingManager.GetBuild(data.gridType)?.Make(data.gridType.ToString(), Object),
            _ when MapDataExtern.IsCovered(data) => Templates.Current.Find("Units/Buildings/ShadowBox")?.Make("ShadowBox", Object),
            _ => null,
        };
    }

    private SceneObject? MakeMonster()
    {
        if (data.enermy is not { } enemy)
        {
            Debug.LogErrorFormat("data enermy is null : {0} {1}", data.x, data.y);
            return null;
        }

        var monster = Templates.Current.Find("Map/Monster")!.Make("Monster", Object).Get<MapMonster>()!;
        monster.Show(enemy.monsterID, MapDataExtern.IsKeyMonster(data));
        monster.Body.Face(MapGenerator.GetNodePos(visit.Here));
        EventCenter.instance.Raise(new GuideShowMonster(Object));
        return monster.Object;
    }
}
