namespace Dusmere.Game;

using System.Diagnostics.CodeAnalysis;
using Dusmere.Engine;

/// <summary>A manager that stands in the loaded scene: it is found there, never made, and ends with its scene.</summary>
[SuppressMessage("Design", "CA1000", Justification = "One instance a class is the point.")]
public abstract class RefSingleton<T> : Component, ISingleton where T : RefSingleton<T>
{
    /// <summary>The manager of the loaded scene, or none.</summary>
    public static T? Instance => Place.Held.OrNone() ?? Find();

    public bool delayDestroy { get; set; }

    private static Holder Place => GameContext.Current.Get<Holder>();

    public new virtual void Destroy() => Place.Held = null;

    void ISingleton.Destroy() => Destroy();

    private static T? Find()
    {
        var all = GameLoop.Current.Scenes.FindAll<T>();
        var found = Place.Held = all.Count > 0 ? all[0] : null;
        if (all.Count > 1)
        {
            Debug.LogError("[Singleton] Something went really wrong  - there should never be more than 1 singleton! "
                + "Reopenning the scene might fix it.\n");
        }
        else if (found is not null)
        {
            Singleton.AddSingleton(found);
            Debug.Log("[Singleton] Using instance already created: " + found.Name + "\n");
        }

        return found;
    }

    private sealed class Holder
    {
        // Whoever holds a manager holds its whole scene.
        public Holder() => GameLoop.Current.Scenes.Unloaded += _ =>
        {
            Held = Held.OrNone();
            Singleton.ForgetEnded();
        };

        public T? Held { get; set; }
    }
}
