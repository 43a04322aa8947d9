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
    private const int Rounds = 100;

    private static readonly string[] ClosingButtons = ["BtnClose", "BtnBack", "BtnNo", "BtnOK", "Outside", "Shade"];

    private static PopupWindowManager Windows => PopupWindowManager.Instance;

    /// <summary>
    /// Handlers, timers and tweens hold on to what they serve: when every part of a closed window can be collected, none of
    /// them is left either.
    /// </summary>
    [Fact]
    public void Windows_come_and_go_a_hundred_times_and_leave_nothing_behind()
    {
        using var game = PlayedGame.InCamp();
        var left = new List<string>();
        foreach (Type type in WindowSamples.All)
        {
            OpenAndClose(game, type, []);
            game.Wait(4);
            int before = CountLiving();
            var parts = new List<WeakReference>();
            for (int i = 0; i < Rounds; i++)
            {
                OpenAndClose(game, type, parts);
            }

            // The pointer and the drawing lists remember the last things they saw, until they see others.
            OpenAndClose(game, type, []);
            game.Wait(4);
            GC.Collect();
            if (CountLiving() > before || parts.Exists(static part => part.IsAlive))
            {
                string kept = string.Join(", ", parts.Select(static part => part.Target?.GetType().Name).OfType<string>().CountBy(static name => name));
                left.Add($"{type.Name}: {CountLiving() - before} more components and tweens, kept: {kept}");
            }
        }

        Assert.True(left.Count == 0, string.Join('\n', left));
        Assert.False(Windows.IsBackKeyBlocked);
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void A_double_click_on_the_way_out_of_a_window_leaves_the_one_below_alone()
    {
        using var game = PlayedGame.InCamp();
        foreach (Type type in WindowSamples.All.Where(static type => !WindowSamples.IsTip(type)))
        {
            // Two of a kind: the second click would find the same button again.
            WindowSamples.Open(type);
            Window top = WindowSamples.Open(type);
            game.Wait(1.5);
            if (ClosingButton(top) is { } button)
            {
                game.Click(button.Object.Rect!.Width > 1000 ? new Vector2(5, 300) : InputScript.PlaceOf(button.Object)!.Value, times: 2);
                Assert.True(Windows.Count == 1, $"{Windows.Count} of two {type.Name} are left");
            }

            Windows.HidePopupWindow(true);
            game.Wait(0.5);
        }

        Assert.Empty(game.Faults);
    }

    [Fact]
    public void A_double_click_opens_one_window_and_does_not_close_it_again()
    {
        using var game = PlayedGame.InCamp();
        game.DoubleClick("BtnSet");
        Assert.IsType<UISetting>(Windows.GetTopWindow());
        game.Wait(0.5);
        game.DoubleClick("UISetting/BtnAbout");
        Assert.Equal(2, Windows.Count);

        // A slip closes at a click anywhere.
        WindowSamples.Open(typeof(UITwoButtonDialogProOutsideWithShowMeteor));
        game.Wait(0.5);
        game.DoubleClick("Purse/Sparks/Icon");
        Assert.IsType<ShowIconDesc>(Windows.GetTopWindow());
    }

    /// <summary>Those that wait for the game, not for the player.</summary>
    private static bool StaysAtBackKey(Window window) => window is UIPopupTipsWindow or UIEmptyWin or PopupWindow { CanCloseByBackKey: false };

    /// <summary>By its button, by the back key and by code.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static void OpenAndClose(PlayedGame game, Type type, List<WeakReference> parts)
    {
        Window window = Open();
        if (ClosingButton(window) is { } button)
        {
            button.Click.Invoke();
            game.Host.Frame();
            Assert.False(window.IsAlive(), $"{type.Name} stays open after its button");
            window = Open();
        }

        if (!StaysAtBackKey(window))
        {
            game.Play("key Escape");
            Assert.False(window.IsAlive(), $"{type.Name} stays open after the back key");
            window = Open();
        }

        window.Close();
        window.Close();
        game.Host.Frame();
        Assert.Equal(0, Windows.Count);

        Window Open()
        {
            Window opened = WindowSamples.Open(type);
            game.Host.Frame();
            parts.AddRange(opened.Object.GetAllBelow<Component>(includeHidden: true).Select(static part => new WeakReference(part)));
            return opened;
        }
    }

    private static Button? ClosingButton(Window window) =>
        ClosingButtons.Select(name => window.Object.FindBelow(name)?.Get<Button>()).FirstOrDefault(static button => button is not null);

    private static int CountLiving() => GameLoop.Current.Scenes.FindAll<Component>(includeHidden: true).Count + GameLoop.Current.Tweens.Count;
}
