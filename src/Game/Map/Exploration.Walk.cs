namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Data;
using Dusmere.QellData;

public sealed partial class Exploration
{
    public Route PathTo(GridData target) => MapPaths.FindingPath(Map, Here, target);

    /// <summary>The open cells that the hero can walk to, the nearest first.</summary>
    public List<GridData> Reachable() => MapPaths.Reachable(Map, Here);

    /// <summary>Walks towards a cell as far as the hero sees; false when something met him on the way.</summary>
    public bool WalkTo(GridData target)
    {
        foreach (var cell in PathTo(target).Cells)
        {
            if (!StepOn(cell))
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
    public bool StepOn(GridData cell)
    {
        if (cell != Here)
        {
            if (MapPaths.IsBlocked(cell) || cell.isSearched == 0 || MapPaths.StepsBetween(Here, cell) > 1)
            {
                return false;
            }

            HeroExtern.HeroMoveBleed(Run.Hero);
            Run.OpenAutoTriggerMonster();
        }

        cell.isRandomNode = 0;
        MapDataExtern.SetPlayerPos(Map, cell, needSound: true);
        bool isMet = MeetStory(cell) || MeetHiddenMonster(cell);
        EventCenter.instance.Raise(new OnArriveExploreNode(cell));
        return !isMet;
    }

    private bool MeetStory(GridData cell)
    {
        if (cell.gridType != GridType.RandomEvent)
        {
            return false;
        }

        // Before the story saves the run, or it would wait here again after a restart.
        cell.gridType = GridType.Ground;
        RandomEventsManager.Instance.RandomOne(Floor.level);
        return true;
    }

    private bool MeetHiddenMonster(GridData cell)
    {
        if (cell.gridType != GridType.InvisibleMonster)
        {
            return false;
        }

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

        SpecialMonsterManager.Instance.TriggerInvisibleMonster(cell, cell.invisible.monId);
        return true;
    }
}
