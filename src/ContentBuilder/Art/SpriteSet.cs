/*
 * Reads one folder of pictures: its settings file becomes a list of rules, its SVG files become
 * the sources. The settings of a picture are not stored but worked out on each call, by applying
 * the rules whose pattern fits its name to fresh defaults. The constructor reads the rules first,
 * since they decide whether twins join the sources.
 */
namespace Dusmere.ContentBuilder.Art;

using System;
using System.Collections.Generic;
using System.IO;
using System.IO.Enumeration;
using System.Linq;
using YamlDotNet.Core;
using YamlDotNet.RepresentationModel;

/// <summary>One folder of pictures with its set.yaml.</summary>
internal sealed class SpriteSet
{
    /// <summary>
    /// Kept in the order of the file: a later rule is applied to what the earlier ones have left.
    /// </summary>
    private readonly List<(string Pattern, string Key, string Value)> rules = [];

    public SpriteSet(string folder, Twins twins)
    {
        Name = Path.GetFileName(folder);
        SettingsFile = Path.Combine(folder, "set.yaml");
        if (File.Exists(SettingsFile))
        {
            ReadRules();
        }

        string[] files = [.. Directory.GetFiles(folder, "*.svg").Order(StringComparer.Ordinal)];
        Sources = [.. files.Select(static file => new PictureSource(file))];
        // The set's own name serves as a picture name here. That is enough, since Add lets "twin"
        // and "apart" stand under "*" alone, which fits any name.
        if (SettingsOf(Name).Twin is { } room)
        {
            Sources = [.. Sources, .. files.Where(twins.Has).Select(file => new PictureSource(file, room))];
        }
    }

    public string Name { get; }

    public IReadOnlyList<PictureSource> Sources { get; }

    public string SettingsFile { get; }

    public bool IsApart => SettingsOf(Name).Apart;

    public SpriteSettings SettingsOf(PictureSource picture)
    {
        var settings = SettingsOf(Path.GetFileNameWithoutExtension(picture.File));
        // A twin takes its settings from the file name of the ordinary picture. It drops the
        // further names, which would otherwise stand in the index twice.
        return picture.IsTwin ? settings with { IsBurnt = settings.Rim > 0 || settings.Part > 0, Also = [] } : settings;
    }

    private SpriteSettings SettingsOf(string sprite) => rules
        .Where(rule => FileSystemName.MatchesSimpleExpression(rule.Pattern, sprite, ignoreCase: false))
        .Aggregate(new SpriteSettings(), (settings, rule) => settings.With(rule.Key, rule.Value));

    /// <summary>Top entries hold for the whole set, entries under a name or pattern ("Button*") for those pictures.</summary>
    private void ReadRules()
    {
        int line = 0;
        try
        {
            using var reader = File.OpenText(SettingsFile);
            var yaml = new YamlStream();
            yaml.Load(reader);
            // An empty file, or one that is no mapping, gives no rules, so the defaults hold.
            if (yaml.Documents.Count == 0 || yaml.Documents[0].RootNode is not YamlMappingNode root)
            {
                return;
            }

            foreach (var (key, value) in root.Children)
            {
                // Remembered for the second catch, whose exceptions know no line. A mistake in an
                // entry under a pattern is told at the line of the pattern.
                line = (int)key.Start.Line;
                if (value is YamlMappingNode own)
                {
                    foreach (var (ownKey, ownValue) in own.Children)
                    {
                        Add(key.ToString(), ownKey.ToString(), ownValue.ToString());
                    }
                }
                else
                {
                    Add("*", key.ToString(), value.ToString());
                }
            }
        }
        catch (YamlException problem)
        {
            throw new ArtException(SettingsFile, (int)problem.Start.Line, problem.Message);
        }
        catch (Exception problem) when (problem is FormatException or IndexOutOfRangeException)
        {
            throw new ArtException(SettingsFile, line, problem.Message);
        }
    }

    private void Add(string pattern, string key, string value)
    {
        if (key is "apart" or "twin" && pattern != "*")
        {
            throw new FormatException($"\"{key}\" holds for a whole set");
        }

        // Tried out on fresh settings and thrown away, so that a bad value fails here, where its
        // line is known, and not later when a picture asks for its settings.
        _ = new SpriteSettings().With(key, value);
        rules.Add((pattern, key, value));
    }
}
