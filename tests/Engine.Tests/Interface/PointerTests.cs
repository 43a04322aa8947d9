/*
 * Follows the pointer and the keyboard from raw input to the objects that receive it. Picking
 * decides what lies under a point, the pointer's events go from there to components such as Ear,
 * which log them, and typed text goes to the selected input. Presses and keys are queued on
 * Input.Current and take effect in the next frame, so a test that calls it directly must run
 * frames before it checks. Scripts played through Stage do both.
 */
namespace Dusmere.Engine.Tests.Interface;

using System.Collections.Generic;
using System.Numerics;
using Xunit;

public sealed class PointerTests
{
    [Fact]
    public void The_topmost_hit_wins_interface_before_scene()
    {
        using var stage = new Stage();
        var near = Area("Near", 8, order: 0);
        var front = Area("Front", 9, order: 5);
        // Front is farther away, at 9 against 8, yet wins by its higher order.
        Assert.Equal("Front", Hit());
        front.Enabled = false;
        Assert.Equal("Near", Hit());
        // Asking by a ray through the same point must find the same scene object as asking by the
        // point.
        Assert.Same(near.Object, Picking.Current.Find(stage.Camera.ScreenRay(new Vector2(568, 320))).Object);

        var below = stage.Add<Image>("Below", 0, 0, 50, 50);
        var above = stage.Add<Image>("Above", 0, 0, 50, 50);
        // Of two siblings the one added later lies on top, and both hide the scene behind them.
        Assert.Equal("Above", Hit());
        above.TakesPointer = false;
        Assert.Equal("Below", Hit());
        var lifted = below.Object.Add<Canvas>();
        above.TakesPointer = true;
        // A canvas with an order of its own lifts Below over its later sibling; once that canvas
        // refuses the pointer, the hit falls to Above.
        lifted.HasOwnOrder = true;
        lifted.Order = 3;
        Assert.Equal("Below", Hit());
        lifted.TakesPointer = false;
        Assert.Equal("Above", Hit());
        // Set on the root, this shuts out the whole canvas, and the scene behind it is hit again.
        stage.Root.Add<AlphaGroup>().TakesPointer = false;
        Assert.Equal("Near", Hit());

        string? Hit() => Picking.Current.Find(new Vector2(568, 320)).Object?.Name;

        TouchArea Area(string name, float depth, int order)
        {
            var made = new SceneObject(name);
            made.Position = stage.Camera.Object.Position + new Vector3(0, 0, depth);
            // The text carries the order by which the area is ranked.
            made.Add<SceneText>().Order = order;
            return made.Add<TouchArea>();
        }
    }

    [Fact]
    public void Press_drag_and_release_stay_with_the_object_pressed()
    {
        using var stage = new Stage();
        var calls = new List<string>();
        var card = stage.Add<Image>("Card", -200, 0, 100, 100);
        card.Object.Add(new Ear(calls, "card"));
        // Inner has no Ear, so what happens to it is heard by its parent Card.
        var inner = stage.Add<Image>("Inner", 0, 0, 50, 50, card.Object);
        var zone = stage.Add<Image>("Zone", 200, 0, 100, 100);
        zone.Object.Add(new Ear(calls, "zone"));
        stage.Play("drag Card/Inner Zone");
        // Enter and exit follow the pointer during the drag, but up and end go to Card, where the
        // press began. Zone hears neither, and a drag ends without a click.
        Assert.Equal(["card enter", "card down", "card begin", "card exit", "zone enter", "card up", "card end"], calls);
        calls.Clear();
        stage.Play("tap Inner\ntap Zone");
        // The drag left the pointer over Zone, hence the exit at the start.
        Assert.Equal(
            [
                "zone exit", "card enter", "card down", "card up", "card click",
                "card exit", "zone enter", "zone down", "zone up", "zone click",
            ],
            calls);
        Assert.True(Input.Current.Pointer.IsOverInterface);
        inner.Object.Destroy();
        Assert.Equal("line 2: tap Inner: there is no \"Inner\"", stage.Try("# all\ntap Inner"));
        stage.Add<Image>("Sheet", 0, 0, 1000, 500);
        Assert.EndsWith("\"Zone\" is covered by /Canvas/Sheet", stage.Try("tap Zone"));
    }

    [Fact]
    public void A_list_scrolls_under_a_button_that_is_dragged_and_springs_back()
    {
        using var stage = new Stage();
        int clicks = 0;
        var made = stage.Write("""
            <ScrollView size="200 300" content="@Rows">
              <Image/>
              <Mask/>
              <VerticalLayout name="Rows" anchor="top-wide" spacing="10" stretches="true">
                <Image name="A" size="10 200"><Button/><Slider name="Bar" size="40" interactable="false"><Image/></Slider></Image>
                <Image name="B" size="10 200"><Button/></Image>
              </VerticalLayout>
            </ScrollView>
            """);
        made.Need<Button>("Rows/A").Click.Add(() => clicks++);
        made.Need<Button>("Rows/B").Click.Add(() => clicks++);
        var list = made.Get<ScrollView>()!;
        stage.Frame();
        // Two rows of 200 and a spacing of 10 make 410; stretching widens the images from 10 to
        // 200.
        Assert.Equal(new Vector2(200, 410), made.Find("Rows")!.Rect!.Size);
        Assert.Equal(1, list.VerticalPart);
        // The drag begins on a slider that is not interactable, so the list gets it. There are 410
        // - 300 = 110 to scroll; pulling 150 goes 40 too far, and the wait gives the list time to
        // spring back to its end, where VerticalPart is 0.
        stage.Play("drag A/Bar 0 150\nwait 1.5");
        Assert.Equal(0, clicks);
        Assert.Equal(0, list.VerticalPart, 0.01);
        list.Focus(made.Find("Rows/A")!);
        Assert.Equal(1, list.VerticalPart, 0.01);
        stage.Play("tap A");
        Assert.Equal(1, clicks);

        // The mask keeps the pointer off what it cuts away.
        Assert.Null(Picking.Current.Find(new Vector2(568, 320 - 160)).Object);
    }

    [Fact]
    public void The_back_key_has_one_taker_and_typing_reaches_the_selected_input()
    {
        using var stage = new Stage();
        var made = stage.Write("""
            <TextInput size="200 40" label="@Text" limit="4">
              <Image/>
              <Label name="Text" anchor="stretch"/>
            </TextInput>
            """);
        var input = Input.Current;
        input.PressKey(Key.Escape);
        stage.Frame();
        // The tuple is evaluated from left to right: the first Take uses up the press and the
        // second gets nothing in the same frame.
        Assert.Equal((true, true, false), (input.WentDown(Key.Escape), input.Take(Key.Escape), input.Take(Key.Escape)));
        stage.Frame();
        Assert.False(input.WentDown(Key.Escape));

        // The keyboard repeats a key that is held: that is no second press.
        input.PressKey(Key.Escape);
        stage.Frame();
        // Escape was not released in between, so Take refuses it, while WasStruck reports the
        // repeat.
        Assert.Equal((false, true), (input.Take(Key.Escape), input.WasStruck(Key.Escape)));
        // The first character is lost, as nothing is selected before the tap. The limit of 4 then
        // cuts 夜, Backspace removes 之, and 大 goes in at the front.
        stage.Play("type 不\ntap Test\ntype 纸剧\ntype 场之夜\nkey Backspace\nkey Home\ntype 大");
        Assert.Equal("大纸剧场", made.Get<TextInput>()!.Text);
    }

    [Fact]
    public void A_button_goes_in_the_middle_of_a_press()
    {
        using var stage = new Stage();
        int clicks = 0;
        var calls = new List<string>();
        var made = stage.Write("""
            <Image size="300">
              <Image name="Buy" size="50"><Button pressScale="0.5"/></Image>
            </Image>
            """);
        made.Add(new Ear(calls, "window"));
        var buy = made.Need<Button>("Buy");
        buy.Click.Add(() =>
        {
            clicks++;
            made.Destroy();
        });
        var input = Input.Current;
        input.MovePointer(new Vector2(568, 320));
        input.PressPointer();
        // Ten frames let the press shrink the button fully to 0.5.
        stage.Frame(10);
        Assert.Equal(0.5f, buy.Object.LocalScale.X);

        // Hidden while pressed it does not stay small, and a press that the window has lost is no click.
        buy.Object.SetActive(false);
        buy.Object.SetActive(true);
        Assert.Equal(1, buy.Object.LocalScale.X);
        input.ReleaseAll();
        stage.Frame(10);
        Assert.Equal(0, clicks);
        input.PressPointer();
        // Press and release both come before the next frame and must still make one click.
        input.ReleasePointer();
        stage.Frame(10);
        Assert.Equal((1, 1f), (clicks, buy.Object.LocalScale.X));
        Assert.True(made.IsDestroyed);
        // The window is destroyed under the pointer, and its Ear still hears the exit.
        Assert.Equal("window exit", calls[^1]);
    }

    [Fact]
    public void Both_clicks_of_a_double_click_within_a_slow_frame_buy_only_once()
    {
        using var stage = new Stage();
        int clicks = 0;
        var face = stage.Add<Image>("Buy", 0, 0, 50, 50);
        face.Object.Add<Button>().Click.Add(() =>
        {
            clicks++;
            face.Object.Destroy();
        });
        var input = Input.Current;
        input.MovePointer(new Vector2(568, 320));
        // Both clicks wait for a single frame. The first destroys the button, so the second must
        // find nothing to click.
        for (int i = 0; i < 2; i++)
        {
            input.PressPointer();
            input.ReleasePointer();
        }

        stage.Frame();
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void A_click_elsewhere_ends_a_double_click()
    {
        using var stage = new Stage();
        int clicks = 0;
        stage.Add<Image>("Next", 0, 0, 50, 50).Object.Add<Button>().Click.Add(() =>
        {
            clicks++;
            Input.Current.Pointer.SpendClick();
        });

        // The first click counts and is spent, so the second, as the other half of a double click,
        // does not. The third misses the button at 100 and breaks the pair, and the fourth counts
        // again: 2.
        foreach (float x in (float[])[568, 568, 100, 568])
        {
            Input.Current.MovePointer(new Vector2(x, 320));
            Input.Current.PressPointer();
            Input.Current.ReleasePointer();
            stage.Frame();
        }

        Assert.Equal(2, clicks);
    }

    [Fact]
    public void Text_inputs_keep_characters_whole_and_take_one_line_from_the_clipboard()
    {
        using var host = new HeadlessHost();
        var input = Input.Current;
        new SceneObject("Camera").Add<Camera>();
        var canvas = new SceneObject("Canvas").Add<Canvas>().Object;
        var field = new SceneObject("Field", canvas).Add<TextInput>();
        field.Limit = 6;
        input.Pointer.Select(field.Object);
        host.Clipboard = "𠮷\r\n祥\t";
        Press(Key.Control, Key.V);
        // The line break and the tab are dropped from the pasted text.
        Assert.Equal("𠮷祥", field.Text);
        input.Type("纸剧𠮷");
        host.Frame();
        // The limit counts UTF-16 units: 𠮷 takes two, so the text holds 3, then 5 with 纸剧. Another
        // 𠮷 would make 7 and is left out whole, not cut in half.
        Assert.Equal("𠮷祥纸剧", field.Text);
        // Right steps over both units of 𠮷, and Backspace then removes them together.
        Press(Key.Home, Key.Right);
        Press(Key.Backspace);
        Assert.Equal("祥纸剧", field.Text);

        // Keys belong to the input method while it puts a word together.
        input.Compose("zhi");
        Press(Key.Delete);
        input.Compose("");
        Assert.Equal("祥纸剧", field.Text);

        void Press(params Key[] keys)
        {
            foreach (var key in keys)
            {
                input.PressKey(key);
                // Control gets no frame of its own: it has to be down still when the next key is
                // handled, so releases come after the last press.
                if (key != Key.Control)
                {
                    host.Frame();
                }
            }

            foreach (var key in keys)
            {
                input.ReleaseKey(key);
            }

            host.Frame();
        }
    }

    /// <summary>
    /// Writes its name and the event to a list that several Ears can share, which shows the order
    /// of events across objects.
    /// </summary>
    private sealed class Ear(List<string> calls, string name)
        : Component, IPointerEnter, IPointerExit, IPointerDown, IPointerUp, IPointerClick, IBeginDrag, IDrag, IEndDrag
    {
        public void OnPointerEnter(PointerEvent pointer) => calls.Add(name + " enter");

        public void OnPointerExit(PointerEvent pointer) => calls.Add(name + " exit");

        public void OnPointerDown(PointerEvent pointer) => calls.Add(name + " down");

        public void OnPointerUp(PointerEvent pointer) => calls.Add(name + " up");

        public void OnPointerClick(PointerEvent pointer) => calls.Add(name + " click");

        public void OnBeginDrag(PointerEvent pointer) => calls.Add(name + " begin");

        /// <summary>
        /// Left empty so that the log does not depend on how many moves a drag is made of.
        /// </summary>
        public void OnDrag(PointerEvent pointer)
        {
        }

        public void OnEndDrag(PointerEvent pointer) => calls.Add(name + " end");
    }
}
