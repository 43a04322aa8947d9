/*
 * Tries out lists, pictures, tweens and other effects on objects built for the purpose. `Make`
 * turns a short piece of markup into a live component inside an empty window, and the tests then
 * let time pass and look at the objects or at the rendered pixels. The markup stands in for
 * whatever template is read afterwards, so a test makes one thing only.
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

public sealed class ListAndEffectTests : IDisposable
{
    private readonly PlayedGame game = new("EmptyScene");

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_container_fills_one_item_a_step_and_starts_over_when_asked_again()
    {
        var list = Make<UIContainer>("""<UIContainer container="@" itemTemplate="@Row"><Image name="Row" active="false"/></UIContainer>""");
        list.Fresh(30);
        game.Wait(0.2);
        // The first filling is still under way here. The second call has to drop it and begin with
        // one item at once, or rows of both fillings would mix.
        list.Fresh(["a", "b", "c"], static (item, name, _) => item.Name = name);
        Assert.Single(list.items);
        game.Wait(1);
        // The hidden template row remains the first child, ahead of the three items made from it.
        Assert.Equal(["Row", "a", "b", "c"], list.Object.Children.Select(static child => child.Name));
    }

    [Fact]
    public void A_partly_filled_picture_cuts_off_nothing_but_itself()
    {
        // The red child is four times as wide as its parent, of which a tenth is filled. If the
        // fill clipped children too, the pixel tested below would not be red.
        Make<Image>("""<Image size="100" fillForm="Horizontal" fill="0.1"><Image name="Later" size="400" color="#FF0000"/></Image>""");
        game.Wait(0.1);
        using var picture = game.Host.Picture();
        using var pixels = SKBitmap.FromImage(picture);
        Assert.Equal(SKColors.Red, pixels.GetPixel(700, 320));
    }

    [Fact]
    public void Two_movements_written_on_one_object_both_play()
    {
        var piece = Make<Image>("""<Image size="10"><TweenAnimation kind="Scale" to="2"/><TweenAnimation kind="Fade" to="0.5"/></Image>""");
        game.Wait(1.1);
        Assert.Equal((2, 0.5f), (piece.Object.LocalScale.X, piece.Alpha));
    }

    [Fact]
    public void Two_butterflies_at_one_point_fly_on()
    {
        var target = new SceneObject("Flower") { Position = new Vector3(5, 0, 0) };
        // Both start at the same point, so their distance is zero. A direction computed by
        // dividing by it would be NaN, and NaN > 0 is false, which fails the last check.
        ButterFly[] flock = [new SceneObject("One").Add<ButterFly>(), new SceneObject("Two").Add<ButterFly>()];
        Array.ForEach(flock, fly => fly.target = target);
        game.Wait(2);
        Assert.All(flock, static fly => Assert.True(fly.Object.Position.X > 0));
    }

    [Fact]
    public void Each_shot_of_fireworks_replaces_the_last()
    {
        var fireworks = Make<DravokUtils>("""<DravokUtils allFireworks="@Shot"><Object name="Shot" active="false"/></DravokUtils>""");
        fireworks.Fire();
        fireworks.Fire();
        // The template itself is inactive, so the one active child is the second shot. No frame
        // passes between the two calls.
        Assert.Single(fireworks.Object.Children, static shot => shot.ActiveSelf);
    }

    /// <summary>
    /// Opens the window before replacing `Read`, because from then on each path that is read yields
    /// the given markup. The component is looked for on the root first and then below it.
    /// </summary>
    internal static T Make<T>(string template) where T : Component
    {
        var window = PlayedGame.Windows.showPopupWindow<UIEmptyWin>()!.Object;
        Templates.Current.Read = path => new TemplateFile(path, template);
        var made = Templates.Current.Find("Test")!.Copy(window);
        return (made.Get<T>() ?? made.GetBelow<T>())!;
    }
}
