/*
 * Opens the sample windows on the stage they belong to, closes them again and checks that they go
 * away entirely. One test repeats this and looks for leftovers in two ways: by counting living
 * components and tweens, and by weak references to the parts of closed windows. The others send
 * double clicks, whose second half must not hit the window that the first half uncovers or opens.
 * WindowSamples supplies the windows, and OpenAndClose takes one through its ways of closing.
 */
namespace Dusmere.Game.Tests.App;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Runtime.CompilerServices;
using Dusmere.Engine;
using Xunit;

public sealed class EveryWindowTests
{
    /// <summary>Seconds that a window may take to fold away.</summary>
    private const double ClosingTime = 1;

    private static readonly int Rounds = Repeats.Of(100, quick: 2);

    /// <summary>
    /// Taken from the enum, so a stage added there is tested without a change here.
    /// </summary>
    public static TheoryData<SampleStage> Stages => [.. Enum.GetValues<SampleStage>()];

    private static PopupWindowManager Windows => PopupWindowManager.Instance;

    /// <summary>
    /// Handlers, timers and tweens hold on to what they serve: when every part of a closed window can be collected, none of
    /// them is left either.
    /// </summary>
    [Theory]
    [MemberData(nameof(Stages))]
    public void Windows_come_and_go_and_leave_nothing_behind(SampleStage stage)
    {
        using var game = PlayedGame.On(stage);
        var left = new List<string>();
        var parts = new List<(string Window, WeakReference Part)>();
        foreach (var sample in WindowSamples.All().Where(sample => sample.Stage == stage))
        {
            // A first round outside the count: what is made once and then kept for good would
            // otherwise look like a leftover. Its parts go into a list that is thrown away.
            OpenAndClose(game, sample, []);
            game.Wait(4);
            // Counted after a wait of 4 s, here as below, so that tweens still running out do not
            // blur the comparison.
            int before = CountLiving();
            for (int i = 0; i < Rounds; i++)
            {
                OpenAndClose(game, sample, parts);
            }

            // The pointer and the drawing lists remember the last things they saw, until they see others.
            OpenAndClose(game, sample, []);
            game.Wait(4);
            if (CountLiving() > before)
            {
                left.Add($"{sample}: {CountLiving() - before} more components and tweens");
            }
        }

        // The list holds only names and weak references, so it keeps no part alive itself. What
        // survives this collection is held by something else.
        GC.Collect();
        // Every round would report the same part again; Distinct leaves one line for each window
        // and type.
        left.AddRange(parts
            .Where(static kept => kept.Part.IsAlive)
            .Select(static kept => $"{kept.Window}: a {kept.Part.Target?.GetType().Name} is kept")
            .Distinct());
        Assert.True(left.Count == 0, string.Join('\n', left));
        Assert.False(Windows.IsBackKeyBlocked);
    }

    [Theory]
    [MemberData(nameof(Stages))]
    public void A_double_click_on_the_way_out_of_a_window_leaves_the_one_below_alone(SampleStage stage)
    {
        using var game = PlayedGame.On(stage);
        foreach (var sample in WindowSamples.All().Where(sample => sample.Stage == stage && !sample.IsTip))
        {
            // Two of a kind: the second click would find the same button again.
            var below = sample.Open();
            var top = sample.Open();
            game.Wait(1.5);
            // Left out are samples that give back the same window when opened twice, those whose
            // first window is already gone, and those without a button to leave by.
            if (below != top && below.IsAlive() && sample.FindWayOut(top) is { } button)
            {
                // A button wider than 1000 is clicked near its left edge, the others where the
                // script would tap them.
                game.Click(button.Object.Rect!.Width > 1000 ? new Vector2(5, 300) : InputScript.PlaceOf(button.Object)!.Value, times: 2);
                // Checked right after the clicks, before the upper window is given its time to
                // fold away.
                Assert.True(Windows.IsOpen(below), $"both {sample} are gone");
                game.Wait(top.IsAlive() ? ClosingTime : 0);
                Assert.False(top.IsAlive(), $"{sample} stays open after a click on {button.Name}");
            }

            // Closes what is still open, so that the next sample does not start on top of this
            // one.
            Windows.HidePopupWindow(true);
            game.Wait(0.5);
        }
    }

    [Fact]
    public void A_double_click_opens_one_window_and_does_not_close_it_again()
    {
        using var game = PlayedGame.InCamp();
        game.DoubleClick("BtnSet");
        Assert.IsType<UISetting>(Windows.GetTopWindow());
        game.Wait(0.5);
        game.DoubleClick("UISetting/BtnAbout");
        // The settings and one window above them: the second click has neither opened another nor
        // closed the first.
        Assert.Equal(2, Windows.Count);

        // A slip closes at a click anywhere.
        WindowSamples.Find(nameof(UITwoButtonDialogProOutsideWithShowMeteor))!.Open();
        game.Wait(0.5);
        game.DoubleClick("Purse/Sparks/Icon");
        Assert.IsType<ShowIconDesc>(Windows.GetTopWindow());
    }

    /// <summary>Those that wait for the game, not for the player.</summary>
    private static bool StaysAtBackKey(Window window) =>
        window is UIPopupTipsWindow or UIEmptyWin or PopupWindow { CanCloseByBackKey: false };

    /// <summary>By its button, by the back key and by code.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static void OpenAndClose(PlayedGame game, WindowSample sample, List<(string, WeakReference)> parts)
    {
        // The strong references to the window live in this method, which is not inlined, so they
        // are gone from the stack when the caller collects. Moved into the test itself, they could
        // keep a closed window alive.
        var window = Open();
        if (sample.FindWayOut(window) is { } button)
        {
            button.Click.Invoke();
            AssertGoes("its button");
            window = Open();
        }

        // Either the sample or the window itself can say that the back key leaves it open; then
        // this way is skipped and the same window goes on to the next.
        if (!sample.StaysAtBackKey && !StaysAtBackKey(window))
        {
            game.Play("key Escape");
            AssertGoes("the back key");
            window = Open();
        }

        window.Close();
        // A second Close on a window that is already closing must do no harm.
        window.Close();
        AssertGoes("Close");
        Assert.True(Windows.Count == 0, $"{sample} leaves {Windows.GetTopWindow()} open");

        void AssertGoes(string cause)
        {
            // One frame is enough for a window that goes at once; only those still there get the
            // time to fold away.
            game.Host.Frame();
            game.Wait(window.IsAlive() ? ClosingTime : 0);
            Assert.False(window.IsAlive(), $"{sample} stays open after {cause}");
        }

        Window Open()
        {
            var opened = sample.Open();
            game.Host.Frame();
            // Gathered a frame after opening, so that parts added in that frame are watched too,
            // hidden ones included.
            parts.AddRange(opened.Object.GetAllBelow<Component>(includeHidden: true)
                .Select(part => (sample.Name, new WeakReference(part))));
            return opened;
        }
    }

    private static int CountLiving() =>
        GameLoop.Current.Scenes.FindAll<Component>(includeHidden: true).Count + GameLoop.Current.Tweens.Count;
}
