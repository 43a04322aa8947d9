namespace Dusmere.Game;

using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

/// <summary>
/// The copies of one template, made ahead: those that wait to be taken, and all it ever made.
/// What gives them back, and pools found by name, stands in Spare.
/// </summary>
public sealed partial class Pool
{
    private readonly List<SceneObject> available = [];
    private readonly List<SceneObject> allObject = [];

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

    private SceneObject MakeCopy(ICopySource source)
    {
        var copy = source.Copy();
        copy.GetOrAdd<ObjectID>().SetID(ID);
        allObject.Add(copy);
        return copy;
    }

    private void ReportMissingPrefab() => EngineConsole.Current.LogFormat(LogKind.Error, "Pool Prefab is null {0}", ID);
}
