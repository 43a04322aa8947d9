namespace Dusmere.ContentBuilder.Art;

using System;
using System.Collections.Generic;
using System.IO;
using System.IO.Enumeration;
using System.Linq;

/// <summary>
/// Turns content/Sprites/SET/NAME.svg into the files of the sets, in rounds: compose the pictures of the sets that were touched,
/// paint those that the store lacks, draw the atlases. Each round is one flat list of jobs, so that no thread waits for another.
/// </summary>
internal sealed class SpriteBuilder(BuildContext context)
{
    private const string Shared = "Sprites/_shared";

    private readonly SharedStore store = new();
    private readonly Twins twins = new(context);

    public static string Code => Fingerprint.OfCode("Art") + Picture.Code;

    public void Run()
    {
        string shared = Fingerprint.OfFiles(Code, context.Files(Shared));
        var marks = Sets("*").ToDictionary(set => set, set => Fingerprint.OfFiles(shared, context.Files("Sprites/" + set.Name)));
        List<SpriteSet> touched = [.. marks.Keys.Where(set => !IsBuilt(set, marks[set]))];

        // Also a set with a mistake keeps its last files: else every template that shows one of its pictures would be told of too.
        context.Written.AddRange(marks.Keys.SelectMany(FilesOf));
        var pictures = Paint(touched, "*");
        var sets = touched.Where(set => pictures[set].Count() == set.Sources.Count)
            .SelectMany(set => Try(() => (Set: set, Files: new SetFiles(set, [.. pictures[set]], store)))).ToList();
        var atlases = sets.Where(set => set.Files.Atlas != null).Select(set => (set.Files.AtlasKey, (Func<byte[]>)set.Files.Atlas!.Draw));
        store.Fill("atlases", atlases, context.Report);
        foreach (var (set, files) in sets)
        {
            files.Write(context, store);
            context.Write(MarkOf(set), System.Text.Encoding.UTF8.GetBytes(marks[set]));
        }
    }

    /// <summary>Draws the pictures of one set, or those whose name fits a pattern such as "Common/Button*", on one sheet.</summary>
    public void Sheet(string pattern, string pngFile)
    {
        if (Find(pattern) is { Count: > 0 } sprites)
        {
            ContactSheet.Write(sprites, pngFile);
        }
    }

    /// <summary>Makes a picture the icon of a program.</summary>
    public void Icon(string name, string file)
    {
        if (Find(name) is [var sprite, ..])
        {
            using var picture = sprite.Unpack();
            IconFile.Write(picture, file);
        }
    }

    private List<Sprite> Find(string pattern)
    {
        string[] parts = pattern.Split('/', 2);
        List<Sprite> sprites =
        [
            .. Paint(Sets(parts[0]), parts.Length > 1 ? parts[1] : "*")
                .SelectMany(set => set)
                .SelectMany(picture => picture.Sprites(store)),
        ];
        if (sprites.Count == 0 && !context.Report.HasErrors)
        {
            context.Report.Error($"no picture is called \"{pattern}\"");
        }

        return sprites;
    }

    /// <summary>The pictures that are in the store now; the others had a mistake.</summary>
    private ILookup<SpriteSet, Picture> Paint(List<SpriteSet> sets, string pattern)
    {
        var sources = sets
            .SelectMany(set => set.Sources.Where(source => Fits(pattern, source.Name)).Select(source => (Set: set, Source: source)))
            .ToList();
        var composer = sources.Count == 0 ? null : Try(() => new SvgComposer(Path.Combine(context.Content, Shared))).FirstOrDefault();
        List<(SpriteSet Set, Picture Picture)> pictures = [];
        if (composer != null)
        {
            using var progress = new Progress("pictures read", sources.Count);
            pictures.AddRange(sources.AsParallel().AsOrdered().SelectMany(picture => Try(() =>
            {
                progress.Advance();
                var (set, source) = picture;
                return (set, new Picture(source.File, source.Name, composer.Compose(source), set.SettingsOf(source)));
            })));
        }

        // The longest first, so that the last core doesn't finish alone.
        var longestFirst = pictures.Select(found => found.Picture).OrderByDescending(picture => picture.Svg.Length);
        store.Fill("pictures painted", longestFirst.Select(picture => (picture.Key, (Func<byte[]>)picture.Paint)), context.Report);
        return pictures.Where(found => store.Has(found.Picture.Key)).ToLookup(found => found.Set, found => found.Picture);
    }

    private List<SpriteSet> Sets(string pattern) =>
    [
        .. context.Files("Sprites", "*.svg").Select(file => Path.GetDirectoryName(file)!).Distinct()
            .Where(folder => Fits(pattern, folder) && !Fits("_*", folder))
            .SelectMany(folder => Try(() => new SpriteSet(folder, twins))),
    ];

    private bool IsBuilt(SpriteSet set, string mark) =>
        FilesOf(set).All(name => File.Exists(Path.Combine(context.Output, name)))
        && File.ReadAllText(Path.Combine(context.Output, MarkOf(set))) == mark;

    private static string[] FilesOf(SpriteSet set) => [SetFiles.NamesOf(set).Pictures, SetFiles.NamesOf(set).Index, MarkOf(set)];

    private static string MarkOf(SpriteSet set) => $"Sprites/.{set.Name}.hash";

    private static bool Fits(string pattern, string path) =>
        FileSystemName.MatchesSimpleExpression(pattern, Path.GetFileNameWithoutExtension(path), ignoreCase: false);

    /// <summary>The one thing, or none when it has a mistake, which is told.</summary>
    private T[] Try<T>(Func<T> make)
    {
        try
        {
            return [make()];
        }
        catch (MistakeException mistake)
        {
            context.Report.Error(mistake.Place, mistake.Message);
            return [];
        }
    }
}
