namespace Dusmere.Game;

using System.Diagnostics.CodeAnalysis;
using Dusmere.Engine;

/// <summary>A manager on a scene object that outlives scene changes; found in the scene, or made when there is none.</summary>
[SuppressMessage("Design", "CA1000", Justification = "One instance a class is the point.")]
public abstract class BehaviourSingleton<T> : Component, ISingleton where T : BehaviourSingleton<T>, new()
{
    public static T Instance => Place.Held.OrNone() ?? FindOrCreate();

    /// <summary>Whether <see cref="Destroy"/> takes the scene object away too.</summary>
    public static bool NeedDestroyOnRestart
    {
        get => Place.NeedDestroyOnRestart;
        set => Place.NeedDestroyOnRestart = value;
    }

    public bool delayDestroy { get; set; }

    private static Holder Place => GameContext.Current.Get<Holder>();

    /// <summary>Forgets the instance; the next request finds it again in the scene.</summary>
    public new virtual void Destroy()
    {
        var place = Place;
        var held = place.Held.OrNone();
        place.Held = null;
        if (held is null)
        {
            return;
        }

        string name = held.GetType().DisplayName();
        Debug.Log("BehaviourSingleton.DestorySingleton Instance: " + name);
        if (place.NeedDestroyOnRestart)
        {
            Debug.Log("BehaviourSingleton.DestorySingleton destroy gameobject Instance: " + name);
            held.Object.DestroyNow();
        }
    }

    void ISingleton.Destroy() => Destroy();

    private static T FindOrCreate()
    {
        var all = GameLoop.Current.Scenes.FindAll<T>();
        string name = typeof(T).DisplayName();
        T found;
        if (all.Count > 0)
        {
            found = all[0];
        }
        else
        {
            // The created-hook of the new component may already ask for the instance.
            found = new T();
            Place.Held = found;
            new SceneObject("Singleton_" + name).Add(found);
        }

        Place.Held = found;
        found.Object.KeepAcrossScenes();
        if (all.Count > 1)
        {
            Debug.LogError("[Singleton] Something went really wrong  - there should never be more than 1 singleton! ["
                + name + "] Reopenning the scene might fix it.\n");
            return found;
        }

        Singleton.AddSingleton(found);
        if (all.Count == 1)
        {
            Debug.Log("[Singleton] Using instance already created: " + found.Name + "\n");
        }

        return found;
    }

    private sealed class Holder
    {
        public T? Held { get; set; }

        public bool NeedDestroyOnRestart { get; set; }
    }
}
