namespace Dusmere.ContentBuilder;

using System.Collections.Generic;
using System.IO;
using System.Linq;
using Dusmere.ContentBuilder.Art;
using Dusmere.Engine;
using SkiaSharp;

/// <summary>
/// The two files that <see cref="Styles"/> reads. The palette's shades are mixed here, so that pictures and windows get the very same.
/// </summary>
internal static class StyleFiles
{
    public static IEnumerable<string> Inputs(BuildContext context) =>
        new[] { PaletteFile(context), StylesFile(context) }.Where(File.Exists);

    /// <summary>The files by their paths in the built content.</summary>
    public static IEnumerable<(string Path, TemplateFile File)> Read(BuildContext context)
    {
        if (ReadPalette(PaletteFile(context)) is { } palette)
        {
            var lines = palette.Names.Select(name => palette.TryFind(name, out var colour)
                ? $"  <colour name=\"{name}\" value=\"#{colour.Red:X2}{colour.Green:X2}{colour.Blue:X2}\"/>\n"
                : "");
            yield return ("Palette", new TemplateFile(PaletteFile(context), $"<Styles>\n{string.Concat(lines)}</Styles>\n"));
        }

        if (File.Exists(StylesFile(context)))
        {
            yield return ("Styles", new TemplateFile(StylesFile(context), File.ReadAllText(StylesFile(context))));
        }
    }

    private static string PaletteFile(BuildContext context) => Path.Combine(context.Content, "Sprites", "_shared", "palette.yaml");

    private static string StylesFile(BuildContext context) => Path.Combine(context.Content, "Styles.xml");

    private static Palette? ReadPalette(string file)
    {
        try
        {
            return File.Exists(file) ? Palette.Load(file) : null;
        }
        catch (ArtException)
        {
            // The step that paints the pictures tells of it.
            return null;
        }
    }
}
