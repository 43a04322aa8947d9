namespace Dusmere.Game;

using System;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The paper figures of the monsters, by the ids of the monster table. The engine keeps those that were read.</summary>
public sealed partial class MonsterPrefabManager : Singleton<MonsterPrefabManager>
{
    private const string Set = "MonstersImage";

    /// <summary>The plan of a monster's figure; none for an unknown one.</summary>
    public FigurePlan? GetMonsterPrefab(int monsterID)
    {
        if (monsterID <= 0)
        {
            return null;
        }

        if (ConfigureManager.Instance.GetMonster(monsterID) is not { } row)
        {
            Debug.LogFormat("[{0}] can not found config!", monsterID);
            return null;
        }

        var plan = Figures.Current.Find(NameOf(row), LookOf(row));
        if (plan is null)
        {
            Debug.LogErrorFormat("[MonsterPrefabs/{0}.prefab] can not found!", row.prefab);
        }

        return plan;
    }

    /// <summary>Makes the monsters of the current floor ready.</summary>
    public void LoadMapAllPrefab() => SpriteSets.Current.Preload(Set, static () =>
    {
        foreach (int monster in PlayerData.Instance.currentDung?.monsters ?? [])
        {
            Instance.GetMonsterPrefab(monster);
        }
    });

    /// <summary>A darker twin is named like the figure that he shares, with this before it.</summary>
    private static string LookOf(MonsterConfig row) =>
        row.name.EndsWith(row.prefab, StringComparison.Ordinal) ? row.name[..^row.prefab.Length] : "";

    /// <summary>On the map a boss may have a figure of its own.</summary>
    private static string NameOf(MonsterConfig row)
    {
        string name = $"{Set}/{row.prefab}";
        bool isOnMap = GameLoop.Current.Scenes.Active.Name == LevelManager.ExploreScene;
        return isOnMap && MonsterConfigExtern.IsBoss(row) && Resources.Current.Exists($"Figures/{name}Map") ? name + "Map" : name;
    }
}
