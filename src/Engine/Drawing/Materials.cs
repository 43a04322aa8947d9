/*
 * Keeps materials in two tables, one by full name and one by the part after the last slash. The
 * constructor fills them from the "Materials" text, if there is one, through Read, ReadLine and
 * Add. Find tries the full name, then the short one, and at last builds an outline material from
 * the words in the name. What it builds is remembered under the short name only, so In does not
 * list it.
 */
namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Globalization;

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

    private readonly Dictionary<string, Material> materials = new(StringComparer.Ordinal);
    /// <summary>
    /// Null marks a name that was looked up and gave nothing.
    /// </summary>
    private readonly Dictionary<string, Material?> shortNames = new(StringComparer.Ordinal);

    public Materials()
    {
        if (Resources.Current.Text("Materials") is { } text)
        {
            Read(text);
        }
    }

    public static Materials Current => GameContext.Current.Get<Materials>();

    public Material Add(Material material)
    {
        materials[material.Name] = material;
        // When two folders hold the same short name, the later material takes it; the earlier one
        // is still found by its full name.
        shortNames[ShortName(material.Name)] = material;
        return material;
    }

    /// <summary>The shared material of a name, with or without its folder, or none.</summary>
    public Material? Find(string name)
    {
        if (materials.TryGetValue(name, out var material))
        {
            return material;
        }

        string shortName = ShortName(name);
        if (!shortNames.TryGetValue(shortName, out material))
        {
            // A failure is remembered too, so the name is taken apart only once. A later Add with
            // this short name replaces the null.
            shortNames[shortName] = material = FromFontName(name);
        }

        return material;
    }

    /// <summary>All authored materials whose name begins with a folder, in the order of their file.</summary>
    public List<Material> In(string folder)
    {
        var found = new List<Material>();
        foreach (var material in materials.Values)
        {
            // A plain comparison of beginnings: "Materials/Fr" also matches "Materials/Frame", so
            // a folder should be given with its slash.
            if (material.Name.StartsWith(folder, StringComparison.Ordinal))
            {
                found.Add(material);
            }
        }

        return found;
    }

    /// <summary>
    /// Reads lines of a name and its properties: "Materials/Frame: _ColorX=#FFE7B0 _GrayIntensity=0.5". A wrong one is a
    /// <see cref="FormatException"/> that begins with its number.
    /// </summary>
    public void Read(string text)
    {
        int number = 0;
        foreach (string line in text.Split('\n', StringSplitOptions.TrimEntries))
        {
            // Blank lines and comments count as well, so the number in a failure matches the line
            // in the text.
            number++;
            if (line.Length > 0 && line[0] != '#')
            {
                try
                {
                    // Lines before a wrong one stay added when the exception leaves.
                    Add(ReadLine(line));
                }
                catch (Exception failure) when (failure is FormatException or ArgumentException)
                {
                    throw new FormatException($"{number}: {failure.Message}");
                }
            }
        }
    }

    private static string ShortName(string name) => name[(name.LastIndexOf('/') + 1)..];

    private static Material ReadLine(string line)
    {
        int colon = line.IndexOf(':', StringComparison.Ordinal);
        var material = new Material(line[..(colon < 0 ? line.Length : colon)]);
        // Skips the name and its colon: after "Materials/Frame:" the properties begin at 16.
        // Without a colon the whole line is the name and nothing is left to split.
        foreach (string property in line[(material.Name.Length + (colon < 0 ? 0 : 1))..].Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            // Exactly one equals sign is accepted; "a" and "a=b=c" both fail.
            if (property.Split('=') is not [var name, var value])
            {
                throw new FormatException($"\"{property}\" is no property like _GrayIntensity=1.");
            }

            if (value.StartsWith('#'))
            {
                material.SetColor(name, Color.Parse(value));
            }
            else
            {
                material.SetNumber(name, float.Parse(value, CultureInfo.InvariantCulture));
            }
        }

        return material;
    }

    private static Material? FromFontName(string name)
    {
        // Leaves "whiteOuter 1" of "Serif_whiteOuter 1"; a name with neither sign stays whole.
        string look = name[(name.LastIndexOfAny(['_', '/']) + 1)..];
        int at = Math.Max(look.IndexOf("Outer", StringComparison.Ordinal), look.IndexOf("Outline", StringComparison.Ordinal));
        if (at < 0)
        {
            return null;
        }

        // The thickness is the number after the last space, or 1 when there is none or it cannot
        // be read. "whiteOuter 2" gives a width of 2 * 0.045 = 0.09.
        float thickness = look.LastIndexOf(' ') is > 0 and var space
            && float.TryParse(look.AsSpan(space + 1), CultureInfo.InvariantCulture, out float given)
                ? given
                : 1;
        // The colour word must open the look, in any case of letters; without a known one there is
        // no material.
        foreach ((string word, var color) in Words)
        {
            if (look.StartsWith(word, StringComparison.OrdinalIgnoreCase))
            {
                return new Material(name).SetNumber(Material.OutlineWidth, thickness * OutlineStep).SetColor(Material.OutlineColor, color);
            }
        }

        return null;
    }
}
