namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using SkiaSharp;

/// <summary>
/// The fonts of the system under the game's own names. <see cref="Serif"/> (bold, for names, titles and numbers) and
/// <see cref="Sans"/> (for long texts) are always there.
/// </summary>
public sealed class Fonts
{
    public const string Serif = "Serif";
    public const string Sans = "Sans";

    private static readonly string[] SerifFamilies =
        ["Noto Serif CJK SC", "Noto Serif SC", "Source Han Serif SC", "Source Han Serif CN", "Songti SC", "STSong", "SimSun", "Noto Serif CJK JP"];

    private static readonly string[] SansFamilies =
        ["Noto Sans CJK SC", "Noto Sans SC", "Source Han Sans SC", "Source Han Sans CN", "PingFang SC", "Microsoft YaHei", "WenQuanYi Micro Hei", "SimHei", "Noto Sans CJK JP"];

    private static readonly string[] TraditionalSerifFamilies = ["Noto Serif CJK TC", "Noto Serif TC", "Source Han Serif TC", "Source Han Serif TW", "Songti TC"];

    private static readonly string[] TraditionalSansFamilies = ["Noto Sans CJK TC", "Noto Sans TC", "Source Han Sans TC", "Source Han Sans TW", "PingFang TC"];

    private readonly Dictionary<(bool IsSans, bool IsTraditional), FontFace> faces = [];
    private readonly Dictionary<string, string> aliases = new(StringComparer.Ordinal);
    private readonly Dictionary<int, FontFace?> substitutes = [];

    public static Fonts Current => GameContext.Current.Get<Fonts>();

    /// <summary>Whether the system has any font with Chinese signs.</summary>
    public bool CanWriteChinese => Get(Serif).AdvanceOf('纸') > 0;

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
        bool isSans = aliases.GetValueOrDefault(name, name) == Sans;
        if (!faces.TryGetValue((isSans, IsTraditional), out var face))
        {
            string[] preferred = !IsTraditional ? [] : isSans ? TraditionalSansFamilies : TraditionalSerifFamilies;
            faces[(isSans, IsTraditional)] = face = isSans
                ? Load([.. preferred, .. SansFamilies], new SKFontStyle(SKFontStyleWeight.Medium, SKFontStyleWidth.Normal, SKFontStyleSlant.Upright))
                : Load([.. preferred, .. SerifFamilies], SKFontStyle.Bold);
        }

        return face;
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

    private static FontFace Load(string[] families, SKFontStyle style)
    {
        foreach (string family in families)
        {
            // Some systems answer with another family rather than none.
            if (SKFontManager.Default.MatchFamily(family, style) is { } found && new FontFace(found) is var face && face.AdvanceOf('纸') > 0)
            {
                return face;
            }
        }

        EngineLog.Warning("No Chinese font was found; texts may show empty boxes.");
        return new FontFace(SKFontManager.Default.MatchCharacter('纸') ?? SKTypeface.Default);
    }
}
