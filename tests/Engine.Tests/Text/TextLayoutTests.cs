/*
 * Checks how TextLayout breaks, measures, shrinks and pages text. Each test enters a fresh
 * GameContext before it builds a layout, since sprites and fonts are reached through the current
 * game. A Chinese sign is as wide as the font size, so the expected sizes can be counted by hand:
 * four signs at size 20 take 80.
 */
namespace Dusmere.Engine.Tests.Text;

using System.Numerics;
using Dusmere.Engine;
using SkiaSharp;
using Xunit;

public sealed class TextLayoutTests
{
    [Theory]
    [InlineData("天地玄黄，宇宙洪荒", 4.2f, 3)] // The comma may not open a line: 黄 goes with it.
    [InlineData("天地（玄黄）宇宙", 3.2f, 4)] // Brackets keep to what they hold: 天地, （玄, 黄）宇, 宙.
    [InlineData("one seventeen", 6, 2)] // Words stay whole.
    [InlineData("天地\n\n玄黄", 10, 3)]
    [InlineData("<size=200%>天地</size>玄黄", 4.2f, 2)]
    [InlineData("1 < 2 > 0", 20, 1)]
    public void Lines_break_where_a_reader_expects_it(string text, float widthInCharacters, int lines)
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        // The width is counted in signs: 4.2 of them make 84, so four fit with a little to spare.
        // At size=200% two signs take 80 of that, and the other two go to a second line.
        var layout = new TextLayout { Text = text, FontSize = 20, Width = 20 * widthInCharacters };
        Assert.Equal(lines, layout.LineCount);
        Assert.True(layout.ContentSize.X <= layout.Width + 0.1f);
    }

    [Theory]
    [InlineData("天地玄黄宇。", 3)] // 天地玄, 黄宇。
    [InlineData("天地玄黄宇\n宙", 3)]
    [InlineData("天地玄黄宇宙", 4)]
    [InlineData("天地\n玄", 2)]
    public void A_paragraph_ends_on_no_line_of_one_sign(string text, float widestLine)
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        // 84 holds four signs. Five would break as 4 + 1, so the first line gives one up and they
        // stand as 3 + 2, 60 wide. Six break as 4 + 2 and stay 80 wide.
        Assert.Equal(20 * widestLine, new TextLayout { Text = text, FontSize = 20, Width = 84 }.ContentSize.X, 0.1f);
    }

    [Fact]
    public void Marks_take_no_room_and_unfinished_ones_hold_to_the_end()
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        var plain = Measure("造成6点伤害");
        Assert.Equal(plain, Measure("造成<color=#FF0000>6</color>点<font=\"Serif\" material=\"Serif_whiteOuter 1\">伤害</font>"));
        Assert.Equal(plain, Measure("造成<color=#FF0000FF>6点伤害"));
        // The bold sign is wider, so a mark that is never closed is obeyed, not merely left out.
        Assert.True(Measure("造成<b>6").X > Measure("造成6").X);

        static Vector2 Measure(string text) => new TextLayout { Text = text }.ContentSize;
    }

    [Fact]
    public void Strokes_lie_across_their_neighbours_and_icons_take_room()
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        using var image = SKImage.Create(new SKImageInfo(4, 4));
        SpriteSets.Current.Add("Icons", new Sprite("stroke", image, SKRect.Create(4, 4), 32, 32));
        SpriteSets.Current.Add("Icons", new Sprite("coin", image, SKRect.Create(4, 4), 32, 32));
        // Being listed here is what lets stroke take no room: coin has the same size, is not
        // listed, and widens the line by 22.
        Fonts.Current.OverlaySprites.Add("stroke");

        Assert.Equal(Width("128"), Width("1<sprite=\"Icons\" name=\"stroke\">2<sprite=\"Icons\" name=\"stroke\">8"));
        Assert.Equal(Width("128") + 22, Width("128<sprite=\"Icons\" name=\"coin\">"), 0.01f);

        static float Width(string text) => new TextLayout { Text = text, FontSize = 20 }.ContentSize.X;
    }

    [Fact]
    public void A_text_shrinks_into_its_box_and_turns_its_pages()
    {
        using var game = new GameContext();
        using var scope = game.Enter();
        string tale = new('话', 40);
        var fitted = new TextLayout { Text = tale, Width = 200, Height = 60, AutoSizes = true, MinSize = 5, MaxSize = 40 };
        // At size 20 the forty signs need four lines of ten, which is too high for 60, so the size
        // has to come down.
        Assert.InRange(fitted.UsedSize, 10, 20);
        Assert.True(fitted.ContentSize.Y <= 60.5f);

        var paged = new TextLayout { Text = tale, FontSize = 20, Width = 200, Height = 55, Overflow = TextOverflow.Page };
        Assert.Equal(2, paged.PageCount);
        // Measure takes no notice of the box: 40 signs of 20 in a single line are 800.
        Assert.Equal(800, paged.Measure().X, 0.1f);
    }
}
