/*
 * Reads one figure twice, plainly and with the look "dark_", and checks that the look changes the
 * picture but not the measures. The two sprites differ in size, 40 by 60 and 60 by 70, so a figure
 * measured by its own picture would fail.
 */
namespace Dusmere.Engine.Tests;

using System;
using SkiaSharp;
using Xunit;

public sealed class FigureTests
{
    [Fact]
    public void In_another_look_a_figure_keeps_its_size_and_place()
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        using var usual = SKImage.Create(new SKImageInfo(40, 60));
        using var dark = SKImage.Create(new SKImageInfo(60, 70));
        SpriteSets.Current.Add("Beasts", new Sprite("beast", usual, SKRect.Create(40, 60), 40, 60));
        SpriteSets.Current.Add("Beasts", new Sprite("dark_beast", dark, SKRect.Create(60, 70), 60, 70));

        var figures = Array.ConvertAll(["", "dark_"], static (string look) =>
        {
            var figure = new SceneObject("beast").Add<Figure>();
            figure.Plan = Figures.Read("beast", "beast.xml", "<figure sprite=\"Beasts/beast\" lift=\"10\" />", static _ => null, look);
            return figure;
        });
        // The prefix turns beast into dark_beast. Without this check the equal measures below
        // could come from one picture used twice.
        Assert.Equal([usual, dark], Array.ConvertAll(figures, static figure => figure.CutScraps()[0].Image));
        Assert.Equal((figures[0].Height, figures[0].Front, figures[0].Bounds), (figures[1].Height, figures[1].Front, figures[1].Bounds));
        Assert.Equal(figures[0].PlaceOf("head"), figures[1].PlaceOf("head"));
    }
}
