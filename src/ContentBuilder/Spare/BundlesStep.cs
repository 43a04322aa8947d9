/*
 * Turns each line of Bundles.txt into a bundle file and records it in a manifest, written last as
 * a bundle of its own. Run checks a line in stages and reports the first mistake, then goes on
 * with the next line. A faulty line never enters the manifest, so lines that need its bundle are
 * reported too.
 */
namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game;

/// <summary>Packs the finished pictures that Bundles.txt names, each into a bundle, and writes the manifest of them.</summary>
internal sealed class BundlesStep : BuildStep
{
    private const string Folder = AssetBundleSettings.FolderName;

    /// <summary>
    /// Run opens the pictures in the output folder, so they must have been written before.
    /// </summary>
    public override IEnumerable<Type> After => [typeof(Art.SpritesStep)];

    /// <summary>
    /// For "hero = Knight/Idle" this gives all files of the set Knight, not just those of Idle.
    /// Faulty lines may name sets that don't exist; Run reports those.
    /// </summary>
    public override IEnumerable<string> Inputs(BuildContext context) =>
        Lines(context).Where(line => line.Words.Length > 2).SelectMany(line => context.Files("Sprites/" + line.Words[2].Split('/')[0]))
            .Concat(context.Files("Sprites/_shared")).Append(ListOf(context)).Where(File.Exists).Distinct();

    public override void Run(BuildContext context)
    {
        using var pictures = new SpriteSets { Folder = Path.Combine(context.Output, "Sprites") };
        var manifest = new Dictionary<string, string[]>();
        foreach (var (words, place) in Lines(context))
        {
            // "needs" must be followed by at least one name; without needs the line ends at the
            // picture.
            if (words is not [var name, "=", var picture, .. var rest] || rest is not ([] or ["needs", _, ..]))
            {
                context.Report.Error(place, "a bundle is written as: name = Set/Picture [needs other ...]");
            }
            else if (picture.Split('/') is not [var set, var inSet] || pictures.Find(set, inSet) is not { } sprite)
            {
                context.Report.Error(place, $"there is no picture \"{picture}\"");
            }
            else if (rest.Skip(1).FirstOrDefault(needed => !manifest.ContainsKey(FileOf(needed))) is { } unknown)
            {
                // So bundles can't need each other in a circle.
                context.Report.Error(place, $"no bundle \"{unknown}\" stands above this line");
            }
            else if (!manifest.TryAdd(FileOf(name), [.. rest.Skip(1).Select(FileOf)]))
            {
                context.Report.Error(place, $"there is a bundle \"{name}\" already");
            }
            else
            {
                // By now TryAdd has entered the bundle in the manifest; it is the last check
                // because it changes something.
                var bundle = new AssetBundle();
                bundle.Add(ResourcesLoader.GetAssetName(name), sprite);
                context.Write($"{Folder}/{FileOf(name)}", bundle.Write());
            }
        }

        if (manifest.Count > 0)
        {
            // One line per bundle, its file first and then those it needs, parted by tabs. Without
            // any good bundle there is no manifest.
            var index = new AssetBundle();
            var lines = manifest.Select(entry => string.Join('\t', entry.Value.Prepend(entry.Key)));
            index.Add(AssetBundleSettings.ManifestAsset, string.Join('\n', lines));
            context.Write($"{Folder}/{Folder}", index.Write());
        }
    }

    private static string ListOf(BuildContext context) => Path.Combine(context.Content, "Bundles.txt");

    /// <summary>
    /// Names and needs both pass through here, so "Hero" and "hero" are the same bundle.
    /// </summary>
    private static string FileOf(string bundle) => bundle.ToLowerInvariant() + ".assets";

    /// <summary>
    /// Lines are numbered before the empty ones are dropped, so places match the file. A missing
    /// list counts as empty.
    /// </summary>
    private static IEnumerable<(string[] Words, Place Place)> Lines(BuildContext context) =>
        (File.Exists(ListOf(context)) ? File.ReadAllLines(ListOf(context)) : [])
            .Select((line, i) =>
                (Words: line.Split('#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries), new Place(ListOf(context), i + 1)))
            .Where(line => line.Words.Length > 0);
}
