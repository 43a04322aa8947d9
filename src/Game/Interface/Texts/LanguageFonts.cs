namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>
/// The fonts of the languages. All of them stand for the serif, which draws both scripts; a text that uses a font by
/// role ("Serif", "Sans") keeps it in every language.
/// </summary>
public static class LanguageFonts
{
    public const string Simplified = "SimplifiedChineseSDF";

    public const string Traditional = "TraditionalChineseSDF";

    public static bool IsOne(string font) => font.EndsWith("SDF", System.StringComparison.Ordinal);

    public static void Define(Fonts fonts)
    {
        foreach (string name in (System.ReadOnlySpan<string>)[Simplified, Traditional, "EnglishSDF", "JapaneseSDF", "RomicNormalSDF"])
        {
            fonts.Define(name, Fonts.Serif);
        }

        // The strokes through a text that no longer holds.
        fonts.OverlaySprites.Add("xian");
        fonts.OverlaySprites.Add("xian_en");
    }
}
