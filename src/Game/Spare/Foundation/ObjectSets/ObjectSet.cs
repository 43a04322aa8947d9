namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using System.Linq;
using Dusmere.Engine;

/// <summary>
/// Makes assets of one kind known by their names. A set lists them in a template; once that is loaded, the manager
/// (<see cref="Instance"/>) finds each of them.
/// </summary>
[SuppressMessage("Design", "CA1000", Justification = "One manager a kind is the point.")]
public abstract class ObjectSet<T, TSet> : Component
    where T : class, IAsset
    where TSet : ObjectSet<T, TSet>, new()
{
    private readonly Dictionary<string, T> m_ObjectMap = [];
    private readonly Dictionary<string, int> LoadCountMap = [];

    // A path without a set is still being loaded, or could not be.
    private readonly Dictionary<string, TSet?> m_ObjectSetMap = [];
    private int loadedCount;

    /// <summary>The manager of this kind, kept for as long as the game runs.</summary>
    public static TSet Instance
    {
        get
        {
            var holder = GameContext.Current.Get<Holder>();
            if (!holder.Manager.IsAlive())
            {
                holder.Manager = new SceneObject(typeof(TSet).Name).Add<TSet>();
                holder.Manager.Object.KeepAcrossScenes();
            }

            return holder.Manager;
        }
    }

    /// <summary>The assets of a set, as its template lists them.</summary>
    public T[] m_Items { get; set; } = [];

    /// <summary>No load is under way.</summary>
    public bool Loaded => loadedCount == m_ObjectSetMap.Count;

    /// <summary>Loads a set once; the callback runs only after the load that this call began.</summary>
    public void Load(string asset, Action? callback = null)
    {
        int count = LoadCountMap[asset] = LoadCountMap.GetValueOrDefault(asset) + 1;
        if (!m_ObjectSetMap.TryAdd(asset, null))
        {
            return;
        }

        string label = "ObjectSet::Load:" + asset + "(" + count + ")";
        EasyCounter.Instance.Start(label);
        Templates.Current.FindLater(asset, template =>
        {
            Debug.LogFormat("{0} Set Loaded.", asset);
            EasyCounter.Instance.End(label);
            loadedCount++;
            if (template?.Copy(Object).Get<TSet>() is { } set)
            {
                m_ObjectSetMap[asset] = set;
                set.InitData();
                Debug.LogFormat("{0} Set Inited:{1}", template.Name, asset);
                callback?.Invoke();
            }
            else
            {
                Debug.LogErrorFormat("ResourcesLoader Load {0} is null", asset);
            }
        });
    }

    /// <summary>Forgets a loaded set and the names of its assets.</summary>
    public void UnLoad(string asset)
    {
        if (m_ObjectSetMap.GetValueOrDefault(asset) is not { } set)
        {
            return;
        }

        string label = "ObjectSet::UnLoad:" + asset + "(" + LoadCountMap[asset] + ")";
        EasyCounter.Instance.Start(label);
        foreach (var item in set.NamedItems)
        {
            m_ObjectMap.Remove(NameOf(item));
        }

        set.m_Items = [];
        set.Object.DestroyNow();
        m_ObjectSetMap.Remove(asset);
        loadedCount--;
        EasyCounter.Instance.End(label);
    }

    /// <summary>Makes the assets of this set known; a later one takes the place of an earlier one of its name.</summary>
    public void InitData()
    {
        foreach (var item in NamedItems)
        {
            Instance.m_ObjectMap[NameOf(item)] = item;
        }
    }

    /// <summary>The asset of a name, which may be written with a path before it.</summary>
    public virtual T? GetItem(string? name)
    {
        if (string.IsNullOrEmpty(name))
        {
            return null;
        }

        var item = m_ObjectMap.GetValueOrDefault(LastPart(name));
        if (item is null)
        {
            Debug.LogErrorFormat("{0} get fail :{1}", typeof(T).Name, name);
        }

        return item;
    }

    public virtual bool ContiansItem(string? name) => !string.IsNullOrEmpty(name) && m_ObjectMap.ContainsKey(LastPart(name));

    /// <summary>Puts a sprite on an image as soon as it is there.</summary>
    public virtual void GetItem(string resource, Image image) => GetItem(resource, sprite =>
    {
        if (image.IsAlive())
        {
            image.Sprite = sprite;
        }
    });

    /// <summary>Calls back with the sprite of a set and a name ("Runes/fire"); not at all when there is none.</summary>
    public virtual void GetItem(string resource, Action<Sprite> onLoaded)
    {
        int slash = resource.LastIndexOf('/');
        if (slash > 0 && SpriteSets.Current.Get(resource[..slash], resource[(slash + 1)..]) is { } sprite)
        {
            onLoaded(sprite);
        }
    }

    /// <summary>Waits until no load is under way.</summary>
    public IEnumerator<Wait> WaitLoadFinish()
    {
        while (!Loaded)
        {
            yield return Wait.EndOfFrame;
        }
    }

    protected abstract string NameOf(T item);

    private IEnumerable<T> NamedItems => m_Items.Where(item => item is not null && !string.IsNullOrEmpty(NameOf(item)));

    private static string LastPart(string name) => name[(name.LastIndexOf('/') + 1)..];

    private sealed class Holder
    {
        public TSet? Manager { get; set; }
    }
}
