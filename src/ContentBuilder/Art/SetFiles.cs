/*
 * Gathers the painted sprites of one set and writes them as one picture file with a tab-separated
 * index. The constructor takes the sprites from the store and, unless the set is kept apart, makes
 * an atlas and its key. The caller must have the atlas drawn into the store under that key before
 * it calls Write, which just reads it back.
 */
namespace Dusmere.ContentBuilder.Art;

using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Text;

/// <summary>The files of a set whose pictures are painted: an atlas, or the pictures one after another, and their index.</summary>
internal sealed class SetFiles
{
    private readonly SpriteSet set;
    private readonly List<Sprite> sprites;

    public SetFiles(SpriteSet set, IReadOnlyList<Picture> pictures, SharedStore store)
    {
        this.set = set;
        sprites = [.. pictures.SelectMany(picture => picture.Sprites(store))];
        if (set.IsApart)
        {
            return;
        }

        // The atlas is made before its key, as the key takes in X and Y of each sprite: the same
        // pictures in other places need another atlas.
        Atlas = new Atlas(set, sprites);
        AtlasKey = SharedStore.KeyOf(
        [
            Fingerprint.OfCode("Art"),
            .. pictures.Select(picture => picture.Key),
            .. sprites.Select(sprite => $"{sprite.X} {sprite.Y}"),
        ]);
    }

    /// <summary>None for a set whose pictures are kept apart.</summary>
    public Atlas? Atlas { get; }

    public string AtlasKey { get; } = "";

    /// <summary>The paths of a set's two files below the output folder.</summary>
    public static (string Pictures, string Index) NamesOf(SpriteSet set) =>
        ($"Sprites/{set.Name}.{(set.IsApart ? "pack" : "webp")}", $"Sprites/{set.Name}.txt");

    public void Write(BuildContext context, SharedStore store)
    {
        var index = new StringBuilder();
        using var pack = new MemoryStream();
        foreach (var sprite in sprites)
        {
            string cells = Cells(sprite);
            if (set.IsApart)
            {
                // Position is read before the writes, so it tells where Data begins; Small follows
                // right behind. With 100 and 20 bytes the first sprite gets 0, 100, 20 and the
                // next one starts at 120.
                cells += $"\t{pack.Position}\t{sprite.Data.Length}\t{sprite.Small.Length}";
                pack.Write(sprite.Data);
                pack.Write(sprite.Small);
            }

            // Each further name gets a line of its own with the same cells, so the picture itself
            // is stored once.
            foreach (string? name in sprite.Settings.Also.Prepend(sprite.Name))
            {
                index.Append(name).Append('\t').Append(cells).Append('\n');
            }
        }

        var names = NamesOf(set);
        context.Write(names.Pictures, set.IsApart ? pack.ToArray() : store.Read(AtlasKey));
        context.Write(names.Index, Encoding.UTF8.GetBytes(index.ToString()));

        // The game takes an atlas where it finds one.
        if (set.IsApart)
        {
            File.Delete(Path.Combine(context.Output, "Sprites", set.Name + ".webp"));
        }
    }

    private static string Cells(Sprite sprite)
    {
        var settings = sprite.Settings;
        // The index has no header: the order alone tells the numbers apart.
        float[] numbers =
        [
            sprite.X, sprite.Y, sprite.Size.Width, sprite.Size.Height, sprite.Width, sprite.Height,
            settings.PivotX, settings.PivotY, .. settings.Border,
        ];
        return string.Join('\t', numbers.Select(number => number.ToString("0.####", CultureInfo.InvariantCulture)));
    }
}
