/*
 * Reads named colours from a text file and answers for them and their shades. Only the colours of
 * the file are stored; TryFind works out a shade at each request by taking endings off the name
 * until a known colour is left, then mixing on the way back.
 */
namespace Dusmere.ContentBuilder.Art;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using SkiaSharp;

/// <summary>
/// The named colours of the whole book. Every colour has shades ("red-light", "red-dark" ...), so that all
/// materials turn to the same warm lantern light and the same violet shade.
/// </summary>
internal sealed class Palette
{
    private static readonly SKColor Lantern = SKColor.Parse("#FFF0C8");
    private static readonly SKColor Dusk = SKColor.Parse("#2A2350");
    private readonly Dictionary<string, SKColor> colours = [];

    /// <summary>Every colour, and each of its shades.</summary>
    public IEnumerable<string> Names =>
        colours.Keys.SelectMany(name => new[] { name, name + "-pale", name + "-light", name + "-dark", name + "-deep" });

    public static Palette Load(string file)
    {
        var palette = new Palette();
        string[] lines = File.ReadAllLines(file);
        for (int i = 0; i < lines.Length; i++)
        {
            string text = lines[i].Trim();
            if (text.Length == 0 || text[0] == '#')
            {
                continue;
            }

            string[] parts = text.Split(':', 2, StringSplitOptions.TrimEntries);
            if (parts.Length < 2 || !SKColor.TryParse(parts[1].Trim('"'), out var colour))
            {
                // Lines are counted from 1 in the message, with blank ones and comments included.
                throw new ArtException(file, i + 1, "a colour is written as name: \"#RRGGBB\"");
            }

            // A name that comes twice keeps its last colour.
            palette.colours[parts[0]] = colour;
        }

        return palette;
    }

    /// <summary>Finds "red", "red-dark" or "#B24A3F-light"; shades may be chained.</summary>
    public bool TryFind(string name, out SKColor colour)
    {
        // The full name goes first, so a colour whose own name has a dash is found, and a
        // "red-dark" from the file wins over the calculated one.
        if (colours.TryGetValue(name, out colour))
        {
            return true;
        }

        if (name.StartsWith('#') && SKColor.TryParse(name, out colour))
        {
            return true;
        }

        int dash = name.LastIndexOf('-');
        // Each round drops the last ending, so "red-dark-light" is red, darkened, then lightened.
        // A name without a dash, or with one only at its start, ends the search.
        if (dash <= 0 || !TryFind(name[..dash], out var parent))
        {
            return false;
        }

        // "#B24A3F-light" moves 178, 74, 63 by 0.28 towards 255, 240, 200 and gives 199, 120, 101.
        SKColor? shade = name[(dash + 1)..] switch
        {
            "pale" => Mix(parent, Lantern, 0.58f),
            "light" => Mix(parent, Lantern, 0.28f),
            "dark" => Mix(parent, Dusk, 0.26f),
            "deep" => Mix(parent, Dusk, 0.52f),
            _ => null,
        };
        colour = shade ?? default;
        return shade != null;
    }

    /// <summary>
    /// Part 0 gives a and 1 gives b; fractions are cut off, and the result is opaque whatever the
    /// alpha of a.
    /// </summary>
    private static SKColor Mix(SKColor a, SKColor b, float part) => new(
        (byte)(a.Red + (b.Red - a.Red) * part),
        (byte)(a.Green + (b.Green - a.Green) * part),
        (byte)(a.Blue + (b.Blue - a.Blue) * part));
}
