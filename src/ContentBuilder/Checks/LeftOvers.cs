namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using Dusmere.ProtoConfig;

/// <summary>
/// Tells of what nothing uses. Whatever a check has asked for is used, so this comes after them all; the rest must stand as a word
/// in the code, in a template or in a text, whole or as the code puts it together. What lies in a folder Spare is set aside on purpose.
/// </summary>
internal static partial class LeftOvers
{
    private const string AnyPart = @"[\w-]*";

    /// <summary>Tables whose rows are reached by their keys, and the column that lets some of them be drawn as well.</summary>
    private static readonly (string Table, string Pool)[] Named =
    [
        (nameof(Buff), ""), (nameof(Intention), ""), (nameof(Skill), ""), (nameof(StoryBoard), ""),
        (nameof(Item), nameof(Item.isStarBoxItem)), (nameof(NewCard), nameof(NewCard.belongFunc)), (nameof(Rune), nameof(Rune.loot)),
        (nameof(MonsterConfig), nameof(MonsterConfig.level)),
    ];

    public static void Tell(ContentTables tables, BuildContext context)
    {
        var unused = Named.SelectMany(named => tables[named.Table]
            .Where(row => !tables.IsNeeded(row) && (named.Pool == "" || row[named.Pool] is "-1" or "0")));
        Tell(unused, context);
        var code = context.Code.Select(file => file.Text).ToList();
        var words = WordsOf(code, context).ToHashSet(StringComparer.OrdinalIgnoreCase);
        var joined = new Regex($"^(?:{string.Join('|', JoinedNames(code))})$");
        foreach (var (kind, name, place) in All(context).Where(thing => !context.Assets.IsNeeded(thing.Kind, thing.Name)))
        {
            string word = Word().Matches(name).LastOrDefault()?.Value ?? name;
            if (!words.Contains(word) && !joined.IsMatch(word) && !(kind == "text" && IsAsked(name, context)))
            {
                context.Report.Warning(place, $"nothing uses the {kind} \"{name}\"");
            }
        }
    }

    public static void Tell(IEnumerable<TableRow> rows, BuildContext context)
    {
        foreach (var row in rows)
        {
            context.Report.Warning(row.Place, $"nothing uses {row.Table} {row.Key}");
        }
    }

    /// <summary>The explanation of a word is found by that word, wherever a text has it.</summary>
    private static bool IsAsked(string key, BuildContext context) =>
        key.StartsWith("word_", StringComparison.Ordinal) && context.Assets.Texts[key].Text.Split('：')[0] is var word
        && context.Assets.Texts.Any(text => text.Key != key && text.Value.Text.Contains(word, StringComparison.Ordinal));

    private static IEnumerable<string> WordsOf(List<string> code, BuildContext context)
    {
        var scenery = context.Elements("").SelectMany(found => found.Element.Attributes()
            .Where(attribute => attribute.Name != "name").Select(attribute => attribute.Value).Append(found.Element.Name.LocalName));
        return code.AsParallel().SelectMany(text => QuotedWord().Matches(text)).Select(match => match.Value[1..]).AsEnumerable()
            .Concat(scenery.Concat(context.Assets.Texts.Values.Select(text => text.Text))
                .SelectMany(text => Word().Matches(text))
                .Select(match => match.Value))
            .Concat(typeof(Game.GameStart).Assembly.GetTypes().Where(type => type.IsEnum).SelectMany(Enum.GetNames));
    }

    /// <summary>What the code puts together, as patterns. One that is nearly nothing but gaps would fit all names.</summary>
    private static IEnumerable<string> JoinedNames(List<string> code) => code.AsParallel()
        .SelectMany(text => Spliced().Matches(text).Concat(Joined().Matches(text)))
        .Select(match => Gap().Replace(match.Value, AnyPart).Replace("\"", ""))
        .Distinct().Where(parts => parts.Replace(AnyPart, "") is "-" or { Length: > 1 });

    private static IEnumerable<(string Kind, string Name, Place Place)> All(BuildContext context)
    {
        return
        [
            .. context.Assets.Texts.Select(text => ("text", text.Key, text.Value.Place)),
            .. SoundsStep.ReadAll(context)
                .Where(sound => sound.Kind != "instrument")
                .Select(sound => ("sound", SoundsStep.NameOf(sound), sound.Place)),
            .. Files("picture", "Sprites", "*.svg"), .. Files("template", "Templates", "*.xml"),
            .. Files("figure", "Figures", "*.xml"), .. Files("film", "Films", "*.xml"),
        ];

        IEnumerable<(string Kind, string Name, Place Place)> Files(string kind, string folder, string pattern) =>
            from file in context.Files(folder, pattern)
            let name = Path.ChangeExtension(Path.GetRelativePath(Path.Combine(context.Content, folder), file), null).Replace('\\', '/')
            where !name.StartsWith("_shared/", StringComparison.Ordinal) && !name.Contains("Spare/")
            select (kind, name, new Place(file, 1));
    }

    [GeneratedRegex(@"[\w-]+")]
    private static partial Regex Word();

    [GeneratedRegex("""["/;@][\w-]+""")]
    private static partial Regex QuotedWord();

    /// <summary>Names like $"{icon}_lock".</summary>
    [GeneratedRegex(@"[\w-]*(?:\{[A-Za-z(][^{}]*\}[\w-]*)+")]
    private static partial Regex Spliced();

    /// <summary>Names like "Meteor" + job, and parts that another call joins: ("Affix_", card).</summary>
    [GeneratedRegex("""
        "[\w-]+" \+ | \+ "[\w-]+"|(?<!StartsWith\()"\w+_"|"_\w+["]
        """)]
    private static partial Regex Joined();

    [GeneratedRegex("""\{[^{}]+\}| \+ |(?<=_)"|"(?=_)""")]
    private static partial Regex Gap();
}
