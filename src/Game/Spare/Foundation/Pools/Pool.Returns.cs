namespace Dusmere.Game;

using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

// Copies that come back, and what a pool tells about itself.
public sealed partial class Pool
{
    public Pool()
    {
    }

    /// <summary>Tops the pool up to a number of copies.</summary>
    public void MatchPopulation(int num)
    {
        if (num > allObject.Count)
        {
            PrePopulate(num - allObject.Count);
        }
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

    private void DropPrefab()
    {
        (prefab as SceneObject)?.Destroy();
        prefab = null;
    }
}
