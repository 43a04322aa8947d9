namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Data;
using Dusmere.QellData;

public sealed partial class Exploration
{
    public MoveData PathTo(GridData target) => MapPaths.FindingPath(Map, Here, target);

    /// <summary>The open cells that the hero can walk to, the nearest first.</summary>
    public List<GridData> Reachable() => MapPaths.Reachable(Map, Here);

    /// <summary>Walks towards a cell as far as the hero sees; false when something met him on the way.</summary>
    public bool WalkTo(GridData target)
    {
        foreach (var cell in PathTo(target).path)
        {
            if (!SetPlayerGrid(cell))
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>
    /// One step of a walk; false when it ends the walk. Every walk begins with the hero's own cell, so that a monster which
    /// has sprung at him cannot be left behind by closing the game.
    /// </summary>
    public bool SetPlayerGrid(GridData cell)
    {
        IsInStory = false;
        if (cell != Here)
        {
            if (MapPaths.cantMove(cell) || cell.isSearched == 0 || MapPaths.StepsBetween(Here, cell) > 1)
            {
                return false;
            }

            if (HeroExtern.HeroMoveBleed(Run.Hero))
            {
                EventCenter.instance.Raise(new MapEventHeroBled(cell));
            }

            Run.OpenAutoTriggerMonster();
        }

        cell.isRandomNode = 0;
        MapDataExtern.SetPlayerPos(Map, cell, needSound: true);
        bool isMet = OnPlayerArrived(cell);
        EventCenter.instance.Raise(new OnArriveExploreNode(cell));
        return !isMet;
    }

    /// <summary>Whether a story or a hidden monster was waiting on the cell.</summary>
    private bool OnPlayerArrived(GridData cell)
    {
        switch (cell.gridType)
        {
            case GridType.RandomEvent:
                RandomEventsManager.Instance.RandomOne(Floor.level, cell);
                return true;
            case GridType.InvisibleMonster:
                return MeetHiddenMonster(cell);
            default:
                return false;
        }
    }

    private bool MeetHiddenMonster(GridData cell)
    {
        if (cell.invisible is null)
        {
            cell.invisible = new GridData.Invisible { monId = SpecialMonsterManager.Instance.GetAInvisibleMon() };
            DungeonExtern.RemoveInvisibleMonFromPool(Floor);
        }

        if (!ConfigureManager.Instance.GetAllMonster().ContainsKey(cell.invisible.monId))
        {
            cell.gridType = GridType.Ground;
            return false;
        }

        Run.SaveData();
        SpecialMonsterManager.Instance.TriggerInvisibleMonster(cell, cell.invisible.monId);
        return true;
    }
}
