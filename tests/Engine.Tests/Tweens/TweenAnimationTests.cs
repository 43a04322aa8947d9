/*
 * Checks TweenAnimation, the component that plays a tween on the object it is added to, through
 * the calls that play, restart, pause and complete the animations of an object. Add hooks up the
 * Completed event and then attaches the animation; Run moves the current loop on in steps of 0.02
 * s. The ids collected in calls show which animations ended, how often and in what order.
 */
namespace Dusmere.Engine.Tests;

using System;
using System.Collections.Generic;
using System.Numerics;
using Xunit;

public sealed class TweenAnimationTests : IDisposable
{
    private readonly GameContext game = new();
    private readonly GameContext.Scope scope;
    private readonly List<string> calls = [];

    public TweenAnimationTests() => scope = game.Enter();

    [Fact]
    public void Waits_for_its_call_and_can_run_again()
    {
        var card = new SceneObject("card");
        Add(card, new TweenAnimation { Id = "flash", Kind = TweenKind.Scale, To = new Vector3(2), Duration = 1, PlaysAtStart = false });
        Run(2);
        Assert.False(card.IsTweening());
        Assert.Equal(Vector3.One, card.LocalScale);
        card.PlayAnimations("flash");
        Run(0.5f);
        // A second call halfway through must not start it over: 0.5 s and 0.6 s together pass the
        // full second, so the end is reached only if the first run goes on.
        card.PlayAnimations("flash");
        Run(0.6f);
        Assert.Equal(new Vector3(2), card.LocalScale);
        card.RestartAnimations("flash");
        Assert.Equal(Vector3.One, card.LocalScale);
        // Restarting sets the scale back at once and pausing holds it there, even for longer than
        // the whole animation.
        card.PauseAnimations();
        Run(3);
        Assert.Equal(Vector3.One, card.LocalScale);
        // Nothing on the card has the id "other", so this call finds nothing to play. The next one
        // names no id and gets the paused animation going.
        card.PlayAnimations("other");
        card.PlayAnimations();
        Run(1.1f);
        Assert.Equal(["flash", "flash"], calls);
    }

    [Fact]
    public void What_comes_from_elsewhere_is_there_before_the_first_picture()
    {
        var panel = new SceneObject("panel") { LocalPosition = new Vector3(10, 0, 0) };
        Add(panel, new TweenAnimation
        {
            To = new Vector3(0, -50, 0),
            IsFrom = true,
            IsRelative = true,
            Duration = 1,
            PlaysAtStart = false,
        });
        // No frame has run and nothing has been played, yet the panel already stands at its
        // starting point: its own place (10, 0, 0) plus the offset (0, -50, 0). Played, it moves
        // back to its own place.
        Assert.Equal(new Vector3(10, -50, 0), panel.LocalPosition);
        Run(1);
        panel.PlayAnimations();
        Run(1.1f);
        Assert.Equal(new Vector3(10, 0, 0), panel.LocalPosition);
    }

    [Fact]
    public void A_film_of_animations_can_be_brought_to_its_end_at_once()
    {
        var film = new SceneObject("film");
        var first = new SceneObject("first", film);
        var last = new SceneObject("last", film);
        Add(first, new TweenAnimation { Id = "first", Kind = TweenKind.Turn, To = new Vector3(0, 0, 360), Duration = 1 });
        Add(last, new TweenAnimation { Id = "last", Kind = TweenKind.Scale, To = new Vector3(3), Duration = 1, Delay = 5 });
        Run(0.25f);
        // After 0.25 s the first animation is a quarter through and the last still sits in its
        // delay of 5 s. Completing from the parent ends both, delay or not.
        film.CompleteAnimations(below: true);
        Assert.Equal(["first", "last"], calls);
        Assert.Equal(new Vector3(3), last.LocalScale);
        // Eight seconds are more than the 5 + 1 the last one would have taken, so a second ending
        // would show in calls.
        Run(8);
        Assert.Equal(2, calls.Count);
    }

    public void Dispose()
    {
        scope.Dispose();
        game.Dispose();
    }

    private static void Run(float seconds)
    {
        // Rounded, because a product such as 0.6f * 50 need not come out as a whole number, and a
        // plain cast could lose a frame.
        for (int i = (int)MathF.Round(seconds * 50); i > 0; i--)
        {
            GameLoop.Current.Frame(0.02);
        }
    }

    private void Add(SceneObject target, TweenAnimation animation)
    {
        // Hooked up before the animation is attached, so that no ending can be missed.
        animation.Completed.Add(() => calls.Add(animation.Id));
        target.Add(animation);
    }
}
