/*
 * Plays interface and scene components in an empty scene and judges them by their objects, by
 * rendered pixels or by the messages they send. Markup builds each small layout, and game.Wait
 * lets frames pass so that the components can react. The pixel checks depend on the layout sizes
 * and on a picture 1136 wide, so a change to either moves the sampled points. One PlayedGame
 * serves each case and is disposed with it.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.Game.Tests.App;
using SkiaSharp;
using Xunit;

public sealed class SpareComponentsTests : IDisposable
{
    private readonly PlayedGame game = new("EmptyScene");

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Cells are 100 high with a padding of 10, so seven rows span 770, enough to cover the view of
    /// 600 with some to spare. A view of 60, narrower than a cell, must still give one cell to a
    /// line.
    /// </summary>
    [Theory]
    [InlineData(400, 4)]
    [InlineData(60, 1)]
    public void A_long_grid_keeps_only_the_cells_in_view(int width, int perLine)
    {
        var grid = ListAndEffectTests.Make<CustomScrollRect>($"""
            <ScrollView size="{width} 600" content="@Content">
              <CustomScrollRect scroller="@" cellTemplate="@Cell" cellPadiding="10"/>
              <Object name="Content" anchor="top-wide"/>
              <Image name="Cell" size="100" active="false"/>
            </ScrollView>
            """);
        grid.Total = 1000;
        Assert.Equal(Enumerable.Range(0, 7 * perLine), Shown());
        // Zero is the bottom of the list. With entry 998 deleted there are 999 left, so the
        // highest index shown falls from 999 to 998.
        grid.Scroller!.VerticalPart = 0;
        game.Wait(0.1);
        grid.DeleteItem(998);
        game.Wait(0.1);
        Assert.Equal(998, Shown().Max());
        Assert.Equal(Shown().Distinct(), Shown());
        // Scrolling over a thousand entries must reuse cells: the number of children stays within
        // what one view needs.
        Assert.True(grid.Scroller.Content!.ChildCount <= 7 * perLine);

        IEnumerable<int> Shown() => grid.Object.GetAllBelow<CustomScrollRectIndex>().Select(static cell => cell.Index).Order();
    }

    /// <summary>
    /// Both images name the same template and must hold the very same picture, though their sizes
    /// differ. The picture of 256 by 128 is twice the size of Second.
    /// </summary>
    [Fact]
    public void Pictures_of_one_effect_share_its_copy_until_the_last_is_gone()
    {
        var shown = ListAndEffectTests.Make<Image>("""
            <Image size="100">
              <FxImage name="First" size="100" target="@Effect"/>
              <FxImage name="Second" size="128 64" target="@Effect"/>
              <UIFXObj name="Effect" active="false" preSetCamera="true" _camera="@Eye">
                <Camera name="Eye" flatHeight="7" active="false"/>
              </UIFXObj>
            </Image>
            """).Object;
        game.Wait(0.1);
        var picture = shown.Find("First")!.Get<RawImage>()!.Picture!;
        Assert.Same(picture, shown.Find("Second")!.Get<RawImage>()!.Picture);
        Assert.Equal((256, 128), (picture.Width, picture.Height));
        var eye = FxManager.Instance.Object.GetBelow<Camera>()!;
        // The copy's camera keeps its own flat height, draws into the shared picture and is on,
        // although the markup has it inactive.
        Assert.Equal((7, picture, true), (eye.FlatHeight, eye.Target, eye.IsOn));
        // Destroying one user must leave the copy for the other; the second removal takes it away.
        foreach ((string name, int copies) in new[] { ("First", 1), ("Second", 0) })
        {
            shown.Find(name)!.Destroy();
            game.Wait(0.1);
            Assert.Equal(copies, FxManager.Instance.Object.ChildCount);
        }
    }

    [Theory]
    [InlineData(QualityLevel.Low, "4 particles")]
    [InlineData(QualityLevel.Medium, "shadows, 10 particles, smooth edges")]
    [InlineData(QualityLevel.High, "shadows, 16 particles, grain, smooth edges")]
    public void A_level_of_quality_changes_what_is_drawn(QualityLevel level, string drawn)
    {
        // The level is set before the figure and the particles are made, so that their burst
        // already follows it: 10 asked for gives 4, 10 or 16.
        QualityUtil.Current.SetQualityLevel(level);
        var seen = new List<string>();
        var hero = HeroFigures.Make(null, new SceneObject("Stage") { Position = new Vector3(0, -1, 8) }).Get<Figure>()!;
        hero.Shadow = 0;
        // Shadows are found by comparing two frames that differ just in the hero's shadow. This
        // has to happen before the red sheet is laid over the picture.
        var bare = Pixels();
        hero.Shadow = 1;
        Note("shadows", !bare.SequenceEqual(Pixels()));

        var sheet = ListAndEffectTests.Make<Image>("""
            <Image size="300" color="#FF0000">
              <ParticleSystem name="Scraps" active="false" burst="10" life="9" speed="0" size="0"/>
            </Image>
            """).Object;
        var scraps = sheet.Find("Scraps")!;
        scraps.SetActive(true);
        game.Wait(0.1);
        Note($"{scraps.Get<ParticleSystem>()!.Particles.Length} particles", true);
        // A hundred neighbouring pixels of row 320 lie on the plain red sheet, so more than one
        // colour among them means grain. They are read while the sheet is still upright.
        Note("grain", Pixels()[((320 * 1136) + 500)..((320 * 1136) + 600)].Distinct().Count() > 1);
        // Turned by 20 degrees, the sheet has slanted edges, where smoothing leaves half-red
        // pixels.
        sheet.LocalAngles = new Vector3(0, 0, 20);
        Note("smooth edges", Pixels().Any(static pixel => pixel is { Red: > 100 and < 200, Green: < 40 }));
        Assert.Equal(drawn, string.Join(", ", seen));

        void Note(string what, bool isSeen) => seen.AddRange(isSeen ? [what] : []);

        // Renders afresh on each call and returns the colours row by row, so a pixel's index is y
        // * 1136 + x.
        SKColor[] Pixels()
        {
            using var picture = game.Host.Picture();
            using var pixels = SKBitmap.FromImage(picture);
            return pixels.Pixels;
        }
    }

    [Fact]
    public void A_mask_of_its_own_cuts_off_only_what_it_names()
    {
        ListAndEffectTests.Make<Image>("""
            <Image size="10">
              <CustomMask name="Hole" size="100" objsToMask="@Cut">
                <Image name="Free" size="400 40" color="#00FF00"/>
                <Image name="Cut" pos="0 60" size="400 40" color="#FF0000"/>
              </CustomMask>
            </Image>
            """);
        game.Wait(0.1);
        using var picture = game.Host.Picture();
        using var pixels = SKBitmap.FromImage(picture);
        // Both points are 132 to the right of the middle, outside the mask's half width of 50 but
        // within both bars. The green bar shows there because objsToMask does not name it, while
        // the red one is cut.
        Assert.Equal((SKColors.Lime, false), (pixels.GetPixel(700, 320), pixels.GetPixel(700, 260) == SKColors.Red));
    }

    /// <summary>
    /// The pointer events are called directly, with the frames between them supplying the time.
    /// Holding for 0.4 starts the drag, and the later press elsewhere ends it. Distinct folds
    /// repeated messages into one, so the order of first arrival is what is compared.
    /// </summary>
    [Fact]
    public void A_thing_of_the_scene_hears_of_clicks_and_is_picked_up_until_the_pointer_is_back()
    {
        var (input, heard) = (Input.Current, new List<string>());
        var thing = new SceneObject("Thing");
        thing.Add<Utils.TouchEvent>();
        thing.Add<Hearing>().Heard = heard;
        var touch = thing.Get<Utils.TouchEvent>()!;
        var pointer = input.Pointer.State;

        touch.OnPointerDown(pointer);
        touch.OnPointerOver(pointer);
        game.Wait(0.4);
        touch.OnPointerOver(pointer);
        input.MovePointer(new Vector2(300, 300));
        input.PressPointer();
        game.Wait(0.1);
        touch.OnPointerOver(pointer);

        Assert.Equal(["OnClick", "OnDragStart", "OnDraging", "OnDragEnd"], heard.Distinct());
    }

    /// <summary>
    /// Notes each message under the name of the method that received it. No interface ties these
    /// methods to TouchEvent, so their names must match the messages it sends. OnTouch is here so
    /// that an unexpected message would show in the list.
    /// </summary>
    private sealed class Hearing : Component
    {
        public List<string> Heard { get; set; } = [];

        public void OnClick() => Heard.Add(nameof(OnClick));

        public void OnTouch() => Heard.Add(nameof(OnTouch));

        public void OnDragStart() => Heard.Add(nameof(OnDragStart));

        public void OnDraging() => Heard.Add(nameof(OnDraging));

        public void OnDragEnd() => Heard.Add(nameof(OnDragEnd));
    }
}
