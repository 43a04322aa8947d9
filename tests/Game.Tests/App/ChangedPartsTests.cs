namespace Dusmere.Game.Tests.App;

using System;
using Dusmere.Engine;
using SkiaSharp;
using Xunit;

/// <summary>Without a graphics card a frame is drawn only where it has changed: that must leave nothing stale behind.</summary>
public sealed class ChangedPartsTests
{
    [Theory]
    [InlineData("tap BtnSet")]
    [InlineData("tap Altar\nuntil UIPickCharactorsNew")]
    public void A_frame_patched_again_and_again_looks_like_one_drawn_whole(string script)
    {
        using var game = PlayedGame.InCamp();
        Screen.Current.Resize(568, 320);
        using var kept = SKSurface.Create(new SKImageInfo(568, 320, SKColorType.Rgba8888));
        game.Wait(0.1);
        Renderer.Current.DrawChanges(kept.Canvas);
        game.Play(script);
        for (int i = 0; i < 12; i++)
        {
            game.Wait(0.25);
            Renderer.Current.DrawChanges(kept.Canvas);
        }

        using var whole = game.Host.Picture();
        using var expected = whole.PeekPixels();
        using var patched = kept.PeekPixels();
        var one = expected.GetPixelSpan();
        var other = patched.GetPixelSpan();
        int stale = 0;
        for (int i = 0; i < one.Length; i++)
        {
            // An edge that has crept by a part of a pixel differs less.
            stale += Math.Abs(one[i] - other[i]) > 120 ? 1 : 0;
        }

        Assert.InRange(stale, 0, 30);
    }
}
