namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.IO;
using YamlDotNet.Core;
using YamlDotNet.Core.Events;

/// <summary>Reads a YAML file into maps and cells that know their lines. Texts are taken as they stand.</summary>
internal sealed class YamlFile(string path, Report report)
{
    private const string Advice =
        "indent with blanks, close every bracket, and put quotes around a cell that begins with one of # ! [ { * & or holds \": \"";

    private int lastLine = 1;

    /// <summary>The entries of the file's top level, in order; none when it can't be read, which is told.</summary>
    public IReadOnlyList<YamlEntry>? Read()
    {
        try
        {
            using var text = new StreamReader(path);
            var parser = new Parser(text);
            parser.Consume<StreamStart>();
            if (!parser.TryConsume<DocumentStart>(out _))
            {
                return [];
            }

            var root = ReadNode(parser);
            if (root.Entries != null || root.Text == "")
            {
                return root.Entries ?? [];
            }

            report.Error(root.Place, "a table is written as \"key: columns\"");
        }
        catch (Exception failure) when (failure is YamlException or InvalidOperationException)
        {
            // The parser doesn't always know the place; then the slip is a tab, or lies at the last thing that it could read.
            int tab = Array.FindIndex(File.ReadAllLines(path), line => line.TrimStart(' ').StartsWith('\t')) + 1;
            int line = tab > 0 ? tab : Math.Max(lastLine, (int)((failure as YamlException)?.Start.Line ?? 0));
            report.Error(new Place(path, line), $"from here on this is no YAML; {Advice}");
        }

        return null;
    }

    private YamlEntry ReadNode(IParser parser, string key = "", Place? keyPlace = null)
    {
        var place = keyPlace ?? PlaceOf(parser.Current!);
        if (parser.TryConsume<MappingStart>(out _))
        {
            var entries = new List<YamlEntry>();
            while (!parser.TryConsume<MappingEnd>(out _))
            {
                var name = parser.Consume<Scalar>();
                entries.Add(ReadNode(parser, name.Value, PlaceOf(name)));
            }

            return new YamlEntry(key, place, null, entries, null);
        }

        if (parser.TryConsume<SequenceStart>(out _))
        {
            var items = new List<YamlEntry>();
            while (!parser.TryConsume<SequenceEnd>(out _))
            {
                items.Add(ReadNode(parser));
            }

            return new YamlEntry(key, place, null, null, items);
        }

        var scalar = parser.Consume<Scalar>();
        if (!scalar.Tag.IsEmpty || !scalar.Anchor.IsEmpty)
        {
            report.Error(place, "put quotes around a cell that begins with ! or &: YAML takes its first word away");
        }

        bool isAbsent = scalar is { Value: "~", Style: ScalarStyle.Plain };
        return new YamlEntry(key, place, isAbsent ? null : scalar.Value, null, null);
    }

    private Place PlaceOf(ParsingEvent part) => new(path, lastLine = (int)part.Start.Line);
}

/// <summary>A key with its value: a text, named entries, or a list.</summary>
internal sealed record YamlEntry(string Key, Place Place, string? Text, IReadOnlyList<YamlEntry>? Entries, IReadOnlyList<YamlEntry>? Items);
