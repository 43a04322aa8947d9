namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.IO;
using SkiaSharp;

/// <summary>
/// The game's own fonts, which look the same on every computer: <see cref="Serif"/> (bold, for names, titles and numbers) and
/// <see cref="Sans"/> (for long texts). Only signs that they lack come from the fonts of the system.
/// </summary>
public sealed class Fonts
{
    public const string Serif = "Serif";
    public const string Sans = "Sans";

    // They never change, so all games of a process share them.
    private static readonly Lazy<SKTypeface>[] Typefaces = [Own("Serif"), Own("Sans"), Own("SerifTraditional"), Own("SansTraditional")];

    private readonly FontFace?[] faces = new FontFace?[Typefaces.Length];
    private readonly Dictionary<string, string> aliases = new(StringComparer.Ordinal);
    private readonly Dictionary<int, FontFace?> substitutes = [];

    public static Fonts Current => GameContext.Current.Get<Fonts>();

    /// <summary>Inline pictures that lie across the characters beside them instead of taking room: strokes through a text.</summary>
    public HashSet<string> OverlaySprites { get; } = new(StringComparer.Ordinal);

    /// <summary>Prefers the forms of signs and the centred punctuation of traditional Chinese, in texts laid out from now on.</summary>
    public bool IsTraditional { get; set; }

    /// <summary>Gives a font another name.</summary>
    public void Define(string name, string font) => aliases[name] = font;

    public bool Has(string name) => name is Serif or Sans || aliases.ContainsKey(name);

    /// <summary>The face for a name; an unknown one gives the serif.</summary>
    public FontFace Get(string name)
    {
        int index = (aliases.GetValueOrDefault(name, name) == Sans ? 1 : 0) + (IsTraditional ? 2 : 0);
        return faces[index] ??= new FontFace(Typefaces[index].Value);
    }

    /// <summary>The face that draws a character which a font lacks.</summary>
    internal FontFace? Substitute(int character)
    {
        if (!substitutes.TryGetValue(character, out var face))
        {
            var found = SKFontManager.Default.MatchCharacter(character);
            substitutes[character] = face = found is null ? null : new FontFace(found);
        }

        return face;
    }

    private static unsafe Lazy<SKTypeface> Own(string name) => new(() =>
    {
        // It is read where it lies, in the memory of the program itself.
        var file = (UnmanagedMemoryStream)typeof(Fonts).Assembly.GetManifestResourceStream(name + ".otf")!;
        return SKTypeface.FromData(SKData.Create((nint)file.PositionPointer, (int)file.Length));
    });
}
