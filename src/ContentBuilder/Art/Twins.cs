namespace Dusmere.ContentBuilder.Art;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;

/// <summary>
/// Creatures that look otherwise where the tale has turned dark: a shared piece "ID@dark" stands for "ID" and its parts "ID-...".
/// Each picture that shows such a creature, in a set whose set.yaml says "twin", is drawn a second time as "dark_NAME".
/// </summary>
internal sealed partial class Twins
{
    public const string Mark = "@dark";
    private readonly HashSet<string> ids;

    public Twins(BuildContext context) =>
        ids =
        [
            .. context.Files("Sprites/_shared", "*.svg")
                .SelectMany(file => TwinId().Matches(File.ReadAllText(file)).Select(found => found.Groups[1].Value)),
        ];

    public static string NameOf(string file) => "dark_" + Path.GetFileNameWithoutExtension(file);

    /// <summary>The creature to which a piece belongs: "hedgeking" for "hedgeking-head".</summary>
    public static string OwnerOf(string id) => id.LastIndexOf('-') is var dash and > 0 ? id[..dash] : id;

    /// <summary>A picture shows the piece that it puts in last.</summary>
    public bool Has(string file) =>
        PieceUse().Matches(File.ReadAllText(file)) is [.., var last]
        && last.Groups[1].Value is var id && (ids.Contains(id) || ids.Contains(OwnerOf(id)));

    /// <summary>All twins by set and name, without a look at the pictures themselves.</summary>
    public IEnumerable<string> Names(BuildContext context) =>
        from settings in context.Files("Sprites", "set.yaml")
        where File.ReadLines(settings).Any(static line => line.StartsWith("twin:", StringComparison.Ordinal))
        let set = Path.GetDirectoryName(settings)!
        from file in Directory.GetFiles(set, "*.svg")
        where Has(file)
        select $"{Path.GetFileName(set)}/{NameOf(file)}";

    [GeneratedRegex("id=\"([^\"]+)" + Mark + "\"")]
    private static partial Regex TwinId();

    [GeneratedRegex("<use href=\"#([^\"]+)\"")]
    private static partial Regex PieceUse();
}
