/*
 * Builds small scenes before a camera and checks the pixels that the renderer gives, along with
 * its order of drawing, its waiting for pictures and the camera's conversions. A headless host of
 * 200 by 100 draws without a window. Most tests place sheets with Sheet and read the pixel in the
 * centre with Middle; others use a surface that keeps its pixels, to see what the renderer leaves
 * untouched. Packed makes pictures that still have to be decoded.
 */
namespace Dusmere.Engine.Tests.Drawing;

using System;
using System.Numerics;
using Dusmere.Engine;
using SkiaSharp;
using Xunit;

public sealed class RendererTests : IDisposable
{
    private readonly HeadlessHost host = new(StartOptions.Parse(["--size", "200x100"]));
    /// <summary>
    /// Fields are set in the order they stand, so the host is there before the camera is made.
    /// </summary>
    private readonly Camera camera = new SceneObject("Camera") { Tag = Camera.MainTag }.Add<Camera>();

    public void Dispose() => host.Dispose();

    [Fact]
    public void Layer_order_distance_and_tree_decide_what_lies_in_front()
    {
        var near = Sheet("#FF0000", 5);
        var far = Sheet("#00FF00", 8);
        Assert.Equal("#ffff0000", Middle());

        near.LocalPosition = new Vector3(0, 0, 9);
        Assert.Equal("#ff00ff00", Middle());

        // Near now lies farther away, at 9 against 8, yet a higher order outweighs distance.
        near.Get<Shape>()!.Order = 1;
        Assert.Equal("#ffff0000", Middle());

        // The sorting layer in turn outweighs the order of 1.
        far.Get<Shape>()!.SortingLayer = SortingLayers.Current["Front"];
        Assert.Equal("#ff00ff00", Middle());

        // Same layer, order and distance as far: the one that comes later in the tree lies in
        // front.
        var last = Sheet("#0000FF", 8);
        last.Get<Shape>()!.SortingLayer = SortingLayers.Current["Front"];
        Assert.Equal("#ff0000ff", Middle());

        last.SetActive(false);
        far.Layer = 3;
        // The mask has one bit for each layer; without bit 3 far is hidden and near is left.
        camera.Mask = ~(1u << 3);
        Assert.Equal("#ffff0000", Middle());
    }

    [Fact]
    public void A_ground_whose_middle_lies_behind_the_camera_is_still_seen()
    {
        var ground = Sheet("#FF0000", -5);
        // The sheet lies flat, 1 below the camera, with its middle at z = -5. Being 60 long it
        // reaches from -35 to 25, so part of it is in view, below the horizon: row 70 is red and
        // row 40 is black.
        ground.LocalPosition += new Vector3(0, -1, 0);
        ground.LocalAngles = new Vector3(90, 0, 0);
        ground.Get<Shape>()!.Width = ground.Get<Shape>()!.Height = 60;

        using var image = host.Picture();
        using var pixels = SKBitmap.FromImage(image);

        Assert.Equal((SKColors.Black, SKColors.Red), (pixels.GetPixel(100, 40), pixels.GetPixel(100, 70)));
    }

    [Fact]
    public void Only_what_has_changed_is_drawn_again()
    {
        var small = Sheet("#FF0000", 5).Get<Shape>()!;
        small.Width = small.Height = 0.5f;
        using var kept = SKSurface.Create(new SKImageInfo(200, 100));
        int whole = Renderer.Current.DrawChanges(kept.Canvas);

        // Nothing has changed since the first drawing, so nothing is drawn.
        Assert.Equal(0, Renderer.Current.DrawChanges(kept.Canvas));
        small.Color = Color.White;
        // The small sheet alone must be redrawn, at most an eighth of the first drawing. The
        // surface has to keep its pixels between the calls.
        Assert.InRange(Renderer.Current.DrawChanges(kept.Canvas), 1, whole / 8);
    }

    [Fact]
    public void A_new_window_waits_for_its_large_pictures_while_the_view_before_it_moves_on()
    {
        const int WindowLayer = 20;
        // Bit 0 alone: the camera sees the sheet but not the window on layer 20.
        camera.Mask = 1;
        var before = Sheet("#FF0000", 5).Get<Shape>()!;
        var window = new SceneObject("Window") { Layer = WindowLayer, Position = new Vector3(0, 0, 4) }.Add<Picture>();
        window.Sprite = Packed(SKColors.Lime);
        using var screen = SKSurface.Create(new SKImageInfo(200, 100));
        Assert.Equal("#ffff0000", Shown());

        camera.Mask = 1u << WindowLayer;
        Assert.Equal("#ffff0000", Shown());
        before.Color = Color.White;
        // White can appear only if the old view is really drawn again, not merely left standing.
        Assert.Equal("#ffffffff", Shown());
        host.Frame();
        host.Frame();
        Assert.Equal("#ff00ff00", Shown());

        // Nothing is left of the view before: its last frame stays.
        window.Sprite = Packed(SKColors.Blue);
        Assert.Equal("#ff00ff00", Shown());
        host.Frame();
        host.Frame();
        Assert.Equal("#ff0000ff", Shown());

        string Shown()
        {
            // When Draw is skipped the surface keeps its pixels, so the last frame is what is read
            // below.
            if (Renderer.Current.IsReady())
            {
                Renderer.Current.Draw(screen.Canvas);
            }

            using var image = screen.Snapshot();
            using var pixels = SKBitmap.FromImage(image);
            return pixels.GetPixel(100, 50).ToString();
        }
    }

    [Fact]
    public void What_lies_beyond_the_edge_of_a_list_is_unpacked_when_it_comes_into_sight()
    {
        var list = new SceneObject("List", new SceneObject("Canvas").Add<Canvas>().Object);
        list.Add<Mask>();
        var entry = new SceneObject("Entry", list).Add<Image>();
        entry.Sprite = Packed(SKColors.Lime);
        foreach (var placement in (RectPlacement[])[list.GetOrAddRect(), entry.Object.GetOrAddRect()])
        {
            (placement.Width, placement.Height) = (20, 20);
        }

        // Entry and list are both 20 high: a shift of 30 leaves a gap of 10 between them, a shift
        // of 10 lets them overlap by 10. Only then is the packed picture needed.
        entry.Object.GetOrAddRect().AnchoredPosition = new Vector2(0, 30);
        Assert.True(Renderer.Current.IsReady());

        entry.Object.GetOrAddRect().AnchoredPosition = new Vector2(0, 10);
        Assert.False(Renderer.Current.IsReady());
    }

    [Fact]
    public void Screen_points_and_places_are_two_sides_of_one_thing()
    {
        camera.Object.Position = new Vector3(3, 5, -8);
        camera.Object.LocalAngles = new Vector3(30, 20, 0);
        foreach (bool isFlat in new[] { false, true })
        {
            camera.IsFlat = isFlat;
            var place = new Vector3(4, 1, 2);
            var point = camera.WorldToScreen(place);
            // The point carries its depth in Z, without which the way back would give a ray and
            // not a place.
            Assert.True(Vector3.Distance(place, camera.ScreenToWorld(point)) < 1e-3f);
            Assert.True(Vector3.Distance(place, camera.ViewportToWorld(camera.WorldToViewport(place))) < 1e-3f);

            var ray = camera.ScreenRay(new Vector2(point.X, point.Y));
            // The place has a height of 1, so the ray through its point must meet the plane at
            // that height in the same place.
            var onGround = ray.At(ray.HitPlane(new Vector3(0, 1, 0), Vector3.UnitY)!.Value);
            Assert.True(Vector3.Distance(place, onGround) < 1e-2f);
        }
    }

    [Fact]
    public void A_tilted_sheet_is_drawn_where_the_camera_sees_its_corners()
    {
        camera.Object.Position = new Vector3(0, 4, -6);
        camera.Object.LocalAngles = new Vector3(35, 0, 0);
        var floor = Sheet("#00FF00", 0);
        floor.LocalAngles = new Vector3(90, 0, 0);
        floor.Get<Shape>()!.Width = floor.Get<Shape>()!.Height = 4;
        using var image = host.Picture();
        using var pixels = SKBitmap.FromImage(image);
        foreach ((float x, float z) in new[] { (-1f, -1f), (1f, -1f), (-1f, 1f), (1f, 1f) })
        {
            // The floor is 4 wide, so its corners lie 2 from the middle: 1.8 falls just inside and
            // 2.2 just outside.
            Assert.Equal("#ff00ff00", At(1.8f));
            Assert.Equal("#ff000000", At(2.2f));

            string At(float reach)
            {
                var point = camera.WorldToScreen(new Vector3(x * reach, 0, z * reach));
                // Screen points count y from the bottom, bitmaps from the top; with 100 rows, y
                // becomes 99 - y.
                return pixels.GetPixel((int)point.X, 99 - (int)point.Y).ToString();
            }
        }
    }

    [Fact]
    public void A_failing_visual_is_passed_over_and_a_missing_picture_draws_nothing()
    {
        Sheet("#FF0000", 8);
        new SceneObject("Broken") { Position = new Vector3(0, 0, 6) }.Add<Broken>();
        // The empty picture is nearest to the camera, so anything drawn in its stead would hide
        // the red sheet.
        new SceneObject("Empty") { Position = new Vector3(0, 0, 5) }.Add<Picture>().Sprite = SpriteSets.Current.Get("Nowhere", "Nothing");
        Assert.Equal("#ffff0000", Middle());
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(1, 900)]
    [InlineData(4000, 3)]
    public void Any_window_size_can_be_drawn(int width, int height)
    {
        Sheet("#FF0000", 5);
        // A window without any size comes first and must not spoil the sizes after it.
        Screen.Current.Resize(0, 0);
        Screen.Current.Resize(width, height);
        host.Frame();
        using var image = host.Picture();
        Assert.Equal((width, height), (image.Width, image.Height));
    }

    private static SceneObject Sheet(string color, float distance)
    {
        var sheet = new SceneObject("Sheet") { Position = new Vector3(0, 0, distance) };
        sheet.Add<Shape>().Color = Color.Parse(color);
        return sheet;
    }

    /// <summary>
    /// Runs a frame first so that changes to the scene take effect, then gives the centre pixel as
    /// #aarrggbb, alpha first.
    /// </summary>
    private string Middle()
    {
        host.Frame();
        using var image = host.Picture();
        using var pixels = SKBitmap.FromImage(image);
        return pixels.GetPixel(100, 50).ToString();
    }

    /// <summary>
    /// Throws after a Save without its Restore and with the canvas moved by 1000, so it leaves a
    /// disordered canvas behind as well as an exception.
    /// </summary>
    private sealed class Broken : Visual
    {
        public override void Draw(SKCanvas canvas, float groupAlpha)
        {
            canvas.Save();
            canvas.Translate(1000, 0);
            throw new InvalidOperationException("broken");
        }
    }

    /// <summary>
    /// An image made from encoded data is decoded only when its pixels are needed, which gives the
    /// renderer something to wait for. ToArray copies the bytes, so the image does not depend on
    /// the data disposed here.
    /// </summary>
    private static Sprite Packed(SKColor color)
    {
        using var drawn = SKSurface.Create(new SKImageInfo(1000, 1000));
        drawn.Canvas.Clear(color);
        using var pixels = drawn.Snapshot();
        using var bytes = pixels.Encode(SKEncodedImageFormat.Png, 100);
        return new Sprite("Room", SKImage.FromEncodedData(bytes.ToArray()), SKRect.Create(1000, 1000), 500, 500);
    }
}
