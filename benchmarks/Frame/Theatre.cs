/*
 * Builds a fixed, crowded scene for timing frames, the same on each run. Build paints two sprites
 * in memory, so no art has to be loaded, and shares them among the figures and the cards. A main
 * camera shows the floor, figures and particles, while a second one shows the canvas with the
 * cards. Tweens without end keep floor, figures and cards moving, each at its own pace.
 */
namespace Dusmere.Benchmarks.Frame;

using System.Numerics;
using Dusmere.Engine;
using SkiaSharp;

/// <summary>A battle with everything at once: 104 floor cells, 20 figures, 40 cards and 500 particles, all moving.</summary>
internal static class Theatre
{
    public static void Build()
    {
        var hero = Paint("Hero", 180, 240, isHero: true);
        var field = Paint("Field", 110, 80, isHero: false);

        var camera = new SceneObject("Camera")
        {
            Tag = Camera.MainTag,
            Position = new Vector3(0, 6.2f, -11),
            LocalAngles = new Vector3(24, 0, 0),
        }.Add<Camera>();
        camera.FieldOfView = 45;
        camera.Background = Color.Parse("#2B2D55");
        // A mask has one bit for each layer: this camera takes layer 0 only and leaves the cards
        // on layer 5 to the other.
        camera.Mask = 1;
        BuildFloor();
        for (int i = 0; i < 20; i++)
        {
            BuildFigure(hero, i);
        }

        BuildCards(field);
        BuildScraps();
    }

    private static void BuildFloor()
    {
        for (int i = 0; i < 104; i++)
        {
            var cell = new SceneObject("Cell")
            {
                Position = new Vector3((i % 13) - 6, 0, (i / 13) - 3),
                LocalAngles = new Vector3(90, 0, 0),
            };
            var shape = cell.Add<Shape>();
            shape.Width = shape.Height = 0.94f;
            // As a row has an odd number of cells, alternating by index gives a chessboard; with
            // an even number it would give stripes.
            shape.Color = Color.Parse(i % 2 == 0 ? "#D4C0A0" : "#C8B58C");
            shape.Order = -10;
            // Durations run from 0.5 to 1.53 s, so the cells drift apart instead of moving as one.
            cell.LocalMoveTo(cell.Position + new Vector3(0, 0.05f, 0), 0.5f + (i * 0.01f)).SetLoops(-1, backAndForth: true);
        }
    }

    private static void BuildFigure(Sprite sprite, int i)
    {
        var figure = new SceneObject("Figure")
        {
            Position = new Vector3((i % 7 * 1.8f) - 5.4f, 0, (i / 7 * 2.2f) - 2.5f),
            LocalScale = new Vector3(0.7f),
        };
        var picture = figure.Add<Picture>();
        picture.Sprite = sprite;
        picture.Shadow = 0.4f;
        picture.IsMirrored = i % 2 == 0;
        figure.LocalMoveTo(figure.Position + new Vector3(0.3f, 0.4f, 0), 0.4f + (i * 0.02f)).SetLoops(-1, backAndForth: true);
    }

    private static void BuildCards(Sprite field)
    {
        var camera = new SceneObject("UICamera").Add<Camera>();
        // Bit 5 matches the layer of the canvas; if one changes, the other must too, or the cards
        // disappear.
        camera.Mask = 1 << 5;
        camera.Order = 1;
        var canvas = new SceneObject("Canvas") { Layer = 5 };
        canvas.Add<Canvas>().Camera = camera;
        for (int i = 0; i < 40; i++)
        {
            var card = new SceneObject("Card", canvas);
            var rect = card.GetOrAddRect();
            rect.Size = new Vector2(110, 160);
            // Cards are 110 wide but only 26 apart, so they overlap heavily and much is painted
            // several times. x runs from -510 to 504, and the angle from 15 to -14.25, with card
            // 20 upright.
            rect.AnchoredPosition = new Vector2((i * 26) - 510, -230 + (i % 4 * 12));
            card.LocalAngles = new Vector3(0, 0, 15 - (i * 0.75f));
            var sheet = card.Add<Image>();
            sheet.Color = Color.Parse("#B24A3F");
            sheet.Corner = 8;

            // Picture and texts are children of the card, so its single tween moves them all.
            var picture = new SceneObject("Picture", card);
            picture.GetOrAddRect().Size = new Vector2(100, 70);
            picture.Rect!.AnchoredPosition = new Vector2(0, 18);
            picture.Add<Image>().Sprite = field;
            AddText(card, "劈砍", 18, 64, Color.Parse("#F6EEDC"));
            AddText(card, "造成 <color=#FFE7B0>6</color> 点伤害", 13, -45, Color.Parse("#F6EEDC"));
            card.AnchoredMoveTo(rect.AnchoredPosition + new Vector2(0, 20), 0.5f + (i * 0.01f)).SetLoops(-1, backAndForth: true);
        }
    }

    /// <summary>
    /// The height is the offset from the card's anchor, not the size of the box: 64 puts the title
    /// in the upper part, -45 the description in the lower.
    /// </summary>
    private static void AddText(SceneObject card, string text, float size, float height, Color color)
    {
        var place = new SceneObject("Text", card);
        place.GetOrAddRect().Size = new Vector2(104, 40);
        place.Rect!.AnchoredPosition = new Vector2(0, height);
        var label = place.Add<Label>();
        label.Text = text;
        label.FontSize = size;
        label.Align = TextAlignment.Center;
        label.Color = color;
    }

    private static void BuildScraps()
    {
        var scraps = new SceneObject("Scraps") { Position = new Vector3(0, 5, 0) }.Add<ParticleSystem>();
        scraps.Order = 10;
        scraps.MaxCount = 500;
        scraps.Loops = true;
        // The burst fills the maximum at once, and each particle lives 4 s, as long as a loop, so
        // the number stays near 500 instead of thinning out.
        scraps.Burst = 500;
        scraps.Duration = 4;
        scraps.Life = new FloatRange(4, 4);
        scraps.Shape = EmitterShape.Box;
        scraps.ShapeSize = new Vector2(14, 3);
        scraps.Speed = new FloatRange(0, 0.5f);
        scraps.Size = new FloatRange(0.08f, 0.2f);
        scraps.Spin = new FloatRange(-90, 90);
        scraps.Gravity = new Vector3(0, -0.5f, 0);
        scraps.Flutter = 1;
        scraps.Colors = [Color.Parse("#F6EEDC"), Color.Parse("#E8A48A"), Color.Parse("#E8A48A").WithAlpha(0)];
        scraps.Play();
    }

    /// <summary>A simple cut-out, at double size like all art.</summary>
    private static Sprite Paint(string name, int width, int height, bool isHero)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width * 2, height * 2, SKColorType.Rgba8888, SKAlphaType.Premul));
        var canvas = surface.Canvas;
        // Lets the drawing below use the sprite's own units: the hero of 180 by 240 gets 360 by
        // 480 pixels.
        canvas.Scale(2);
        using var paint = new SKPaint { IsAntialias = true };
        if (isHero)
        {
            // The first pass, 6 units larger, shows as a light rim around the second. The body
            // ends at 234 in both passes, so there is no rim below it.
            foreach ((float rim, string body, string head) in new[] { (6f, "#F6EEDC", "#F6EEDC"), (0f, "#6E5F8E", "#A9B8C6") })
            {
                paint.Color = SKColor.Parse(body);
                canvas.DrawRoundRect(SKRect.Create(40 - rim, 100 - rim, 100 + (2 * rim), 134 + rim), 20, 20, paint);
                paint.Color = SKColor.Parse(head);
                canvas.DrawCircle(90, 62, 50 + rim, paint);
            }
        }
        else
        {
            paint.Color = SKColor.Parse("#E8A48A");
            canvas.DrawRect(0, 0, width, height, paint);
            paint.Color = SKColor.Parse("#FFE7B0");
            canvas.DrawCircle(width / 2f, height / 2f, height / 3f, paint);
        }

        return new Sprite(name, surface.Snapshot(), SKRect.Create(width * 2, height * 2), width, height) { PivotY = isHero ? 0 : 0.5f };
    }
}
