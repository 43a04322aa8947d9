/*
 * Plays whole controls on a Stage: toggles, buttons, images, layouts and a scrolling window. A
 * test builds its objects from a template or with Add, acts through scripted taps or by setting
 * properties, lets frames pass, and then reads values, positions or pixels. Layout and drawing
 * follow changes in a frame, so a check on them needs stage.Frame first. The last test measures
 * memory: closed windows must be collectable, and an open one must run without allocating.
 */
namespace Dusmere.Engine.Tests.Interface;

using System;
using System.Collections.Generic;
using System.Numerics;
using SkiaSharp;
using Xunit;

public sealed class ControlTests
{
    [Fact]
    public void Toggles_tell_real_changes_and_share_a_group()
    {
        using var stage = new Stage();
        var made = stage.Write("""
            <ToggleGroup>
              <Toggle name="A" size="40" pos="-50 0" group="@" value="true" onMark="@A/Mark">
                <Image/><Image name="Mark" size="10" active="false"/>
              </Toggle>
              <Toggle name="B" size="40" pos="50 0" group="@"><Image/></Toggle>
            </ToggleGroup>
            """);
        var told = new List<string>();
        var a = made.Need<Toggle>("A");
        var b = made.Need<Toggle>("B");
        a.Changed.Add(value => told.Add("A " + value));
        b.Changed.Add(value => told.Add("B " + value));
        Assert.True(made.Find("A/Mark")!.IsActive);
        stage.Play("tap B\ntap B");
        // The toggle that goes off is told before the one that comes on. The second tap on B adds
        // nothing, because the chosen toggle of the group stays on.
        Assert.Equal(["A False", "B True"], told);
        a.Value = true;
        a.Value = true;
        Assert.Equal(["A False", "B True", "B False", "A True"], told);
        b.Interactable = false;
        stage.Play("tap B");
        Assert.Same(a, made.Get<ToggleGroup>()!.Chosen);
    }

    [Fact]
    public void A_listener_that_fails_stops_neither_the_others_nor_the_game()
    {
        using var stage = new Stage();
        EngineConsole.Current.OutputEnabled = false;
        var face = stage.Add<Image>("Go", 0, 0, 50, 50);
        var button = face.Object.Add<Button>();
        int calls = 0;
        // Set to null first so that the lambda below can capture the variable and remove itself by
        // it.
        Action once = null!;
        once = () =>
        {
            calls++;
            button.Click.Remove(once);
        };
        // The failing listener comes first, so the later ones count only if its exception is held
        // back. The first tap adds 1 + 10; by the second, once has removed itself, which adds 10
        // more and makes 21.
        button.Click.Add(() => throw new InvalidOperationException());
        button.Click.Add(once);
        button.Click.Add(() => calls += 10);
        stage.Play("tap Go\ntap Go");
        Assert.Equal(21, calls);
        var kept = button.Click;
        // With the empty list in place a tap leaves 21; with the kept list back, the next tap
        // makes 31.
        button.Click = new EventList();
        stage.Play("tap Go");
        button.Click = kept;
        stage.Play("tap Go");
        Assert.Equal(31, calls);
    }

    [Fact]
    public void An_image_without_a_sprite_is_a_sheet_until_its_sprite_turns_out_to_be_missing()
    {
        using var stage = new Stage();
        EngineConsole.Current.OutputEnabled = false;
        var image = stage.Write("""<Image size="100" color="#FF0000"/>""").Get<Image>()!;
        Assert.Equal(SKColors.Red, Seen());
        image.Sprite = SpriteSets.Current.Get("Nowhere", "Nothing");
        Assert.Equal(SKColors.Black, Seen());

        // Lets a frame pass before the capture, so that a sprite set just before is taken into
        // account, and reads the pixel where the image's middle lies.
        SKColor Seen()
        {
            stage.Frame();
            using var picture = Renderer.Current.Capture();
            using var pixels = picture.PeekPixels();
            return pixels.GetPixelColor(568, 320);
        }
    }

    [Fact]
    public void Layouts_follow_texts_and_sizes_and_leave_moved_children_alone()
    {
        using var stage = new Stage();
        var made = stage.Write("""
            <VerticalLayout width="200" padding="10" spacing="5" stretches="true">
              <Label name="Text" text="纸" fontSize="20"/>
              <HorizontalLayout name="Row" height="40" spacing="6" align="right">
                <Image name="One" size="30"/>
                <Image name="Two" size="30"/>
                <Image name="Mark" size="99"><LayoutExempt/></Image>
              </HorizontalLayout>
              <GridLayout name="Grid" cell="50 20" columns="2" spacing="4">
                <Image name="A"/><Image name="B"/><Image name="C"/>
              </GridLayout>
            </VerticalLayout>
            """);
        stage.Frame();
        float line = made.Find("Text")!.Rect!.Height;
        // Padding, text, spacing, row, spacing, grid, padding. Three cells in two columns need two
        // lines, so the grid is 20 + 4 + 20 = 44 high.
        Assert.Equal(10 + line + 5 + 40 + 5 + 44 + 10, made.Rect!.Height, 0.01);
        // The row is stretched to 200 - 2 * 10 = 180. Aligned right, Two has its middle at 180 -
        // 15 = 165, and 165 - 6 = 159 = 144 + 15. Mark is exempt and takes no room, or Two would
        // lie further left.
        Assert.Equal(new Vector2(144 + 15, -20), made.Find("Row/Two")!.Rect!.AnchoredPosition + new Vector2(-6, 0));
        // C opens the second line: half a cell across is 25, and 20 + 4 + 10 down is 34.
        Assert.Equal(new Vector2(25, -34), made.Find("Grid/C")!.Rect!.AnchoredPosition);

        made.Need<Label>("Text").Text = "一张纸折成一座城，一座城里住着许多故事，许多故事等着今夜开场。";
        // Moved in the same frame as the text grows, so the layout runs again and must still leave
        // One where it was put.
        made.Find("Row/One")!.Rect!.AnchoredPosition = new Vector2(7, 7);
        stage.Frame();
        Assert.True(made.Find("Text")!.Rect!.Height > line * 2.5f);
        Assert.Equal(180, made.Find("Text")!.Rect!.Width);
        Assert.Equal(new Vector2(7, 7), made.Find("Row/One")!.Rect!.AnchoredPosition);
    }

    [Fact]
    public void A_window_opened_again_and_again_leaves_nothing_and_a_running_one_makes_no_garbage()
    {
        using var stage = new Stage();
        var held = new List<WeakReference>();
        for (int i = 0; i < 100; i++)
        {
            Open(stage, held);
        }

        stage.Frame(2);
        GC.Collect();
        GC.WaitForPendingFinalizers();
        // The second collection takes what was released while finalizers ran.
        GC.Collect();
        // The last two windows are left out of the check and may still be held.
        Assert.DoesNotContain(held.GetRange(0, 98), reference => reference.IsAlive);
        Assert.Equal(0, stage.Root.ChildCount);

        Open(stage, held, keep: true);
        stage.Frame(30);
        // The window has settled for 30 frames; the pointer then moves and gets two more, so that
        // what is allocated once for either is spent before the count begins.
        Input.Current.MovePointer(new Vector2(500, 300));
        stage.Frame(2);
        long before = GC.GetAllocatedBytesForCurrentThread();
        stage.Frame(60);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        // A method of its own keeps the window out of the test's local variables, where it could
        // stay reachable during the collection.
        static void Open(Stage stage, List<WeakReference> held, bool keep = false)
        {
            var made = stage.Write("""
                <Image anchor="stretch">
                  <ScrollView name="List" size="300" content="@List/Rows">
                    <VerticalLayout name="Rows" anchor="top-wide"><Label name="A" text="夜谈"/><Label name="B" text="折纸"/></VerticalLayout>
                  </ScrollView>
                  <Button name="Close" size="40" click="@.Destroy"><Image/></Button>
                </Image>
                """);
            if (!keep)
            {
                stage.Play("tap Close");
                held.Add(new WeakReference(made));
            }
        }
    }
}
