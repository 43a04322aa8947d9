/*
 * Tests the window stack without a played game: layers and drawing order, pausing, camera masks,
 * the back key and clean-up. The constructor enters a bare `GameContext`, supplies minimal window
 * templates and sets up a main camera and a UI camera. Nothing moves by itself, so tests call
 * `Step` to run frames before they look at results. The managers are reached through the entered
 * context, which is why the scope is opened first and closed before the context is disposed.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using Dusmere.Engine;
using Xunit;

public sealed class WindowStackTests : IDisposable
{
    private readonly GameContext game = new();
    private readonly GameContext.Scope scope;
    private readonly List<string> calls = [];

    public WindowStackTests()
    {
        scope = game.Enter();
        Templates.Current.AddClasses(typeof(Window).Assembly);
        // Window prefabs are made up on the spot: a path ending in "Panel" gives a `Panel`, any
        // other prefab a `UIEmptyWin`. Other paths have no template.
        Templates.Current.Read = static path => path.Contains("Prefab", StringComparison.Ordinal)
            ? new TemplateFile(path, $"<{(path.EndsWith("Panel", StringComparison.Ordinal) ? "Panel" : "UIEmptyWin")} anchor=\"stretch\"/>")
            : null;
        var camera = new SceneObject("Camera") { Tag = Camera.MainTag };
        camera.Add<Camera>();
        var ui = new SceneObject("UICamera");
        ui.Add<Camera>();
        ui.Add<UICanvasCamera>();
    }

    private static PopupWindowManager Windows => PopupWindowManager.Instance;

    public void Dispose()
    {
        scope.Dispose();
        game.Dispose();
    }

    [Fact]
    public void Each_window_lies_above_the_one_below_and_the_cameras_draw_what_stays_visible()
    {
        var sheet = Windows.showPopupWindow<Panel>()!;
        var box = Windows.showPopupWindow<UIEmptyWin>()!;
        Step();
        // The first window gets layer 16 and order 0, and the next lies one layer and 30 orders
        // higher.
        Assert.Equal((16, 0, 17, 30), (sheet.rootCanvas!.Layer, sheet.rootCanvas.Order, box.rootCanvas!.Layer, box.rootCanvas.Order));
        Assert.True(sheet.isPause);
        // While a `Panel` is open the main camera draws nothing. Once only the empty window is
        // left, it draws layers 0 to 14 again, which is 0x7FFF.
        Assert.Equal(0u, Camera.Main!.Mask);
        Assert.Equal(Layers(16, 17, 30, 31), UICanvasCamera.uiCamera!.Mask);

        // Whoever asks is closed, wherever it stands; a second call does nothing.
        sheet.Close();
        sheet.Close();
        Step();
        Assert.Equal(1, Windows.Count);
        Assert.Equal(0x7FFFu, Camera.Main.Mask);
        box.Close();
        Step();
        Assert.Equal((16, 0), (Windows.maxLayer, Windows.maxSortLayer));
    }

    [Fact]
    public void Closing_resumes_the_window_below_then_tells_the_listeners_then_destroys()
    {
        var below = Windows.showPopupWindow<Panel>()!;
        var top = Windows.showPopupWindow<Panel>()!;
        // Records the state of the window below at the moment of the call, so False proves that it
        // was resumed before the listeners ran.
        top.windowCloseListener += () => calls.Add($"closed, below paused: {below.isPause}");
        Windows.HidePopupWindow(false);
        Step();
        Assert.Equal(["closed, below paused: False"], calls);
        Assert.False(top.IsAlive());
    }

    [Fact]
    public void One_press_of_the_back_key_closes_one_window()
    {
        Windows.showPopupWindow<Panel>();
        Windows.showPopupWindow<Panel>();
        Press();
        Assert.Equal(1, Windows.Count);
        Windows.closeBackKey = true;
        Press();
        Assert.Equal(1, Windows.Count);
        Windows.closeBackKey = false;
        Press();
        Assert.Equal(0, Windows.Count);
        // With no window left nothing consumes the press, so it is still there to be taken after
        // the frame.
        Input.Current.PressKey(Key.Escape);
        GameLoop.Current.Frame(0.016);
        Assert.True(Input.Current.Take(Key.Escape));
    }

    [Fact]
    public void A_window_destroyed_from_outside_leaves_the_others_on_the_stack()
    {
        var kept = Windows.showPopupWindow<Panel>()!;
        Windows.showPopupWindow<Panel>()!.rootCanvas!.Object.Destroy();
        Step();
        Assert.Same(kept, Windows.GetTopWindow());
        // These are the values the next window will get. With one window left at layer 16 and
        // order 0, they are 17 and 30.
        Assert.Equal((17, 30), (Windows.maxLayer, Windows.maxSortLayer));
    }

    [Fact]
    public void Windows_beyond_the_last_layer_share_it_and_are_drawn()
    {
        // Counting up from 16, twenty windows would reach layer 35. From the fourteenth on they
        // share 29, leaving 30 and 31 free, and the mask shows that the covered panels below are
        // not drawn.
        for (int i = 0; i < 20; i++)
        {
            Windows.showPopupWindow<Panel>();
        }

        Step();
        Assert.Equal(Layers(29, 30, 31), UICanvasCamera.uiCamera!.Mask);
    }

    [Fact]
    public void Windows_that_come_and_go_leave_nothing_behind()
    {
        // One round runs before counting, so that objects made on first use and then kept are not
        // mistaken for leftovers.
        OpenAndClose();
        int before = Count();
        for (int i = 0; i < 50; i++)
        {
            OpenAndClose();
        }

        Assert.Equal(before, Count());

        static int Count() => GameLoop.Current.Scenes.FindAll<Component>(includeHidden: true).Count;
    }

    private static void OpenAndClose()
    {
        Windows.showPopupWindow<Panel>();
        Step();
        Windows.HidePopupWindow(true);
        Step();
    }

    /// <summary>
    /// Releases the key as well, so that the next call counts as a new press.
    /// </summary>
    private static void Press()
    {
        Input.Current.PressKey(Key.Escape);
        Step();
        Input.Current.ReleaseKey(Key.Escape);
        Step();
    }

    /// <summary>
    /// Two frames, so that work the first one leaves for the next is done too.
    /// </summary>
    private static void Step()
    {
        GameLoop.Current.Frame(0.016);
        GameLoop.Current.Frame(0.016);
    }

    /// <summary>
    /// Sets one bit for each layer: 16 and 17 together give 0x30000.
    /// </summary>
    private static uint Layers(params ReadOnlySpan<int> layers)
    {
        uint mask = 0;
        foreach (int layer in layers)
        {
            mask |= 1u << layer;
        }

        return mask;
    }
}
