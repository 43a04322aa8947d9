namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using SkiaSharp;

/// <summary>
/// Sprites by set and name. A set is an image "NAME.webp" with an index "NAME.txt" beside it, one sprite a line with tabs between:
/// name; x, y, w, h in pixels; width, height in units; pivot x, pivot y; borders left, bottom, right, top in units.
/// A set of which little is seen at once is "NAME.pack" instead, its pictures one after another; then start and length in bytes follow,
/// and the length of the small edition that lies behind a large picture.
/// </summary>
public sealed class SpriteSets : IDisposable
{
    private readonly Dictionary<string, SpriteIndex> sets = new(StringComparer.Ordinal);
    private readonly Dictionary<string, SpriteSheet> sheets = new(StringComparer.Ordinal);
    private readonly HashSet<string> unused = new(StringComparer.Ordinal);
    private readonly Dictionary<string, Action?> waiting = new(StringComparer.Ordinal);
    private readonly Dictionary<string, Reading> reading = new(StringComparer.Ordinal);
    private readonly HashSet<(string Set, string Name)> reported = [];
    private string? folder;

    public static SpriteSets Current => GameContext.Current.Get<SpriteSets>();

    /// <summary>Sets that <see cref="UnloadAll"/> leaves alone, for what is shown while scenes change.</summary>
    public HashSet<string> Kept { get; } = new(StringComparer.Ordinal);

    /// <summary>Whether large pictures are drawn from their small editions, which have one pixel a unit.</summary>
    public bool AreSmall { get; set; }

    /// <summary>The folder of the sets; "Sprites" among the game's resources when nothing else is set.</summary>
    public string Folder { get => folder ?? Path.Combine(Resources.Current.Root, "Sprites"); set => folder = value; }

    /// <summary>A sprite, or none (and one line in the log) when there is no such set or name.</summary>
    public Sprite? Get(string set, string name)
    {
        if (Find(set, name) is { } sprite)
        {
            return sprite;
        }

        if (reported.Add((set, name)))
        {
            EngineLog.Error($"There is no sprite \"{name}\" in the set \"{set}\".");
        }

        return null;
    }

    /// <summary>The same without a word in the log.</summary>
    public Sprite? Find(string set, string name) => Load(set).Find(name);

    /// <summary>
    /// Hands over a sprite: inside the call when its set is loaded, else in a later frame, after a worker has read it. Nothing is
    /// called when it is missing.
    /// </summary>
    public void Get(string set, string name, Action<Sprite> whenThere)
    {
        Preload(set, Deliver);

        void Deliver()
        {
            if (Get(set, name) is { } sprite)
            {
                whenThere(sprite);
            }
        }
    }

    /// <summary>Lets a worker read a set, so that its first use costs nothing. The call runs at once when it is there already.</summary>
    public void Preload(string set, Action? whenThere = null)
    {
        if (sets.ContainsKey(set) || sheets.ContainsKey(set))
        {
            Load(set);
            whenThere?.Invoke();
            return;
        }

        bool isOnItsWay = waiting.TryGetValue(set, out var others);
        waiting[set] = others + whenThere;
        if (!isOnItsWay)
        {
            LoadLater(set);
        }
    }

    /// <summary>
    /// Lets workers unpack pictures that are kept apart, so that drawing them in the next moments costs no frame. The call runs
    /// at once when there is nothing to do, or no window.
    /// </summary>
    public void Unpack(IEnumerable<Sprite?> sprites, Action? whenReady = null)
    {
        SKImage[] packed =
        [
            .. sprites.OfType<Sprite>()
                .Where(static sprite => sprite.IsAlive() && sprite.Image.IsLazyGenerated)
                .Select(static sprite => sprite.Image)
                .Distinct(),
        ];
        if (packed.Length == 0 || Renderer.Current.Graphics is null)
        {
            whenReady?.Invoke();
            return;
        }

        var answers = GameContext.Current.Get<MainThread>();
        GameContext.Current.Get<WorkerPool>().Start(() =>
        {
            Unpacker.Unpack(packed);
            if (whenReady is not null)
            {
                answers.Post(whenReady);
            }
        });
    }

    /// <summary>
    /// Brings the pictures of a set that is kept apart to the graphics card in the background, and keeps them there until the
    /// set is unloaded: for a scenery, which is needed all at once.
    /// </summary>
    public void Upload(string set)
    {
        if (Renderer.Current.Graphics is not { } graphics)
        {
            return;
        }

        Sprite[] sprites = [.. Load(set).All.Where(static sprite => sprite.Image.IsLazyGenerated && sprite.Cut is null)];
        var answers = GameContext.Current.Get<MainThread>();
        GameContext.Current.Get<WorkerPool>().Start(() =>
        {
            foreach (var sprite in sprites)
            {
                // Its shadow needs the pixels too, and finds them unpacked now.
                var edition = sprite.Edition;
                var pixels = edition.Image.ToRasterImage(ensurePixelData: true);
                SoftShadow.Of(sprite);
                answers.Post(() =>
                {
                    using (pixels)
                    {
                        edition.Uploaded ??= sprite.IsDestroyed
                            ? null
                            : pixels?.ToTextureImage(graphics, mipmapped: edition == sprite, budgeted: false);
                    }
                });
            }
        });
    }

    /// <summary>
    /// Takes off the graphics card what has not been drawn for so long: for a screen that leafs through hundreds of pictures.
    /// </summary>
    public static void ForgetUnseen(float seconds) => Renderer.Current.ForgetPictures((long)(seconds * 1000));

    /// <summary>Whether a set is there to be used at once.</summary>
    public bool IsLoaded(string set) => sets.ContainsKey(set);

    /// <summary>All names of a set, in the order of its index.</summary>
    public IReadOnlyCollection<string> Names(string set) => Load(set).Names;

    /// <summary>Adds a sprite made by code.</summary>
    public void Add(string set, Sprite sprite) => Load(set).Add(sprite);

    /// <summary>Drops the sprites of a set; whoever still shows one of them draws nothing.</summary>
    public void Unload(string set)
    {
        if (sets.Remove(set, out var sprites))
        {
            sprites.Destroy();
            unused.Add(set);
        }
    }

    /// <summary>Drops the sprites of a set and its image: for large pictures that will not be seen again soon.</summary>
    public void Release(string set)
    {
        Unload(set);
        unused.Remove(set);
        if (sheets.Remove(set, out var sheet))
        {
            sheet.Dispose();
        }
    }

    /// <summary>
    /// Drops all sprites. The images stay for the next scene, which mostly needs the same; those that it did not use go at the next call.
    /// </summary>
    public void UnloadAll()
    {
        foreach (string set in unused)
        {
            if (sheets.Remove(set, out var sheet))
            {
                sheet.Dispose();
            }
        }

        unused.Clear();
        foreach (string set in new List<string>(sets.Keys))
        {
            if (!Kept.Contains(set))
            {
                Unload(set);
            }
        }
    }

    public void Dispose()
    {
        sets.Keys.ToList().ForEach(Unload);
        foreach (var sheet in sheets.Values)
        {
            sheet.Dispose();
        }

        sheets.Clear();
    }

    private void LoadLater(string set)
    {
        string file = ImageFile(set);
        var answers = GameContext.Current.Get<MainThread>();
        var read = new Reading();
        reading[set] = read;
        read.Work = GameContext.Current.Get<WorkerPool>().Start(() =>
        {
            read.Sheet = ReadSheet(file);
            answers.Post(() =>
            {
                Load(set);
                if (waiting.Remove(set, out var calls))
                {
                    calls?.Invoke();
                }
            });
        });
    }

    /// <summary>The image of a set; one that a worker reads is waited for, not read twice.</summary>
    private SpriteSheet? FindSheet(string set)
    {
        if (!sheets.TryGetValue(set, out var sheet))
        {
            if (reading.Remove(set, out var read))
            {
                read.Work?.Finish();
                sheet = read.Sheet;
            }
            else
            {
                sheet = ReadSheet(ImageFile(set));
            }

            if (sheet is not null)
            {
                sheets[set] = sheet;
            }
        }

        return sheet;
    }

    // Texts name sprites too, also those that come from outside: no name leads out of the folder.
    private string ImageFile(string set) => Path.GetFileName(set) == set ? Path.Combine(Folder, set + ".webp") : "";

    private SpriteIndex Load(string set) => sets.TryGetValue(set, out var sprites) ? sprites : ReadIndex(set);

    private SpriteIndex ReadIndex(string set)
    {
        unused.Remove(set);
        string pack = Path.ChangeExtension(ImageFile(set), ".pack");
        var sheet = FindSheet(set);
        var sprites = new SpriteIndex(set, line => Read(line, sheet, pack));
        sets[set] = sprites;
        if (sheet is null && !File.Exists(pack))
        {
            return sprites;
        }

        try
        {
            foreach (string line in File.ReadLines(Path.ChangeExtension(ImageFile(set), ".txt")))
            {
                sprites.Add(line);
            }
        }
        catch (IOException failure)
        {
            EngineLog.Error($"The sprite set \"{set}\" cannot be read: {failure.Message}");
        }

        return sprites;
    }

    /// <summary>Reads and unpacks an image; none when there is no such file or it is damaged.</summary>
    private static SpriteSheet? ReadSheet(string file)
    {
        if (!File.Exists(file))
        {
            return null;
        }

        var pixels = SKBitmap.Decode(file);
        pixels?.SetImmutable();
        return pixels is null ? null : new SpriteSheet(pixels);
    }

    private Sprite Read(string line, SpriteSheet? sheet, string pack)
    {
        string[] cells = line.Split('\t');
        var source = SKRect.Create(Number(1), Number(2), Number(3), Number(4));
        if (sheet is not null)
        {
            return Make(new(sheet.Image), source, small: null);
        }

        var (start, length, smallLength) = (Bytes(13), Bytes(14), Bytes(15));
        var units = SKRect.Create(MathF.Round(Number(5)), MathF.Round(Number(6)));
        var small = smallLength == 0 ? null : Make(ReadLater(pack, start + length, smallLength), units, small: null);
        return Make(ReadLater(pack, start, length), source, small);

        Sprite Make(Lazy<SKImage> image, SKRect part, Sprite? small) => new(cells[0], image, part, Number(5), Number(6))
        {
            Cut = sheet?.Cut(part),
            Small = small is null ? null : (small, this),
            PivotX = Number(7),
            PivotY = Number(8),
            Border = (Number(9), Number(10), Number(11), Number(12)),
        };

        float Number(int cell) => float.Parse(cells[cell], CultureInfo.InvariantCulture);

        int Bytes(int cell) => cell < cells.Length ? int.Parse(cells[cell], CultureInfo.InvariantCulture) : 0;
    }

    /// <summary>
    /// A picture of its own is read when it is first wanted, and stays packed: it is unpacked when it is drawn, and forgotten when
    /// it has not been for a while.
    /// </summary>
    private static Lazy<SKImage> ReadLater(string pack, int start, int length) => new(() =>
    {
        try
        {
            using var file = File.OpenHandle(pack);
            byte[] bytes = new byte[length];
            RandomAccess.Read(file, bytes, start);
            return SKImage.FromEncodedData(bytes) ?? throw new IOException($"there is no picture at byte {start}");
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error($"The sprite set \"{Path.GetFileNameWithoutExtension(pack)}\" cannot be read: {failure.Message}");
            return SKImage.FromPixelCopy(new SKImageInfo(1, 1), new byte[4]);
        }
    });

    /// <summary>An image that a worker unpacks.</summary>
    private sealed class Reading
    {
        public WorkItem? Work { get; set; }

        public SpriteSheet? Sheet { get; set; }
    }
}
