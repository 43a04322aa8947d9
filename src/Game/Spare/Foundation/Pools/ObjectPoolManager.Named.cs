namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;

public sealed partial class ObjectPoolManager
{
    private const int ChildrenPerPause = 30;

    private static readonly Vector3 FarAway = new(-9999);

    /// <summary>Lets a take make new copies in a pool that is there, also when the taker wouldn't.</summary>
    public static bool PreloadMode
    {
        get => Own.PreloadMode;
        set => Own.PreloadMode = value;
    }

    /// <summary>Takes a copy by name; the template is loaded on the first take. Letter case makes no difference.</summary>
    public static SceneObject? Take(string path, string name, string aliasesName = "", bool autoIncrease = true)
    {
        if (string.IsNullOrEmpty(name))
        {
            return null;
        }

        string key = Key(name, aliasesName);
        name = name.ToLowerInvariant();
        if (Own.ByName.TryGetValue(key, out var pool))
        {
            return pool.Spawn(path, name, key, autoIncrease || PreloadMode);
        }

        if (!autoIncrease)
        {
            return null;
        }

        Own.ByName[key] = pool = new Pool();
        return pool.Spawn(path, name, key, true);
    }

    /// <summary>Gives an object back to the pool of its name.</summary>
    public static void Unspawn(SceneObject? obj)
    {
        if (!obj.IsAlive())
        {
            Debug.Log("Unspawn null gameobject");
            return;
        }

        if (!Own.ByName.TryGetValue(obj.Name, out var pool))
        {
            Own.ByName[obj.Name] = pool = new Pool();
        }

        pool.Unspawn(obj);
        obj.Position = FarAway;
    }

    /// <summary>Gives an object back after some seconds.</summary>
    public static void Unspawn(SceneObject obj, float duration) =>
        (Own.Manager.OrNone() ?? AddManager()).StartRoutine(UnspawnTimed(obj, duration));

    public static void UnspawnPrefab(string name, string aliasesName = "")
    {
        if (!string.IsNullOrEmpty(name) && Own.ByName.TryGetValue(Key(name, aliasesName), out var pool))
        {
            pool.UnspawnPrefab();
        }
    }

    /// <summary>The shared material of a name, or none; the engine keeps those it has found.</summary>
    public static Material? TakeShader(string name) => string.IsNullOrEmpty(name) ? null : Materials.Current.Find(name);

    /// <summary>Ends all pools that are found by name.</summary>
    public static void ClearPool()
    {
        foreach (var pool in Own.ByName.Values)
        {
            pool.UnspawnAll();
        }

        Own.ByName.Clear();
        foreach (var child in Own.Root.OrNone()?.Children.ToArray() ?? [])
        {
            child.Destroy();
        }
    }

    /// <summary>Gives up what no one uses, with pauses so that no frame takes long.</summary>
    public static IEnumerator<Wait> ClearUnactivePool(float waitTime)
    {
        foreach (var pool in Own.ByName.Values.ToArray())
        {
            pool.TrimPool();
            yield return Wait.Seconds(waitTime);
        }

        // Destroying a child takes it out of the list at once, so the walk goes over a copy.
        var children = Own.Root.OrNone()?.Children.ToArray() ?? [];
        for (int i = 0; i < children.Length; i++)
        {
            if (children[i].IsAlive() && !children[i].IsActive)
            {
                children[i].Destroy();
            }

            if (i % ChildrenPerPause == ChildrenPerPause - 1)
            {
                Templates.Current.Clear();
                yield return Wait.Seconds(waitTime);
            }
        }

        Templates.Current.Clear();
    }

    private static IEnumerator<Wait> UnspawnTimed(SceneObject obj, float duration)
    {
        yield return Wait.Seconds(duration);
        Unspawn(obj);
    }

    private static string Key(string name, string aliasesName) =>
        (string.IsNullOrEmpty(aliasesName) ? name : aliasesName).ToLowerInvariant();
}
