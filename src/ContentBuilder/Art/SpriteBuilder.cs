namespace Dusmere.ContentBuilder.Art;

using System;
using System.Collections.Generic;
using System.IO;
using System.IO.Enumeration;
using System.Linq;
using System.Security.Cryptography;
using System.Text;
using System.Threading.Tasks;

/// <summary>Turns content/Sprites/SET/NAME.svg into one atlas and index a set; a set that didn't change is left alone.</summary>
internal static class SpriteBuilder
{
    /// <summary>To be raised when a change to this code changes the finished pictures.</summary>
    private const string Edition = "2";

    /// <param name="report">Takes every mistake as "file:line: what is wrong".</param>
    public static void Run(string contentDir, string outDir, Action<string> report)
    {
        var source = Path.Combine(contentDir, "Sprites");
        if (!Directory.Exists(source)) return;
        var target = Path.Combine(outDir, "Sprites");
        Directory.CreateDirectory(target);
        try
        {
            var composer = new SvgComposer(Path.Combine(source, "_shared"));
            var finisher = new PictureFinisher();
            var sets = SetFolders(source).Select(folder => new SpriteSet(folder)).Where(set => set.Files.Count > 0).ToList();
            RemoveOldSets(target, sets);
            Parallel.ForEach(sets.OrderByDescending(set => set.Files.Count), set =>
            {
                try
                {
                    BuildSet(set, composer, finisher, target);
                }
                catch (AggregateException problems)
                {
                    foreach (var problem in problems.Flatten().InnerExceptions) Report(problem, report);
                }
                catch (ArtException problem)
                {
                    Report(problem, report);
                }
            });
        }
        catch (ArtException problem)
        {
            Report(problem, report);
        }
    }

    /// <summary>Composing is cheap and drawing is not: only a set whose composed pictures differ is drawn again.</summary>
    private static void BuildSet(SpriteSet set, SvgComposer composer, PictureFinisher finisher, string target)
    {
        var pictures = Compose(set, composer, "*");
        var settings = File.Exists(set.SettingsFile) ? File.ReadAllText(set.SettingsFile) : "";
        var text = string.Join('\n', pictures.Select(picture => Path.GetFileName(picture.File) + picture.Svg).Prepend(settings).Prepend(Edition));
        var hash = Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text)));
        var stamp = Path.Combine(target, $".{set.Name}.hash");
        if (File.Exists(stamp) && File.ReadAllText(stamp) == hash) return;
        Atlas.Remove(set.Name, target);
        if (!DrawnSets.TryTake(hash, set.Name, target))
        {
            Atlas.Write(set.Name, Finish(set, pictures, finisher), target);
            DrawnSets.Keep(hash, set.Name, target);
        }

        File.WriteAllText(stamp, hash);
    }

    /// <summary>Draws the pictures of one set, or of all whose name fits a pattern such as "Common/Button*", on one sheet.</summary>
    public static void Sheet(string contentDir, string pattern, string pngFile, Action<string> report)
    {
        var source = Path.Combine(contentDir, "Sprites");
        var parts = pattern.Split('/', 2);
        var set = new SpriteSet(Path.Combine(source, parts[0]));
        var pictures = Compose(set, new SvgComposer(Path.Combine(source, "_shared")), parts.Length > 1 ? parts[1] : "*");
        if (pictures.Count == 0)
        {
            report($"no picture is called \"{pattern}\"");
            return;
        }

        try
        {
            ContactSheet.Write(Finish(set, pictures, new PictureFinisher()), pngFile);
        }
        catch (AggregateException problems)
        {
            foreach (var problem in problems.Flatten().InnerExceptions) Report(problem, report);
        }
    }

    private static List<(string File, string Svg)> Compose(SpriteSet set, SvgComposer composer, string pattern) => [.. set.Files
        .Where(file => FileSystemName.MatchesSimpleExpression(pattern, Path.GetFileNameWithoutExtension(file), ignoreCase: false))
        .AsParallel().AsOrdered()
        .Select(file => (file, composer.Compose(file)))];

    private static List<Sprite> Finish(SpriteSet set, List<(string File, string Svg)> pictures, PictureFinisher finisher) => [.. pictures
        .AsParallel().AsOrdered()
        .SelectMany(picture => finisher.Finish(picture.File, picture.Svg, set.SettingsOf(Path.GetFileNameWithoutExtension(picture.File))).ToList())];

    private static IEnumerable<string> SetFolders(string source) => Directory.GetDirectories(source)
        .Where(folder => !Path.GetFileName(folder).StartsWith('_'))
        .Order(StringComparer.Ordinal);

    private static void RemoveOldSets(string target, List<SpriteSet> sets)
    {
        var names = sets.Select(set => set.Name).ToHashSet();
        foreach (var index in Directory.GetFiles(target, "*.txt").Where(file => !names.Contains(Path.GetFileNameWithoutExtension(file))))
        {
            Atlas.Remove(Path.GetFileNameWithoutExtension(index), target);
            File.Delete(Path.Combine(target, $".{Path.GetFileNameWithoutExtension(index)}.hash"));
        }
    }

    private static void Report(Exception problem, Action<string> report)
    {
        if (problem is not ArtException) throw problem;
        lock (report) report(problem.Message);
    }
}
