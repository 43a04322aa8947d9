namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;

/// <summary>Knows by name all that is authored beside the tables.</summary>
internal sealed class Assets
{
    private readonly Dictionary<string, HashSet<string>> names;
    private readonly HashSet<(string Kind, string Name)> needed = [];

    public Assets(BuildContext context)
    {
        Texts = TextsStep.Read(context, "zh-CN");
        names = new()
        {
            ["text"] = [.. Texts.Keys],
            ["picture"] =
            [
                .. FileNames("Sprites", "*.svg"),
                .. context.Files("Sprites", "set.yaml").SelectMany(FurtherNames),
                .. new Art.Twins(context).Names(context),
            ],
            ["sound"] = [.. SoundsStep.NamesIn(context)],
            ["template"] = new(FileNames("Templates", "*.xml"), StringComparer.OrdinalIgnoreCase),
            ["film"] = [.. FileNames("Films", "*.xml")],

            // A picture without a file of its own is a figure too.
            ["figure"] = [.. FileNames("Figures", "*.xml"), .. FileNames("Sprites", "*.svg")],
            ["clip"] =
            [
                .. context.Elements("Figures")
                    .Where(found => found.Element.Name == "clip")
                    .Select(found => (string?)found.Element.Attribute("name") ?? ""),
            ],
        };

        IEnumerable<string> FileNames(string folder, string pattern) => context.Files(folder, pattern)
            .Select(file => Path.GetRelativePath(Path.Combine(context.Content, folder), file))
            .Select(name => Path.ChangeExtension(name, null).Replace('\\', '/'));
    }

    public IReadOnlyDictionary<string, TextEntry> Texts { get; }

    /// <summary>Nothing when there is such a thing, else what to tell the author.</summary>
    /// <param name="kind">text, picture, sound, template, film, figure or clip.</param>
    /// <param name="name">With its set or folder: "Runes/fire", "FX/Button".</param>
    public IEnumerable<string> Need(string kind, string name)
    {
        if (names[kind].Contains(name))
        {
            needed.Add((kind, name));
            return [];
        }

        string folder = name[..(name.LastIndexOf('/') + 1)];
        var neighbours = names[kind]
            .Where(other => other.StartsWith(folder, StringComparison.Ordinal))
            .Select(other => other[folder.Length..]);
        return [$"there is no {kind} \"{name}\"" + Spelling.Hint(name[folder.Length..], neighbours)];
    }

    public bool IsNeeded(string kind, string name) => needed.Contains((kind, name));

    /// <summary>The names that a set gives its pictures by "also".</summary>
    private static IEnumerable<string> FurtherNames(string setFile) => File.ReadLines(setFile)
        .SelectMany(line => line.Split("also:") is [_, var rest]
            ? rest.Split(',', '}', '#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries)
            : [])
        .Select(name => $"{Path.GetFileName(Path.GetDirectoryName(setFile))}/{name}");
}
