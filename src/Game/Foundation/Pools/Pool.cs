namespace Dusmere.Game;

using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

/// <summary>
/// The copies of one template: those that wait to be taken, and all it ever made. Takes by the template stand here, takes
/// by a name in Pool.Named.cs.
/// </summary>
public sealed partial class Pool
{
    private readonly List<SceneObject> available = [];
    private readonly List<SceneObject> allObject = [];

    public Pool()
    {
    }

    public Pool(ICopySource? obj, int num, int id)
    {
        ID = id;
        prefab = obj;
        PrePopulate(num);
    }

    /// <summary>The pool's number, -1 for one found by name.</summary>
    public int ID { get; } = -1;

    // A template that stands in a scene may have gone with it.
    private ICopySource? prefab
    {
        get => field is IDestroyable { IsDestroyed: true } ? null : field;
        set;
    }

    public void PrePopulate(int num)
    {
        if (prefab is null)
        {
            ReportMissingPrefab();
            return;
        }

        for (int i = 0; i < num; i++)
        {
            var copy = MakeCopy(prefab);
            available.Add(copy);
            copy.SetActive(false);
        }
    }

    /// <summary>Tops the pool up to a number of copies.</summary>
    public void MatchPopulation(int num)
    {
        if (num > allObject.Count)
        {
            PrePopulate(num - allObject.Count);
        }
    }

    /// <summary>Takes the copy that has waited longest, or makes one. Where it stands is up to the taker.</summary>
    public SceneObject? Spawn(Vector3 pos = default, Quaternion rot = default, bool autoIncrease = true)
    {
        if (available.Count > 0)
        {
            var copy = available[0];
            available.RemoveAt(0);
            copy.SetActive(true);
            return copy;
        }

        if (!autoIncrease)
        {
            return null;
        }

        if (prefab is null)
        {
            ReportMissingPrefab();
            return null;
        }

        return MakeCopy(prefab);
    }

    /// <summary>Takes a copy back. It is hidden with scale 0: its next taker places it anew.</summary>
    public void Unspawn(SceneObject obj)
    {
        if (available.Contains(obj))
        {
            return;
        }

        available.Add(obj);
        obj.SetParent(ObjectPoolManager.PoolRoot);
        obj.LocalPosition = Vector3.Zero;
        obj.LocalScale = Vector3.Zero;
        obj.LocalRotation = Quaternion.Identity;
        obj.SetActive(false);
    }

    /// <summary>Destroys every copy; the template stays.</summary>
    public void UnspawnAll()
    {
        for (int i = allObject.Count - 1; i >= 0; i--)
        {
            allObject[i].Destroy();
        }

        available.Clear();
        allObject.Clear();
    }

    /// <summary>Destroys the waiting copies and the template; the taken copies stay counted.</summary>
    public void TrimPool()
    {
        foreach (var copy in available)
        {
            allObject.Remove(copy);
            copy.Destroy();
        }

        available.Clear();
        DropPrefab();
    }

    public void HideInHierarchy(SceneObject t)
    {
        foreach (var copy in allObject)
        {
            copy.SetParent(t);
        }
    }

    public ICopySource? GetPrefab() => prefab;

    public int GetTotalCount() => allObject.Count;

    public List<SceneObject> GetFullList()
    {
        Debug.Log("getting list, list length= " + allObject.Count);
        return allObject;
    }

    private SceneObject MakeCopy(ICopySource source)
    {
        var copy = source.Copy();
        copy.GetOrAdd<ObjectID>().SetID(ID);
        allObject.Add(copy);
        return copy;
    }

    private void DropPrefab()
    {
        (prefab as SceneObject)?.Destroy();
        prefab = null;
    }

    private void ReportMissingPrefab() => EngineConsole.Current.LogFormat(LogKind.Error, "Pool Prefab is null {0}", ID);
}
