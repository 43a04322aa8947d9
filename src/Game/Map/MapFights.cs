namespace Dusmere.Game;

using System;
using Dusmere.Data;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>What a fight does to the cell that it is fought on.</summary>
public static class MapFights
{
    /// <summary>The cell of the fight during which the game was closed; none when there was none, or when it belongs to a story.</summary>
    public static GridData? Interrupted => RunRoads.FoughtCell is { gridType: not GridType.Ground, enermy: not null } cell ? cell : null;

    private static PlayerData Run => PlayerData.Instance;

    /// <param name="monsterId">Whom the hero meets.</param>
    /// <param name="cell">Where; none for a fight that belongs to no cell.</param>
    /// <param name="over">Ends the grant that the fight is part of.</param>
    public static void Fight(int monsterId, GridData? cell, Action? over = null) =>
        RunRoads.Fight(new BattleFight(monsterId) { Grid = cell, Over = over });

    /// <summary>Begins anew the fight during which the game was closed; false when there is none.</summary>
    public static bool Resume()
    {
        if (Interrupted is not { enermy: { } enemy } cell)
        {
            return false;
        }

        Fight(enemy.monsterID, cell);
        return true;
    }

    /// <summary>Takes a beaten monster off the map. A boss has no cell to leave.</summary>
    public static void KillMonster(int monsterId, GridData? fought)
    {
        if (ConfigureManager.Instance.GetMonster(monsterId) is not { } row || MonsterConfigExtern.IsBoss(row))
        {
            return;
        }

        if (OnMap(fought) is { } cell)
        {
            MapDataExtern.SetEmpty(cell);
        }
        else if (DataCenter.Instance.IsChanllengeMode())
        {
            Run.CurrentMap.GetAll(GridType.Enemy).FindAll(other => other.enermy?.monsterID == monsterId).ForEach(MapDataExtern.SetEmpty);
        }

        Run.SaveData();
    }

    /// <summary>A monster from which the hero has fled keeps its wounds.</summary>
    public static void SetFinghtMonsterHp(GridData? fought, int hp, bool isBoss)
    {
        if (fought is null)
        {
            Debug.LogFormat("escape no grid : {0}", hp);
            return;
        }

        (isBoss ? Run.CurrentMap?.bossGrid : OnMap(fought))?.enermy?.health = hp;
    }

    /// <summary>A monster that was hiding does not wait for a hero who has fled from it.</summary>
    public static void ExcuteInvisibleAndChestMonster(MonsterConfig row, GridData? fought)
    {
        if ((MonsterConfigExtern.IsInvisible(row) || MonsterConfigExtern.IsMimic(row)) && OnMap(fought) is { } cell)
        {
            MapDataExtern.SetEmpty(cell);
        }
    }

    /// <summary>A hero who comes badly hurt out of a fight may find a healing house beside him.</summary>
    internal static void CheckRecoverHpBuild(Mapdata map)
    {
        var (hero, floor, settings) = (Run.Hero, Run.Floor, ConfigureManager.Instance.defaultConfig);

        // Whoever closes the game on the way back to the map finds the same house there, or none.
        RandManager.Instance.RefreshSeedWithGift(MapDataExtern.GetPlayerGrid(map), floor.DungkillMonsterNum);
        if (hero.RefreshAdRecoverNumTotal >= ChapterDataExtern.GetTotalRefreshAdBuildNum()
            || floor.refreshAdRecoverBuildNum >= DungeonExtern.GetDungeonTotalRefreshAdRecoverBuildNum(floor)
            || (float)hero.hp / hero.maxhp > settings.RecoverHpBuildAppearLimitHpPercent
            || GlobalRandom.Current.Range(0, 100) >= (int)(settings.RecoverHpBuildAppearPro * 100))
        {
            return;
        }

        hero.RefreshAdRecoverNumTotal++;
        floor.refreshAdRecoverBuildNum++;
        MapDataExtern.SummonBuildRecoverHp(map, 1);
    }

    // After going back to a checkpoint the map is another copy than the one on which the fight began.
    private static GridData? OnMap(GridData? fought) => fought is null ? null : Run.CurrentMap?.At(fought.x, fought.y);
}
