/*
 * Checks how the three singleton bases create, find, register and tear down their instances. Plain
 * singletons are made on first access, RefSingleton only finds a component already in the scene,
 * and BehaviourSingleton makes a scene object that outlives scene changes. The list
 * Singleton.singletons is what teardown walks through, so the tests read it to see who is
 * registered.
 */
namespace Dusmere.Game.Tests;

using Dusmere.Engine;
using Xunit;

public sealed class SingletonTests
{
    [Fact]
    public void Teardown_goes_from_the_newest_to_the_oldest()
    {
        using var game = new TestGame();
        var first = First.Instance;
        _ = Second.Instance;
        // Adding an instance again does not list it twice, as the count of 2 below shows.
        Singleton.AddSingleton(first);

        // With true the instances stay registered, although the list is logged just as it is with
        // false.
        Singleton.Destroy(true);
        Assert.Equal(2, Singleton.singletons.Count);

        Singleton.Destroy(false);
        Assert.Empty(Singleton.singletons);
        Assert.NotSame(first, First.Instance);
        string list = "Log: Destory Singleton list is: Tests.SingletonTests+Second, Tests.SingletonTests+First, ";
        Assert.Equal([list, list], game.Lines);
    }

    [Fact]
    public void A_scene_manager_is_found_but_never_made()
    {
        using var game = new TestGame();
        Assert.Null(SceneManager.Instance);
        Assert.Empty(game.Lines);

        var made = new SceneObject("Stage").Add<SceneManager>();
        Assert.Same(made, SceneManager.Instance);
        Assert.Same(made, SceneManager.Instance);
        // Only the first successful access logs, and later ones return the same component
        // silently.
        Assert.Equal(["Log: [Singleton] Using instance already created: Stage\n"], game.Lines);

        made.Object.DestroyNow();
        Assert.Null(SceneManager.Instance);
    }

    [Fact]
    public void Two_scene_managers_are_reported_once_and_not_registered()
    {
        using var game = new TestGame();
        game.Expect("more than 1 singleton");
        new SceneObject("A").Add<SceneManager>();
        new SceneObject("B").Add<SceneManager>();
        Assert.Same(SceneManager.Instance, SceneManager.Instance);
        // Instance was read twice above, but the duplicate is reported once.
        Assert.Single(game.Lines);
        Assert.Empty(Singleton.singletons);
    }

    [Fact]
    public void A_lasting_manager_is_made_once_and_survives_scene_changes()
    {
        using var game = new TestGame();
        var made = LastingManager.Instance;
        Assert.Equal("Singleton_Tests.SingletonTests+LastingManager", made.Name);
        GameLoop.Current.Scenes.Add("next", () => { });
        GameLoop.Current.Scenes.LoadNow("next");
        Assert.Same(made, LastingManager.Instance);

        ((ISingleton)made).Destroy();
        // With NeedDestroyOnRestart not yet set, Destroy leaves the manager alive and registered.
        Assert.True(made.IsAlive());
        Assert.Same(made, LastingManager.Instance);
        Assert.Single(Singleton.singletons);

        // With this set, Destroy ends the object at once and the next access makes another.
        LastingManager.NeedDestroyOnRestart = true;
        made.Destroy();
        Assert.False(made.IsAlive());
        Assert.NotSame(made, LastingManager.Instance);
    }

    private sealed class First : Singleton<First>;

    private sealed class Second : Singleton<Second>;

    private sealed class SceneManager : RefSingleton<SceneManager>;

    private sealed class LastingManager : BehaviourSingleton<LastingManager>;
}
