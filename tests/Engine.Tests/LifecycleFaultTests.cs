/*
 * Drives GameLoop.Frame by hand and checks what the loop does with objects that appear, vanish or
 * throw while it runs. The constructor enters a fresh GameContext, so the tests share no loop.
 * Make puts a Probe on a new SceneObject, and the Probe writes its started, frame and late calls
 * into the shared calls list. Actions hung on the Probe, on loop events or on tweens cause the
 * trouble, and the entries in calls show how the loop took it.
 */
namespace Dusmere.Engine.Tests;

using System;
using System.Collections.Generic;
using Xunit;

/// <summary>What must hold when objects come and go in the middle of a frame, and when the game's own code fails.</summary>
public sealed class LifecycleFaultTests : IDisposable
{
    private readonly GameContext game = new();
    private readonly GameContext.Scope scope;
    private readonly GameLoop loop;
    private readonly List<string> calls = [];

    public LifecycleFaultTests()
    {
        scope = game.Enter();
        loop = GameLoop.Current;
    }

    [Fact]
    public void Whatever_comes_during_a_frame_is_started_before_its_first_call_and_before_it_is_drawn()
    {
        // BeforeHooks run ahead of the frame hooks, so "clicked" is started and gets a frame call
        // in this same frame. "made" and "timed" come once frame calls have begun: they are
        // started before the late hooks and get a late call, but no frame call yet.
        loop.BeforeHooks += Once(() => Make("clicked"));
        Make("maker").WhenFrame = Once(() => Make("made"));
        Tweens.Delay(0, () => Make("timed"));
        loop.Frame(0.001);
        Assert.Equal(
            [
                "maker started", "clicked started", "maker frame", "clicked frame", "made started", "timed started",
                "maker late", "clicked late", "made late", "timed late",
            ],
            calls);
    }

    [Fact]
    public void What_is_destroyed_in_the_frame_in_which_it_came_never_starts()
    {
        // The Probe notes no destruction by itself, so an empty list means that no started, frame
        // or late call came. The second frame would catch a start that was merely put off.
        loop.BeforeHooks += Once(() =>
        {
            Make("alone").Destroy();
            var parent = new SceneObject("parent");
            Make("below", parent);
            parent.Destroy();
        });
        loop.Frame(0.02);
        loop.Frame(0.02);
        Assert.Empty(calls);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Routines_end_with_their_host_and_a_destroy_hook_may_destroy_again(bool isWholeObject)
    {
        var host = Make("host");
        // Destroys the component and its object while one of them is already going. If that ran
        // the hook again, calls would hold a second "destroyed".
        host.WhenDestroyed = () =>
        {
            calls.Add("destroyed");
            host.DestroyNow();
            host.Object.DestroyNow();
        };
        // StartRoutine runs the steps up to the first yield at once, so the routine is already
        // waiting when its host goes; a later resume would add "never".
        host.StartRoutine(Steps());
        if (isWholeObject)
        {
            host.Object.DestroyNow();
        }
        else
        {
            host.DestroyNow();
        }

        loop.Frame(0.1);
        loop.Frame(0.1);
        Assert.Equal(["destroyed"], calls);

        IEnumerator<Wait> Steps()
        {
            yield return Wait.Frame;
            calls.Add("never");
        }
    }

    [Fact]
    public void What_a_destroy_hook_adds_goes_with_the_object()
    {
        var host = Make("host");
        Probe? late = null;
        host.WhenDestroyed = () => late = Make("late", host.Object);
        host.Object.DestroyNow();
        loop.Frame(0.02);
        Assert.False(late.IsAlive());
        Assert.Empty(calls);
    }

    [Fact]
    public void A_scene_change_is_finished_whoever_fails_and_leaves_nothing_behind()
    {
        EngineConsole.Current.OutputEnabled = false;
        int failures = 0;
        // The first frame must bring four failures: the throwing Unloaded handler, the builder
        // after "tent", the throwing Loaded handler and the callback given to Load.
        EngineConsole.Current.MessageLogged += (_, _, kind) => failures += kind == LogKind.Exception ? 1 : 0;
        loop.Scenes.Add("Camp", () =>
        {
            new SceneObject("tent");
            throw new InvalidOperationException();
        });
        loop.Scenes.Unloaded += _ => throw new InvalidOperationException();
        // Were this object to outlive the change, its Probe would add "left over started" to
        // calls.
        loop.Scenes.Unloaded += _ => Make("left over");
        loop.Scenes.Loaded += _ => throw new InvalidOperationException();
        loop.Scenes.Loaded += name => calls.Add("loaded " + name);
        var load = loop.Scenes.Load("Camp", () =>
        {
            // A load asked for inside the callback waits for the next frame, so "loaded Camp"
            // stands in calls once after the first frame and twice after the second.
            loop.Scenes.Load("Camp", () => calls.Add("second"));
            throw new InvalidOperationException();
        });
        loop.Frame(0.02);
        Assert.True(load.IsDone);
        Assert.Equal(["loaded Camp"], calls);
        Assert.Equal(4, failures);
        Assert.NotNull(loop.Scenes.Find("tent"));
        loop.Frame(0.02);
        Assert.Equal(["loaded Camp", "loaded Camp", "second"], calls);
    }

    [Fact]
    public void A_failure_in_every_frame_is_logged_once_and_holds_nobody_up()
    {
        EngineConsole.Current.OutputEnabled = false;
        var failures = new List<string>();
        EngineConsole.Current.MessageLogged += (text, _, _) => failures.Add(text);
        Make("broken").WhenFrame = () => throw new InvalidOperationException("torn");
        int frames = 0;
        // Made after "broken", so its hook comes later in the same frame and would be missed if
        // the throw ended the round.
        Make("sound").WhenFrame = () => frames++;
        for (int i = 0; i < 5; i++)
        {
            loop.Frame(0.02);
        }

        Assert.Equal(5, frames);
        Assert.Equal(["InvalidOperationException: torn"], failures);
    }

    [Fact]
    public void A_failing_call_does_not_end_the_sequence_and_a_failing_log_does_not_end_the_game()
    {
        EngineConsole.Current.OutputEnabled = false;
        EngineConsole.Current.MessageLogged += (_, _, _) => throw new InvalidOperationException("of the log itself");
        var card = new SceneObject("card");
        // The throwing callback at 0 and the throwing OnComplete at 0.05 s both lie before an
        // entry that must still run. Ten frames of 0.02 s make 0.2 s, enough for the whole
        // sequence.
        Tweens.Sequence()
            .InsertCallback(0, () => throw new InvalidOperationException())
            .Append(card.ScaleTo(2, 0.05f).OnComplete(() => throw new InvalidOperationException()))
            .InsertCallback(0.05f, () => calls.Add("last"))
            .OnComplete(() => calls.Add("end"));
        for (int i = 0; i < 10; i++)
        {
            loop.Frame(0.02);
        }

        Assert.Equal(["last", "end"], calls);
        Assert.Equal(2, card.LocalScale.X);

        // Idle movements begin anew at their end: completing one must not complete all that follow.
        Sway();
        card.CompleteTweens();
        Assert.True(card.IsTweening());

        void Sway() => card.ScaleTo(1, 1).OnComplete(Sway);
    }

    public void Dispose()
    {
        scope.Dispose();
        game.Dispose();
    }

    private static Action Once(Action act)
    {
        bool isDone = false;
        return () =>
        {
            if (!isDone)
            {
                // Set before the call, so an act that throws or leads back here is not run again.
                isDone = true;
                act();
            }
        };
    }

    private Probe Make(string name, SceneObject? parent = null)
    {
        var probe = new Probe(calls);
        new SceneObject(name, parent).Add(probe);
        return probe;
    }

    private sealed class Probe(List<string> calls) : Component, IFrameHook, ILateFrameHook
    {
        public Action? WhenFrame { get; set; }

        public Action? WhenDestroyed { get; set; }

        public void OnFrame()
        {
            calls.Add(Name + " frame");
            WhenFrame?.Invoke();
        }

        public void OnLateFrame() => calls.Add(Name + " late");

        protected override void OnStarted() => calls.Add(Name + " started");

        protected override void OnDestroyed() => WhenDestroyed?.Invoke();
    }
}
