/*
 * Checks the tweens that move values and objects over time, alone, in sequences and in great
 * number. Each test gets its own game, entered in the constructor and left in Dispose, and moves
 * it on with Run, so time passes only in the steps the test chooses. Callbacks write words into
 * calls, which shows both their order and that none comes twice. Most expected values follow from
 * the steps: five of 0.1 s are half of a tween of one second.
 */
namespace Dusmere.Engine.Tests;

using System;
using System.Collections.Generic;
using System.Numerics;
using Xunit;

public sealed class TweenTests : IDisposable
{
    private readonly GameContext game = new();
    private readonly GameContext.Scope scope;
    private readonly GameLoop loop;
    private readonly List<string> calls = [];

    public TweenTests()
    {
        // Entered before anything else, because GameLoop.Current and the objects and tweens of the
        // tests belong to the entered game.
        scope = game.Enter();
        loop = GameLoop.Current;
    }

    [Fact]
    public void Delayed_calls_come_on_later_frames_in_the_order_of_their_times()
    {
        Tweens.Delay(0.03f, () => calls.Add("late"));
        Tweens.Delay(0.01f, () => calls.Add("early"));
        Tweens.Delay(0.01f, () => calls.Add("early too"));
        Tweens.Delay(0.02f, () => calls.Add("never")).Stop();
        Tweens.Delay(0, () => Tweens.Delay(0, () => calls.Add("next frame")));
        // One frame of 0.05 s outlasts all the delays, so the order comes from the times, and for
        // equal times from the order of asking. The outer call without delay runs here too, but
        // the one it asks for has to wait.
        Run(1, 0.05);
        Assert.Equal(["early", "early too", "late"], calls);
        Run(1, 0.05);
        Assert.Equal("next frame", calls[^1]);
    }

    [Fact]
    public void A_call_asked_for_during_a_frame_waits_for_the_next()
    {
        var probe = new SceneObject("probe").Add<Probe>();
        probe.Frame = () => Tweens.Delay(0, () => calls.Add("now"));
        Run(1);
        Assert.Empty(calls);
        // Otherwise the second frame would ask for yet another call.
        probe.Frame = null;
        Run(1);
        Assert.Single(calls);
    }

    [Fact]
    public void Stopping_leaves_the_value_and_completing_gives_the_end()
    {
        var card = new SceneObject("card");
        card.LocalMoveTo(new Vector3(10, 0, 0), 1).SetEase(Ease.Linear).OnComplete(() => calls.Add("end"));
        Run(5, 0.1);
        Assert.True(card.IsTweening());
        card.StopTweens();
        Run(10, 0.1);
        // Five steps of 0.1 s at an even pace make half of the way to 10. The ten frames after the
        // stop change nothing and bring no callback.
        Assert.Equal(5, card.LocalPosition.X, 3);
        Assert.Empty(calls);

        // The end of one movement may begin and complete the next at once.
        card.LocalMoveTo(new Vector3(20, 0, 0), 1).OnComplete(() =>
        {
            calls.Add("first");
            card.LocalMoveTo(Vector3.Zero, 1).OnComplete(() => calls.Add("second")).Complete();
        });
        // Completing runs the callback, which starts and completes a new tween on the same card
        // while its tweens are still being completed. The later target has to win, and nothing may
        // be left running.
        card.CompleteTweens();
        Assert.Equal(["first", "second"], calls);
        Assert.Equal(Vector3.Zero, card.LocalPosition);
        Assert.False(card.IsTweening());
    }

    [Fact]
    public void A_restarted_tween_runs_once_at_its_own_speed()
    {
        float value = 1;
        var tween = Tweens.To(() => value, v => value = v, 2, 1).SetEase(Ease.Linear).SetDelay(0.5f).OnComplete(() => calls.Add("end"));
        Run(10, 0.1);
        tween.Stop();
        tween.Restart();
        // Restart puts the first value back at once, without waiting for a frame or for the delay
        // to pass.
        Assert.Equal(1, value);
        Run(10, 0.1);
        // One second is 0.5 s of delay and half of the tween, so 1 goes to 1.5. Were the tween
        // driven twice a frame after the stop and restart, it would already stand at 2.
        Assert.Equal(1.5f, value, 3);
        Run(5, 0.1);
        Assert.Equal(["end"], calls);
        // A tween that has run to its end can be started again too, and 15 steps cover its delay
        // and duration once more.
        tween.Restart();
        Run(15, 0.1);
        Assert.Equal(["end", "end"], calls);
    }

    [Fact]
    public void A_sequence_delivers_every_end_value_and_call_in_order()
    {
        var card = new SceneObject("card");
        var sequence = Tweens.Sequence()
            .Append(card.LocalMoveTo(Vector3.UnitX, 0.3f).OnComplete(() => calls.Add("moved")))
            .InsertCallback(0.1f, () => calls.Add("a"))
            .InsertCallback(0.1f, () => calls.Add("b"))
            .Append(card.ScaleTo(2, 0.7f).SetDelay(0.1f).OnComplete(() => calls.Add("grown")));
        sequence.OnComplete(() => calls.Add("all"));
        // 0.3 s of moving, 0.1 s of delay and 0.7 s of growing: the delay of an appended tween
        // counts. The inserted callbacks add nothing, as they lie within the first 0.3 s.
        Assert.Equal(1.1f, sequence.Duration, 4);
        // 66 frames would make just 1.1 s, where rounding could hide the end; the 67th goes safely
        // past it.
        Run(67, 1 / 60.0);
        Assert.Equal(["a", "b", "moved", "grown", "all"], calls);
        Assert.Equal(new Vector3(2), card.LocalScale);

        calls.Clear();
        // Moved away by hand, so that the position checked at the end must have been set by the
        // sequence.
        card.LocalPosition = Vector3.Zero;
        sequence.Restart();
        Assert.Equal(Vector3.One, card.LocalScale);
        // Both end values still arrive, though neither tween has run a frame since the restart;
        // only the callbacks are left out.
        sequence.Complete(withCallbacks: false);
        Assert.Empty(calls);
        Assert.Equal(new Vector3(2), card.LocalScale);
        Assert.Equal(Vector3.UnitX, card.LocalPosition);
    }

    [Fact]
    public void Shakes_and_punches_add_up_and_end_where_they_began()
    {
        var camera = new SceneObject("camera") { LocalPosition = new Vector3(1, 2, 3) };
        camera.ShakePosition(new Vector3(0, 0.5f, 0.5f), 0.8f, vibrato: 30);
        Run(10);
        // Starts while the first shake is under way. One that took the shaken position for its
        // resting place would leave the camera off its mark.
        camera.ShakePosition(new Vector3(0, 0.5f, 0.5f), 0.5f, randomness: 180);
        camera.PunchScale(0.2f, 0.4f, 5, 0.5f);
        camera.PunchTurn(10, 0.4f);
        float farthest = 0;
        // 60 frames are one second. The longest movement, the first shake, has only about 0.63 s
        // left by now, so all are over at the end.
        for (int i = 0; i < 60; i++)
        {
            Run(1);
            Assert.Equal(1, camera.LocalPosition.X, 5);
            farthest = MathF.Max(farthest, MathF.Abs(camera.LocalPosition.Y - 2));
        }

        // The two shakes have a strength of 0.5 each and can add up to 1 at most. The lower bound
        // shows that the camera moved at all.
        Assert.InRange(farthest, 0.1f, 1f);
        Assert.True(Vector3.Distance(new Vector3(1, 2, 3), camera.LocalPosition) < 1e-4f);
        Assert.True(Vector3.Distance(Vector3.One, camera.LocalScale) < 1e-4f);
        // A W of 1 or -1 means no turn, as a quaternion and its negative stand for the same
        // rotation.
        Assert.True(MathF.Abs(camera.LocalRotation.W) > 0.9999f);
    }

    [Fact]
    public void Bent_moves_thrown_things_and_paths_reach_their_places()
    {
        var card = new SceneObject("card");
        card.BentMoveTo(new Vector3(4, 0, 0), new Vector3(0, 2, 0), Curve.Parse("0,0 0.5,1 1,0"), 1).SetEase(Ease.Linear);
        Run(5, 0.1);
        // Halfway along, the curve is at its peak of 1, so the full bend of 2 is added to the
        // straight way. At the end the curve is back at 0 and the card lands on its target.
        Assert.True(Vector3.Distance(new Vector3(2, 2, 0), card.Position) < 1e-4f);
        Run(5, 0.1);
        Assert.Equal(new Vector3(4, 0, 0), card.Position);

        card.PathTo([new Vector3(4, 3, 0), new Vector3(0, 3, 0)], 1).SetEase(Ease.Linear);
        Run(10, 0.1);
        Assert.Equal(new Vector3(0, 3, 0), card.Position);

        card.Throw(new Vector3(1, 5, 0), new Vector3(0, -10, 0), 1);
        Run(10, 0.1);
        // After one second the speed has added (1, 5, 0) and the pull half of -10, so (0, 3, 0)
        // becomes (1, 3, 0).
        Assert.True(Vector3.Distance(new Vector3(1, 3, 0), card.Position) < 1e-4f);

        card.LocalMoveTo(new Vector3(9, 9, 9), 1).From();
        // From sets the given place at once and makes the place the card had into the target.
        Assert.Equal(new Vector3(9, 9, 9), card.Position);
        Run(10, 0.1);
        Assert.True(Vector3.Distance(new Vector3(1, 3, 0), card.Position) < 1e-4f);
    }

    [Fact]
    public void A_thousand_tweens_and_two_hundred_routines_cost_no_garbage()
    {
        for (int i = 0; i < 1000; i++)
        {
            // Without an end, so that no tween finishes while the memory is being counted.
            new SceneObject("card").LocalMoveTo(Vector3.One, 1000).SetLoops(-1, backAndForth: true);
        }

        var probe = new SceneObject("probe").Add<Probe>();
        for (int i = 0; i < 200; i++)
        {
            probe.StartRoutine(Endless());
        }

        // Lets the first frames do what is done only once, such as compiling methods and growing
        // lists, before the count begins.
        Run(30);
        long before = GC.GetAllocatedBytesForCurrentThread();
        Run(100);
        // On a 64-bit runtime the smallest object takes 24 bytes, so even one a frame would make
        // 2400 over the hundred frames.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1000);

        static IEnumerator<Wait> Endless()
        {
            while (true)
            {
                yield return Wait.Frame;
            }
        }
    }

    public void Dispose()
    {
        scope.Dispose();
        game.Dispose();
    }

    private void Run(int frames, double seconds = 1 / 60.0)
    {
        for (int i = 0; i < frames; i++)
        {
            loop.Frame(seconds);
            loop.EndFrame();
        }
    }

    /// <summary>
    /// Runs whatever a test puts into Frame from within the frame itself, the moment at which a
    /// component would ask for a tween.
    /// </summary>
    private sealed class Probe : Component, IFrameHook
    {
        public Action? Frame { get; set; }

        public void OnFrame() => Frame?.Invoke();
    }
}
