namespace Dusmere.Engine;

using System;
using System.Collections.Generic;

/// <summary>The scenes of a game: one active at a time, and one that is kept when they change.</summary>
public sealed class Scenes
{
    private readonly GameLoop loop;
    private readonly Dictionary<string, Action> builders = new(StringComparer.Ordinal);
    private readonly List<SceneLoad> pending = [];

    internal Scenes(GameLoop loop)
    {
        this.loop = loop;
        Active = new Scene("");
    }

    /// <summary>Raised with the scene's name after the destroy hooks of its objects.</summary>
    public event Action<string>? Unloaded;

    /// <summary>Raised with the scene's name after the created-hooks of its objects, before the started ones.</summary>
    public event Action<string>? Loaded;

    public Scene Active { get; private set; }

    /// <summary>Holds what survives scene changes.</summary>
    public Scene Kept { get; } = new("(kept)");

    /// <summary>Makes the objects of scenes that no builder was added for, by name; gives none for an unknown scene.</summary>
    public Func<string, Action?>? Source { get; set; }

    /// <summary>Teaches how to make the objects of a scene.</summary>
    public void Add(string name, Action build) => builders[name] = build;

    /// <summary>Asks for a scene change; it happens at the start of a later frame.</summary>
    public SceneLoad Load(string name, Action? whenDone = null, bool allowActivation = true)
    {
        var load = new SceneLoad(name, whenDone) { AllowActivation = allowActivation };
        pending.Add(load);
        return load;
    }

    /// <summary>Changes the scene before the call returns.</summary>
    public void LoadNow(string name, Action? whenDone = null) => Change(new SceneLoad(name, whenDone));

    /// <summary>The first component of a class in the active scene or among the kept objects, or none.</summary>
    public T? Find<T>(bool includeHidden = false) where T : class
    {
        foreach (var scene in (ReadOnlySpan<Scene>)[Active, Kept])
        {
            foreach (var root in scene.Roots)
            {
                if (root.GetBelow<T>(includeHidden) is { } found)
                {
                    return found;
                }
            }
        }

        return null;
    }

    public List<T> FindAll<T>(bool includeHidden = false) where T : class
    {
        var found = new List<T>();
        foreach (var scene in (ReadOnlySpan<Scene>)[Active, Kept])
        {
            foreach (var root in scene.Roots)
            {
                root.AddAllBelow(found, includeHidden);
            }
        }

        return found;
    }

    /// <summary>
    /// An object by name or by path from a root ("/Canvas/Panel", with or without the first slash); hidden ones count only by path.
    /// </summary>
    public SceneObject? Find(string nameOrPath)
    {
        bool isPath = nameOrPath.Contains('/', StringComparison.Ordinal);
        string path = nameOrPath.Trim('/');
        int slash = path.IndexOf('/', StringComparison.Ordinal);
        string first = slash < 0 ? path : path[..slash];
        foreach (var scene in (ReadOnlySpan<Scene>)[Active, Kept])
        {
            foreach (var root in scene.Roots)
            {
                if (root.Name == first && (isPath || root.IsActive) && (slash < 0 ? root : root.Find(path[(slash + 1)..])) is { } found)
                {
                    return found;
                }
            }
        }

        if (isPath)
        {
            return null;
        }

        foreach (var scene in (ReadOnlySpan<Scene>)[Active, Kept])
        {
            foreach (var root in scene.Roots)
            {
                if (root.IsActive && root.FindBelow(path) is { } found)
                {
                    return found;
                }
            }
        }

        return null;
    }

    internal void RunPending()
    {
        // What a new scene asks for waits for the next frame.
        foreach (var load in pending.ToArray())
        {
            load.Progress = 0.9f;
            if (load.AllowActivation)
            {
                pending.Remove(load);
                Change(load);
            }
        }
    }

    private void Change(SceneLoad load)
    {
        var build = builders.GetValueOrDefault(load.SceneName) ?? Source?.Invoke(load.SceneName);
        if (build is null)
        {
            EngineLog.Error($"There is no scene \"{load.SceneName}\".");
        }

        var old = Active;
        Clear(old);
        EngineLog.TellAll(Unloaded, old.Name);

        // Whoever hears of the end may still have made something.
        Clear(old);
        Active = new Scene(load.SceneName);
        if (build is not null)
        {
            loop.Build(() => EngineLog.Guard(build, load.SceneName));
        }

        EngineLog.TellAll(Loaded, load.SceneName);
        loop.RunStarts();
        load.Progress = 1;
        load.IsDone = true;
        EngineLog.TellAll(load.WhenDone);
    }

    private void Clear(Scene scene)
    {
        while (scene.Roots.Count > 0)
        {
            scene.Roots[^1].DestroyNow();
        }

        loop.RunDestruction();
    }
}
