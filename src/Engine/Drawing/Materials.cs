namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;

/// <summary>
/// The shared materials by name. A name may carry a folder ("Materials/Frame"). Font materials need no entry: their name
/// says how they look, a colour word with "Outer" or "Outline" and a thickness ("Serif_whiteOuter 1").
/// </summary>
public sealed class Materials
{
    private const float OutlineStep = 0.045f;

    private static readonly (string Word, Color Color)[] Words =
    [
        ("white", new Color(0.98f, 0.95f, 0.88f)),
        ("black", new Color(0.16f, 0.11f, 0.1f)),
        ("red", new Color(0.6f, 0.16f, 0.13f)),
        ("green", new Color(0.16f, 0.36f, 0.2f)),
        ("blue", new Color(0.13f, 0.27f, 0.48f)),
        ("yellow", new Color(0.62f, 0.42f, 0.08f)),
        ("purple", new Color(0.33f, 0.18f, 0.45f)),
        ("brown", new Color(0.3f, 0.18f, 0.1f)),
    ];

    private readonly Dictionary<string, Material?> materials = new(StringComparer.Ordinal);

    public static Materials Current => GameContext.Current.Get<Materials>();

    public Material Add(Material material)
    {
        materials[material.Name] = material;
        return material;
    }

    /// <summary>The shared material of a name, or none.</summary>
    public Material? Find(string name)
    {
        if (!materials.TryGetValue(name, out Material? material))
        {
            materials[name] = material = FromFontName(name);
        }

        return material;
    }

    /// <summary>All materials whose name begins with a folder, in the order they were added.</summary>
    public List<Material> In(string folder)
    {
        var found = new List<Material>();
        foreach (Material? material in materials.Values)
        {
            if (material is not null && material.Name.StartsWith(folder, StringComparison.Ordinal))
            {
                found.Add(material);
            }
        }

        return found;
    }

    /// <summary>Reads materials from lines of a name and properties ("_ColorX=#FFE7B0", "_GrayIntensity=0.5") with tabs between.</summary>
    public void Load(TextReader reader)
    {
        while (reader.ReadLine() is { } line)
        {
            if (line.Length == 0 || line[0] == '#')
            {
                continue;
            }

            string[] cells = line.Split('\t');
            var material = new Material(cells[0]);
            foreach (string cell in cells.AsSpan(1))
            {
                int equals = cell.IndexOf('=', StringComparison.Ordinal);
                string value = cell[(equals + 1)..];
                if (value.StartsWith('#'))
                {
                    material.SetColor(cell[..equals], Color.Parse(value));
                }
                else
                {
                    material.SetNumber(cell[..equals], float.Parse(value, CultureInfo.InvariantCulture));
                }
            }

            Add(material);
        }
    }

    private static Material? FromFontName(string name)
    {
        string look = name[(name.LastIndexOfAny(['_', '/']) + 1)..];
        int at = Math.Max(look.IndexOf("Outer", StringComparison.Ordinal), look.IndexOf("Outline", StringComparison.Ordinal));
        if (at < 0)
        {
            return null;
        }

        float thickness = look.LastIndexOf(' ') is > 0 and var space && float.TryParse(look.AsSpan(space + 1), CultureInfo.InvariantCulture, out float given) ? given : 1;
        foreach ((string word, Color color) in Words)
        {
            if (look.StartsWith(word, StringComparison.OrdinalIgnoreCase))
            {
                return new Material(name).SetNumber(Material.OutlineWidth, thickness * OutlineStep).SetColor(Material.OutlineColor, color);
            }
        }

        return null;
    }
}
