namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using SkiaSharp;

/// <summary>
/// Sprites by set and name. A set is an image "NAME.webp" with an index "NAME.txt" beside it, one sprite a line with tabs between:
/// name; x, y, w, h in pixels; width, height in units; pivot x, pivot y; borders left, bottom, right, top in units.
/// </summary>
public sealed class SpriteSets : IDisposable
{
    private readonly Dictionary<string, Dictionary<string, Sprite>> sets = new(StringComparer.Ordinal);
    private readonly HashSet<(string Set, string Name)> reported = [];

    public static SpriteSets Current => GameContext.Current.Get<SpriteSets>();

    /// <summary>The folder of the sets.</summary>
    public string Folder { get; set; } = Path.Combine(AppContext.BaseDirectory, "Content", "Sprites");

    /// <summary>A sprite, or none (and one line in the log) when there is no such set or name.</summary>
    public Sprite? Get(string set, string name)
    {
        if (Find(set, name) is { } sprite)
        {
            return sprite;
        }

        if (reported.Add((set, name)))
        {
            EngineLog.Warning($"There is no sprite \"{name}\" in the set \"{set}\".");
        }

        return null;
    }

    /// <summary>The same without a word in the log.</summary>
    public Sprite? Find(string set, string name) => Load(set).GetValueOrDefault(name);

    /// <summary>Hands over a sprite: inside the call when its set is loaded, else in a later frame; not at all when it is missing.</summary>
    public void Get(string set, string name, Action<Sprite> whenThere)
    {
        if (sets.ContainsKey(set))
        {
            if (Get(set, name) is { } sprite)
            {
                whenThere(sprite);
            }
        }
        else
        {
            Tweens.Delay(0, () => Get(set, name, whenThere, Load(set)));
        }
    }

    /// <summary>All names of a set, in the order of its index.</summary>
    public IReadOnlyCollection<string> Names(string set) => Load(set).Keys;

    /// <summary>Adds a sprite made by code.</summary>
    public void Add(string set, Sprite sprite) => Load(set)[sprite.Name] = sprite;

    /// <summary>Drops a set; whoever still shows one of its sprites draws nothing.</summary>
    public void Unload(string set)
    {
        if (sets.Remove(set, out Dictionary<string, Sprite>? sprites))
        {
            SKImage? image = null;
            foreach (Sprite sprite in sprites.Values)
            {
                sprite.IsDestroyed = true;
                if (image != sprite.Image)
                {
                    image = sprite.Image;
                    image.Dispose();
                }
            }
        }
    }

    public void UnloadAll()
    {
        foreach (string set in new List<string>(sets.Keys))
        {
            Unload(set);
        }
    }

    public void Dispose() => UnloadAll();

    private void Get(string set, string name, Action<Sprite> whenThere, Dictionary<string, Sprite> loaded)
    {
        if (loaded.ContainsKey(name) || Get(set, name) is not null)
        {
            whenThere(loaded[name]);
        }
    }

    private Dictionary<string, Sprite> Load(string set)
    {
        if (sets.TryGetValue(set, out Dictionary<string, Sprite>? sprites))
        {
            return sprites;
        }

        sets[set] = sprites = new Dictionary<string, Sprite>(StringComparer.Ordinal);
        string index = Path.Combine(Folder, set + ".txt");
        try
        {
            if (File.Exists(index) && SKImage.FromEncodedData(Path.ChangeExtension(index, ".webp")) is { } image)
            {
                foreach (string line in File.ReadLines(index))
                {
                    Sprite sprite = Read(line, image);
                    sprites[sprite.Name] = sprite;
                }
            }
        }
        catch (Exception failure) when (failure is IOException or FormatException or IndexOutOfRangeException)
        {
            EngineLog.Error($"The sprite set \"{set}\" cannot be read: {failure.Message}");
        }

        return sprites;
    }

    private static Sprite Read(string line, SKImage image)
    {
        string[] cells = line.Split('\t');
        return new Sprite(cells[0], image, SKRect.Create(Number(1), Number(2), Number(3), Number(4)), Number(5), Number(6))
        {
            PivotX = Number(7),
            PivotY = Number(8),
            Border = (Number(9), Number(10), Number(11), Number(12)),
        };

        float Number(int cell) => float.Parse(cells[cell], CultureInfo.InvariantCulture);
    }
}
