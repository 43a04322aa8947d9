/*
 * Checks the normal life of components, scenes and routines, with a GameContext entered in each
 * test and frames run by hand. A Probe writes a word into calls for each hook it receives, and the
 * tests compare the whole list, so an extra, missing or misplaced hook fails them.
 */
namespace Dusmere.Engine.Tests;

using System.Collections.Generic;
using Xunit;

public sealed class LifecycleTests
{
    private readonly List<string> calls = [];

    [Fact]
    public void Hooks_run_in_order_and_started_waits_for_the_next_frame()
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        var loop = GameLoop.Current;
        var thing = new SceneObject("Thing");
        var probe = new Probe(calls);
        thing.Add(probe);
        // Add calls the first two hooks before it returns; no frame is needed for them.
        Assert.Equal(["created", "enabled"], calls);

        loop.Frame(0.016);
        thing.SetActive(false);
        loop.Frame(0.016);
        thing.SetActive(true);
        // Destroy only marks the object: it stays alive and gets one more frame call, and then
        // "disabled" and "destroyed" follow within that frame. The frame spent inactive left no
        // entry, and enabling again brought no second "started".
        thing.Destroy();
        Assert.True(thing.IsAlive());
        loop.Frame(0.016);
        Assert.False(thing.IsAlive());
        Assert.False(probe.IsAlive());
        Assert.Equal(["created", "enabled", "started", "frame", "disabled", "enabled", "frame", "disabled", "destroyed"], calls);
    }

    [Fact]
    public void A_built_scene_is_complete_before_its_first_hook()
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        var loop = GameLoop.Current;
        loop.Scenes.Add("Camp", () =>
        {
            // The first object looks for one that the builder makes after it. "found" is possible
            // only if "created" waits until the builder has returned, unlike an Add outside a
            // builder.
            new SceneObject("First").Add(new Probe(calls, () => calls.Add(loop.Scenes.Find("Second") is null ? "missing" : "found")));
            new SceneObject("Second");
        });
        loop.Scenes.Loaded += name => calls.Add("loaded " + name);
        loop.Scenes.Load("Camp", () => calls.Add("done"));
        loop.Frame(0.016);
        Assert.Equal(["created", "found", "enabled", "loaded Camp", "started", "done", "frame"], calls);
    }

    /// <summary>
    /// "Flag" is active itself but hidden by its inactive parent "Tent", so its bare name finds
    /// nothing while the path does. A leading slash starts at the top, where "Lamp" is not, as it
    /// lies below "Fire".
    /// </summary>
    [Theory]
    [InlineData("Tent", null)]
    [InlineData("Flag", null)]
    [InlineData("/Tent", "Tent")]
    [InlineData("Tent/Flag", "Flag")]
    [InlineData("Lamp", "Lamp")]
    [InlineData("Fire/Lamp", "Lamp")]
    [InlineData("/Lamp", null)]
    public void Hidden_objects_are_found_only_by_path(string wanted, string? found)
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        _ = new SceneObject("Flag", new SceneObject("Tent", null, active: false));
        _ = new SceneObject("Lamp", new SceneObject("Fire"));
        Assert.Equal(found, GameLoop.Current.Scenes.Find(wanted)?.Name);
    }

    [Fact]
    public void Routines_run_to_their_first_wait_and_count_steady_steps()
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        var loop = GameLoop.Current;
        var host = new Probe([]);
        new SceneObject("Host").Add(host);
        host.StartRoutine(Steps());
        Assert.Equal(["start"], calls);
        // Six frames of 1/60 s must get through three waits, so a wait may take up to two such
        // frames. The routine has no fourth entry that could show more.
        for (int i = 0; i < 6; i++)
        {
            loop.Frame(1 / 60.0);
        }

        Assert.Equal(["start", "1", "2", "3"], calls);

        IEnumerator<Wait> Steps()
        {
            calls.Add("start");
            for (int i = 1; i <= 3; i++)
            {
                yield return Wait.Frame;
                calls.Add($"{i}");
            }
        }
    }

    private sealed class Probe(List<string> calls, System.Action? whenCreated = null) : Component, IFrameHook
    {
        public void OnFrame() => calls.Add("frame");

        protected override void OnCreated()
        {
            calls.Add("created");
            whenCreated?.Invoke();
        }

        protected override void OnEnabled() => calls.Add("enabled");

        protected override void OnStarted() => calls.Add("started");

        protected override void OnDisabled() => calls.Add("disabled");

        protected override void OnDestroyed() => calls.Add("destroyed");
    }
}
