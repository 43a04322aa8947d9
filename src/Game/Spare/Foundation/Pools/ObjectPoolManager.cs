namespace Dusmere.Game;

using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

/// <summary>Finds pools by their template; those found by name stand in ObjectPoolManager.Named.cs.</summary>
public sealed partial class ObjectPoolManager : Component
{
    private const string PoolName = "ObjectPool";

    /// <summary>Where copies wait; it outlives the scenes.</summary>
    public static SceneObject PoolRoot
    {
        get
        {
            var pools = Own;
            if (!pools.Root.IsAlive())
            {
                pools.Root = GameLoop.Current.Scenes.Find(PoolName) ?? new SceneObject(PoolName);
                pools.Root.KeepAcrossScenes();
            }

            return pools.Root;
        }
    }

    private static Pools Own => GameContext.Current.Get<Pools>();

    public static void Init()
    {
        ClearAll();
        AddManager();
    }

    /// <summary>Ends all pools that are found by their template.</summary>
    public static void ClearAll()
    {
        foreach (var pool in Own.ByTemplate)
        {
            pool.UnspawnAll();
        }

        Own.ByTemplate.Clear();
        Templates.Current.Clear();
    }

    /// <summary>Whether <see cref="New(ICopySource, int)"/> adds copies to a known pool, or only tops it up.</summary>
    public static void SetCumulativeFlag(bool flag) => Own.Cumulative = flag;

    public static bool GetCumulativeFlag() => Own.Cumulative;

    public static void New(ICopySource obj, int num = 1) => New(obj, num, Own.Cumulative);

    /// <summary>Makes a pool, or adds copies to the one that the template has.</summary>
    public static void New(ICopySource obj, int num, bool flag)
    {
        int id = CheckIfObjectExist(obj);
        if (id < 0)
        {
            Own.ByTemplate.Add(new Pool(obj, num, Own.ByTemplate.Count));
        }
        else if (flag)
        {
            Own.ByTemplate[id].PrePopulate(num);
        }
        else
        {
            Own.ByTemplate[id].MatchPopulation(num);
        }
    }

    /// <summary>The number of the template's pool, or -1.</summary>
    public static int CheckIfObjectExist(ICopySource obj) => Own.ByTemplate.FindIndex(pool => pool.GetPrefab() == obj);

    /// <summary>The number of the pool that a copy came from, or -1.</summary>
    public static int CheckIfObjectIsTagged(SceneObject obj) => obj.Get<ObjectID>()?.GetID() ?? -1;

    public static SceneObject? Spawn(ICopySource obj) => Spawn(obj, Vector3.Zero, Quaternion.Identity);

    /// <summary>Takes a copy from the template's pool; without a pool, makes one at the place given.</summary>
    public static SceneObject? Spawn(ICopySource obj, Vector3 pos, Quaternion rot)
    {
        int id = CheckIfObjectExist(obj);
        if (id >= 0)
        {
            return Own.ByTemplate[id].Spawn(pos, rot);
        }

        Debug.Log("Object " + obj + " doesnt exsit in ObjectPoolManager List.");
        var copy = obj.Copy();
        copy.Position = pos;
        copy.Rotation = rot;
        return copy;
    }

    public static List<SceneObject> GetList(ICopySource obj)
    {
        int id = CheckIfObjectExist(obj);
        if (id >= 0)
        {
            return Own.ByTemplate[id].GetFullList();
        }

        Debug.Log("Object doesnt exsit in ObjectPoolManager List.");
        return [];
    }

    protected override void OnStarted() => Debug.Log("--->>>PollManager ");

    private static ObjectPoolManager AddManager() => Own.Manager = new SceneObject("ObjectPoolManager").Add<ObjectPoolManager>();

    private sealed class Pools
    {
        public Dictionary<string, Pool> ByName { get; } = [];

        public List<Pool> ByTemplate { get; } = [];

        public bool Cumulative { get; set; } = true;

        public bool PreloadMode { get; set; }

        public ObjectPoolManager? Manager { get; set; }

        public SceneObject? Root { get; set; }
    }
}
