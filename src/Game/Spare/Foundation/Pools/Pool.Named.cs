namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

// Takes by name: the first one loads the template. Until it has arrived, empty objects stand in, which are filled then.
public sealed partial class Pool
{
    private bool existed = true;

    public delegate void ObjectLoadedHandler(ICopySource? content);

    /// <summary>Raised with what was loaded, or none.</summary>
    public event ObjectLoadedHandler? OnObjectLoaded;

    public string poolname { get; private set; } = string.Empty;

    /// <summary>Takes the copy that came back last, or makes one; none when there is no such template.</summary>
    public SceneObject? Spawn(string path, string name, string aliasesName, bool autoIncrease)
    {
        if (!existed)
        {
            return null;
        }

        poolname = name;
        if (available.Count > 0)
        {
            return TakeNewest(path, name, aliasesName);
        }

        if (!autoIncrease)
        {
            return null;
        }

        if (prefab is not null)
        {
            return MakeStandIn(prefab, aliasesName);
        }

        var template = new SceneObject(aliasesName + "(Prefab)", ObjectPoolManager.PoolRoot, active: false);
        template.Add<ObjectAgent>().Init(this);
        prefab = template;
        var copy = MakeStandIn(template, aliasesName);
        Templates.Current.FindLater(path + name, content => Fill(path, name, content));
        return copy;
    }

    /// <summary>Gives the template up, as soon as its content has arrived.</summary>
    public void UnspawnPrefab()
    {
        if ((prefab as SceneObject)?.Get<ObjectAgent>() is not { } agent)
        {
            return;
        }

        if (agent.IsLoaded)
        {
            DropPrefab();
        }
        else
        {
            agent.LaterDestroy = true;
        }
    }

    private SceneObject? TakeNewest(string path, string name, string aliasesName)
    {
        var copy = available[^1];
        available.RemoveAt(available.Count - 1);
        if (!copy.IsAlive())
        {
            Debug.LogError("no gameobject spawned : " + path + name + aliasesName);
            return null;
        }

        copy.SetActive(true);
        return copy;
    }

    private SceneObject MakeStandIn(ICopySource source, string name)
    {
        var copy = source.Copy();
        copy.Name = name;
        copy.LocalPosition = Vector3.Zero;
        if (copy.Get<ObjectAgent>() is { IsLoaded: false } agent)
        {
            agent.Init(this);
        }

        copy.SetActive(true);
        allObject.Add(copy);
        return copy;
    }

    private void Fill(string path, string name, Template? content)
    {
        if (content is null)
        {
            Debug.LogErrorFormat("ResourcesLoader Load {0}{1} is null", path, name);
            existed = false;
        }

        OnObjectLoaded?.Invoke(content);
    }
}
