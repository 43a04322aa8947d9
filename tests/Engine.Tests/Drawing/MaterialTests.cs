/*
 * Reads material definitions from text and checks how shapes share them, which outlined fonts are
 * found without a definition, and how a wrong line is reported. Each test enters a fresh game, so
 * the definitions read by one are not seen by another.
 */
namespace Dusmere.Engine.Tests.Drawing;

using System;
using Dusmere.Engine;
using Xunit;

public sealed class MaterialTests
{
    [Fact]
    public void Shared_materials_recolour_all_users_and_own_copies_only_one()
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        Materials.Current.Read("# floors\nMaterials/Frame: _ColorX=#FF0000 _GrayIntensity=0.5\nFonts/Serif_AutoColor: _FaceColor=#00FF00");
        var frame = Materials.Current.Find("Materials/Frame")!;
        var first = new Shape { Material = frame };
        var second = new Shape { Material = frame };
        // Asking for OwnMaterial gives this shape a copy, so the recolouring of the shared
        // material below passes it by and it stays red.
        second.OwnMaterial.SetNumber(Material.DissolvePower, 0.5f);
        frame.SetColor("_ColorX", Color.Parse("#0000FF"));

        Assert.Equal(Color.Parse("#0000FF"), first.Material.Tint);
        Assert.Equal(Color.Parse("#FF0000"), second.Material!.Tint);
        // A dissolve power of 0.5 leaves half shown, and only on the copy.
        Assert.Equal((1, 0.5f), (first.Material.Shown, second.Material.Shown));
        Assert.Same(second.Material, second.OwnMaterial);
        // A font is found without its folder too.
        Assert.Same(Materials.Current.Find("Serif_AutoColor"), Materials.Current.In("Fonts/")[0]);
    }

    [Theory]
    [InlineData("Serif_whiteOuter 2", true)]
    [InlineData("Fonts/Serif_blackOutline", true)]
    [InlineData("Serif_Fancy", false)]
    public void Outlined_fonts_need_no_entry(string name, bool isThere)
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        // For a material that is not found the comparison with null gives false.
        Assert.Equal(isThere, Materials.Current.Find(name)?.Outline.Width > 0);
    }

    [Fact]
    public void A_wrong_line_is_named()
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        // The second colour has too few digits; the message must begin with the number of its
        // line.
        var failure = Assert.Throws<FormatException>(() => Materials.Current.Read("Good: _Color=#FFFFFF\nBad: _Color=#FF"));
        Assert.StartsWith("2: ", failure.Message);
    }
}
