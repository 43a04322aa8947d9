/*
 * Drives an Animator over a Figure in a game of its own and compares states, clip moments and
 * places with what the Clips text prescribes. The constructor enters the game's scope, then gives
 * one model a Figure with the clips, an Ear and the Animator. Tests choose states with Play or
 * SetBool and let time pass with Run, which steps the current GameLoop. Ear gathers state changes
 * and moments in one list, so their order can be compared too.
 */
namespace Dusmere.Engine.Tests;

using System;
using System.Collections.Generic;
using System.Numerics;
using Xunit;

public sealed class AnimatorTests : IDisposable
{
    /// <summary>
    /// Keys are time:value in seconds, and 100 units of drawing make 1 unit of the scene: an x of
    /// 40 at 0.4 s puts the foot at 0.4. Attack names no end, so it gives way once its last key at
    /// 0.8 is past.
    /// </summary>
    private const string Clips = """
        <clips>
          <clip name="Idle" end="loop"><all y="0:0 1:10 Linear" /></clip>
          <clip name="IdleBattle" end="loop"><all y="0:0 1:0" /></clip>
          <clip name="Run" end="loop" while="Run"><all x="0:0 0.5:5" /></clip>
          <clip name="Attack">
            <all x="0:0 0.4:40 Linear 0.8:0 Linear" />
            <event at="0.4" call="Strike" />
            <event at="0.7" call="Step" with="2" />
          </clip>
          <clip name="Attack2" like="Attack" length="0.5" />
          <clip name="Die" end="hold"><all tall="0:1 0.5:0" /></clip>
        </clips>
        """;

    private readonly GameContext game = new();
    private readonly GameContext.Scope scope;
    private readonly SceneObject model;
    private readonly Animator animator;
    private readonly Ear ear;

    public AnimatorTests()
    {
        scope = game.Enter();
        model = new SceneObject("model");
        // The hero's own text has no clips; the reader asks for "Common" and gets them from there.
        model.Add<Figure>().Plan = Figures.Read("hero", "hero.xml", "<figure foot=\"0 0\" />", name =>
            name == "Common" ? Figures.ReadClips("clips.xml", Clips, _ => null) : null);
        ear = model.Add<Ear>();
        animator = model.Add<Animator>();
        // Nothing before this is noted, so a list begins with the leaving of Idle and not with its
        // entry.
        animator.Entered += state => ear.Calls.Add("+" + state);
        animator.Left += state => ear.Calls.Add("-" + state);
    }

    [Fact]
    public void A_blow_calls_its_moments_once_and_gives_way_to_the_resting_state()
    {
        animator.Play("IdleBattle");
        animator.Play("Attack", speed: 2);
        Run(0.3f);
        Assert.Equal(["-Idle", "+IdleBattle", "-IdleBattle", "+Attack", "strike"], ear.Calls);
        // 0.3 s at speed 2 are 0.6 s of the clip, 0.75 of its 0.8 s: past Strike at 0.4, short of
        // Step at 0.7.
        Assert.Equal(0.75f, animator.NormalizedTime, 2);
        Run(0.2f);
        // Another 0.2 s reach 1.0, past Step and the end, so the state before the blow returns.
        // The first five calls were compared above.
        Assert.Equal(["step 2", "-Attack", "+IdleBattle"], ear.Calls[5..]);
        Assert.Equal("IdleBattle", animator.State);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_movement_flows_from_a_pose_that_was_seen_and_from_no_other(bool isSeen)
    {
        var figure = model.Get<Figure>()!;
        figure.Enabled = isSeen;
        Run(0.5f);
        animator.Play("IdleBattle");
        Run(0.01f);
        // Half a second of Idle lifts the foot to 0.05, while IdleBattle rests at 0. One frame
        // later the foot is still above 0.01 if the new state blends from a seen pose, and at 0 if
        // it starts afresh.
        Assert.Equal(isSeen, figure.PlaceOf("foot").Y > 0.01f);
    }

    [Fact]
    public void Whoever_hears_of_an_end_can_play_the_next_state()
    {
        animator.Left += state =>
        {
            if (state == "Attack")
            {
                // This plays a state while the animator is still leaving another; the return to
                // the resting state must not replace it.
                animator.Play("Die");
            }
        };
        animator.Play("Attack");
        Run(5);
        Assert.Equal("Die", animator.State);
        Assert.Equal("+Die", ear.Calls[^1]);
        // Die holds at its end, so even 5 s do not make the animator leave it.
        Assert.DoesNotContain("-Die", ear.Calls);
    }

    [Fact]
    public void Running_holds_as_long_as_its_switch_is_on()
    {
        animator.SetBool("Run", true);
        Run(3);
        Assert.Equal("Run", animator.State);
        animator.Play("Attack");
        Run(1);
        // The blow is over after 0.8 s, and since the switch is still on, Run follows it instead
        // of Idle.
        Assert.Equal("Run", animator.State);
        animator.SetBool("Run", false);
        // No frame has passed since the switch went off: SetBool changes the state itself.
        Assert.Equal("Idle", animator.State);

        // Asked for by name it runs once.
        animator.Play("Run");
        Run(0.6f);
        Assert.Equal("Idle", animator.State);
    }

    [Fact]
    public void An_unknown_state_changes_nothing_and_a_switched_off_animator_stands_still()
    {
        animator.Play("Attack");
        animator.Play("Dance");
        Assert.False(animator.HasState("Dance"));
        animator.Enabled = false;
        Run(3);
        // Had the 3 s counted, the blow of 0.8 s would be over. It starts from 0 when the animator
        // is switched on again.
        Assert.Equal("Attack", animator.State);
        Assert.Equal(0, animator.NormalizedTime);
        animator.Enabled = true;
        Run(0.4f);
        Assert.Equal(0.4f, model.Get<Figure>()!.PlaceOf("foot").X, 2);
    }

    [Fact]
    public void Clips_tell_their_lengths_and_moments()
    {
        // Attack2 lists no events: it takes them from Attack and replaces the length of 0.8 with
        // 0.5.
        FigureClip clip = Assert.Single(animator.Clips, clip => clip.Name == "Attack2");
        Assert.Equal(0.5f, clip.Length);
        Assert.Equal(["Strike", "Step"], [clip.Events[0].Call, clip.Events[1].Call]);
    }

    /// <summary>
    /// Only the beginning is compared: file, line counted from 1, and error. The last case is
    /// malformed XML, which must also arrive as a FormatException.
    /// </summary>
    [Theory]
    [InlineData("<figure><part name=\"arm\" parent=\"body\" /></figure>", "hero.xml:1: error: There is no part \"body\" above.")]
    [InlineData("<figure>\n<clip name=\"Hit\">\n<all turn=\"0:1 0:2\" /></clip></figure>", "hero.xml:3: error: \"0:2\" does not fit")]
    [InlineData("<figure>\n<clip name=\"Hit\"><all size=\"0:1\" /></clip></figure>", "hero.xml:2: error: \"size\" is none of")]
    [InlineData("<figure>\n<part>", "hero.xml:2: error:")]
    public void Mistakes_are_named_with_their_place(string text, string message) =>
        Assert.StartsWith(
            message,
            Assert.Throws<FormatException>(() => Figures.Read("hero", "hero.xml", text, _ => null)).Message,
            StringComparison.Ordinal);

    [Fact]
    public void A_hand_follows_the_arm_that_carries_it()
    {
        const string Drawing = """
            <figure foot="100 200">
              <part name="body" joint="100 200" />
              <part name="arm" parent="body" joint="100 100" />
              <point name="hand" on="arm" at="150 100" />
              <clip name="Idle" end="hold"><arm turn="0:90" /></clip>
            </figure>
            """;
        var figure = model.Get<Figure>()!;
        figure.Plan = Figures.Read("hero", "hero.xml", Drawing, _ => null);
        // Drawings count y downwards, the scene upwards from the foot: (150, 100) less (100, 200)
        // is (50, -100), which gives (0.5, 1).
        Assert.True(Vector3.Distance(new Vector3(0.5f, 1, 0), figure.PlaceOf("hand")) < 1e-4f);
        animator.Play("Idle");
        Run(0.2f);
        // A quarter turn about the joint at (100, 100) brings the hand to (100, 150), 0.5 straight
        // above the foot.
        Assert.True(Vector3.Distance(new Vector3(0, 0.5f, 0), figure.PlaceOf("hand")) < 1e-4f);
        figure.IsMirrored = true;
        model.LocalPosition = new Vector3(3, 0, 0);
        Assert.True(Vector3.Distance(new Vector3(3, 0.5f, 0), figure.PlaceOf("hand")) < 1e-4f);
    }

    public void Dispose()
    {
        scope.Dispose();
        game.Dispose();
    }

    private static void Run(float seconds)
    {
        // Rounding keeps a float error from costing a frame; 0.3 s are 30 frames.
        for (int i = (int)MathF.Round(seconds * 100); i > 0; i--)
        {
            GameLoop.Current.Frame(0.01);
        }
    }

    /// <summary>
    /// The method names must match the call attributes in Clips; the text of with arrives as the
    /// int argument.
    /// </summary>
    public sealed class Ear : Component
    {
        public List<string> Calls { get; } = [];

        public void Strike() => Calls.Add("strike");

        public void Step(int foot) => Calls.Add($"step {foot}");
    }
}
