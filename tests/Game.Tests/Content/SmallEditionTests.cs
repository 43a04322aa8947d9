/*
 * Checks that sprites already handed out follow a switch between the full and the small edition.
 * It loads each sprite of each pack once, then flips AreSmall and measures the same objects again.
 */
namespace Dusmere.Game.Tests.Content;

using System.IO;
using System.Linq;
using Dusmere.Engine;
using Xunit;

public sealed class SmallEditionTests
{
    [Fact]
    public void A_sprite_that_is_already_shown_changes_its_edition_and_is_drawn_whole_from_either()
    {
        using var host = new HeadlessHost();
        var sets = SpriteSets.Current;
        Sprite[] sprites =
        [
            .. Directory.GetFiles(sets.Folder, "*.pack").Select(static file => Path.GetFileNameWithoutExtension(file))
                .SelectMany(set => sets.Names(set).Select(name => sets.Get(set, name)!)),
        ];

        // Taken before the first switch, as the measure for both later checks.
        long full = Pixels();
        sets.AreSmall = true;
        // The small edition must have at most 80 percent of the pixels, but not none.
        Assert.InRange(Pixels(), 1, full * 0.8);
        sets.AreSmall = false;
        Assert.Equal(full, Pixels());

        // Besides adding up the area, each call checks that every sprite's source rectangle has
        // the size of its current image. The sum is a long, since many images could overflow an
        // int.
        long Pixels()
        {
            Assert.All(sprites, static sprite => Assert.Equal(
                (sprite.Name, sprite.Source.Width, sprite.Source.Height),
                (sprite.Name, sprite.Image.Width, sprite.Image.Height)));
            return sprites.Sum(static sprite => (long)sprite.Image.Width * sprite.Image.Height);
        }
    }
}
