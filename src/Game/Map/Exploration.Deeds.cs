namespace Dusmere.Game;

using Dusmere.Data;
using Dusmere.QellData;

// What the hero can do where he stands. A deed that is not possible does nothing.
public sealed partial class Exploration
{
    public static int BribeCost => ConfigureManager.Instance.defaultConfig.BribeCost;

    public bool IsWithinReach(GridData cell) => MapPaths.StepsBetween(Here, cell) <= 1;

    public bool CanFight(GridData cell) => cell is { gridType: GridType.Enemy, enermy: not null } && IsWithinReach(cell);

    public bool CanUse(GridData cell) => MapDataExtern.IsBuild(cell) && IsWithinReach(cell);

    /// <summary>Whether monsters take gold from this hero, and the boss can do without one of them.</summary>
    public bool IsBribeOffered => JobDataIncrement.IsOpenBribe(Run.Job) && MapDataExtern.HasMonsterToSpare(Map);

    public void Fight(GridData cell)
    {
        if (CanFight(cell))
        {
            MapFights.Fight(cell.enermy!.monsterID, cell);
        }
    }

    /// <summary>Pays a monster to go away.</summary>
    public void Bribe(GridData cell)
    {
        if (!CanFight(cell) || !IsBribeOffered)
        {
            return;
        }

        if (Run.Hero.coin < BribeCost)
        {
            RunStage.Tip("MoneyNotEnough");
            return;
        }

        MapDataExtern.BribeMonster(cell, BribeCost);
    }

    /// <summary>Goes into a building. What it draws depends on its cell, not on when the hero comes.</summary>
    public void Use(GridData cell)
    {
        if (CanUse(cell))
        {
            RandManager.Instance.RefreshSeedWithGift(cell);
            Run.SaveData();
            Houses.TriggerBuild(cell);
        }
    }

    /// <summary>Goes through the door.</summary>
    public void Leave()
    {
        if (IsDoorOpen && MapDataManager.Instance.Visit == this)
        {
            MapDataManager.Instance.Visit = null;
            DungeonExtern.NextLevel(Floor);
        }
    }
}
