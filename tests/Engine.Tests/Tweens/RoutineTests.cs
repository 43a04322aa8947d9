/*
 * Checks when routines go on and when they end. The constructor enters a game and puts a Host
 * component on an object; the tests start routines on it, and Frames moves the loop on. Each step
 * writes a word into calls, so the order of the words is the order in which the steps ran.
 */
namespace Dusmere.Engine.Tests;

using System;
using System.Collections.Generic;
using Xunit;

public sealed class RoutineTests : IDisposable
{
    private readonly GameContext game = new();
    private readonly GameContext.Scope scope;
    private readonly GameLoop loop;
    private readonly Host host;
    private readonly List<string> calls = [];

    public RoutineTests()
    {
        // The scope comes first: GameLoop.Current and the new object belong to the game that has
        // been entered.
        scope = game.Enter();
        loop = GameLoop.Current;
        host = new SceneObject("host").Add<Host>();
    }

    [Fact]
    public void Waits_end_in_their_own_time()
    {
        host.StartRoutine(Steps());
        // No frame has run yet: StartRoutine itself runs the first stretch, and that of the inner
        // routine it waits for.
        Assert.Equal(["start", "inner"], calls);
        // Eight frames of 1/30 s are about 0.27 s: enough for one frame, 0.1 s and two ends of a
        // frame.
        Frames(8);
        Assert.Equal(["start", "inner", "outer", "0.1 s", "drawn", "drawn twice"], calls);

        IEnumerator<Wait> Steps()
        {
            calls.Add("start");
            yield return Wait.For(Inner());
            calls.Add("outer");
            yield return Wait.Seconds(0.1f);
            calls.Add("0.1 s");
            yield return Wait.EndOfFrame;
            calls.Add("drawn");
            yield return Wait.EndOfFrame;
            calls.Add("drawn twice");
        }

        IEnumerator<Wait> Inner()
        {
            calls.Add("inner");
            yield return Wait.Frame;
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_routine_ends_with_its_host_but_finishes_its_step(bool isFirstStretch)
    {
        host.StartRoutine(Steps());
        Frames(5);
        // Showing the host again must not wake the routine that ended when it was hidden.
        host.Object.SetActive(true);
        Frames(5);
        Assert.Equal(["hidden", "step goes on"], calls);

        IEnumerator<Wait> Steps()
        {
            if (!isFirstStretch)
            {
                yield return Wait.Frame;
            }

            host.Object.SetActive(false);
            calls.Add("hidden");
            calls.Add("step goes on");
            // Calling Never only makes the enumerator. Its body would begin when the routine is
            // moved on, and that no longer happens.
            yield return Wait.For(Never());
            calls.Add("never");
        }

        IEnumerator<Wait> Never()
        {
            calls.Add("never begun");
            yield break;
        }
    }

    public void Dispose()
    {
        scope.Dispose();
        game.Dispose();
    }

    private void Frames(int count)
    {
        for (int i = 0; i < count; i++)
        {
            // Both halves of a frame are run, since the routines wait for ends of frames as well
            // as for frames.
            loop.Frame(1 / 30.0);
            loop.EndFrame();
        }
    }

    private sealed class Host : Component;
}
