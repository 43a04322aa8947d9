namespace Dusmere.Game;

using Dusmere.Data;

/// <summary>What the cheat panel of a run does to the floor that is being walked.</summary>
public static class RunCheats
{
    public static void OpenMap(this Exploration visit) => visit.Boss.OpenAllGridAndSpawnBoss();

    /// <summary>Those beside the hero; one that is still under the fog stays.</summary>
    public static void BreakWalls(this Exploration visit) =>
        MapDataExtern.GetCrossNeibours(visit.Map, visit.Here).ForEach(cell => MapDataExtern.DestroyWall(visit.Map, cell));

    public static void SkipFloor(this Exploration visit) => DungeonExtern.NextLevel(visit.Floor);

    public static void ClearMonsters(this Exploration visit) => MapDataExtern.KillAllMonsters(visit.Map);

    /// <summary>The return is lent, so that it works for a hero who has none, and costs him none.</summary>
    public static void BackToFloorStart()
    {
        var hero = PlayerData.Instance.Hero;
        hero.BackThisFloorNum++;
        if (!RunRoads.BackToThisFloor())
        {
            hero.BackThisFloorNum--;
        }
    }
}
