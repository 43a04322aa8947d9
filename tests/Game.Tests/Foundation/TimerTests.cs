/*
 * Checks when TimerManager calls back, how a callback changes its own timer and how timers end
 * with their owner. Run advances the game loop in steps of 0.05 seconds, so nothing depends on
 * real time.
 */
namespace Dusmere.Game.Tests;

using System;
using Dusmere.Engine;
using Xunit;

public sealed class TimerTests
{
    private int calls;

    [Fact]
    public void An_one_shot_fires_once_on_a_later_frame()
    {
        using var game = new TestGame();
        var timer = TimerManager.Instance.addDelayTimerf(0, Count);
        Assert.Equal(0, calls);
        Run(1);
        Assert.Equal(1, calls);
        Assert.False(timer.IsAlive());
        // Removing a finished timer or null does no harm.
        TimerManager.Instance.removeTimer(timer);
        TimerManager.Instance.removeTimer(null);
    }

    [Fact]
    public void The_callback_paces_the_next_call_and_may_fail()
    {
        using var game = new TestGame();
        game.Expect("on purpose");
        TimerManager.Instance.addDelayTimerf(0, 0.1f, timer =>
        {
            calls++;
            // The value is in milliseconds: after the first call the next is due 0.3 seconds
            // later, so it falls in the second Run and not the first. At the third call -1 ends
            // the timer. The exception thrown afterwards does not undo this.
            timer.SetRepeatDuration(calls == 3 ? -1 : 300);
            throw new InvalidOperationException("on purpose");
        });
        Run(0.2f);
        Assert.Equal(1, calls);
        Run(0.2f);
        Assert.Equal(2, calls);
        Run(2);
        Assert.Equal(3, calls);
        Assert.All(game.Lines, line => Assert.Contains("on purpose", line));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_timer_ends_with_its_owner(bool isShown)
    {
        using var game = new TestGame();
        var owner = new SceneObject("Owner", null, isShown).Add<Owner>();
        TimerManager.Instance.addDelayTimerf(0.5f, Count, owner);
        TimerManager.Instance.addDelayTimerf(0.5f, owner.Count);
        TimerManager.Instance.addDelayTimerf(-1, Count);
        owner.Object.DestroyNow();
        TimerManager.Instance.addDelayTimerf(0.5f, Count, owner);
        Run(1);
        // Three of the timers target Count, but only one gets to call it.
        Assert.Equal(1, calls);
        Assert.Equal(0, owner.Calls);
    }

    private static void Run(float seconds)
    {
        // The margin absorbs float rounding, so that 0.2 seconds take four frames and not five.
        for (float passed = 0; passed < seconds - 0.001f; passed += 0.05f)
        {
            GameLoop.Current.Frame(0.05);
        }
    }

    private void Count(Timer timer) => calls++;

    private sealed class Owner : Component
    {
        public int Calls { get; private set; }

        public void Count(Timer timer) => Calls++;
    }
}
