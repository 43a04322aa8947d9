namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Linq;

/// <summary>The sprites of one set by name. Few of a large set are asked for, so the line of each is only read then.</summary>
internal sealed class SpriteIndex(string set, Func<string, Sprite> read)
{
    private readonly Dictionary<string, string> lines = new(StringComparer.Ordinal);
    private readonly Dictionary<string, Sprite?> made = new(StringComparer.Ordinal);

    /// <summary>In the order of the index.</summary>
    public IReadOnlyCollection<string> Names => lines.Keys;

    public IEnumerable<Sprite> All => lines.Keys.Select(Find).OfType<Sprite>();

    /// <summary>Adds a line, which begins with the name and a tab.</summary>
    public void Add(string line) => lines[line[..int.Max(0, line.IndexOf('\t', StringComparison.Ordinal))]] = line;

    public void Add(Sprite sprite)
    {
        lines[sprite.Name] = "";
        made[sprite.Name] = sprite;
    }

    public Sprite? Find(string name)
    {
        if (made.TryGetValue(name, out var sprite) || !lines.TryGetValue(name, out string? line))
        {
            return sprite;
        }

        try
        {
            sprite = read(line);
        }
        catch (Exception failure) when (failure is FormatException or IndexOutOfRangeException or ArgumentException)
        {
            EngineLog.Error($"The sprite set \"{set}\" cannot be read: {failure.Message}");
        }

        return made[name] = sprite;
    }

    public void Destroy()
    {
        foreach (var sprite in made.Values)
        {
            sprite?.Destroy();
        }
    }
}
