/*
 * Tests how the builder turns the SVG drawings of a set into pictures for the game: given a white
 * rim, recoloured, packed or kept apart, doubled as a dark twin, stored for reuse, or refused with
 * an error. Each test writes the shared palette and pieces first, then its own sets, runs Build
 * and looks at pixels, bytes or messages. The expected numbers follow from the drawings, which
 * measure 40 by 30 units and come out at two pixels per unit.
 */
namespace Dusmere.Game.Tests.Content;

using System;
using System.Globalization;
using System.IO;
using System.Linq;
using SkiaSharp;
using Xunit;

public sealed partial class ContentBuilderTests
{
    private const string Svg = "<svg xmlns=\"http://www.w3.org/2000/svg\" viewBox=\"0 0 40 30\" width=\"40\" height=\"30\">";

    private void WriteSharedPieces()
    {
        Write("Language/traditional.txt", "门門");
        Write("Sprites/_shared/palette.yaml", "red: \"#C02020\"\nblue: \"#2020C0\"");
        // The tile is 20 by 10 and its colour main stands for red. The sign moves it by 10 and 10,
        // so there it covers x 10 to 30 and y 10 to 20, with its middle at (20, 15); the samples
        // in the tests rest on that.
        Write("Sprites/_shared/pieces.svg", "<svg xmlns=\"http://www.w3.org/2000/svg\">\n"
            + "<g id=\"tile\" main=\"red\"><rect width=\"20\" height=\"10\" fill=\"$main\"/></g>\n"
            + "<g id=\"sign\"><use href=\"#tile\" transform=\"translate(10 10)\"/></g></svg>");
    }

    [Fact]
    public void Pictures_are_cut_out_dressed_and_listed()
    {
        WriteSharedPieces();
        Write("Sprites/Signs/set.yaml", "grain: 0\nrim: 4\nplain: { also: other, pivot: 0.5 0 }\narm: { rim: 0, part: 5 }");
        Write("Sprites/Signs/plain.svg", Svg + "<use href=\"#sign\"/></svg>");
        Write("Sprites/Signs/blue.svg", Svg + "<use href=\"#sign\" red=\"blue\"/></svg>");
        Write("Sprites/Signs/arm.svg", Svg + "<use href=\"#sign\"/></svg>");

        Assert.Equal(0, Build().ExitCode);
        var index = File.ReadLines(Path.Combine(folder, "built/Sprites/Signs.txt"))
            .Select(line => line.Split('\t'))
            .ToDictionary(cells => cells[0]);
        using var atlas = SKBitmap.Decode(Path.Combine(folder, "built/Sprites/Signs.webp"));

        // Middle of the tile, its rim on the left, and beyond the rim.
        Assert.Equal(["red", "white", "none"], Colours("plain"));
        Assert.Equal(["blue", "white", "none"], Colours("blue"));
        Assert.Equal(["red", "none", "none"], Colours("arm"));
        // Apart from the name the cells are equal, place in the atlas included, so both names
        // share one picture.
        Assert.Equal(index["plain"][1..], index["other"][1..]);
        Assert.Equal(["40", "30", "0.5", "0"], index["plain"][5..9]);
        // 40 + 2 * 5 by 30 + 2 * 5: the rim of a part is a picture of its own, with 5 units more
        // on each side.
        Assert.Equal(["50", "40"], index["arm@rim"][5..7]);

        // The tile begins at x = 10, so with a rim of 4 the white reaches to 6: x = 8 lies in it
        // and x = 3 beyond it.
        string[] Colours(string sprite) => [At(sprite, 20, 15), At(sprite, 8, 15), At(sprite, 3, 15)];

        string At(string sprite, int x, int y)
        {
            int[] corner = index[sprite][1..3].Select(cell => int.Parse(cell, CultureInfo.InvariantCulture)).ToArray();
            var pixel = atlas.GetPixel(corner[0] + (x * 2), corner[1] + (y * 2));
            // The order matters: white has as much blue as red and would pass for blue if its
            // green weren't tested first. Both palette colours have a green of only 32.
            return pixel.Alpha < 30 ? "none" : pixel.Green > 150 ? "white" : pixel.Red > pixel.Blue ? "red" : "blue";
        }
    }

    [Fact]
    public void Pictures_of_a_creature_with_a_darker_twin_are_drawn_twice()
    {
        WriteSharedPieces();
        // tile@dark takes the place of tile in the twin: the old tile with red turned to blue, and
        // next to it a strip from x = 20 to 24 that asks for red.
        Write("Sprites/_shared/dark.svg", "<svg xmlns=\"http://www.w3.org/2000/svg\">\n"
            + "<g id=\"tile@dark\" red=\"blue\"><use href=\"#tile\"/><rect x=\"20\" width=\"4\" height=\"10\" fill=\"$red\"/></g></svg>");
        Write("Sprites/Beasts/set.yaml", "grain: 0\ntwin: 6");
        Write("Sprites/Beasts/beast.svg", Svg + "<use href=\"#tile\" transform=\"translate(10 10)\"/></svg>");
        Write("Sprites/Beasts/stone.svg", Svg + "<rect width=\"9\" height=\"9\"/></svg>");
        Write("Sprites/Signs/beast.svg", Svg + "<use href=\"#tile\"/></svg>");

        Assert.Equal(0, Build().ExitCode);
        using var sets = new Engine.SpriteSets { Folder = Path.Combine(folder, "built/Sprites") };
        Assert.Equal(["beast", "stone", "dark_beast"], sets.Names("Beasts"));
        Assert.Equal(["beast"], sets.Names("Signs"));

        // There is room for flames above it and on its sides; it wears the twin's colours, and what is drawn anew has its own.
        var twin = sets.Find("Beasts", "dark_beast")!;
        // 40 + 2 * 6 wide and 30 + 6 high: the 6 of twin is added left, right and above, not
        // below.
        Assert.Equal((52, 36), (twin.Width, twin.Height));
        using var pixels = SKBitmap.FromImage(twin.Image);
        // The drawing sits 6 further right and 6 further down than in beast, so the tile covers x
        // 16 to 36 and y 16 to 26: x = 26 is its middle, and x = 38 lies in the new strip from 36
        // to 40.
        Assert.Equal([true, false], new[] { 26, 38 }.Select(x =>
            pixels.GetPixel((int)twin.Source.Left + (x * 2), (int)twin.Source.Top + (21 * 2)) is { } pixel && pixel.Blue > pixel.Red));
    }

    [Fact]
    public void Pictures_kept_apart_reach_the_game_each_by_itself()
    {
        WriteSharedPieces();
        Write("Sprites/Signs/set.yaml", "grain: 0");
        Write("Sprites/Signs/blue.svg", Svg + "<use href=\"#sign\" red=\"blue\"/></svg>");
        Write("Sprites/Signs/plain.svg", Svg + "<use href=\"#sign\"/></svg>");
        Assert.Equal(0, Build().ExitCode);
        // The target is the same as before, so the separate pictures have to take over from the
        // atlas that the first build left.
        Write("Sprites/Signs/set.yaml", "grain: 0\napart: true");
        Assert.Equal(0, Build().ExitCode);

        using var sets = new Engine.SpriteSets { Folder = Path.Combine(folder, "built/Sprites") };
        using var plain = SKBitmap.FromImage(sets.Find("Signs", "plain")!.Image);
        Assert.Equal((80, 60), (plain.Width, plain.Height));
        Assert.True(plain.GetPixel(40, 30) is { Red: > 150, Blue: < 80 });
        // This path would lead back to the very same set, so null shows that a set is found by its
        // name and not by whatever path reaches it.
        Assert.Null(sets.Find("../Sprites/Signs", "plain"));
    }

    [Fact]
    public void Working_copies_share_what_is_painted_and_played_and_a_change_paints_one_picture()
    {
        WriteSharedPieces();
        Write("Sprites/Signs/set.yaml", "apart: true");
        Write("Sprites/Signs/blue.svg", Svg + "<use href=\"#sign\" red=\"blue\"/></svg>");
        Write("Sprites/Signs/plain.svg", Svg + "<use href=\"#sign\"/></svg>");
        Write("Sounds/a.txt", "instrument hiss\n  noise fade 0.1\nsound Bell\n  hiss");
        // Two builders run at once on the same content and store, with different targets. Without
        // the wait, the files in copy might be read before they are written.
        using (var other = StartBuilder("other", "--copy-to", "copy"))
        {
            Assert.Equal(0, Build().ExitCode);
            other.WaitForExit();
        }

        Assert.All(["Sprites/Signs.pack", "Sounds/FX/Bell.wav"], file => Assert.Equal(Bytes("built/" + file), Bytes("copy/" + file)));
        Assert.Equal(3, Stored());

        // Only the blue sign and the bell are made of what changes here.
        Write("Sprites/_shared/palette.yaml", "red: \"#C02020\"\nblue: \"#101080\"");
        Write("Sounds/a.txt", "instrument hiss\n  noise fade 0.2\nsound Bell\n  hiss");
        Build();
        Assert.All(["Sprites/Signs.pack", "Sounds/FX/Bell.wav"], file => Assert.NotEqual(Bytes("built/" + file), Bytes("copy/" + file)));
        // 3 + 2: the plain sign is taken from the store again, and the entries of the old blue
        // sign and bell stay there.
        Assert.Equal(5, Stored());

        byte[] Bytes(string file) => File.ReadAllBytes(Path.Combine(folder, file));

        int Stored() => Directory.GetFiles(Path.Combine(folder, "store")).Count(file => Path.GetFileName(file).Length == 64);
    }

    [Fact]
    public void Mistakes_in_pictures_are_told_with_their_lines()
    {
        WriteSharedPieces();
        Write("Sprites/Colours/a.svg", Svg + "\n<rect width=\"9\" height=\"9\" fill=\"$rde\"/></svg>");
        Write("Sprites/Settings/set.yaml", "rim: 4\nedge: 2");
        Write("Sprites/Settings/a.svg", Svg + "</svg>");

        var (exitCode, errors) = Build();
        Assert.Equal(1, exitCode);
        Assert.Contains(errors, error => error.StartsWith("content/Sprites/Settings/set.yaml:2: error: ", StringComparison.Ordinal));

        Write("Sprites/Settings/set.yaml", "rim: 4");
        // The rectangle begins at (0, 0), so a rim of 4 has no room to the left or above.
        Write("Sprites/Settings/a.svg", Svg + "<rect width=\"9\" height=\"9\" fill=\"red\"/></svg>");
        errors = Build().Errors;
        Assert.Contains(errors, error =>
            error.StartsWith("content/Sprites/Colours/a.svg:2: error: no colour is called \"rde\"", StringComparison.Ordinal));
        Assert.Contains(errors, error =>
            error.StartsWith("content/Sprites/Settings/a.svg:1: error: the rim would be cut off", StringComparison.Ordinal));
    }
}
